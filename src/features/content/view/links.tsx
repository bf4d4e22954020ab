import LinkIcon from '@mui/icons-material/LinkRounded';
import VideoIcon from '@mui/icons-material/OndemandVideoRounded';
import ShopIcon from '@mui/icons-material/ShoppingCartOutlined';
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import IconButton from '@mui/material/IconButton';
import Typography from '@mui/material/Typography';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { listOf } from '@/core/data/storedValues';
import { openExternal } from '@/core/platform/openExternal';
import { ReportIssueButton } from '@/core/widgets/ReportIssueButton';
import type { ContentItem } from '../ContentItem';
import { Section } from './Section';

/** Where a text comes from. */
export function Source({ item }: { item: ContentItem }) {
  const { uid, username } = useSessionUser();
  const { source, sourceTitle, sourceUrl, amazonUrl } = item;
  return (
    <>
      {source && (
        <Typography variant="body2" color="textSecondary" sx={{ marginTop: 3 }}>
          <b>Inspired by</b>
          <br />
          {source} {sourceTitle && `“${sourceTitle}”`}
        </Typography>
      )}
      {(sourceUrl || amazonUrl) && (
        <Box sx={{ display: 'flex', alignItems: 'center', marginLeft: -1 }}>
          {sourceUrl && (
            <IconButton aria-label="Open the source" onClick={() => openExternal(sourceUrl)}>
              {sourceUrl.includes('outube') ? <VideoIcon /> : <LinkIcon />}
            </IconButton>
          )}
          {amazonUrl && (
            <IconButton aria-label="Open the shop" onClick={() => openExternal(amazonUrl)}>
              <ShopIcon />
            </IconButton>
          )}
          <ReportIssueButton
            isFlush
            title="Report issue with external links or the text"
            issue={`Issue with text/links - ${item.title}`}
            item={`Content text/links - ${username} - ${uid} - ${item.id}`}
            dict={item}
          />
        </Box>
      )}
    </>
  );
}

type Resource = NonNullable<ContentItem['resources']>[number];

export function FurtherLinks({ item }: { item: ContentItem }) {
  const links = listOf<Resource>(item.resources).filter((entry) => entry?.type === 'link');
  if (links.length === 0) return null;
  return (
    <Section title="More">
      {links.map(({ url, text }) => (
        <ButtonBase
          key={`${url} ${text}`}
          role="link"
          onClick={() => openExternal(url)}
          sx={{ justifySelf: 'start', gap: 1.5, typography: 'body1', color: 'accentText', textAlign: 'left' }}
        >
          <LinkIcon />
          {text || url}
        </ButtonBase>
      ))}
    </Section>
  );
}
