/*
 * Lists the articles with reviewable answers, and opens one in a dialog with the client's answers
 * and a field for the coach's response. The list is queried by the coach's pools and then narrowed
 * to the client's. Drafts live in a map handed in from outside, keyed by record path, and the
 * field copies its entry into state in order to redraw. A send is held back once if the stored
 * response has changed since the coach last knew it.
 */
import SavedIcon from '@mui/icons-material/Check';
import WriteIcon from '@mui/icons-material/Edit';
import SendIcon from '@mui/icons-material/Send';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import IconButton from '@mui/material/IconButton';
import OutlinedInput from '@mui/material/OutlinedInput';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { type DocumentReference, merge, query, type WithId, where } from '@/core/data/gateway/database';
import { fitList } from '@/core/data/gateway/fitList';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useDocument } from '@/core/data/live/useDocument';
import { useQuery } from '@/core/data/live/useQuery';
import type { ContentRecord } from '@/core/data/records/content';
import { answerField, type ContentEngagementRecord } from '@/core/data/records/contentEngagement';
import type { Person } from '@/core/data/records/user';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { asText } from '@/core/data/storedText';
import { NOT_SAVED } from '@/core/data/unlessRefused';
import { useSave } from '@/core/data/useSave';
import { SmallDialog } from '@/core/widgets/dialogs/SmallDialog';
import { useOpened } from '@/core/widgets/dialogs/useOpened';
import { placeholderImage } from '@/core/widgets/media';
import { OutsidePicture } from '@/core/widgets/pictures/OutsidePicture';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { SaveStatus } from '@/core/widgets/status/SaveStatus';
import { COLUMN } from '../layout';
import { Heading, Help, Strong } from '../texts';

interface Response {
  text: string;
  /**
   * Set only after a successful save. The next keystroke stores a response without it, which
   * brings the send button back.
   */
  isSaved?: boolean;
  /** The stored response as the coach knows it. Another coach of the client may have changed it since. */
  known: string;
}

/** What the coach has typed, by the path of the client's record. The panel keeps it, so it outlives the dialog. */
export type Responses = Map<string, Response>;

interface Props {
  user: Person;
  responses: Responses;
}

const PICTURE = { flex: 'none', width: 56, height: 40, borderRadius: 1, objectFit: 'cover' };

/** The articles whose answers a coach may read, from the pools that coach and client share. */
export function ReviewableContents({ user, responses }: Props) {
  const gateway = useGateway();
  const pools = fitList(useSessionUser().programs ?? []);
  const reviewable = [where('isReviewable', '==', true), where('active', '==', true)];
  // With no pools there is nothing to ask for, so no query is passed.
  const { data, status, retry } = useQuery(
    pools.length > 0 ? query(gateway.contents(), where('program', 'in', pools), ...reviewable) : undefined,
  );
  // The query covers the coach's pools only. With pools A and B for the coach and B and C for the
  // client, it finds articles of A and B, and this leaves those of B. A client without pools gets
  // an empty list.
  const contents = data.filter(({ program }) => program && user.programs?.includes(program));
  const asked = useOpened('');
  // Looked up by id on each render, so the dialog shows the current article and loses its content
  // when the article leaves the list.
  const opened = contents.find(({ id }) => id === asked.subject);

  if (status === 'failed') return <LoadFailure inline what="The interactive content" onRetry={retry} />;
  return (
    <>
      {contents.map(({ id, url, title, subtitle }) => (
        <Box key={id} sx={{ display: 'flex', alignItems: 'center', gap: 1.5 }}>
          <OutsidePicture src={url} fallback={placeholderImage} alt="" sx={PICTURE} />
          <Box sx={{ flex: 1 }}>
            <Strong>{asText(title)}</Strong>
            <Help>{asText(subtitle)}</Help>
          </Box>
          <Button
            variant="outlined"
            size="small"
            aria-label={`Show ${asText(title)}`}
            onClick={() => asked.show(id)}
          >
            Show
          </Button>
        </Box>
      ))}
      <SmallDialog
        {...asked.dialog}
        title="Interactive Content"
        maxWidth="sm"
        actions={<Button onClick={asked.dialog.onClose}>Close</Button>}
      >
        {opened && <Review key={opened.id} content={opened} user={user} responses={responses} />}
      </SmallDialog>
    </>
  );
}

