/*
 * Lets staff choose an item's key words from three sources: those it has, those proposed for it,
 * and those of active items that share a module. `Selection` holds the choice for all of them, and
 * the sections only show words and report presses. Saving compares the list from the opening, the
 * choice and the item's present list, and writes the difference in steps.
 */
import Box from '@mui/material/Box';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { sayingWhy } from '@/core/data/errors/sayingWhy';
import { query, updateInSteps, where } from '@/core/data/gateway/database';
import { fitList } from '@/core/data/gateway/fitList';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { listSteps, mergeList } from '@/core/data/listChanges';
import { useDocument } from '@/core/data/live/useDocument';
import type { Live } from '@/core/data/live/useLive';
import { useQueryOnce } from '@/core/data/live/useQueryOnce';
import type { ContentRecord } from '@/core/data/records/content';
import { textsIn } from '@/core/data/storedValues';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { Panel } from '@/core/widgets/settings/Panel';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { OptionRows } from '@/features/editors/choices/OptionRows';
import { DeedButton } from '@/screens/admin/frames/record/DeedButton';
import type { EditorProps } from '@/screens/admin/frames/record/RecordDialog';

type Props = EditorProps & { item: ContentRecord };

/**
 * The hint below the save button spells this number out as "two", so both have to change together.
 */
const FEWEST_TAGS = 2;

export function KeywordsDialog(props: Props) {
  return (
    <SideDialog open={props.open} onClose={props.onClose} title="Key Word Management">
      <Selection {...props} />
    </SideDialog>
  );
}

/** Lives for one opening. */
function Selection({ id, item, onClose }: Props) {
  const gateway = useGateway();
  // Frozen at the opening, although `item` may change while the dialog is open. It is the base
  // that `save` merges from, and it keeps an unticked word on show so that it can be ticked again.
  const [stored] = useState(() => textsIn(item.tags));
  const [chosen, setChosen] = useState(stored);
  const [isSaving, setSaving] = useState(false);
  const found = useDocument(gateway.contentProposal(id, 'tags'));
  // Without modules OtherTags is not mounted at all, because Firestore refuses
  // `array-contains-any` with an empty list.
  const modules = textsIn(item.leadership_quality);

  // Only adds. The words from other modules use it, so pressing a chosen word there leaves it
  // chosen, while `toggle` in the other two sections takes it out.
  const tick = (tag: string) => setChosen((tags) => textsIn(tags, [tag]));
  const toggle = (tag: string) =>
    chosen.includes(tag) ? setChosen(chosen.filter((other) => other !== tag)) : tick(tag);

  function save() {
    setSaving(true);
    // Read at the time of saving and not at the opening. With the opening's list as a third input,
    // the merge can tell a word that was unticked here from one that somebody else has added
    // meanwhile.
    const current = textsIn(item.tags);
    const steps = listSteps('tags', current, mergeList(stored, chosen, current).sort());
    // The promise goes back to DeedButton, which has `onClose` as its `onDone`. `finally` ends the
    // saving state after a failure too, so the sections can be used again for another try.
    return sayingWhy('The key words were not saved.', updateInSteps(gateway.content(id), steps)).finally(() =>
      setSaving(false),
    );
  }

  // While saving, `inert` blocks the sections: a word ticked then would miss the write, whose
  // steps are already worked out.
  return (
    <Stack sx={{ gap: 2 }}>
      <div>
        <DeedButton disabled={chosen.length < FEWEST_TAGS} deed={save} onDone={onClose}>
          Save Updated Keywords
        </DeedButton>
        <Typography variant="body2" color="textSecondary" sx={{ marginTop: 1 }}>
          {chosen.length < FEWEST_TAGS ? 'Choose at least two key words.' : chosen.join(', ')}
        </Typography>
      </div>
      <div inert={isSaving}>
        {item.tags && (
          <Section
            label="Current Active"
            heading="Active in Content"
            tags={stored}
            chosen={chosen}
            onPress={toggle}
          />
        )}
        <Section
          label="Found tags in text"
          read={found}
          tags={textsIn(found.data?.tags)}
          chosen={chosen}
          onPress={toggle}
        />
        {modules.length > 0 && <OtherTags modules={modules} chosen={chosen} onPress={tick} />}
      </div>
    </Stack>
  );
}

interface Ticks {
  chosen: string[];
  onPress(tag: string): void;
}

function OtherTags({ modules, ...ticks }: Ticks & { modules: string[] }) {
  // Asked once and not followed live. An item matches if it is active and shares at least one of
  // the modules, not necessarily all.
  const others = useQueryOnce(
    query(
      useGateway().contents(),
      where('active', '==', true),
      where('leadership_quality', 'array-contains-any', fitList(modules)),
    ),
  );
  // A single key word is the one that every new item gets.
  const lists = others.data.map(({ tags }) => textsIn(tags)).filter((tags) => tags.length > 1);
  return (
    <Section
      label="From other modules"
      heading="Found in other modules"
      read={others}
      tags={textsIn(...lists)}
      {...ticks}
    />
  );
}

/**
 * `read` is given for words that have to be loaded. Without it, `tags` are already at hand and
 * count as ready.
 */
interface SectionProps extends Ticks {
  label: string;
  heading?: string;
  tags: string[];
  read?: Live<unknown>;
}

/** It stands from the start: one that came later would move the others under the finger. */
function Section({ label, heading = label, tags, read, chosen, onPress }: SectionProps) {
  // The note about missing key words waits for 'ready', since an empty list during loading or
  // after a failure does not mean that there are none.
  const status = read?.status ?? 'ready';
  return (
    <Panel label={label}>
      <Box role="group" aria-label={heading} sx={{ padding: 2, paddingTop: 0 }}>
        <Typography sx={{ fontWeight: 700 }}>{heading}</Typography>
        {status === 'loading' && <LoadingProgress />}
        {read?.status === 'failed' && <LoadFailure inline what="The key words" onRetry={read.retry} />}
        {status === 'ready' && tags.length === 0 && (
          <Typography color="textSecondary">There are no key words here.</Typography>
        )}
        <OptionRows
          options={tags.map((value) => ({ value }))}
          stored={[]}
          chosen={chosen}
          onToggle={onPress}
        />
      </Box>
    </Panel>
  );
}
