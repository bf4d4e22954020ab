/*
 * Collects name, email, password and, where required, a coach code, and signs up with them in one
 * step. The given template or installationSet is joined with readPageCode into one options object,
 * which goes to signUp and to the social buttons alike, so both ways carry the same data.
 * codeRequired chooses between two shapes: a code question without social buttons, or social
 * buttons without a code question.
 */
import Button from '@mui/material/Button';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { LONGEST_NAME } from '@/core/data/user/names';
import { isWholeCode } from '../codes/formatSignupCode';
import type { SocialOptions } from '../entry/signInWithProvider';
import { signUp } from '../entry/signUp';
import { CodeField } from '../fields/CodeField';
import { EmailField } from '../fields/EmailField';
import { Field } from '../fields/Field';
import { Form } from '../fields/Form';
import { PasswordField } from '../fields/PasswordField';
import { ConsentLine } from '../pages/ConsentLine';
import { ProblemText } from '../pages/ProblemText';
import { useEntrance, useEntryProblem } from '../pages/useEntrance';
import { SocialSignInButtons } from '../signIn/SocialSignInButtons';
import { usePageCode } from './usePageCode';
import { useSignUpFields } from './useSignUpFields';
import { YesOrNo } from './YesOrNo';

const CODE_QUESTION = 'Do you have a coach-code?';

interface Props extends Pick<SocialOptions, 'template' | 'installationSet'> {
  /** The code of the page's edition. */
  defaultSignUp?: string;
  /** Asks for a code and takes no sign-up without one. Otherwise the social buttons are offered. */
  codeRequired?: boolean;
}

/** The sign-up of coaches, teams and creators. */
export function SignUpForm({ codeRequired, defaultSignUp, ...given }: Props) {
  const entrance = useEntrance('normal');
  const options = { ...given, readPageCode: usePageCode(entrance.gateway, defaultSignUp) };
  const problem = useEntryProblem();
  const { fields, change, bind } = useSignUpFields();
  // Undefined until the question is answered. The question appears only with codeRequired, and so
  // does the code field that a yes reveals.
  const [hasCode, setHasCode] = useState<boolean>();

  function answer(hasCode: boolean) {
    setHasCode(hasCode);
    // A no must also empty the code: its field disappears, and a whole code left behind would keep
    // the submit button enabled and be sent unseen.
    if (!hasCode) change('code', '');
  }

  // The submit button goes by the code itself and not by hasCode, so a yes alone does not enable
  // it. Without codeRequired it is enabled from the start, as no code is asked for.
  return (
    <Form onSubmit={() => signUp(entrance, { ...fields, ...options })}>
      <Field
        name="name"
        autoComplete="name"
        placeholder="Name"
        longest={LONGEST_NAME}
        {...bind('username')}
      />
      <EmailField {...bind('email')} />
      <PasswordField autoComplete="new-password" {...bind('password')} />
      <ProblemText problem={problem} />
      {codeRequired && (
        <Stack direction="row" sx={{ alignItems: 'center', justifyContent: 'space-between', gap: 1 }}>
          <Typography sx={{ fontWeight: 600 }}>{CODE_QUESTION}</Typography>
          <YesOrNo question={CODE_QUESTION} answer={hasCode} onAnswer={answer} />
        </Stack>
      )}
      {hasCode && <CodeField {...bind('code')} />}
      <Button type="submit" size="large" disabled={codeRequired && !isWholeCode(fields.code)}>
        Sign&nbsp;up&nbsp;for&nbsp;free
      </Button>
      {!codeRequired && <SocialSignInButtons entrance={entrance} above="or sign up with" {...options} />}
      <ConsentLine by="signing up" />
    </Form>
  );
}
