export const PICTURES_PATH = '/local/pictures/';
export const MEDIA_PATH = '/local/media/';

/** A file of the folder `pictures`. `demoData` puts the server's address in front. */
export const picture = (name: string) => `${PICTURES_PATH}${name}.svg`;
