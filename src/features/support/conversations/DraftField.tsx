import { useDraft } from '@/core/data/session/useDraft';
import { useSave } from '@/core/data/useSave';
import { SaveStatus } from '@/core/widgets/status/SaveStatus';
import { MessageField } from '@/features/conversation/voice/MessageField';

/** A text to somebody, whom `subject` names. It comes back if it could not be sent. */
export function useMessageDraft(subject: string, store: (text: string) => Promise<unknown>) {
  const [text = '', setText] = useDraft(`message/${subject}`);
  const { state, busy, save, reset } = useSave();

  async function send() {
    // Without a connection the message waits on the device, and after a reload it would stand here a second time.
    setText(undefined);
    if (!(await save(() => store(text)))) setText((typed) => (typed ? `${text}\n${typed}` : text));
  }

  function type(typed: string) {
    setText(typed);
    if (!busy) reset();
  }

  return { text, type, state, busy, send };
}

interface Props {
  draft: ReturnType<typeof useMessageDraft>;
  placeholder: string;
  /** It is not known yet where the text would go. */
  waits?: boolean;
}

export function DraftField({ draft, placeholder, waits }: Props) {
  return (
    <div style={{ width: '100%' }}>
      <MessageField
        placeholder={placeholder}
        value={draft.text}
        onChange={draft.type}
        onSend={draft.send}
        invitingLength={11}
        waits={waits || draft.busy}
      />
      <SaveStatus
        state={draft.state}
        savedText="Sent"
        failedText="Your message could not be sent. Please try again."
      />
    </div>
  );
}
