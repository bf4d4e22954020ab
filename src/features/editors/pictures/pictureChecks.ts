export interface PictureRules {
  /** "rectangle" asks for any picture that is wider than high. */
  imgFormat?: 'square' | 'rectangle';
  imgMinWidth?: number;
  /** The exact width. */
  imgWidth?: number;
  imgExtensionList?: readonly string[];
  /** Takes the smaller limit of the file's size. */
  previewImageSize?: boolean;
}

export interface PictureSize {
  width: number;
  height: number;
}

export const extensionsOf = ({ imgExtensionList }: PictureRules) =>
  imgExtensionList?.length ? imgExtensionList : ['.jpg', '.gif', '.png', '.jpeg'];

/** Names less than is accepted, on purpose. */
export const sizeHint = ({ previewImageSize }: PictureRules) =>
  `Max file size: ${previewImageSize ? 300 : 700}kb, accepted: jpg, gif, png`;

/** What speaks against a file before it is read. */
export function fileFault({ name, size }: { name: string; size: number }, rules: PictureRules) {
  const extensions = extensionsOf(rules);
  if (!extensions.some((extension) => name.toLowerCase().endsWith(extension))) {
    return `This type of file is not accepted. Please choose one of: ${extensions.join(', ')}`;
  }
  return size > (rules.previewImageSize ? 449_389 : 1_048_576) ? 'This file is too large.' : undefined;
}

export function sizeFault(
  { width, height }: PictureSize,
  { imgFormat, imgMinWidth = 0, imgWidth }: PictureRules,
) {
  if (imgWidth && width !== imgWidth) return `Width of image has to be exactly ${imgWidth}px!`;
  if (imgFormat === 'square' && width !== height) return 'File does not have a square format';
  if (imgFormat === 'rectangle' && height >= width)
    return 'File does not have an ideal 16:9 rectangle format';
  return width < imgMinWidth ? `File does not have the min. width of: ${imgMinWidth}` : undefined;
}

/** New at each upload, since nobody may replace a stored file. */
export const objectName = (field: string, time: Date, { width, height }: PictureSize, fileName: string) =>
  `${field}_${time.getTime()}_${width || 'w'}x${height || 'h'}_${fileName}`;
