/** A style: a colour that fades out from an element's top edge. */
export const tintedTop = (color: string | undefined, depth = '30%') => ({
  backgroundImage: color && `linear-gradient(${color}, transparent ${depth})`,
});
