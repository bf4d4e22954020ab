import GraphicEqIcon from '@mui/icons-material/GraphicEq';
import KeyboardIcon from '@mui/icons-material/Keyboard';
import MicIcon from '@mui/icons-material/Mic';
import SettingsVoiceIcon from '@mui/icons-material/SettingsVoice';
import IconButton from '@mui/material/IconButton';
import Tooltip from '@mui/material/Tooltip';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'zustand';
import { speechRecognizer } from '@/core/platform/phone/speechRecognizer';
import { createDictation } from './createDictation';

const FAILURE_SHOWN_MS = 5000;

interface Props {
  existingText: string;
  /** Gets the field's whole new text. */
  returnText: (text: string) => void;
  size?: 'medium' | 'large';
  /** The field is not in use: until its first press the button stands out, as an invitation. */
  isNonFocus?: boolean;
  /** Focuses the field, for an invitation on a device that cannot listen. */
  setFocusHandler?: () => void;
  confirmRecognitionAvailable?: (isAvailable: boolean) => void;
  /** The person is about to speak. */
  onListen?: () => void;
}

/** The microphone at the start of a text field. Only phones can listen. */
export function VoiceInputButton(props: Props) {
  const { size = 'medium', isNonFocus, setFocusHandler } = props;
  const { access, isListening, hasFailed, listen } = useDictation(props);
  const [wasPressed, setWasPressed] = useState(false);
  const invites = isNonFocus && !wasPressed;
  const canListen = access !== 'unavailable';
  if (!canListen && !invites) return null;

  function press() {
    setWasPressed(true);
    if (!canListen) return setFocusHandler?.();
    props.onListen?.();
    listen();
  }

  const icons = {
    unavailable: KeyboardIcon,
    needsPermission: SettingsVoiceIcon,
    granted: isListening ? GraphicEqIcon : MicIcon,
  };
  const Icon = icons[access];
  return (
    <Tooltip
      open={hasFailed}
      title={hasFailed && <span role="alert">Sorry, cannot access microphone!</span>}
      describeChild
      arrow
      placement="top"
    >
      <IconButton
        aria-label={canListen ? 'Record Voice' : 'Write message'}
        aria-pressed={canListen ? isListening : undefined}
        size={size}
        onClick={press}
        // The field keeps its focus, and the phone's keyboard stays where it is.
        onMouseDown={(event) => event.preventDefault()}
        sx={
          isListening
            ? { '&, &:hover': { color: 'common.white', backgroundColor: 'themeRed' } }
            : { color: invites ? 'themeRed' : 'mutedText' }
        }
      >
        <Icon fontSize={size} />
      </IconButton>
    </Tooltip>
  );
}

function useDictation(props: Props) {
  const [dictation] = useState(() => createDictation(speechRecognizer));
  const state = useStore(dictation.state);
  const latest = useRef(props);
  latest.current = props;

  useEffect(() => {
    void dictation.open();
    return dictation.close;
  }, [dictation]);

  const confirm = useEffectEvent(() => props.confirmRecognitionAvailable?.(true));
  useEffect(() => {
    if (state.access !== 'unavailable') confirm();
  }, [state.access]);

  useEffect(() => {
    if (!state.hasFailed) return;
    const timer = setTimeout(dictation.dismissFailure, FAILURE_SHOWN_MS);
    return () => clearTimeout(timer);
  }, [state.hasFailed, dictation]);

  const field = {
    read: () => latest.current.existingText,
    write: (text: string) => latest.current.returnText(text),
  };
  return { ...state, listen: () => void dictation.listen(field) };
}
