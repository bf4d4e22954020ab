/*
 * Shows a badge as an image tile, with the caller's texts where given. An empty description gives
 * way to `otherwise` just as a missing one does.
 */
import { ImageTile } from '@/core/widgets/tiles/ImageTile';
import type { Badge } from './badgeLists';

interface Props {
  badge: Pick<Badge, 'iconUrl' | 'title' | 'description'>;
  /** In place of the badge's own. */
  title?: string;
  /** For a badge without a description. */
  otherwise?: string;
  /**
   * Called without arguments, so a handler with an optional family uses its default. Without it
   * the tile cannot be clicked.
   */
  onShow?(): void;
}

export function BadgeTile({ badge, title = badge.title, otherwise, onShow }: Props) {
  return (
    <ImageTile
      image={badge.iconUrl}
      title={title}
      subtitle={badge.description || otherwise}
      strongSubtitle
      backgroundColor="transparent"
      {...(onShow && { clickText: 'Show', onClick: () => onShow() })}
    />
  );
}
