import type { ComponentProps } from 'react';
import type { ProgramEntry } from '@/core/data/catalogue/entries';
import { defaultItemImage } from '@/core/widgets/media';
import { ImageTile } from '@/core/widgets/tiles/ImageTile';
import { ItemAvatar } from '@/core/widgets/tiles/ItemAvatar';

export function ProgramOption({
  program,
  ...tile
}: { program: ProgramEntry } & ComponentProps<typeof ImageTile>) {
  return (
    <ImageTile
      title={program.text}
      subtitle={program.explanationShort}
      avatarImage={
        <ItemAvatar
          image={program.icon || defaultItemImage}
          backgroundColor={program.backgroundColor || 'white'}
        />
      }
      {...tile}
    />
  );
}
