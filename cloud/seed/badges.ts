import { badgesToOpen, type Definition, type OwnBadge } from '@cloud/backend/badges/badgesToOpen';
import type { Engagements } from '@/core/data/records/insight';
import { pointsTowards, programChain, TOTAL_CHAIN } from '@/core/data/user/badgeChains';
import { PROGRAMS } from './catalogue/catalogue';
import type { Document } from './Document';
import { daysAgo } from './daysAgo';
import { picture } from './picture';

type Step = [target: number, title: string, picture: string];

interface Chain {
  name: string;
  category: string;
  family: string;
  steps: Step[];
  describe(target: number): string;
}

const MEDALS = ['bronze', 'silver', 'gold'];

const medals = (motif: string, targets: number[], titles: string[]) =>
  targets.map((target, rank): Step => [target, titles[rank] ?? '', `${motif}-${MEDALS[rank]}`]);

const PILLAR_TITLES = {
  confidence: ['Bright Spot', 'Silver Lining', 'Inner Sun'],
  priority: ['Tuned In', 'In the Zone', 'Master of Flow'],
  people: ['Open Ear', 'Bridge Builder', 'Heart of the Team'],
  clarity: ['Seeker', 'Clear View', 'True North'],
  communication: ['Go-Getter', 'Finisher', 'Trailblazer'],
  balance: ['Deep Breath', 'Steady Pace', 'Calm Center'],
};

const CHAINS: Chain[] = [
  {
    name: TOTAL_CHAIN,
    category: 'total',
    family: 'total',
    describe: (target) => `${target} XP collected`,
    steps: [
      [4, 'First Step', 'sprout'],
      [25, 'On My Way', 'flag'],
      [50, 'Warmed Up', 'flame'],
      [100, 'Explorer', 'compass'],
      [250, 'Momentum', 'bolt'],
      [500, 'Summit', 'summit'],
      [1000, 'Champion', 'trophy'],
      [2000, 'Legend', 'crown'],
    ],
  },
  ...Object.entries(PILLAR_TITLES).map(([program, titles]) => ({
    name: programChain(program),
    category: 'leadership_category',
    family: program,
    describe: (target: number) => `${target} XP in ${PROGRAMS.find(({ value }) => value === program)?.text}`,
    steps: medals(program, [40, 120, 600], titles),
  })),
  {
    name: 'type_content',
    category: 'type',
    family: 'xp_content',
    describe: (target) => `${target} XP from reading`,
    steps: medals('content', [20, 80, 300], ['Curious Mind', 'Bookworm', 'Scholar']),
  },
  {
    name: 'type_social',
    category: 'type',
    family: 'xp_social',
    describe: (target) => `${target} XP from discussions`,
    steps: medals('social', [5, 30, 120], ['First Word', 'Good Company', 'Voice of the Group']),
  },
];

const BADGES = CHAINS.flatMap(({ name, category, family, steps, describe }) =>
  steps.map(
    ([target, title, motif], rank): Definition => ({
      name: `${name}_${target}`,
      title,
      description: describe(target),
      iconUrl: picture(`badge-${motif}`),
      category,
      family,
      target,
      requirements: [{ value: target }],
      parent: rank > 0 ? `${name}_${steps[rank - 1]?.[0]}` : '',
      program: 'default',
      active: true,
      createdAt: daysAgo(120),
    }),
  ),
);

export const BADGE_DOCUMENTS = BADGES.map((badge): Document => [`badges/${badge.name}`, badge]);

/** The badges that these points have earned, a day apart in each chain, and the open ones that follow. */
export function badgesOf(uid: string, engagements: Engagements | undefined): Document[] {
  const own: OwnBadge[] = [];
  for (let age = 9; ; age -= 1) {
    const opened = badgesToOpen(BADGES, own, engagements);
    if (opened.length === 0) return own.map((badge) => [`users/${uid}/badges/${badge.id}`, badge]);
    for (const badge of opened) {
      const completed = pointsTowards(badge, engagements) >= (badge.target ?? 0);
      own.push({ ...badge, completed, createdAt: daysAgo(age) });
    }
  }
}
