import Box from '@mui/material/Box';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { inBackground } from '@/core/data/inBackground';
import { useDocument } from '@/core/data/live/useDocument';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { TutorialsDialog } from '@/features/tutorials/TutorialsDialog';
import { type ContentOrCopy, idOf, isQuote, type OpenKind } from '../ContentItem';
import { restoreCopy } from '../comments/commentDeeds';
import { noteOpeningInDialogue, recordOpening, recordReading } from '../engagement/contentDeeds';
import { DialogActionBar } from '../engagement/DialogActionBar';
import type { Reading } from '../engagement/Reading';
import { type Engagement, useEngagement } from '../engagement/useEngagement';
import { useReading } from '../engagement/useReading';
import { Commitments } from './Commitments';
import { Community } from './Community';
import { Ideas } from './Ideas';
import { InteractiveQuestions } from './InteractiveQuestions';
import { ItemGoalsSlot } from './ItemGoalsSlot';
import { ItemHead } from './ItemHead';
import { Jump, scrollTo } from './Jump';
import { FurtherLinks } from './links';
import { ReadingSection } from './ReadingSection';
import { STACK } from './Section';

interface Props {
  open: boolean;
  handleClose(): void;
  /** Without an id it is only there to be read: nothing is written. */
  contentData: ContentOrCopy;
  openAt?: OpenKind;
  overWriteQualityValue?: string;
  /** Inside a chat: takes an idea, a commitment or a comment into the answer. */
  messageSubmit?: (text: string) => void;
  removeItemFromList?: (id: string) => void;
}

/** One content item in full. A host keeps one view, and opens item after item in it. */
export function ContentItemView(props: Props) {
  const { open, handleClose, contentData, openAt, messageSubmit } = props;
  const id = idOf(contentData);
  const given = useReading({ ...contentData, id: id ?? '' });
  const { gateway } = given;
  // What the host holds may be personalised, and its counter old.
  const { data: stored } = useDocument(id ? gateway.content(id) : undefined);
  const item = { ...given.item, commentsCount: (stored ?? contentData).commentsCount };
  const reading = id ? { ...given, item } : undefined;
  const engagement = useEngagement(id);
  useOpening(reading, engagement);

  const ItemGoals = use(ItemGoalsSlot);
  const [showsHelp, setShowsHelp] = useState(false);
  const [expanded, setExpanded] = useState<string[]>([]);
  const key = id ?? item.title ?? '';
  const text = useRef<HTMLElement>(null);
  const commitments = useRef<HTMLElement>(null);
  const community = useRef<HTMLElement>(null);

  function expand() {
    if (expanded.includes(key)) return;
    setExpanded([...expanded, key]);
    if (reading) inBackground(gateway, recordReading(reading), 'recordReading');
  }

  const takeIntoChat =
    messageSubmit &&
    ((line: string) => {
      handleClose();
      messageSubmit(line);
    });

  return (
    <SideDialog
      open={open}
      onClose={handleClose}
      title={isQuote(item) ? 'Quote' : 'Tips'}
      onHelp={() => setShowsHelp(true)}
      actions={
        reading && (
          <DialogActionBar
            key={key}
            reading={reading}
            engagement={engagement}
            showComments={() => scrollTo(community.current)}
            showCommitments={() => scrollTo(commitments.current)}
            handleClose={handleClose}
            removeItemFromList={props.removeItemFromList}
          />
        )
      }
    >
      <Box key={key} sx={PAGE}>
        {item.title ? (
          <>
            <ItemHead item={item} overWriteQualityValue={props.overWriteQualityValue} />
            <ReadingSection
              item={item}
              textRef={text}
              isRead={Boolean(engagement.record.read)}
              isOpen={openAt === 'read' || expanded.includes(key)}
              onExpand={expand}
              messageSubmit={messageSubmit}
              questions={reading && <InteractiveQuestions reading={reading} record={engagement.record} />}
            />
            <FurtherLinks item={item} />
            {reading && (
              <Commitments
                ref={commitments}
                reading={reading}
                record={engagement.record}
                takeIntoChat={takeIntoChat}
              />
            )}
            {id && ItemGoals && <ItemGoals contentId={id} />}
          </>
        ) : (
          <LoadingProgress type="LoadingPageAnimated" loadingText="loading article" allowRefresh />
        )}
        {reading && !item.isNonCommunity && (
          <Community
            ref={community}
            reading={reading}
            engagement={engagement}
            stored={stored}
            messageSubmit={messageSubmit}
          />
        )}
        <Ideas item={item} onTake={takeIntoChat} />
        {openAt === 'read' && <Jump to={text} />}
        {openAt === 'comment' && engagement.status !== 'loading' && <Jump to={community} />}
      </Box>
      <TutorialsDialog open={showsHelp} badgeFamily="content" onClose={() => setShowsHelp(false)} />
    </SideDialog>
  );
}

// An address without a text of its own has no blank to break at.
const PAGE = { ...STACK, gap: 3, paddingTop: 1, paddingBottom: '100px', overflowWrap: 'anywhere' };

/** What an opening sets off, once for each item in this view. */
function useOpening(reading: Reading | undefined, { record, confirmed }: Engagement) {
  const id = reading?.item.id;
  const [done] = useState(() => ({ noted: new Set<string>(), recorded: new Set<string>() }));
  const handle = useEffectEvent((id: string, confirmed: boolean) => {
    if (!reading) return;
    if (!done.noted.has(id)) noteOpeningInDialogue(reading);
    done.noted.add(id);
    // The device's copy may lack an opening that the server knows of.
    if (!confirmed || done.recorded.has(id)) return;
    done.recorded.add(id);
    if (!record.opened) inBackground(reading.gateway, recordOpening(reading), 'recordOpening');
    inBackground(reading.gateway, restoreCopy({ ...reading, record }), 'restoreCopy');
  });
  useEffect(() => {
    if (id) handle(id, confirmed);
  }, [id, confirmed]);
}
