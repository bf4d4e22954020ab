/*
 * Shows two independent things: a card with the latest active articles for the person's roles, and
 * a card with the text stored on the person's own record. Articles come from a query and pass
 * through orderNews before each is drawn by Article. Either card is left out when it has nothing
 * to show.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Card from '@mui/material/Card';
import Typography from '@mui/material/Typography';
import { limit, orderBy, query, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQuery } from '@/core/data/live/useQuery';
import type { NewsArticleRecord } from '@/core/data/records/newsArticle';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { countsAsFilled } from '@/core/data/storedText';
import { openExternal } from '@/core/platform/openExternal';
import { lazyComponent } from '@/core/widgets/lazyComponent';
import { HomeCard } from '@/features/frames/HomeCard';
import { orderNews } from './orderNews';

/**
 * Draws the stored HTML of both the articles and the personal text.
 */
const SafeHtml = lazyComponent(() => import('@/core/widgets/text/SafeHtml'), 'SafeHtml');

/**
 * The limit applies before pinning, so a pinned article shows only while it is among the three
 * newest matches.
 */
const LATEST = 3;

/** The latest articles for the person's roles, and what staff wrote to this person alone. Without either, nothing. */
export function NewsCard() {
  const { roles, news } = useSessionUser();
  // A person without roles is matched against 'default', since array-contains-any does not accept
  // an empty list. The order by date has to stay descending, because orderNews relies on getting
  // the newest first.
  const { data: articles } = useQuery(
    query(
      useGateway().collectionByName('newsArticles'),
      where('active', '==', true),
      where('roles', 'array-contains-any', roles.length > 0 ? roles : ['default']),
      orderBy('createdAt', 'desc'),
      limit(LATEST),
    ),
  );

  return (
    <>
      {articles.length > 0 && (
        <HomeCard title="News">
          {orderNews(articles).map((article) => (
            <Article key={article.id} {...article} />
          ))}
        </HomeCard>
      )}
      {countsAsFilled(news) && (
        <Card sx={{ p: 2.5 }}>
          <SafeHtml html={news} />
        </Card>
      )}
    </>
  );
}

/**
 * The button needs both a label and an address; with only one of them it is left out. The longer
 * text is optional too.
 */
function Article({ title, description, button, url, text }: NewsArticleRecord) {
  return (
    <Box component="article" sx={{ display: 'grid', gap: 1, pt: 1.5, borderTop: 1, borderColor: 'hairline' }}>
      <div>
        <Typography variant="h6" component="h3">
          {title}
        </Typography>
        <Typography color="textSecondary">{description}</Typography>
      </div>
      {countsAsFilled(button) && countsAsFilled(url) && (
        <Button
          variant="outlined"
          color="secondary"
          size="small"
          onClick={() => openExternal(url)}
          sx={{ justifySelf: 'start' }}
        >
          {button}
        </Button>
      )}
      {countsAsFilled(text) && <SafeHtml html={text} sx={{ minWidth: 0, typography: 'body1' }} />}
    </Box>
  );
}
