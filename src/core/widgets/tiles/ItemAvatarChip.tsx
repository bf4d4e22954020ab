import Box from '@mui/material/Box';
import Card from '@mui/material/Card';
import Typography from '@mui/material/Typography';
import { ItemAvatar, type ItemAvatarProps } from './ItemAvatar';
import { itemLabel } from './itemLook';

interface Props extends ItemAvatarProps {
  /** The label, where no `dict` knows a better one. */
  textBlock?: string;
  /** Draws the label as a heading, without the card. */
  title?: boolean;
}

const line = {
  display: 'inline-flex',
  alignItems: 'center',
  gap: 1,
  maxWidth: '100%',
  marginRight: '10px',
  marginBottom: '10px',
  verticalAlign: 'middle',
};

/** An avatar with its label. */
export function ItemAvatarChip({ textBlock, title, ...avatar }: Props) {
  const label = itemLabel(avatar, textBlock);
  const picture = (
    <Box component="span" aria-hidden sx={{ flex: 'none' }}>
      <ItemAvatar {...avatar} />
    </Box>
  );

  return title ? (
    <Box sx={line}>
      {picture}
      <Typography variant="h5" component="h3" noWrap>
        {label}
      </Typography>
    </Box>
  ) : (
    <Card component="span" sx={{ ...line, paddingRight: 1.5 }}>
      {picture}
      <Typography component="span" noWrap>
        {label}
      </Typography>
    </Card>
  );
}
