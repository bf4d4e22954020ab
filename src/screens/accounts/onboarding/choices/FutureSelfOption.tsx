import type { FutureSelfRecord } from '@/core/data/records/catalogue';
import { defaultItemImage } from '@/core/widgets/media';
import { ImageTile } from '@/core/widgets/tiles/ImageTile';

export function FutureSelfOption({ self, onChoose }: { self: FutureSelfRecord; onChoose?: () => void }) {
  return (
    <ImageTile
      image={self.icon || defaultItemImage}
      title={self.text}
      subtitle={self.explanationShort}
      clickText={onChoose && 'Choose'}
      onClick={onChoose}
    />
  );
}
