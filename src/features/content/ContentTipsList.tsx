import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { ContentList } from './ContentList';
import type { ReaderProps } from './useContentReader';
import { useContents } from './useContents';

type Source =
  | { specialQuery: 'contentByIds'; qualityFilter: string[] }
  | { specialQuery: 'randomQuotes'; qualityFilter: string };

interface Props extends ReaderProps {
  titleOfGroup?: string;
  visualLimit?: number;
  /** False draws nothing at all for an empty list. */
  showDisclaimer?: boolean;
  /** Ids of contents to leave out. */
  allQualitiesLoaded?: string[];
}

/** The contents with the given ids, or some quotes of a module, under a title. */
export function ContentTipsList(props: Source & Props) {
  const { titleOfGroup, visualLimit = 5, showDisclaimer = true, allQualitiesLoaded = [] } = props;
  const [chance] = useState(Math.random);
  const found = useContents(
    props.specialQuery === 'contentByIds'
      ? { ids: props.qualityFilter }
      : { category: 'quotes', module: props.qualityFilter },
  );

  const offered = found.data.filter(({ id }) => !allQualitiesLoaded.includes(id));
  const first = props.specialQuery === 'randomQuotes' ? Math.floor(chance * offered.length) : 0;
  const items = [...offered.slice(first), ...offered.slice(0, first)].slice(0, visualLimit);
  if (items.length === 0 && !showDisclaimer) return null;

  return (
    <section>
      {titleOfGroup && (
        <Typography variant="h5" component="h2" sx={{ marginBottom: 1 }}>
          {titleOfGroup}
        </Typography>
      )}
      <ContentList
        {...found}
        data={items}
        messageSubmit={props.messageSubmit}
        contentOpened={props.contentOpened}
      />
    </section>
  );
}
