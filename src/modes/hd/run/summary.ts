// What a game comes to: its summary, its stars and the trials that it meets.
import { CHARS } from '../../../core/content/heroes.ts'
import { kitPartOf, PARTS } from '../arena/holdings.ts'
import { PIECES } from '../registry.ts'
import { DIFFS } from '../tables/constants.ts'
import { META } from '../tables/progress.ts'
import { WAVES } from '../tables/waves.ts'
import type { HdDiffId, HdPlayer, HdRun, HdSeatStats, HdTrial } from '../types.ts'
import type { HdBuild, HdSummary } from './types.ts'

/**
 * Example with a base of 3000: a win with 2700 left and no tower lost gives 3 stars, the same with
 * a tower lost gives 2, and 1400 left gives 1. A loss gives 0.
 */
export function starsOf({ win, base, baseMax, tfell }: Pick<HdSummary, 'win' | 'base' | 'baseMax' | 'tfell'>): number {
  if (!win || base <= 0) return 0
  const share = base / baseMax
  return share >= 0.9 && !tfell ? 3 : share >= 0.5 ? 2 : 1
}

/**
 * Copies item by item, so the summary does not change with the player. Empty places stay empty,
 * and gifts are written only together with a kit.
 */
const buildOf = ({ items, cone, picks, kit, gifts = [] }: HdPlayer): HdBuild => ({
  items: items.map((item) => item && { id: item.id, set: item.set, slot: item.slot, up: item.up ?? 0, n: item.n ?? 0 }),
  cone: cone && { id: cone.id, sup: cone.sup },
  tr: picks[10],
  ei: picks[20],
  ...(kit && { kit: { ...kit }, gifts: [...gifts] }),
})

/** `seat` is what the seat did by itself, at a table. */
export function summaryOf(run: HdRun, player: HdPlayer, win: boolean, date: number, seat?: HdSeatStats): HdSummary {
  // At a table kills, damage, healing and gold are the seat's own, while time, spending, raid and
  // towers stay those of the whole run. A game lost in wave 7 has cleared 6; a win counts all
  // waves.
  const { wave, threats, base, towers, mode, stats } = run
  const diff = run.diff as HdDiffId
  const { tfell = 0, bossMin, time, spent, raid } = stats
  const { kills, dmg, heal, gold } = seat ?? stats
  const summary: HdSummary = {
    win,
    wave: win ? WAVES.length : wave,
    waves: WAVES.length,
    cleared: win ? WAVES.length : Math.max(0, wave - 1),
    hero: player.hero!,
    lvl: player.lvl,
    diff,
    threats: [...threats],
    base: base.hp,
    baseMax: DIFFS[diff].base,
    towers: towers.filter((hp) => hp !== 0).length,
    tfell,
    time: Math.round(time),
    kills,
    dmg: Math.round(dmg),
    heal: Math.round(heal),
    bossMin,
    gold,
    spent,
    raid,
    deaths: player.deaths,
    date,
    build: buildOf(player),
    mode,
    stars: 0,
  }
  // Set last, because the stars are worked out from the finished summary.
  summary.stars = starsOf(summary)
  return summary
}

type Met = (s: HdSummary) => boolean

const won: Met = ({ win }) => win

/**
 * Keyed by trial id; a trial of kind 'run' needs an entry here, or the call in `trialDone` throws.
 * 'fastboss' and 'raid' can be met in a lost game.
 */
const RUNS: Readonly<Record<string, Met>> = {
  towers: (s) => s.win && s.tfell === 0,
  nodeath: (s) => s.win && s.deaths === 0,
  fastboss: ({ bossMin }) => bossMin !== undefined && bossMin < META.fastBoss,
  raid: ({ raid }) => raid >= META.raidGold,
  hard3: ({ diff, stars }) => diff === 'hard' && stars === 3,
  crew2: (s) => s.win && s.crew?.length === 2,
  crew4: (s) => s.win && s.crew?.length === 4,
  crewstay: (s) => s.win && s.crewStay === true,
}

/** Of a won build: the body's hero and the pieces. */
const BUILDS: Readonly<Record<string, (hero: string, pieces: readonly string[]) => boolean>> = {
  cust_win: () => true,
  // The body and four pieces must come from five different Paths, so a single repeat fails it.
  cust_paths: (hero, pieces) => new Set([CHARS[hero].path, ...pieces.map((id) => PIECES[id]?.path)]).size === 5,
  cust_full: (_, pieces) => pieces.length === PARTS.length && new Set(pieces.map(kitPartOf)).size === 1,
  cust_foreign: (hero, pieces) => !pieces.map(kitPartOf).includes(hero),
}

export function trialDone({ id, kind, hero, diff }: HdTrial, s: HdSummary): boolean {
  // Hero trials do not count in the build mode; difficulty trials count in both.
  if (kind === 'hero') return won(s) && !s.mode && s.hero === hero
  if (kind === 'diff') return won(s) && s.diff === diff
  if (kind === 'run') return RUNS[id](s)
  const { kit } = s.build
  return (
    won(s) &&
    s.mode === 'custom' &&
    kit !== undefined &&
    BUILDS[id](
      s.hero,
      PARTS.flatMap((slot) => kit[slot] ?? []),
    )
  )
}
