/*
 * Draws one article or quote as a card for the content managers: its state, its marks, title,
 * image, subtitle and life stages, and a button that hands editing to the caller. It holds no
 * state and reads nothing itself. Stored fields may have a wrong type, so texts pass through
 * inWriting or asText and lists are checked before use.
 */
import AnalysedIcon from '@mui/icons-material/AutoAwesome';
import ValidatedIcon from '@mui/icons-material/CheckCircle';
import ModulesIcon from '@mui/icons-material/Layers';
import MediaIcon from '@mui/icons-material/PlayCircleOutlined';
import PublicIcon from '@mui/icons-material/Public';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Card from '@mui/material/Card';
import Divider from '@mui/material/Divider';
import { alpha, type Theme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';
import { asText } from '@/core/data/storedText';
import { inWriting, listOf } from '@/core/data/storedValues';
import { ItemAvatarChip } from '@/core/widgets/tiles/ItemAvatarChip';
import type { ContentItem } from '@/features/content/ContentItem';
import { TaggerSpinner } from '@/screens/admin/content/tagging/TaggerButton';
import { shortDate } from '@/screens/admin/frames/list/columns';
import { LifeStageChips } from '@/screens/admin/training/lines/chips/LifeStageChips';

interface Props {
  item: ContentItem;
  /** For the tagger. */
  isWaiting: boolean;
  /**
   * Opening the editor is left to the caller; the card does not wait for a result.
   */
  onEdit(): void;
  /** Stands at the top. */
  children?: ReactNode;
}

/**
 * The state is compared with true itself, so a missing field or a text such as 'true' counts as
 * inactive, both in the caption and in the colour of the frame.
 */
export function ManagerCard({ item, isWaiting, onEdit, children }: Props) {
  // Serves as heading and as the accessible name of the card. A raw object as a child would make
  // React throw, and with it take down the whole list.
  const title = inWriting(item.title);
  // Without a usable address the card says 'No Image', and the upvotes, which are drawn with the
  // image, are left out too.
  const url = asText(item.url);
  return (
    <Card component="article" aria-label={title} sx={frame(item.active === true)}>
      <Box sx={{ display: 'flex', flexWrap: 'wrap', justifyContent: 'space-between', typography: 'caption' }}>
        <b>{item.active === true ? 'Active' : 'Inactive'}</b>
        {item.analyzedDate && shortDate(item.analyzedDate)}
      </Box>
      {children}
      <Marks item={item} isWaiting={isWaiting} />
      <Typography component="h4" sx={{ fontWeight: 700 }}>
        {title}
      </Typography>
      <Box sx={{ typography: 'body2', '& > span': { margin: 0 } }}>
        {url ? (
          <ItemAvatarChip
            image={url}
            backgroundColor={asText(item.backgroundColor)}
            squareSize={40}
            textBlock={`Upvotes: ${inWriting(item.contentVotes ?? 0)}`}
          />
        ) : (
          'No Image'
        )}
      </Box>
      <Typography variant="body2" color="textSecondary" sx={{ flex: 1 }}>
        {inWriting(item.subtitle)}
      </Typography>
      <LifeStageChips list={Array.isArray(item.requirements) ? item.requirements : undefined} />
      <Divider />
      <Button size="small" onClick={onEdit}>
        Edit Content
      </Button>
    </Card>
  );
}

/**
 * Takes the state first and gives back the function that sx calls with the theme. The tint, green
 * or grey, starts at the top and has faded out at 30 percent of the height, so the text below
 * stands on the plain card.
 */
const frame =
  (isActive: boolean) =>
  ({ palette }: Theme) => ({
    display: 'flex',
    flexDirection: 'column',
    gap: 1,
    padding: 1.5,
    overflowWrap: 'anywhere',
    backgroundImage: `linear-gradient(${alpha(isActive ? palette.themeAlertGreen : palette.themeGrey, 0.35)}, transparent 30%)`,
  });

/**
 * Each mark has a title, as the icons carry no text of their own. Several can show at once.
 */
function Marks({ item, isWaiting }: Pick<Props, 'item' | 'isWaiting'>) {
  const { s3Url, youtubeId, validated, actions, analyzed } = item;
  // Colours the validated mark: a list of 4 actions, or an empty one, gives the success colour,
  // while 5 give the error colour. So does a field that is no list, since it fails the first
  // check.
  const hasFewActions = Array.isArray(actions) && actions.length < 5;
  // The minimum height equals the icon size, so the titles of cards with and without marks start
  // at the same level.
  return (
    <Box
      sx={{ display: 'flex', alignItems: 'center', gap: 0.75, minHeight: 20, '& > svg': { fontSize: 20 } }}
    >
      {(s3Url || youtubeId) && <MediaIcon titleAccess="Multimedia included" />}
      {isWaiting && <TaggerSpinner />}
      {validated && (
        <ValidatedIcon
          titleAccess="Text and actions validated!"
          sx={{ color: hasFewActions ? 'successText' : 'errorText' }}
        />
      )}
      {analyzed && <AnalysedIcon titleAccess="AI analyzed!" sx={{ color: 'accentText' }} />}
      {listOf(item.leadership_quality).length > 1 && (
        <ModulesIcon titleAccess="Multiple modules included!" sx={{ color: 'warningText' }} />
      )}
      {item.public && <PublicIcon titleAccess="Public to the Velmo Platform" sx={{ color: 'warningText' }} />}
    </Box>
  );
}
