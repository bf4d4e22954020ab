/** By standard program. Each serves the modules of that program and of those listed under it. */
export const QUOTES: Record<string, [quote: string, author: string][]> = {
  confidence: [
    ['We suffer more often in imagination than in reality.', 'Seneca'],
    ['I’m not afraid of storms, for I’m learning how to sail my ship.', 'Louisa May Alcott'],
  ],
  priority: [
    ['My experience is what I agree to attend to.', 'William James'],
    ['To do two things at once is to do neither.', 'Publilius Syrus'],
  ],
  people: [
    ['The only way to have a friend is to be one.', 'Ralph Waldo Emerson'],
    ['What do we live for, if it is not to make life less difficult to each other?', 'George Eliot'],
  ],
  clarity: [
    ['If one does not know to which port one is sailing, no wind is favorable.', 'Seneca'],
    ['First say to yourself what you would be; and then do what you have to do.', 'Epictetus'],
  ],
  communication: [
    ['Little strokes fell great oaks.', 'Benjamin Franklin'],
    ['A journey of a thousand miles begins with a single step.', 'Lao Tzu'],
  ],
  balance: [
    ['Take rest; a field that has rested gives a bountiful crop.', 'Ovid'],
    ['I love a broad margin to my life.', 'Henry David Thoreau'],
  ],
};
