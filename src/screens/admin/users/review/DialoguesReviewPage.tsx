/*
 * Shows staff the newest chats grouped into tabs. Two views share one live query slot: the recent
 * view reads what the pickers ask for, the failed view reads a fixed number and ignores the
 * pickers. The rows read go through recentReview or failedReview, whose buckets feed the tabs, the
 * shares and the table. Opening a row starts the inspector, marks the chat as analyzed and fetches
 * its person, whose details then fill that person's rows.
 */
import Button from '@mui/material/Button';
import Typography from '@mui/material/Typography';
import { useMemo, useState } from 'react';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { get, update, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { inBackground } from '@/core/data/inBackground';
import { useQuery } from '@/core/data/live/useQuery';
import type { UserRecord } from '@/core/data/records/user';
import { readPerson } from '@/core/data/user/readPerson';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { useModuleOptionsOf, useProgramOptions } from '@/screens/admin/frames/catalogueOptions';
import { NoRows, StaffLoading, StaffPage } from '@/screens/admin/frames/list/StaffPage';
import { StaffTable } from '@/screens/admin/frames/list/StaffTable';
import { StaffTabs } from '@/screens/admin/frames/list/StaffTabs';
import { personIdOf } from '../inspector/personIdOf';
import { useInspector } from '../inspector/useInspector';
import { Picker, PickerRow } from '../Picker';
import { type Dialogue, readDialogue } from '../readRecords';
import { DIALOGUE_LEVEL_FILTERS, failedReview, type ReviewFilters, recentReview } from './buckets';
import { reviewColumns } from './columns';
import { newestDialogues } from './newestDialogues';

/**
 * Whether a chat failed is decided on the device by failedReview, so this many are read first and
 * the ended ones dropped after. The heading shows the same number behind the slash.
 */
const READ_FOR_FAILURES = 300;
/**
 * The value must stay the "default" that recentReview compares with, or an unset picker would
 * count as a filter and hide the follow-ups.
 */
const ALL = { value: 'default', text: 'All' };
/**
 * The values are the keys of DIALOGUE_LEVEL_FILTERS, because recentQuery and recentReview look the
 * chosen level up there.
 */
const LEVELS = Object.entries(DIALOGUE_LEVEL_FILTERS).map(([value, { text }]) => ({ value, text }));
/**
 * On a screen 800px high the table gets 550px; on one of 500px the 250px left would be too little,
 * so 320px wins.
 */
const BELOW_HEADING = 'max(320px, 100dvh - 250px)';

/** The newest chats as they happen, sorted by how far they got. */
export function DialoguesReviewPage() {
  const gateway = useGateway();
  const [showsFailed, setShowsFailed] = useState(false);
  const [filters, setFilters] = useState<ReviewFilters>({
    program: ALL.value,
    module: ALL.value,
    level: 'default',
  });
  // The tab outlives a switch between the views, though their buckets differ. The failed view has
  // no "ended" bucket unless staff gave that very word as a reason, so `shown` can be undefined
  // and the page then asks for another tab.
  const [tab, setTab] = useState('ended');
  const programs = useProgramOptions();
  const modules = useModuleOptionsOf(filters.program);

  const { data, status, retry } = useQuery(
    showsFailed ? newestDialogues(gateway, READ_FOR_FAILURES) : recentQuery(gateway, filters),
    // The shares of the few that the device happens to hold would stand as those of all.
    { waitsForServer: true },
  );
  // Up to 2000 dialogues are sorted here. The memo spares that work when just the tab, the
  // inspector or the known people change.
  const { buckets, total, since } = useMemo(() => {
    const dialogues = data.map(readDialogue);
    return showsFailed ? failedReview(dialogues) : recentReview(dialogues, filters);
  }, [data, showsFailed, filters]);
  const shown = buckets.get(tab);
  // Shares are of the dialogues, not of the places they fill: 3 of 8 gives 38%. In the failed view
  // one dialogue can stand under several reasons, so the shares may add up to more than 100%. The
  // fallback to 1 keeps an empty view at 0% instead of NaN%.
  const shareOf = (bucket: string) =>
    `${Math.round((100 * (buckets.get(bucket)?.length ?? 0)) / (total || 1))}%`;

  const { inspect, inspector } = useInspector({ showFailureReport: true });
  const [people, setPeople] = useState(new Map<string | undefined, UserRecord>());
  const columns = useMemo(() => reviewColumns(people), [people]);

  async function learnPerson(dialogue: Dialogue) {
    const uid = personIdOf(dialogue);
    const stored = uid && (await get(gateway.user(uid)));
    // The key is the dialogue's own `userId`, since reviewColumns looks people up by it, while the
    // read uses the id from personIdOf. Building on `known` keeps both people when two reads
    // overlap, and the new Map is what makes the columns memo run again.
    if (stored) setPeople((known) => new Map(known).set(dialogue.userId, readPerson(uid, stored)));
  }

  function open(dialogue: Dialogue) {
    inspect(dialogue);
    // The inspector tells when the person cannot be read.
    learnPerson(dialogue).catch(console.error);
    // Not awaited, so the inspector opens without waiting for the write. This is the field that
    // isAnalyzed reads to mark the row.
    inBackground(gateway, update(gateway.dialogue(dialogue.id), { analyzed: true }), 'DialoguesReviewPage');
  }

  // Any pick leads back to the recent view, as the failed one takes no filters. A new program must
  // come with a module reset, because the module options belong to the program and recentQuery
  // would let the old module win.
  function filter(change: Partial<ReviewFilters>) {
    setFilters({ ...filters, ...change });
    setShowsFailed(false);
  }

  return (
    <StaffPage
      title="User Chats"
      tools={
        <>
          <Button onClick={() => setShowsFailed(!showsFailed)}>
            {showsFailed ? 'Show All' : 'Show Failed'}
          </Button>
          <PickerRow>
            <Picker
              label="Program"
              options={[ALL, ...programs]}
              value={filters.program}
              onChange={(program) => filter({ program, module: ALL.value })}
            />
            <Picker
              label="Module"
              options={[ALL, ...modules]}
              value={filters.module}
              onChange={(module) => filter({ module })}
            />
            <Picker
              label="User level"
              options={LEVELS}
              value={filters.level}
              onChange={(level) => filter({ level })}
            />
          </PickerRow>
        </>
      }
    >
      {status === 'loading' && <StaffLoading />}
      {status === 'failed' && <LoadFailure what="The dialogues" onRetry={retry} />}
      {status === 'ready' && (
        <>
          <Typography variant="h6" component="h2" sx={{ margin: 1 }}>
            {showsFailed
              ? `${total}/${READ_FOR_FAILURES} Failed Dialogues`
              : `${total} Most Recent Dialogues`}
            {` - since ${since?.toLocaleString('en-US', { timeZone: 'UTC' }) ?? '-'}`}
          </Typography>
          <StaffTabs groups={buckets} shown={tab} onShow={setTab} figure={shareOf} />
          {shown?.length ? (
            <StaffTable
              name="Dialogues"
              {...{ tab, columns }}
              rows={shown}
              maxHeight={BELOW_HEADING}
              isMarked={isAnalyzed}
              markColor="success"
              onOpen={open}
            />
          ) : (
            <NoRows>No dialogue stands under "{tab}". Choose another tab.</NoRows>
          )}
        </>
      )}
      {inspector}
    </StaffPage>
  );
}

const isAnalyzed = ({ analyzed }: Dialogue) => analyzed === true;

/** A module narrows further than its program, so one condition is enough. */
function recentQuery(gateway: FirebaseGateway, { program, module, level }: ReviewFilters) {
  // The level sets just how many are read; recentReview applies it afterwards. With program
  // "priority" and level "pro", the 2000 newest of that program are read and those with at least
  // 200 points kept.
  const { read } = DIALOGUE_LEVEL_FILTERS[level];
  if (module !== ALL.value)
    return newestDialogues(gateway, read, where('currentLeadershipQuality', '==', module));
  if (program !== ALL.value) return newestDialogues(gateway, read, where('currentCategory', '==', program));
  return newestDialogues(gateway, read);
}
