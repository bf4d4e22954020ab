/** The voices that a person can choose, as `features.voiceId` names them. */
export const PERSONAS = ['Champ', 'Maven', 'Chap', 'Belle', 'Sheila', 'Yaar'] as const;
export type Persona = (typeof PERSONAS)[number];

export const DEFAULT_PERSONA: Persona = 'Chap';
