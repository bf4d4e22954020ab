import type { cloudControls } from '@testing/cloudControls';
import { ROUTES } from '@/core/routes';
import type { Visitor } from './Visitor';

type Cloud = ReturnType<typeof cloudControls>;

const EMAIL = 'ada@example.com';
const PASSWORD = 'long enough';
const GOAL = 'I will write for an hour before breakfast.';
const COMMENT = 'The first rung was enough for today.';

/** The first tab speaks to the cloud for all others, and must notice who signs in there. */
async function leaveTabAtSignIn({ open, openTab, see }: Visitor, address: string) {
  await open(address);
  await see('I have an account');
  await openTab();
}

async function signUp({ press, fill, see }: Visitor) {
  await press('I am new to Velmo');
  await press('Okay');
  await see('Your space');
  await press('Okay');
  await press('College/Uni Student');
  await press('No');
  await fill('Nick name', 'Ada');
  await press('Sign Up with Email');
  await fill('Email address', EMAIL);
  await fill('Password', PASSWORD);
  await press('Sign up');
  await press('Tasks: how I get things done');
  await press('A Focused Maker');
  await press('I am ready');
}

/** An engine may keep the page that one leaves. It must neither lock out the next one, nor be dead after "back". */
async function lookElsewhere({ open, goBack, leaveBy, press, see }: Visitor, address: string) {
  await leaveBy(async () => {
    await open(`${address}/?again#${ROUTES.CONTENT}`);
    await press('Explore');
    await see('Bookmark');
    await goBack();
  });
}

async function holdFirstChat(visitor: Visitor, address: string) {
  const { press, fill, see, either } = visitor;
  // In the evening it is the other chat.
  await press(await either('Start Coaching Chat', 'Start Reflection'));
  await press('Focus');
  await press('good');
  await either('Quick actions');
  await lookElsewhere(visitor, address);
  while ((await either('Quick actions', 'Home')) === 'Quick actions') {
    await fill('Your answer', GOAL);
    await press('Send message');
  }
  await see('New Goals');
  await see(GOAL);
  await press('Home');
}

async function commentOnArticle({ press, fill }: Visitor) {
  await press('Modules');
  await press('Search the library');
  await fill('Keywords', 'fear');
  await press('Search');
  await press('Comment');
  await fill("Share what's on your mind", COMMENT);
  await press('Send message');
  await press('Edit comment');
  await press('Close dialog');
}

async function returnLater({ press, leaveBy, fill, see }: Visitor) {
  await press('Goals');
  await see(GOAL);
  await press('Me');
  await press('Settings');
  await leaveBy(() => press('Sign Out'));
  await press('I have an account');
  await press('Log In with Email');
  await fill('Email address', EMAIL);
  await fill('Password', PASSWORD);
  await press('Log In');
  await see('Continue Chat');
}

/** Opens what a newcomer may not do yet, such as comments. */
async function gainExperience(cloud: Cloud) {
  const ada = (await cloud.collection<{ email?: string }>('users')).find(({ email }) => email === EMAIL);
  await cloud.change(`users/${ada?.id}`, { dialogueCounter: 4 });
}

/** From the sign-up to the next sign-in, past all that a person does on the first day. */
export async function walk(visitor: Visitor, cloud: Cloud, address: string) {
  await leaveTabAtSignIn(visitor, address);
  await visitor.open(address);
  await signUp(visitor);
  await holdFirstChat(visitor, address);
  await gainExperience(cloud);
  await commentOnArticle(visitor);
  await returnLater(visitor);
}
