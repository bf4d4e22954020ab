/*
 * Finds articles for one intent and lets staff put the label on or take it off. A live query
 * follows the articles that carry the intent; their other labels then drive a one-time read for
 * proposals. Both lists go to ContentBrowser as the groups 'assigned' and 'proposed', and the
 * group and row of a card decide what its button does. Because the proposals have no listener, a
 * label change is written to the database first and then repeated on the local copy.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { sayingWhy } from '@/core/data/errors/sayingWhy';
import { arrayRemove, arrayUnion, getAll, orderBy, query, update, where } from '@/core/data/gateway/database';
import { portionsOf } from '@/core/data/gateway/fitList';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQuery } from '@/core/data/live/useQuery';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { textsIn } from '@/core/data/storedValues';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import type { ContentItem } from '@/features/content/ContentItem';
import { StaffLoading } from '@/screens/admin/frames/list/StaffPage';
import { DeedButton } from '@/screens/admin/frames/record/DeedButton';
import { ContentBrowser, NO_EDITIONS, NoContents, type Place } from './ContentBrowser';
import { coLabels, type Groups, rowsByLabel } from './groupContents';
import { useContentCards } from './useContentCards';

/**
 * This search offers no programs or modules to the cards. One constant keeps the same object for
 * all renders.
 */
const NO_PLACES = { programs: [], modules: [] };

/** The content manager as a search: the articles that carry an intent as a label, and others that might. For staff. */
export function IntentContentManager({ intent }: { intent: string }) {
  const gateway = useGateway();
  const editions = useSessionUser().adminPrograms ?? [];
  const assigned = useQuery(
    portionsOf(editions).map((codes) =>
      query(
        gateway.contents(),
        where('program', 'in', codes),
        where('category', '==', 'tips'),
        where('utteranceClass', 'array-contains', intent),
        orderBy('title', 'desc'),
      ),
    ),
  );
  const proposed = useProposed(assigned.data, intent);
  const { cardOf, settingsDialog } = useContentCards(NO_PLACES);

  // Adding 'b' to ['a', 'b'] gives ['a', 'b'] again, in the database by arrayUnion and in the copy
  // because the label is filtered out before it is appended. For an article that was never
  // proposed, the revision changes nothing.
  async function relabel(item: ContentItem, label: string, isAdded: boolean) {
    const change = { utteranceClass: isAdded ? arrayUnion(label) : arrayRemove(label) };
    await sayingWhy('The label was not changed.', update(gateway.content(item.id), change));
    const others = textsIn(item.utteranceClass).filter((other) => other !== label);
    proposed.revise({ ...item, utteranceClass: isAdded ? [...others, label] : others });
  }

  // The row is the label to change. Under 'assigned' it can be another label than the intent, so
  // removing there takes off that one; under 'proposed' the single row is the intent itself.
  function buttonOf(item: ContentItem, { group, row }: Place) {
    const isAdding = group === 'proposed';
    // A proposed article stays in its list after it got the intent, just without a button, so the
    // cards don't jump on a press.
    if (isAdding && textsIn(item.utteranceClass).includes(intent)) return null;
    return (
      <DeedButton deed={() => relabel(item, row, isAdding)}>
        {isAdding ? 'Add Intent (+)' : 'Remove Intent (-)'}
      </DeedButton>
    );
  }

  function face() {
    if (editions.length === 0) return <NoContents>{NO_EDITIONS}</NoContents>;
    if (assigned.status === 'failed') return <LoadFailure what="The contents" onRetry={assigned.retry} />;
    if (assigned.status === 'loading') return <StaffLoading text="loading programs" />;
    // Judged on both lists, as proposals can remain after the last assigned article has lost the
    // intent.
    if (assigned.data.length + proposed.items.length === 0) return <NoContents>No content found.</NoContents>;
    const groups: Groups = new Map([
      ['assigned', rowsByLabel(assigned.data, intent)],
      ['proposed', new Map([[intent, proposed.items]])],
    ]);
    // No programs or modules are passed, so the keys themselves appear as headings.
    return <ContentBrowser groups={groups} cardOf={(item, place) => cardOf(item, buttonOf(item, place))} />;
  }

  // Failed proposals are reported above the list and leave the assigned articles usable.
  return (
    <>
      {proposed.retry && <LoadFailure inline what="The proposals" onRetry={proposed.retry} />}
      {face()}
      {settingsDialog}
    </>
  );
}

/** The articles that share a label with the assigned ones. One that has been proposed stays so. */
function useProposed(assigned: ContentItem[], intent: string) {
  const gateway = useGateway();
  const [copies, setCopies] = useState<ContentItem[]>([]);
  const [failure, setFailure] = useState<{ retry(): void }>();
  // Ids of all articles seen as assigned while this is mounted. An article that has just lost the
  // intent may still share a label, and without this set it would come straight back as a
  // proposal. A ref, since a change to it needs no render.
  const everAssigned = useRef(new Set<string>());

  // Runs again on each change of the assigned articles, so a new label among them brings further
  // proposals. The ids are noted before the early return, which skips a query for any of no
  // labels.
  useEffect(() => {
    for (const { id } of assigned) everAssigned.current.add(id);
    const labels = coLabels(rowsByLabel(assigned, intent), intent);
    if (labels.length === 0) return;
    // Set to false by the cleanup, so that a slow answer for earlier articles or another intent is
    // dropped.
    let isCurrent = true;

    async function read() {
      setFailure(undefined);
      try {
        const found = await getAll(
          query(
            gateway.contents(),
            where('category', '==', 'tips'),
            where('utteranceClass', 'array-contains-any', labels),
            orderBy('title', 'desc'),
          ),
        );
        // The set is read after the wait, so it also covers articles that became assigned in the
        // meantime. Articles without a title are left out.
        const fresh = found.filter(({ id, title }) => title && !everAssigned.current.has(id));
        // Merged by id: known 1, 2 and fresh 2, 3 give 1, 2, 3, with the fresh copy of 2 in its
        // old place. Known ones that were not found again stay.
        if (isCurrent)
          setCopies((known) => [...new Map([...known, ...fresh].map((item) => [item.id, item])).values()]);
      } catch (error) {
        console.error(error);
        // The retry repeats this very read, with the labels of this run. It clears the failure
        // first.
        if (isCurrent) setFailure({ retry: read });
      }
    }

    void read();
    return () => {
      isCurrent = false;
    };
  }, [gateway, assigned, intent]);

  // An article that is assigned by now is shown in its live version, as the copy would miss later
  // edits.
  return {
    items: useMemo(
      () => copies.map((copy) => assigned.find(({ id }) => id === copy.id) ?? copy),
      [copies, assigned],
    ),
    /** No listener follows a proposed article. */
    revise: (item: ContentItem) =>
      setCopies((known) => known.map((copy) => (copy.id === item.id ? item : copy))),
    retry: failure?.retry,
  };
}
