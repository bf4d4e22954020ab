/*
 * Opens a keyword field behind an icon and runs a content search with what the field holds. Text,
 * status and failure live in one store, made by createSearchBox on mount; typing, voice input and
 * the search write to it, and the field shows whatever it holds. Enter and the button both go
 * through box.search to searchContents. Hits are handed to the parent, and a search that ran
 * through is also noted in the diary, whether it found anything or not.
 */
import CloseIcon from '@mui/icons-material/ExpandLessRounded';
import SearchIcon from '@mui/icons-material/SearchRounded';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import IconButton from '@mui/material/IconButton';
import OutlinedInput from '@mui/material/OutlinedInput';
import Typography from '@mui/material/Typography';
import { type KeyboardEvent, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { useStore } from 'zustand';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { inBackground } from '@/core/data/inBackground';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { VoiceInputButton } from '@/features/conversation/voice/VoiceInputButton';
import { addDiaryStatement } from '@/features/diary/addDiaryStatement';
import { createSearchBox } from './createSearchBox';
import { searchContents } from './searchContents';

/** The search box, behind its icon. `onSubmit` gets the ids found, if there are any. */
export function ContentSearch({ onSubmit }: { onSubmit(ids: string[]): void }) {
  const gateway = useGateway();
  const user = useSessionUser();
  const [isOpen, setOpen] = useState(false);
  // React calls createSearchBox itself, once on mount. The box belongs to this component and not
  // to the field, so the words are still there when the field is closed and opened again.
  const [box] = useState(createSearchBox);
  const { text, keywords, hasFailed } = useStore(box.store);
  const input = useRef<HTMLInputElement>(null);
  // box.leave is the cleanup and not the effect: it runs on unmount, so a pending search resolves
  // to undefined and neither calls onSubmit nor writes to the diary.
  useEffect(() => box.leave, [box]);

  /** A status is selected as a whole, so that the next key replaces it. */
  function keepStatusWhole() {
    // keywords is set only while a status is on display. The focus check leaves the selection
    // alone when the person has moved on, for example to the button.
    if (keywords && document.activeElement === input.current) input.current?.select();
  }
  const showStatus = useEffectEvent(keepStatusWhole);
  // A new value drops the old selection, so it is made again on each change of text, before the
  // browser paints.
  useLayoutEffect(() => {
    if (text) showStatus();
  }, [text]);

  async function search() {
    const found = await box.search((words) => searchContents(gateway, user, words));
    // Undefined stands for blank words, a failure or an overtaken search; the alert for a failure
    // comes from the store.
    if (!found) return;
    const hasHits = found.ids.length > 0;
    if (hasHits) onSubmit(found.ids);
    // Takes the words from the result, because the field may by now read "results: calm".
    const told = addDiaryStatement(gateway, user, {
      answer: found.keywords.trim().toLowerCase(),
      question: hasHits
        ? 'For what topic are you searching for an answer?'
        : 'For what topic should I prepare and learn more?',
      utteranceClass: 'utter_ask_help',
      category: 'search',
    });
    inBackground(gateway, told, 'addDiaryStatement');
  }

  function searchOnEnter(event: KeyboardEvent) {
    // While an input method is composing, Enter confirms the characters and must not start a
    // search.
    if (event.key !== 'Enter' || event.nativeEvent.isComposing) return;
    // The field is multiline, so Enter would otherwise add a line break to the words.
    event.preventDefault();
    void search();
  }

  return (
    <Box role="search">
      <Box sx={{ display: 'flex', alignItems: 'center', gap: 1 }}>
        <IconButton
          aria-label="Search the library"
          aria-expanded={isOpen}
          edge="start"
          onClick={() => setOpen(!isOpen)}
        >
          {isOpen ? <CloseIcon /> : <SearchIcon />}
        </IconButton>
        {isOpen && (
          <>
            <OutlinedInput
              name="search"
              placeholder="e.g. confidence"
              inputProps={{ 'aria-label': 'Keywords' }}
              value={text}
              onChange={(event) => box.type(event.target.value)}
              onKeyDown={searchOnEnter}
              inputRef={input}
              onFocus={keepStatusWhole}
              onSelect={keepStatusWhole}
              startAdornment={<VoiceInputButton existingText={keywords ? '' : text} returnText={box.type} />}
              size="small"
              multiline
              fullWidth
              autoFocus
            />
            <Button endIcon={<SearchIcon />} onClick={search} sx={{ flex: 'none' }}>
              Search
            </Button>
          </>
        )}
      </Box>
      {isOpen && hasFailed && (
        <Typography role="alert" color="error" sx={{ marginTop: 1 }}>
          The search did not work. Please try again.
        </Typography>
      )}
    </Box>
  );
}
