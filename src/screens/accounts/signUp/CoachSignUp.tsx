/*
 * Frames SignUpForm for coaches and teams with a heading, an offer to log in and a button that
 * opens the support link. The caller brings the words and the template, and the template travels
 * through SignUpForm into the sign-up.
 */
import Button from '@mui/material/Button';
import type { ReactNode } from 'react';
import type { UserRecord } from '@/core/data/records/user';
import { openExternal } from '@/core/platform/openExternal';
import { settings } from '@/core/settings';
import { animatedLogo } from '@/core/widgets/media';
import { AccountFrame } from '../pages/AccountFrame';
import { AccountHeading } from '../pages/AccountHeading';
import { LogInOffer } from '../pages/LogInOffer';
import { PersonalUseHint } from '../pages/PersonalUseHint';
import { SignUpForm } from './SignUpForm';

interface Props {
  screenClass: string;
  title: string;
  template: UserRecord;
  /** Whom the page is for. */
  children: ReactNode;
}

/** What the sign-up pages of coaches and teams share. */
export function CoachSignUp({ screenClass, title, template, children }: Props) {
  // codeRequired is fixed here and is not a prop: a page built on this one gets the code question,
  // a submit button that waits for a whole code, and no social buttons.
  return (
    <AccountFrame
      forCoaches
      screenView={['PageSignUpTeams', screenClass]}
      heading={
        <AccountHeading logo={animatedLogo} title={title}>
          {children}
          <PersonalUseHint to="userApp" />
        </AccountHeading>
      }
    >
      <SignUpForm codeRequired template={template} />
      <LogInOffer question="Already signed up?" />
      <Button variant="outlined" onClick={() => openExternal(settings.links.support)}>
        Request a Coach Account
      </Button>
    </AccountFrame>
  );
}
