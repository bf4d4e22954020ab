/*
 * Shows a person's main module under a heading, with its avatar and the title of its program.
 * Module and program title are looked up in the catalogue from the user record, with neutral words
 * where nothing is found. The same content is put either into a button or into a plain box,
 * depending on whether the caller passes `onChange`.
 */
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import Card from '@mui/material/Card';
import { useTheme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { titleFor } from '@/core/data/catalogue/lookups';
import { leadingModule } from '@/core/data/catalogue/resolveQualityPath';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import type { UserRecord } from '@/core/data/records/user';
import { currentFocusIcon } from '@/core/widgets/media';
import { ActionCaption } from '@/core/widgets/tiles/ActionCaption';
import { ItemAvatar } from '@/core/widgets/tiles/ItemAvatar';
import { FocusHeading } from './FocusHeading';

interface Props {
  user: UserRecord;
  /** Stands before the program's name. */
  prefix?: string;
  /** With it the row is a button. */
  onChange?(): void;
}

/** "Today's Module": the main module with its program. */
export function MainModuleRow({ user, prefix, onChange }: Props) {
  const { leadershipCategories, leadershipQualities } = useCatalogue();
  const { themeBlue } = useTheme().palette;
  // Can be undefined, so the uses below fall back to the theme's blue and to "My Module".
  const module = leadingModule(user, leadershipQualities);

  // Built once for both forms of the row. With a prefix the module moves to a line of its own
  // below the program; without one the two share a line, as in "My Program / My Module".
  const content = (
    <>
      <ItemAvatar
        image={module?.icon}
        backgroundColor={module?.backgroundColor || themeBlue}
        squareSize={60}
      />
      <Typography
        component="span"
        variant="subtitle1"
        sx={{ flex: 1, lineHeight: 1.3, overflowWrap: 'break-word' }}
      >
        {prefix}
        {titleFor(leadershipCategories, user.currentCategory, 'My Program')}
        {prefix ? <br /> : ' / '}
        <b>{module?.text || 'My Module'}</b>
      </Typography>
    </>
  );

  // Without `onChange` no button is rendered, so the row takes no keyboard focus and shows no
  // "Change".
  return (
    <Box sx={{ display: 'grid', gap: 1 }}>
      <FocusHeading picture={currentFocusIcon} alt="My Current Focus">
        Today's Module
      </FocusHeading>
      <Card>
        {onChange ? (
          <ButtonBase onClick={onChange} sx={row}>
            {content} <ActionCaption sx={{ marginLeft: 'auto' }}>Change</ActionCaption>
          </ButtonBase>
        ) : (
          <Box sx={row}>{content}</Box>
        )}
      </Card>
    </Box>
  );
}

/**
 * Shared by the button and the box, so both look alike. The inherited radius makes the button
 * follow the card's corners, and the negative offset draws the focus outline inside, where the
 * card's hidden overflow can't cut it off.
 */
const row = {
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: 1.5,
  width: '100%',
  padding: 1.5,
  textAlign: 'left',
  borderRadius: 'inherit',
  outlineOffset: -3,
} as const;
