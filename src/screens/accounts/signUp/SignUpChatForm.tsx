/*
 * Runs the sign-up as a short conversation: a question about a code, one about the name, then the
 * ways to open an account. SignUpChatForm holds the typed fields and the chosen kind, while
 * CodeQuestion keeps its own yes or no and reports it upward. What a submit does depends on that
 * state: nothing without a name, a sign-up once the kind is settled, otherwise the opening of the
 * email fields. The social buttons bypass submit and start the provider's sign-in themselves.
 */
import AddIcon from '@mui/icons-material/AddCircleOutlineOutlined';
import MailIcon from '@mui/icons-material/MailOutlined';
import Button from '@mui/material/Button';
import IconButton from '@mui/material/IconButton';
import Typography from '@mui/material/Typography';
import { useEffect, useRef, useState } from 'react';
import { usePageEdition } from '@/core/data/brand/useBrand';
import { LONGEST_NAME } from '@/core/data/user/names';
import { isBrowser } from '@/core/platform/flavour';
import { scrollBehavior } from '@/core/platform/screen/motion';
import { MessageBlocks } from '@/features/conversation/messages/MessageBlocks';
import { AUTH_TEXTS } from '../authTexts';
import type { Entrance } from '../entry/enter';
import { signUp } from '../entry/signUp';
import { CodeField } from '../fields/CodeField';
import { EmailField } from '../fields/EmailField';
import { Field } from '../fields/Field';
import { Form } from '../fields/Form';
import { PasswordField } from '../fields/PasswordField';
import { ConsentLine } from '../pages/ConsentLine';
import { ProblemText } from '../pages/ProblemText';
import { Separator } from '../pages/Separator';
import { useEntryProblem } from '../pages/useEntrance';
import { SocialSignInButtons } from '../signIn/SocialSignInButtons';
import { usePreparedWindows } from '../signIn/usePreparedWindows';
import { formatName } from './formatName';
import { usePageCode } from './usePageCode';
import { useSignUpFields } from './useSignUpFields';
import { YesOrNo } from './YesOrNo';

