import SvgIcon, { type SvgIconProps } from '@mui/material/SvgIcon';

/** The coach's glyph: a face in profile, looking out of a rounded square. */
export function AppGlyphIcon(props: SvgIconProps) {
  return (
    <SvgIcon {...props}>
      <path
        fillRule="evenodd"
        d="M7 2h10a5 5 0 0 1 5 5v10a5 5 0 0 1-5 5H7a5 5 0 0 1-5-5V7a5 5 0 0 1 5-5zm4 2v8H7l6.5 8H17a3 3 0 0 0 3-3V7a3 3 0 0 0-3-3z"
      />
      <ellipse cx="15.5" cy="9.5" rx="1.5" ry="2.5" />
    </SvgIcon>
  );
}
