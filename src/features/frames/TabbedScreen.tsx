import type { SvgIconComponent } from '@mui/icons-material';
import Box from '@mui/material/Box';
import KitTab from '@mui/material/Tab';
import { Activity, memo, type ReactNode, useEffect, useRef, useState } from 'react';
import { useNavigate } from 'react-router';
import { scrollToTop } from '@/core/platform/screen/scroller';
import { useIsDesktop } from '@/core/platform/screen/useScreen';
import { ROUTES } from '@/core/routes';
import { CardColumn } from '@/core/widgets/page/CardColumn';
import { HeaderCard } from '@/core/widgets/page/HeaderCard';
import { HeaderTabs } from '@/core/widgets/page/HeaderTabs';
import { HeaderTitle } from '@/core/widgets/page/HeaderTitle';
import { SideCard } from '@/core/widgets/page/SideCard';
import { HelpButton } from '@/features/tutorials/HelpButton';
import { CompactBar } from './CompactBar';

export interface Pane {
  value: string;
  /** On its tab; by default the value. */
  label?: ReactNode;
  /** What a screen reader calls its tab, where the label is more than words. */
  name?: string;
  /** In a phone's slim bar; by default the value. */
  title?: string;
  /** False for a pane that is reached another way. */
  hasTab?: boolean;
  content: ReactNode;
}

interface Props {
  Icon: SvgIconComponent;
  title: string;
  /** Heading and hint of the card that holds the tabs on a wide screen. */
  side: { title: string; hint: string };
  /** The family of tutorials behind the help button. */
  help?: string;
  /** What a screen reader calls the tab bar. */
  tabsLabel: string;
  panes: Pane[];
  /** The pane shown. Where there is none of this value, the first is. */
  value: string;
  onChange(value: string): void;
  /** Beside the title on a phone, which has no top menu: the XP bar. */
  phoneCorner?: ReactNode;
  /** Below the title. */
  header?: ReactNode;
  /** Below the tabs of a wide screen. */
  sideEnd?: ReactNode;
  /** Below whichever pane is shown. */
  footer?: ReactNode;
  /** No slim bar follows a phone down the page. */
  noCompactBar?: boolean;
}

/** The tab bar draws itself three times before it stands, but its tabs need not. */
const Tab = memo(KitTab) as typeof KitTab;

const STACK = { display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: 2 };

/**
 * A screen of panes behind a tab bar that begins with "Home". A pane is built when it is first shown. Hidden, it keeps
 * its state but runs no effects, so it costs nothing.
 */
export function TabbedScreen(props: Props) {
  const { Icon, title, side, help, tabsLabel, panes, value, onChange, phoneCorner, header } = props;
  const isDesktop = useIsDesktop();
  const navigate = useNavigate();
  const shown = panes.find((pane) => pane.value === value) ?? panes[0];
  const [visited, setVisited] = useState<string[]>([]);
  if (shown && !visited.includes(shown.value)) setVisited([...visited, shown.value]);
  const shownPanel = useFocusMoved(shown?.value);

  function choose(chosen: string) {
    if (chosen === 'Home') return navigate(ROUTES.HOME);
    scrollToTop();
    onChange(chosen);
  }

  const tabs = (
    <HeaderTabs
      value={shown && shown.hasTab !== false ? shown.value : false}
      onChange={(_, chosen) => choose(chosen)}
      vertical={isDesktop}
      aria-label={tabsLabel}
    >
      <Tab value="Home" label="Home" />
      {panes
        .filter((pane) => pane.hasTab !== false)
        .map((pane) => (
          <Tab key={pane.value} value={pane.value} aria-label={pane.name} label={pane.label ?? pane.value} />
        ))}
    </HeaderTabs>
  );

  return (
    <CardColumn
      side={
        <SideCard Icon={Icon} {...side}>
          {tabs}
          {props.sideEnd}
        </SideCard>
      }
      header={
        <HeaderCard>
          <HeaderTitle Icon={Icon} title={title}>
            {!isDesktop && phoneCorner}
            {help && <HelpButton family={help} about={title} />}
          </HeaderTitle>
          {header && <Box sx={{ marginBottom: isDesktop ? 0.5 : 1.5 }}>{header}</Box>}
          {!isDesktop && tabs}
          {!isDesktop && !props.noCompactBar && (
            <CompactBar title={shown?.title ?? shown?.value ?? title} help={help}>
              {tabs}
            </CompactBar>
          )}
        </HeaderCard>
      }
    >
      {panes
        .filter((pane) => visited.includes(pane.value))
        .map((pane) => (
          <Activity key={pane.value} mode={pane === shown ? 'visible' : 'hidden'}>
            <Box
              role="tabpanel"
              ref={pane === shown ? shownPanel : undefined}
              tabIndex={-1}
              aria-label={pane.title ?? pane.value}
              sx={STACK}
            >
              {pane.content}
            </Box>
          </Activity>
        ))}
      {props.footer}
    </CardColumn>
  );
}

/** A button that opens another pane is hidden with its own. The new pane takes the focus, or a screen reader would fall silent. */
function useFocusMoved(value: string | undefined) {
  const panel = useRef<HTMLElement>(null);
  const shownValue = useRef(value);

  useEffect(() => {
    if (shownValue.current === value) return;
    shownValue.current = value;
    const focused = document.activeElement;
    const isLost = focused === document.body || focused?.checkVisibility?.() === false;
    if (isLost) panel.current?.focus({ preventScroll: true });
  }, [value]);

  return panel;
}
