/** A slider also reports each press of an arrow key as a finished change. Only letting go of it is an answer. */
export const isPointerRelease = ({ type }: { type: string }) => /^(mouse|touch|pointer)/.test(type);
