import AddIcon from '@mui/icons-material/Add';
import OpenIcon from '@mui/icons-material/ChevronRight';
import OffIcon from '@mui/icons-material/ToggleOff';
import OnIcon from '@mui/icons-material/ToggleOn';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Stack from '@mui/material/Stack';
import type { ReactNode } from 'react';
import type { ModuleEntry, ProgramEntry } from '@/core/data/catalogue/entries';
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
        <Box
          component="span"
          sx={{ display: 'flex', flex: 1, alignItems: 'start', justifyContent: 'space-between', padding: 1 }}
        >
          <ItemAvatar image={entry.icon} backgroundColor={entry.backgroundColor} squareSize={44} />
          {hasSwitch && (
            <Switch
              titleAccess={entry.active ? 'Active' : 'Not active'}
              sx={{
                width: 40,
                borderRadius: 3,
                backgroundColor: 'backPaper',
                color: entry.active ? 'successText' : 'mutedText',
              }}
            />
          )}
        </Box>
      </PictureTile>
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
export function TilesAndPanel({ tiles, children }: { tiles: ReactNode; children: ReactNode }) {
  return (
    <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'start', gap: 2 }}>
      <Stack sx={{ flex: '1 1 340px', minWidth: 0, gap: 1.5 }}>{tiles}</Stack>
      <Stack sx={{ flex: '1 1 400px', minWidth: 0, gap: 2 }}>{children}</Stack>
    </Box>
  );
}