/** The sign-up of ordinary users: the bot asks for a code and a name, then offers the kinds of account. */
export function SignUpChatForm({ entrance }: { entrance: Entrance }) {
  const programCode = usePageEdition() ?? '';
  const { fields, change, bind } = useSignUpFields();
  const problem = useEntryProblem();
  // SocialSignInButtons calls this too, but it mounts only once a name is typed. Calling it here
  // starts the preparation earlier, before the first tap is possible.
  usePreparedWindows(entrance.gateway);
  const readPageCode = usePageCode(entrance.gateway, programCode);
  const [hasAskedName, setHasAskedName] = useState(false);
  // Undefined until a kind is picked. 'anonymous' is no more than a wish: it counts only while
  // mayBeAnonymous holds.
  const [kind, setKind] = useState<'email' | 'anonymous'>();
  const nameQuestion = useRef<HTMLDivElement>(null);

  const hasName = fields.username.trim() !== '';
  // Four conditions must hold: not in a browser, no typed code, a page code of at most five
  // characters and no Alexa linking. A page code 'ABCDE' still allows an anonymous account,
  // 'ABCDEF' does not.
  const mayBeAnonymous =
    !isBrowser() && !fields.code && programCode.length <= 5 && entrance.loginType !== 'alexaLinking';
  // Worked out on each render and not stored. If a code is typed after the choice, this turns
  // false at once and a submit no longer signs up anonymously, although kind still says
  // 'anonymous'.
  const isAnonymous = mayBeAnonymous && kind === 'anonymous';

  // Each answer brings new controls at the end of the form, which on a phone is below the fold.
  const end = useRef<HTMLDivElement>(null);
  // hasName is a boolean, so this runs when the name starts or stops being empty and not at each
  // keystroke. With 'nearest' the page does not move if the end is already in view.
  useEffect(() => {
    if (hasName || kind) end.current?.scrollIntoView({ behavior: scrollBehavior(), block: 'nearest' });
  }, [hasName, kind]);

  function answerCodeQuestion(hasCode: boolean) {
    // A yes keeps the choice of email but turns 'anonymous' back into undefined, since a typed
    // code rules out an anonymous account.
    if (hasCode) return setKind(kind === 'email' ? kind : undefined);
    // A no empties the code, so one typed earlier is not sent along, and the social buttons, which
    // are hidden while there is a code, come back.
    change('code', '');
    nameQuestion.current?.scrollIntoView({ behavior: scrollBehavior(), block: 'nearest' });
  }

  function submit() {
    // Enter in a field can submit the form before it shows any submit button, so the name is
    // checked here as well. A name of spaces alone counts as none.
    if (!hasName) return;
    // With a name but no settled kind, Enter opens the email fields and sends nothing; the next
    // submit then signs up.
    if (kind === 'email' || isAnonymous) signUp(entrance, { ...fields, isAnonymous, readPageCode });
    else setKind('email');
  }

  // Each part waits for the one before: the name field for the end of the typed question, the
  // account choices for a name. The email fields and the email button replace each other,
  // depending on kind.
  return (
    <Form onSubmit={submit}>
      <CodeQuestion {...bind('code')} onAnswer={answerCodeQuestion} />
      <div ref={nameQuestion}>
        <MessageBlocks
          messages={[{ uid: 'askLogin', isCoach: true, text: ['How should I call you?'] }]}
          typingBotFinishTypingNow={hasAskedName}
          typingDoneHandler={() => setHasAskedName(true)}
        />
      </div>
      {hasAskedName && (
        <Field
          name="nickname"
          autoComplete="nickname"
          placeholder={AUTH_TEXTS.form_username}
          rule={formatName}
          longest={LONGEST_NAME}
          {...bind('username')}
        />
      )}
      {hasName ? (
        <>
          {isAnonymous && <AnonymousStart />}
          {!fields.code && (
            <SocialSignInButtons
              entrance={entrance}
              username={fields.username}
              readPageCode={readPageCode}
              below="or"
            />
          )}
          <ProblemText problem={problem} />
          {kind === 'email' ? (
            <>
              <EmailField autoFocus {...bind('email')} />
              <PasswordField autoComplete="new-password" {...bind('password')} />
              <Button type="submit" size="large">
                Sign up
              </Button>
            </>
          ) : (
            <Button
              size="large"
              color="secondary"
              variant={isAnonymous ? 'outlined' : 'text'}
              startIcon={<MailIcon />}
              onClick={() => setKind('email')}
            >
              Sign Up with Email
            </Button>
          )}
          {mayBeAnonymous && !kind && (
            <>
              <Separator>or</Separator>
              <Button size="large" variant="outlined" color="secondary" onClick={() => setKind('anonymous')}>
                Try Anonymous Account
              </Button>
            </>
          )}
          <div ref={end} style={{ scrollMarginBottom: 16 }}>
            <ConsentLine by="signing up" />
          </div>
        </>
      ) : (
        <Button size="large" disabled>
          Add your Name
        </Button>
      )}
    </Form>
  );
}

interface CodeQuestionProps {
  value: string;
  onChange(code: string): void;
  onAnswer(hasCode: boolean): void;
}

/**
 * onAnswer is taken out so that the rest, value and onChange, can be spread onto CodeField.
 */
function CodeQuestion({ onAnswer, ...field }: CodeQuestionProps) {
  // Has three states: undefined while unanswered, then true or false. The shortcut with the plus
  // sign shows only while it is undefined, the code field only when it is true.
  const [hasCode, setHasCode] = useState<boolean>();

  function answer(hasCode: boolean) {
    setHasCode(hasCode);
    onAnswer(hasCode);
  }

  return (
    <>
      <MessageBlocks
        showAvatar
        typingBotFinishTypingNow
        messages={[{ uid: 'askCode', isCoach: true, text: [AUTH_TEXTS.question_code] }]}
      />
      <YesOrNo question={AUTH_TEXTS.question_code} answer={hasCode} onAnswer={answer} />
      {hasCode && <CodeField {...field} />}
      {hasCode === undefined && (
        <Typography
          component="label"
          sx={{ alignSelf: 'end', marginTop: -1, color: 'accentText', cursor: 'pointer' }}
        >
          <IconButton aria-label="Add your Coach-Code" onClick={() => answer(true)}>
            <AddIcon />
          </IconButton>
          {AUTH_TEXTS.form_code}
        </Typography>
      )}
    </>
  );
}

/**
 * The button needs no handler: being of type submit, it runs the submit of the form around it,
 * where isAnonymous is already true. It must therefore stay inside that form.
 */
function AnonymousStart() {
  return (
    <>
      <Typography sx={{ textAlign: 'center' }}>
        Anonymous accounts are temporary, cannot be traced back and make sense if you want to test Velmo!
      </Typography>
      <Button type="submit" size="large" sx={{ backgroundColor: 'themeGold', color: 'black' }}>
        Start Anonymously Now!
      </Button>
      <Separator>or</Separator>
    </>
  );
}
