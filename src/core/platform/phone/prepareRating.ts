import { settings } from '@/core/settings';

const PREFERENCES = {
  displayAppName: 'Velmo',
  usesUntilPrompt: 2,
  promptAgainForEachNewVersion: false,
  useLanguage: 'en',
  inAppReview: true,
  simpleMode: true,
  showPromptForInAppReview: false,
  reviewType: { android: 'InAppBrowser', ios: 'InAppReview' },
  storeAppURL: { ios: settings.appStoreId, android: settings.links.playStore },
  // The plugin puts the app's name in place of "%@".
  customLocale: {
    title: 'Would you mind recommending %@?',
    message:
      "It won't take more than a minute and helps to give other people access. Thanks for your support!",
    cancelButtonLabel: 'No, Thanks',
    rateButtonLabel: 'Recommend Now',
    laterButtonLabel: 'Later',
    yesButtonLabel: 'Yes!',
    noButtonLabel: 'Not really',
    appRatePromptTitle: 'Do you like using %@',
    feedbackPromptTitle: 'Would you tell us what to improve?',
  },
};

/** Gives the function that asks for a rating in the store, on a phone. Fails where the plugin is missing. */
export async function prepareRating() {
  const { AppRate } = await import('./phonePlugins');
  await AppRate.setPreferences(PREFERENCES);
  return () => AppRate.promptForRating({ immediately: true });
}
