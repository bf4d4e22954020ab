/*
 * Builds typed references to the places in Firestore that the app reads and writes, as a set of
 * functions bound to one client instance. A call only puts a path together and asks the server
 * nothing; the functions of `database.ts` take such a reference, do the reading or writing, and
 * draw their record type from it. Single documents come from one helper and collections from
 * another, while three queries span collections of the same name under different parents. Since a
 * reference belongs to the client it was made with, a new client needs a new set.
 */
import {
  type CollectionReference,
  collection,
  collectionGroup,
  type DocumentReference,
  doc,
  type Firestore,
  type Query,
} from 'firebase/firestore';
import type { AccountLinkItemRecord } from '../records/accountLinkItem';
import type { AppErrorRecord } from '../records/appError';
import type {
  AssessmentAnswerRecord,
  AssessmentRunRecord,
  PartnerAssessmentRequestRecord,
  PersonalityTraitRecord,
} from '../records/assessment';
import type { BadgeRecord, UserBadgeRecord } from '../records/badge';
import type { FutureSelfRecord, ModuleRecord, ProgramRecord } from '../records/catalogue';
import type {
  ContentProposals,
  ContentRecord,
  KeywordProposalRecord,
  KeywordSearchTriggerRecord,
} from '../records/content';
import type { CommentRecord, ContentEngagementRecord } from '../records/contentEngagement';
import type { DialoguePostprocessRecord, DialogueRecord } from '../records/dialogue';
import type { EngagementRecord } from '../records/engagement';
import type { FollowUpRecord } from '../records/followUp';
import type { GroupRecord } from '../records/group';
import type { InsightRecord } from '../records/insight';
import type { InvitationRecord } from '../records/invitation';
import type { JournalArchiveRecord } from '../records/journal';
import type { LinkedAccountRecord } from '../records/linkedAccount';
import type { MeasurementRecord } from '../records/measurement';
import type { MessageRecord } from '../records/message';
import type { NewsArticleRecord } from '../records/newsArticle';
import type { AlertCountRecord, ScheduledNotificationRecord } from '../records/notification';
import type { OnboardingPageRecord } from '../records/onboardingPage';
import type { QuestionnaireQuestionRecord, QuestionnaireRecord } from '../records/questionnaire';
import type { RankingRecord } from '../records/ranking';
import type { SignupCodeRecord } from '../records/signupCode';
import type { TopicChoiceRecord } from '../records/topicChoice';
import type {
  IntentRecord,
  TrainingExampleRecord,
  UtteranceClassRecord,
  UtteranceRecord,
  UtterDescriptionRecord,
} from '../records/training';
import type { UserRecord } from '../records/user';
import type { WeeklyInsightRecord } from '../records/weeklyInsight';
import type { WordFilterRecord } from '../records/wordFilter';

/** The collections without a member of their own. */
interface NamedCollections {
  /**
   * Read as `FutureSelfRecord`, while `ProgramRecord` belongs to `leadership_categories`. The key
   * is the path itself, so renaming it opens another collection.
   */
  leadership_programs: FutureSelfRecord;
  newsArticles: NewsArticleRecord;
}

/** The collections below a person's record. */
interface UserCollections {
  topics: TopicChoiceRecord;
  badges: UserBadgeRecord;
  rankings: RankingRecord;
  /**
   * `usersNotification` names single documents of this same collection, so the path and the record
   * type must stay alike in both places.
   */
  notificationsScheduled: ScheduledNotificationRecord;
  /**
   * No fields are declared, so typed code can't read any from such a row without a cast.
   */
  notificationsSent: object;
}

