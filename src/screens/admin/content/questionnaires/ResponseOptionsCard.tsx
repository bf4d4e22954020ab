import type { ListDraft } from '@/features/editors/frame/ListDraft';
import { settingEditor } from '@/features/editors/frame/settingEditor';
import { type ListProps, listMember } from '@/features/editors/texts/ListSettingEditor';
import { followOptions } from './followOptions';

/** The list editor, for a question's options: their points and pictures move in the same write. */
export const ResponseOptionsCard = settingEditor<ListProps, ListDraft>((props) => {
  const list = listMember(props);
  return {
    ...list,
    decide(opened, draft, name) {
      const verdict = list.decide(opened, draft, name);
      return verdict.kind === 'write'
        ? { ...verdict, isWhole: true, along: followOptions(props.content ?? {}, draft, opened) }
        : verdict;
    },
  };
});
