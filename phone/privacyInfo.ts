/** What the app itself keeps of a person; the libraries bring declarations of their own. */
const COLLECTED = [
  'Name',
  'EmailAddress',
  'UserID',
  // The chats with the bot, with coaches and with the support.
  'EmailsOrTextMessages',
  'CustomerSupport',
  // Moods and what people say of how they are.
  'Health',
  'PhotosorVideos',
  // Goals, the journal, assessments and comments.
  'OtherUserContent',
  // Points, and what somebody has read.
  'ProductInteraction',
];

/** What Apple shows people about the app. */
export const PRIVACY_INFO = {
  NSPrivacyTracking: false,
  // What the badge's plugin keeps in the user defaults.
  NSPrivacyAccessedAPITypes: [
    {
      NSPrivacyAccessedAPIType: 'NSPrivacyAccessedAPICategoryUserDefaults',
      NSPrivacyAccessedAPITypeReasons: ['CA92.1'],
    },
  ],
  NSPrivacyCollectedDataTypes: COLLECTED.map((type) => ({
    NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
    NSPrivacyCollectedDataTypeLinked: true,
    NSPrivacyCollectedDataTypeTracking: false,
    NSPrivacyCollectedDataTypePurposes: ['NSPrivacyCollectedDataTypePurposeAppFunctionality'],
  })),
};
