import type { Live } from '@/core/data/live/useLive';
import type { FutureSelfRecord } from '@/core/data/records/catalogue';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { PageAnswer } from '../stepper/PageAnswer';
import { FutureSelfOption } from './FutureSelfOption';
import { WithPrograms } from './WithPrograms';

interface Props {
  options: Live<FutureSelfRecord[]>;
  group?: string;
  onChoose(self: FutureSelfRecord): void;
  /** Back to the choice of a group. */
  onBack(): void;
}

/** The future selves of a group. One without a program could not be chosen, and is left out. */
export function FutureSelfChoice({ options, group, onChoose, onBack }: Props) {
  if (group && options.status === 'loading') return <LoadingProgress loadingText="loading" />;
  const selves = options.data.filter(
    (self) => group && self.group?.includes(group) && self.motherCategory !== undefined,
  );
  if (selves.length === 0) return <PageAnswer onClick={onBack}>Choose</PageAnswer>;

  return (
    <WithPrograms>
      {selves.map((self) => (
        <FutureSelfOption key={self.value} self={self} onChoose={() => onChoose(self)} />
      ))}
    </WithPrograms>
  );
}
