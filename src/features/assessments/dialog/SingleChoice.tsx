/*
 * Lists the answers to a question as numbered cards, one below the other, and reports the index of
 * the tapped one. Like the agreement scale, which shares its props, it holds no state and shows
 * whatever choice the caller passes in. The number on a card is one higher than the index it
 * reports.
 */
import Avatar from '@mui/material/Avatar';
import Card from '@mui/material/Card';
import CardActionArea from '@mui/material/CardActionArea';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { OutsidePicture } from '@/core/widgets/pictures/OutsidePicture';
import type { Option } from '../run/questions';

/**
 * The contract shared by the controls that pick one option. The answer is the position in options,
 * not its text, so the order of options must not change between drawing and choosing. An undefined
 * choice means that nothing is picked yet, while 0 is the first option.
 */
export interface ChoiceProps {
  options: Option[];
  chosen: number | undefined;
  onChoose(index: number): void;
}

/** A row for each option. A long one wraps, so that all keep one readable size. */
export function SingleChoice({ options, chosen, onChoose }: ChoiceProps) {
  return (
    <Stack spacing={1.25}>
      {options.map(({ text, picture }, index) => {
        // Before a choice no card fades. With option 1 chosen, cards 0 and 2 do.
        const isPassedOver = chosen !== undefined && chosen !== index;
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: an option is known by its number, and two may read alike
          <Card key={index} sx={{ opacity: isPassedOver ? 0.45 : 1, transition: 'opacity 0.2s' }}>
            <CardActionArea
              aria-pressed={chosen === index}
              onClick={oncePerTap(() => onChoose(index))}
              sx={row}
            >
              <Avatar component="span" aria-hidden sx={badge}>
                {index + 1}
              </Avatar>
              <Typography component="span" sx={{ flex: 1 }}>
                {text}
              </Typography>
              <OutsidePicture
                src={picture}
                alt=""
                sx={{ width: 56, height: 56, objectFit: 'cover', borderRadius: 2 }}
              />
            </CardActionArea>
          </Card>
        );
      })}
    </Stack>
  );
}

/**
 * Declared below the component, which works because it is read only when the component renders.
 */
const row = { display: 'flex', gap: 1.5, minHeight: 60, paddingBlock: 1, paddingInline: 1.5 };
const badge = {
  width: 30,
  height: 30,
  fontSize: '1rem',
  color: 'onSecondary',
  backgroundColor: 'secondary.main',
};
