import type { FutureSelfRecord } from '@/core/data/records/catalogue';
import { sproutImage } from '@/core/widgets/media';
import { ImageTile } from '@/core/widgets/tiles/ImageTile';

export function FutureSelfOption({ self, onChoose }: { self: FutureSelfRecord; onChoose?: () => void }) {
  return (
    <ImageTile
      image={self.icon || sproutImage}
      title={self.text}
      subtitle={self.explanationShort}
      clickText={onChoose && 'Choose'}
      onClick={onChoose}
    />
  );
}
