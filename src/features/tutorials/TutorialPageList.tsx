/*
 * Lists the pages of one topic as buttons and reports the index of the chosen one. It keeps no
 * state: the highlighted entry follows `step`, which the parent holds.
 */
import PageIcon from '@mui/icons-material/ArticleOutlined';
import Box from '@mui/material/Box';
import ListItemButton from '@mui/material/ListItemButton';
import ListItemText from '@mui/material/ListItemText';
import { withName } from './pages/withName';
import type { TutorialTopic } from './tutorialTopics';

interface Props {
  topic: TutorialTopic;
  step: number;
  name: string;
  onChoose(step: number): void;
}

export function TutorialPageList({ topic: { key, hasTab, pages }, step, name, onChoose }: Props) {
  // A single page is listed under its topic's key, or as "Info" if the topic has no tab. With
  // several pages each goes by its own `h2`, and one without it also becomes "Info".
  const titles = pages.length > 1 ? pages.map((page) => page.h2) : [hasTab ? key : undefined];
  return (
    <Box component="nav" aria-label="Pages of this topic">
      {[...titles.entries()].map(([index, title]) => (
        <ListItemButton
          key={index}
          selected={index === step}
          aria-current={index === step}
          onClick={() => onChoose(index)}
          sx={{ gap: 1.5, borderRadius: '12px', color: index === step ? 'inherit' : 'accentText' }}
        >
          <PageIcon fontSize="small" />
          <ListItemText primary={withName(title || 'Info', name)} />
        </ListItemButton>
      ))}
    </Box>
  );
}
