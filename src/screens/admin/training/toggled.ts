/** A selection of texts after a tick box has changed. */
export const toggled = (selection: string[], text: string, isTicked: boolean) => [
  ...selection.filter((other) => other !== text),
  ...(isTicked ? [text] : []),
];
