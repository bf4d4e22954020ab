// Addresses of the app's own pictures. "no-inline" keeps them out of the script: each is fetched when it is shown.

export const logoImage = new URL('./media/velmo-logo.svg?no-inline', import.meta.url).href;
/** Stands in wherever a card or a program has no picture of its own. */
export const placeholderImage = logoImage;
/** In the script after all, since it stands for what is still on its way. */
export const animatedLogo = new URL('./media/velmo-logo-animated.svg', import.meta.url).href;
export const captionLogoImage = new URL('./media/velmo-caption.svg?no-inline', import.meta.url).href;
export const brandBannerImage = new URL('./media/orvana-banner.svg?no-inline', import.meta.url).href;
export const sampleBrandLogo = new URL('./media/sample-brand.svg?no-inline', import.meta.url).href;
export const satisfied1 = new URL('./media/mood-1.svg?no-inline', import.meta.url).href;
export const satisfied2 = new URL('./media/mood-2.svg?no-inline', import.meta.url).href;
export const satisfied3 = new URL('./media/mood-3.svg?no-inline', import.meta.url).href;
export const satisfied4 = new URL('./media/mood-4.svg?no-inline', import.meta.url).href;
export const satisfied5 = new URL('./media/mood-5.svg?no-inline', import.meta.url).href;
export const Badge_XP_congrats = new URL('./media/badge-congrats.svg?no-inline', import.meta.url).href;
export const Badge_XP_start = new URL('./media/badge-start.svg?no-inline', import.meta.url).href;
export const Badge_hotline = new URL('./media/badge-hotline.svg?no-inline', import.meta.url).href;
export const settinggoal = new URL('./media/north-star.svg?no-inline', import.meta.url).href;
export const currentFocusIcon = new URL('./media/current-focus.svg?no-inline', import.meta.url).href;
export const wellDoneImage = new URL('./media/well-done.svg?no-inline', import.meta.url).href;
export const defaultItemImage = new URL('./media/item.svg?no-inline', import.meta.url).href;
export const sproutImage = new URL('./media/sprout.svg?no-inline', import.meta.url).href;
export const contentLogoSquare = new URL('./media/content-logo-square.svg?no-inline', import.meta.url).href;
export const categoryClarityWhite = new URL('./media/category-clarity-white.svg?no-inline', import.meta.url)
  .href;
export const categoryPeopleWhite = new URL('./media/category-people-white.svg?no-inline', import.meta.url)
  .href;
export const categoryCommunicationWhite = new URL(
  './media/category-communication-white.svg?no-inline',
  import.meta.url,
).href;
export const categoryConfidenceWhite = new URL(
  './media/category-confidence-white.svg?no-inline',
  import.meta.url,
).href;
export const googleLogoImage = new URL('./media/sign-in-g.svg?no-inline', import.meta.url).href;
export const facebookLogoImage = new URL('./media/sign-in-f.svg?no-inline', import.meta.url).href;
export const AppiOSAppstore = new URL('./media/install-app-store.svg?no-inline', import.meta.url).href;
export const AppAndroidPlaystore = new URL('./media/install-play-store.svg?no-inline', import.meta.url).href;
export const AppPWADesktop = new URL('./media/install-mobile.svg?no-inline', import.meta.url).href;
export const AppVelmoDesktop = new URL('./media/install-desktop.svg?no-inline', import.meta.url).href;
export const animatedconfetti = new URL('./media/confetti.svg?no-inline', import.meta.url).href;
export const animateddust = new URL('./media/dust.svg?no-inline', import.meta.url).href;
export const Badge_Accomplishment = new URL('./media/badge-accomplishment.svg?no-inline', import.meta.url)
  .href;
export const Badge_Intention = new URL('./media/badge-intention.svg?no-inline', import.meta.url).href;
export const Badge_Happiness = new URL('./media/badge-happiness.svg?no-inline', import.meta.url).href;
export const Badge_Spinwheel = new URL('./media/badge-spinwheel.svg?no-inline', import.meta.url).href;
export const nextUnlockImage = new URL('./media/next-unlock.svg?no-inline', import.meta.url).href;
export const loginBackground = new URL('./media/background-dawn.svg?no-inline', import.meta.url).href;
export const bluerunningtrack3 = new URL('./media/background-track.svg?no-inline', import.meta.url).href;
export const backgroundlogin_velmo3 = new URL('./media/background-dusk.svg?no-inline', import.meta.url).href;

export const blankPixelImage =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAAC0lEQVR4nGNgAAIAAAUAAXpeqz8AAAAASUVORK5CYII=';