/** Where each kind of record lives. Ids go into the path unchanged: check one that comes from outside. */
export function references(db: Firestore) {
  // The cast speaks to the compiler alone: nothing checks at run time that a stored document has
  // the fields of `T`. `doc` throws unless the path has an even number of segments, and slashes in
  // an id shift that number. As a uid, `a/b` makes the three segments `users/a/b`, which fails,
  // but `a/b/c` makes four and quietly names a document below `users/a`.
  const one = <T>(path: string) => doc(db, path) as DocumentReference<T>;
  // Here the number of segments must be odd: `users` has one, `contents/x/comments` has three.
  const all = <T>(path: string) => collection(db, path) as CollectionReference<T>;

  return {
    // The type parameter keeps the literal name, so `newsArticles` yields `NewsArticleRecord` and
    // not a union of the records. `userCollection` does the same.
    collectionByName: <Name extends keyof NamedCollections>(name: Name) => all<NamedCollections[Name]>(name),

    // People
    user: (uid: string) => one<UserRecord>(`users/${uid}`),
    users: () => all<UserRecord>('users'),
    linkedAccount: (uid: string, id: string) => one<LinkedAccountRecord>(`users/${uid}/accounts/${id}`),
    userCollection: <Name extends keyof UserCollections>(uid: string, name: Name) =>
      all<UserCollections[Name]>(`users/${uid}/${name}`),
    // The address is the document's id, so finding its `userId` takes no query. Ids are
    // case-sensitive, so the address must be spelled exactly as it was stored.
    accountEmail: (address: string) => one<{ userId: string }>(`accountEmails/${address}`),

    // Codes and teams
    signupCodeByName: (code: string) => one<SignupCodeRecord>(`signupCodes/${code}`),
    group: (code: string) => one<GroupRecord>(`groups/${code}`),
    groups: () => all<GroupRecord>('groups'),
    invitedUsers: () => all<InvitationRecord>('invitedUsers'),
    purchaseArticles: () => all<AccountLinkItemRecord>('shopArticles'),

    // Catalogue and pages
    leadershipCategories: () => all<ProgramRecord>('leadership_categories'),
    leadershipQualities: () => all<ModuleRecord>('leadership_qualities'),
    onboardingContents: () => all<OnboardingPageRecord>('onboardingContent'),

    // Chat
    message: (id: string) => one<MessageRecord>(`messages/${id}`),
    messages: () => all<MessageRecord>('messages'),
    dialogue: (id: string) => one<DialogueRecord>(`dialogues/${id}`),
    dialogues: () => all<DialogueRecord>('dialogues'),
    dialoguePostprocess: (id: string, name: 'dialogueEnded') =>
      one<DialoguePostprocessRecord>(`dialogues/${id}/postprocess/${name}`),
    insightsWordsFilter: () => all<WordFilterRecord>('insightsWordsFilter'),

    // Content
    content: (id: string) => one<ContentRecord>(`contents/${id}`),
    contents: () => all<ContentRecord>('contents'),
    contentProposals: (contentId: string) => all<KeywordProposalRecord>(`contents/${contentId}/keyWords`),
    // The keys of `ContentProposals` serve as document ids. Renaming one there makes this look in
    // a new place, away from what is already stored.
    contentProposal: (contentId: string, name: keyof ContentProposals) =>
      one<KeywordProposalRecord>(`contents/${contentId}/keyWords/${name}`),
    taggerTrigger: (contentId: string) =>
      one<KeywordSearchTriggerRecord>(`contents/${contentId}/postprocess/searchKeyWords`),
    // With the uid as the document's id, a person has at most one such record for each content,
    // and it can be written without a search. `contentComment` works alike.
    contentBookmark: (contentId: string, uid: string) =>
      one<ContentEngagementRecord>(`contents/${contentId}/contentsEngagement/${uid}`),
    contentComment: (contentId: string, uid: string) =>
      one<CommentRecord>(`contents/${contentId}/comments/${uid}`),
    contentComments: (contentId: string) => all<CommentRecord>(`contents/${contentId}/comments`),
    // Matches collections named `comments` wherever they lie. Because a comment's id is a uid, one
    // person's comments on two contents share it, so rows must be told apart by their path, as
    // `watchGroup` allows.
    comments: () => collectionGroup(db, 'comments') as Query<CommentRecord>,

    // Insights, goals and journal
    journeyFollowUpAction: (id: string) => one<FollowUpRecord>(`usersFollowUps/${id}`),
    journeyFollowUps: () => all<FollowUpRecord>('usersFollowUps'),
    insight: (uid: string) => one<InsightRecord>(`insights/${uid}`),
    insightAssessment: (uid: string, id: string) =>
      one<MeasurementRecord>(`insights/${uid}/assessments/${id}`),
    insightAssessments: (uid: string) => all<MeasurementRecord>(`insights/${uid}/assessments`),
    insightsArchive: (uid: string, week: string) =>
      one<WeeklyInsightRecord>(`insights/${uid}/archive/${week}`),
    insightsWordsArchive: (uid: string) => all<JournalArchiveRecord>(`insightsWords/${uid}/archive`),
    insightsEngagement: () => all<EngagementRecord>('insightsEngagement'),
    // A single document in spite of its name: the entry for one week in the collection that
    // `insightsWordsArchive` lists.
    insightsWordsArchiveMessages: (uid: string, week: string) =>
      one<JournalArchiveRecord>(`insightsWords/${uid}/archive/${week}`),

    // Self-assessments
    questionnaire: (id: string) => one<QuestionnaireRecord>(`questionnaires/${id}`),
    questionnaires: () => all<QuestionnaireRecord>('questionnaires'),
    question: (id: string) => one<QuestionnaireQuestionRecord>(`questionnaireSets/${id}`),
    questions: () => all<QuestionnaireQuestionRecord>('questionnaireSets'),
    personalityTrait: (uid: string) => one<PersonalityTraitRecord>(`personalityTrait/${uid}`),
    personalityTraitArchive: (uid: string) => all<AssessmentRunRecord>(`personalityTrait/${uid}/archive`),
    // These `assessments` hold answers, while those below `insights` hold measurements. A
    // collection group over that name would mix the two.
    assessmentAnswers: (uid: string) => all<AssessmentAnswerRecord>(`personalityTrait/${uid}/assessments`),
    // Here `guid` names a collection, not a document: `users/u/accounts/plenta/g/q` has six
    // segments, with `q` as the document's id. `plenta` stands where `linkedAccount` puts its
    // `id`.
    partnerRequest: (uid: string, guid: string, questionnaireId: string) =>
      one<PartnerAssessmentRequestRecord>(`users/${uid}/accounts/plenta/${guid}/${questionnaireId}`),

    // Badges and rankings
    badge: (id: string) => one<BadgeRecord>(`badges/${id}`),
    badges: () => all<BadgeRecord>('badges'),
    // Takes in the `rankings` that `userCollection` opens for one person, so a change of that name
    // or its record type concerns both.
    rankings: () => collectionGroup(db, 'rankings') as Query<RankingRecord>,

    // Bot training
    textBotUtter: () => all<UtterDescriptionRecord>('utterDescriptions'),
    agentIntentClasses: () => all<IntentRecord>('agent_responses'),
    agentIntent: (id: string) => one<IntentRecord>(`agent_responses/${id}`),
    agentUtterClasses: () => all<UtteranceClassRecord>('agent_utterances'),
    agentUtters: (utteranceClass: string) =>
      all<UtteranceRecord>(`agent_utterances/${utteranceClass}/utterances`),
    agentUtter: (utteranceClass: string, id: string) =>
      one<UtteranceRecord>(`agent_utterances/${utteranceClass}/utterances/${id}`),
    // Spans the classes, where `agentUtters` reads one. An id is unique only within its class, so
    // the full path identifies a row.
    agentUttersCollection: () => collectionGroup(db, 'utterances') as Query<UtteranceRecord>,
    trainingData: () => all<TrainingExampleRecord>('agent_trainingdata'),
    trainingDataItem: (id: string) => one<TrainingExampleRecord>(`agent_trainingdata/${id}`),

    // Notifications
    usersNotification: (uid: string, id: string) =>
      one<ScheduledNotificationRecord>(`users/${uid}/notificationsScheduled/${id}`),
    // The order of the arguments matters: `alertsSent('x', 'y')` gives `users/x/alertsSent/y`, and
    // swapping them names the record for the other direction.
    alertsSent: (sender: string, receiver: string) =>
      one<AlertCountRecord>(`users/${sender}/alertsSent/${receiver}`),

    // Monitoring
    appErrors: () => all<AppErrorRecord>('appErrors'),
  };
}
