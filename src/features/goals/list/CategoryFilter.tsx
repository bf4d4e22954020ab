/*
 * Draws one radio button for each category, with its picture above it, and names the chosen one in
 * a heading below. It keeps no state: the parent passes `value` and must pass the new one after
 * `onChange`, or the choice doesn't move.
 */
import FormControlLabel from '@mui/material/FormControlLabel';
import Radio from '@mui/material/Radio';
import RadioGroup from '@mui/material/RadioGroup';
import Typography from '@mui/material/Typography';
import { titleFor } from '@/core/data/catalogue/lookups';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { ItemAvatar } from '@/core/widgets/tiles/ItemAvatar';

interface Props {
  categories: string[];
  /**
   * Should be one of `categories`. With another value no button is marked, though the heading
   * still names it.
   */
  value: string;
  onChange(category: string): void;
}

/** Chooses the program whose goals are listed. */
export function CategoryFilter({ categories, value, onChange }: Props) {
  const programs = useCatalogue().leadershipCategories;
  // Tooltip, accessible name and heading all take their text from here, so they agree. The buttons
  // show only a picture, which is why the name is also set on the input itself.
  const nameOf = (category: string) => titleFor(programs, category, 'Program');
  return (
    <div>
      <RadioGroup
        row
        aria-label="Program"
        value={value}
        onChange={(_, chosen) => onChange(chosen)}
        sx={{ justifyContent: 'center', columnGap: 2 }}
      >
        {categories.map((category) => (
          <FormControlLabel
            key={category}
            value={category}
            title={nameOf(category)}
            control={
              <Radio
                color="secondary"
                size="small"
                slotProps={{ input: { 'aria-label': nameOf(category) } }}
              />
            }
            label={<ItemAvatar item={category} dict={programs} squareSize={44} />}
            labelPlacement="top"
            sx={{ margin: 0 }}
          />
        ))}
      </RadioGroup>
      <Typography variant="h4" component="h2" align="center">
        {nameOf(value)} Goals
      </Typography>
    </div>
  );
}
