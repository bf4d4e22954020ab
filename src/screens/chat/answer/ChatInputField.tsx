/*
 * Draws the field for an answer, with its microphone and its send button. Typing and dictation
 * both write the draft into the chat with `setDraft`, and Enter or the send button passes it on
 * through `sendDraft`. Typed text goes through a rule that cuts it to the longest answer, and a
 * notice opens when something was lost. Local state covers only the looks: the focus, that notice,
 * and which of two microphones is in sight.
 */
import SendIcon from '@mui/icons-material/SendRounded';
import Box from '@mui/material/Box';
import IconButton from '@mui/material/IconButton';
import InputBase from '@mui/material/InputBase';
import type { Theme } from '@mui/material/styles';
import { type KeyboardEvent, useEffect, useRef, useState } from 'react';
import { cutText } from '@/core/data/cutText';
import { isMobile } from '@/core/platform/screen/isMobile';
import { useRuledText } from '@/core/widgets/fields/useRuledText';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { InfoAlert } from '@/core/widgets/status/InfoAlert';
import { VoiceInputButton } from '@/features/conversation/voice/VoiceInputButton';
import { useChat, useChatState } from '../screen/ChatContext';
import { hurry, setDraft } from '../session/pace';
import { setMute } from '../session/setMute';
import { sendDraft } from '../turns/answers';
import { useTicks } from './useTicks';

const LONGEST_ANSWER = 159;
/**
 * Tick 0 shows the full ' ...', so the placeholder is complete before the timer first fires. Tick
 * 5 gives 5 % 4 = 1, the entry without dots.
 */
const DOTS = [' ...', '', ' .', ' ..'];

/**
 * Safari on iOS zooms the page when a field with less than 16px gets the focus, hence the `max()`.
 * The button rule is meant for a microphone at the start: once that is gone, the send button is
 * the first button but also the last child, so it is not shifted.
 */
const frame = ({ palette }: Theme) => ({
  '--focus-ring': palette.black,
  flex: 1,
  minHeight: 52,
  padding: '4px 6px 4px 18px',
  borderRadius: '26px',
  backgroundColor: palette.themeNaviGrey,
  color: palette.black,
  fontSize: 'max(1rem, 16px)',
  '& > button:first-of-type:not(:last-child)': { marginLeft: '-12px' },
  '&.Mui-focused': { boxShadow: `0 0 0 2px ${palette.barAccent}` },
  '&.Mui-error': { color: palette.themeRed },
  '& textarea::placeholder': { color: palette.black, opacity: 0.7 },
});

/**
 * Sets no `display`, because that would override the `hidden` attribute by which the box stays out
 * of sight.
 */
const largeMicrophone = { justifySelf: 'center', borderRadius: '50%', backgroundColor: 'backPaper' };

/** The field for an answer. Its text is the chat's, so it outlasts the field. */
export function ChatInputField() {
  const chat = useChat();
  const draft = useChatState((state) => state.draft);
  const isSuggested = useChatState((state) => state.draftIsSuggested);
  const prompt = useChatState(({ tab }) => (tab === 'Mentor' ? 'Ask a question' : 'Start typing'));
  // A placeholder shows only in an empty field, so the timer rests while there is a draft. The
  // count is kept, and the dots go on where they stopped.
  const ticks = useTicks(1000, draft === '');
  const [wasCut, setWasCut] = useState(false);
  // Reported by the large microphone, which is therefore mounted even while its box is hidden.
  // Once true, the large one shows above the field and the small one inside it goes.
  const [canListen, setCanListen] = useState(false);
  const [hasFocus, setHasFocus] = useState(false);
  const input = useRef<HTMLTextAreaElement>(null);

  // An example is there to be completed. On a phone the keyboard would cover the question.
  useEffect(() => {
    if (isSuggested && draft && !isMobile()) input.current?.focus();
  }, [isSuggested, draft]);

  const fit = (text: string) => cutText(text, LONGEST_ANSWER);
  // `typed` is what was entered and `text` what the draft keeps. The length is taken from `typed`,
  // as a text that was already cut no longer tells of the loss: 160 characters open the notice,
  // 159 do not.
  function edit(text: string, typed: string) {
    setWasCut(typed.length > LONGEST_ANSWER);
    setDraft(chat, text);
  }
  // `onBlur` is kept out of the spread because the field sets its own, which would replace it.
  // That one clears `hasFocus` and then calls `showFitted` itself.
  const { onBlur: showFitted, ...field } = useRuledText({ value: draft, rule: fit, onChange: edit });

  /** Who speaks to the coach wants to hear the coach. */
  function takeDictation(text: string) {
    // Read when the dictation arrives rather than while drawing, so the settings are those of that
    // moment.
    const { muteAudio, features } = chat.getState().user;
    if (muteAudio || features?.fastmode) setMute(chat, false);
    setDraft(chat, text);
  }

  // The microphone would take down the coach's voice with the person's.
  const dictation = { existingText: draft, returnText: takeDictation, onListen: () => hurry(chat) };

  function sendOnEnter(event: KeyboardEvent) {
    // Shift and Enter make a new line, and the Enter that confirms a word in an input method must
    // not send it. A blank draft is not sent either, but its line break is still prevented.
    if (event.key !== 'Enter' || event.shiftKey || event.nativeEvent.isComposing) return;
    event.preventDefault();
    if (draft.trim()) void sendDraft(chat);
  }

  return (
    <Box sx={{ display: 'grid', gap: 1, flex: 1, minWidth: 0 }}>
      <Box hidden={!canListen} sx={largeMicrophone}>
        <VoiceInputButton size="large" {...dictation} confirmRecognitionAvailable={setCanListen} />
      </Box>
      <InputBase
        multiline
        maxRows={5}
        autoFocus={!isMobile()}
        {...field}
        error={wasCut}
        placeholder={prompt + DOTS[ticks % DOTS.length]}
        inputRef={input}
        inputProps={{ 'aria-label': 'Your answer', enterKeyHint: 'send', onKeyDown: sendOnEnter }}
        onFocus={() => {
          setHasFocus(true);
          // Dictation writes the draft without `fit`, so entering the field applies the limit to
          // whatever stands there, and opens or clears the notice accordingly.
          edit(fit(draft), draft);
        }}
        onBlur={() => {
          setHasFocus(false);
          showFitted();
        }}
        sx={frame}
        startAdornment={
          !canListen && (
            <VoiceInputButton
              {...dictation}
              isNonFocus={!hasFocus && !draft}
              setFocusHandler={() => input.current?.focus()}
            />
          )
        }
        endAdornment={
          <IconButton
            aria-label="Send message"
            onClick={oncePerTap(() => sendDraft(chat))}
            sx={{
              alignSelf: 'end',
              marginBottom: '2px',
              color: draft.length > 10 || isSuggested ? 'themeAlertRed' : 'inherit',
            }}
          >
            <SendIcon sx={(theme) => (isSuggested ? theme.styles.pulse : {})} />
          </IconButton>
        }
      />
      <InfoAlert
        openOnClick
        alertOpenEvent={wasCut}
        closeHandler={() => setWasCut(false)}
        alertText="Try to be concise and clear in your message. Velmo can only comprehend one message at a time."
      />
    </Box>
  );
}