function Review({ content, user, responses }: Props & { content: WithId<ContentRecord> }) {
  const reference = useGateway().contentBookmark(content.id, user.uid);
  const { data, status, retry } = useDocument(reference);
  // On their own card coaches read their answers but get no comment field.
  const isOwn = useSessionUser().uid === user.uid;

  // The early returns stand after the hooks, whose number and order must not change between
  // renders.
  if (!content.interactiveQuestions?.length) return null;
  if (status === 'failed') return <LoadFailure inline what="The answers" onRetry={retry} />;
  // Blank questions are skipped inside the map, not filtered out beforehand, because the index
  // names the answer's field: if the second of three is blank, the third must still read
  // `answerField(2)`. The response field is mounted only once the record is ready, since it
  // compares against the stored text.
  return (
    <Box sx={COLUMN}>
      <Heading>Results</Heading>
      {content.interactiveQuestions.map(
        ({ description, question }, index) =>
          (description || question) && (
            <div key={answerField(index)}>
              <Help>{description}</Help>
              <Strong>{question}</Strong>
              <Typography sx={{ color: 'supportText', fontWeight: 700, whiteSpace: 'pre-line' }}>
                {status === 'loading' ? '"...loading"' : asText(data?.[answerField(index)]) || 'n/a'}
              </Typography>
            </div>
          ),
      )}
      {!isOwn && <Heading>Add Comment</Heading>}
      {!isOwn && status === 'ready' && (
        <ResponseField reference={reference} stored={asText(data?.coachResponse)} responses={responses} />
      )}
    </Box>
  );
}

interface FieldProps {
  reference: DocumentReference<ContentEngagementRecord>;
  stored: string;
  responses: Responses;
}

function ResponseField({ reference, stored, responses }: FieldProps) {
  // Picks up a draft left from an earlier opening. Undefined means the coach has not typed for
  // this record.
  const [typed, setTyped] = useState(responses.get(reference.path));
  const [isOvertaken, setOvertaken] = useState(false);
  const { state, busy, save } = useSave();

  // Both places are needed: the map outlives this component, and the state makes it draw again.
  function keep(response: Response) {
    responses.set(reference.path, response);
    setTyped(response);
  }

  async function send({ text, known }: Response) {
    // Cleared by the same line on the second send, when both texts agree again.
    setOvertaken(known !== stored);
    // Suppose the coach began when "Good" was stored and a colleague has since saved "Great". The
    // first send writes nothing, shows the warning and takes "Great" as known. The second send
    // finds both equal and replaces it.
    if (known !== stored) return keep({ text, known: stored });
    // A failed save leaves the draft and its send button as they are, so the coach can try again.
    if (await save(() => merge(reference, { coachResponse: text })))
      keep({ text, isSaved: true, known: text });
  }

  // A saved response shows the tick and an unsaved one of three or more characters the send
  // button. "ok" still shows the disabled pencil, and so does a field nobody has typed in.
  const end = typed?.isSaved ? (
    <SavedIcon titleAccess="Saved" sx={{ margin: 1, color: 'themeGold' }} />
  ) : typed && typed.text.length > 2 ? (
    <IconButton aria-label="Send message" loading={busy} onClick={() => send(typed)}>
      <SendIcon />
    </IconButton>
  ) : (
    <IconButton aria-label="Write response" disabled>
      <WriteIcon />
    </IconButton>
  );

  // Until the first keystroke the field follows the stored text. After that the typed text wins,
  // even when it has been emptied, because `??` passes over undefined but not over an empty text.
  // `known` is fixed at that first keystroke and carried along by later ones. The field is
  // read-only during a save, as typing in between would be overwritten when the save completes.
  return (
    <>
      <OutlinedInput
        multiline
        readOnly={busy}
        placeholder="Write down your thoughts ..."
        inputProps={{ 'aria-label': 'Add Comment' }}
        value={typed?.text ?? stored}
        onChange={({ target }) => keep({ text: target.value, known: typed?.known ?? stored })}
        endAdornment={end}
      />
      {isOvertaken && (
        <Typography role="alert">
          Not saved yet: another coach has answered in the meantime: <b>{stored}</b>
          <br />
          Send again to replace it with yours.
        </Typography>
      )}
      <SaveStatus state={state} failedText={NOT_SAVED} />
    </>
  );
}
