import type { Live } from '@/core/data/live/useLive';
import type { FutureSelfRecord } from '@/core/data/records/catalogue';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { PageAnswer } from '../stepper/PageAnswer';
import { FutureSelfOption } from './FutureSelfOption';
import { NothingToChoose } from './NothingToChoose';
import { WithPrograms } from './WithPrograms';

interface Props {
  options: Live<FutureSelfRecord[]>;
  /** Whether a page before this one asks for a group. Otherwise all are offered. */
  hasGroups: boolean;
  group?: string;
  onChoose(self: FutureSelfRecord): void;
  /** Back to the choice of a group. */
  onBack(): void;
}

/** The future selves of a group. One without a program could not be chosen, and is left out. */
export function FutureSelfChoice({ options, hasGroups, group, onChoose, onBack }: Props) {
  if (hasGroups && !group) return <PageAnswer onClick={onBack}>Choose</PageAnswer>;
  if (options.status === 'loading') return <LoadingProgress loadingText="loading" />;
  if (options.status === 'failed') return <LoadFailure what="The choices" onRetry={options.retry} />;

  const selves = options.data.filter(({ motherCategory }) => motherCategory !== undefined);
  if (selves.length === 0) return <NothingToChoose />;
  const offered = group ? selves.filter((self) => self.group?.includes(group)) : selves;
  if (offered.length === 0) return <PageAnswer onClick={onBack}>Choose</PageAnswer>;

  return (
    <WithPrograms>
      {offered.map((self) => (
        <FutureSelfOption key={self.value} self={self} onChoose={() => onChoose(self)} />
      ))}
    </WithPrograms>
  );
}
