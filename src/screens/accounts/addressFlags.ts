const DETAILS_KEY = 'showdetails';

/** A flag such as "showdetails=false", before or after the "#". Pages that embed the app set them. */
export const addressHas = (flag: string): boolean => location.href.includes(flag);

/** Whether a voice assistant sent the person here to link the account. */
export const isAlexaLinking = (): boolean =>
  new URLSearchParams(location.search).get('scope') === 'profile:user_id';

export const addressHidesDetails = (): boolean => addressHas(`${DETAILS_KEY}=false`);

/** Who came without the details also gets the short onboarding, many pages later. */
export const rememberDetailsHidden = () => sessionStorage.setItem(DETAILS_KEY, 'false');
export const isDetailsHidden = (): boolean => sessionStorage.getItem(DETAILS_KEY) === 'false';
