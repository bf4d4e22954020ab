import AddIcon from '@mui/icons-material/Add';
import OpenIcon from '@mui/icons-material/ChevronRight';
import OffIcon from '@mui/icons-material/ToggleOff';
import OnIcon from '@mui/icons-material/ToggleOn';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Stack from '@mui/material/Stack';
import type { ReactNode, Ref } from 'react';
import type { ModuleEntry, ProgramEntry } from '@/core/data/catalogue/entries';
import { scrollBehavior } from '@/core/platform/screen/motion';
import { ItemAvatar } from '@/core/widgets/tiles/ItemAvatar';
import { PictureTile } from '@/features/plan/tiles/PictureTile';

const TILE_HEIGHT = 150;

/** As many columns as fit tiles of this width. */
export function Tiles({ width, children }: { width: number; children: ReactNode }) {
  return (
    <Box
      sx={{
        display: 'grid',
        gridTemplateColumns: `repeat(auto-fill, minmax(min(${width}px, 100%), 1fr))`,
        gap: 1.5,
      }}
    >
      {children}
    </Box>
  );
}

interface Props {
  entry: ProgramEntry | ModuleEntry;
  /** Shows whether it is active. */
  hasSwitch?: boolean;
  isGrey?: boolean;
  onClick(): void;
}

export function EntryTile({ entry, hasSwitch, isGrey, onClick }: Props) {
  const Switch = entry.active ? OnIcon : OffIcon;
  return (
    <Box sx={{ position: 'relative' }}>
      <Box sx={{ filter: isGrey ? 'grayscale(1)' : undefined }}>
        <PictureTile
          title={entry.text || entry.value}
          subtitle={entry.explanationShort}
          color={entry.backgroundColor}
          picture={entry.url}
          fade="beside"
          height={TILE_HEIGHT}
          icon={<OpenIcon />}
          onClick={onClick}
        >
          <Box component="span" sx={{ padding: 1 }}>
            <ItemAvatar image={entry.icon} backgroundColor={entry.backgroundColor} squareSize={44} />
          </Box>
        </PictureTile>
      </Box>
      {/* Its colour tells whether the entry is active, so a grey tile leaves it alone. */}
      {hasSwitch && (
        <Switch
          titleAccess={entry.active ? 'Active' : 'Not active'}
          sx={{
            position: 'absolute',
            top: 8,
            right: 8,
            width: 40,
            borderRadius: 3,
            backgroundColor: 'backPaper',
            color: entry.active ? 'successText' : 'mutedText',
            pointerEvents: 'none',
          }}
        />
      )}
    </Box>
  );
}

/** Without `onClick` the button is off, and the children say why. */
export function AddTile({
  label,
  onClick,
  children,
}: {
  label: string;
  onClick?(): void;
  children?: ReactNode;
}) {
  return (
    <Stack
      sx={({ borderRadius }) => ({
        alignItems: 'center',
        justifyContent: 'center',
        gap: 1,
        boxSizing: 'border-box',
        minHeight: TILE_HEIGHT,
        padding: 1.5,
        border: '2px dotted',
        borderColor: 'mutedText',
        borderRadius: `${borderRadius}px`,
        textAlign: 'center',
      })}
    >
      <Button startIcon={<AddIcon />} disabled={!onClick} onClick={onClick}>
        {label}
      </Button>
      {children}
    </Stack>
  );
}

/** Tiles at the left, and what is chosen among them at the right; one above the other where the page is narrow. */
export function TilesAndPanel({
  tiles,
  panelRef,
  children,
}: {
  tiles: ReactNode;
  panelRef?: Ref<HTMLDivElement>;
  children: ReactNode;
}) {
  return (
    <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'start', gap: 2 }}>
      <Stack sx={{ flex: '1 1 340px', minWidth: 0, gap: 1.5 }}>{tiles}</Stack>
      <Stack ref={panelRef} sx={{ flex: '1 1 400px', minWidth: 0, gap: 2 }}>
        {children}
      </Stack>
    </Box>
  );
}

/** Brings the panel to the top of the view where it lies below the tiles. Beside them it is in sight. */
export function showPanel(panel: HTMLElement | null) {
  const tiles = panel?.previousElementSibling;
  if (tiles instanceof HTMLElement && panel && panel.offsetTop > tiles.offsetTop)
    panel.scrollIntoView({ behavior: scrollBehavior() });
}
