// What is left of a run: ascension, the week's points, trials, and the records that stand there before the player's own.
import { CHARS } from '../../../core/content/heroes.ts'
import { addEnTables } from '../../../core/english/tables.ts'
import { LEVEL_REWARDS, type LevelReward, WEEK_MS, WEEK_REWARDS } from '../../rewards.ts'
import type { HdDiffId, HdKitPieces, HdTrial } from '../types.ts'
import { DIFFS } from './constants.ts'
import { HEROES } from './heroes.ts'

const ASCENSION = 30

const ascension: Record<number, LevelReward> = { [ASCENSION]: { plate: 'Держит рубеж' } }
for (let level = 1; level < ASCENSION; level++) ascension[level] = LEVEL_REWARDS[level]!

export const META = {
  /** Points of a level, and the highest level. */
  ascPer: 800,
  ascMax: ASCENSION,
  /** Points of a win; a loss earns this share of them × the share of waves cleared. */
  ascWin: { easy: 600, normal: 1200, hard: 2000 } as Readonly<Record<HdDiffId, number>>,
  ascLoss: 0.5,
  /** Rewards by level. */
  asc: ascension as Readonly<Record<number, LevelReward>>,
  /** Points of the week: for each wave cleared in a lost run, for a win, and at most. */
  weekWave: 900,
  weekWin: 18000,
  weekMax: 18000,
  weekMs: WEEK_MS,
  week: WEEK_REWARDS,
  /** The reward of every trial. */
  trial: { jade: 20, asc: 200 },
  /** The trials of the fast boss fight (seconds) and of the raids (gold in one run). */
  fastBoss: 60,
  raidGold: 3000,
  /** Runs that the history keeps, and rows that a record table shows. */
  hist: 20,
  recShow: 8,
} as const

const RUNS = {
  towers: 'Победа без павших турелей',
  nodeath: 'Победа без гибели героя',
  fastboss: 'Бой с боссом короче 60 с',
  raid: '3 000 золота с вылазок за партию',
  hard3: 'Три звёзды на Тяжёлой',
  crew2: 'Победа вдвоём',
  crew4: 'Победа вчетвером',
  crewstay: 'Победа, и никто не вышел из-за стола',
}

const BUILDS = {
  cust_win: 'Сборка удержала рубеж',
  cust_paths: 'Сборка: оболочка и способности с пяти Путей',
  cust_full: 'Сборка: полная запись одного героя',
  cust_foreign: 'Сборка: чужое тело',
}

const named = (kind: HdTrial['kind'], names: Readonly<Record<string, string>>): HdTrial[] =>
  Object.entries(names).map(([id, name]) => ({ id, kind, name }))

export const TRIALS: readonly HdTrial[] = [
  ...Object.keys(HEROES).map(
    (hero): HdTrial => ({ id: `hero_${hero}`, hero, kind: 'hero', name: `Победа: ${CHARS[hero]!.name}` }),
  ),
  ...(Object.keys(DIFFS) as HdDiffId[]).map(
    (diff): HdTrial => ({ id: `diff_${diff}`, diff, kind: 'diff', name: `Победа: ${DIFFS[diff].name}` }),
  ),
  ...named('run', RUNS),
  ...named('custom', BUILDS),
]

/** A row of the record tables. */
export interface HdRecordRow {
  name: string
  hero: string
  diff: HdDiffId
  wave: number
  /** Seconds. */
  time: number
  stars: number
  /** Milliseconds since 1970. */
  date: number
  /** One of the rows that every player finds there. */
  solo?: boolean
  mode?: 'custom'
  build?: { kit: HdKitPieces; gifts: readonly string[] }
  /** Names of the seats of a table. */
  crew?: readonly string[]
}

const SOLO_DATE = Date.UTC(2026, 9, 24, 12)
const HOLDER = { name: 'Klusaihax', date: SOLO_DATE, solo: true } as const

const solo = (diff: HdDiffId, hero: string, wave: number, time: number, stars: number): HdRecordRow => ({
  ...HOLDER,
  hero,
  diff,
  wave,
  time,
  stars,
})

export const SOLO: readonly HdRecordRow[] = [
  solo('easy', 'skofyblak', 20, 1384, 3),
  solo('easy', 'flyhusi', 20, 1422, 3),
  solo('easy', 'vegyx', 20, 1501, 2),
  solo('easy', 'dashas', 20, 1610, 2),
  solo('easy', 'grobrax', 17, 1180, 0),
  solo('normal', 'skofyblak', 20, 1532, 3),
  solo('normal', 'greplek', 20, 1597, 2),
  solo('normal', 'kaiskyn', 20, 1660, 2),
  solo('normal', 'trikeshal', 20, 1789, 1),
  solo('normal', 'skofyblak', 18, 1402, 0),
  solo('normal', 'gabesku', 15, 1131, 0),
  solo('hard', 'skofyblak', 20, 1714, 2),
  solo('hard', 'nemok', 20, 1902, 1),
  solo('hard', 'skofyblak', 19, 1655, 0),
  solo('hard', 'quavrol', 16, 1347, 0),
  solo('hard', 'vegyx', 12, 902, 0),
]

/** Pieces in the order of skill, technique, talent, ultimate. */
function built(diff: HdDiffId, hero: string, pieces: string, gifts: string, time: number, stars: number): HdRecordRow {
  const [q, e, t, r] = pieces.split(' ')
  return { ...solo(diff, hero, 20, time, stars), mode: 'custom', build: { kit: { q, e, t, r }, gifts: gifts.split(' ') } }
}

export const SOLO_CUSTOM: readonly HdRecordRow[] = [
  built('easy', 'skofyblak', 'flyhusi.e lablun.q flyhusi.t skofyblak.r', 'flyhusi.ei1 lablun.tr1', 694, 3),
  built('easy', 'kaiskyn', 'quainyk.q fogor.q quainyk.t kaiskyn.r', 'quainyk.tr0 kaiskyn.ei0', 647, 3),
  built('normal', 'greplek', 'klehogyth.q klehogyth.e klehogyth.t klehogyth.r', 'klehogyth.tr0 klehogyth.ei1', 776, 2),
  built('normal', 'trikeshal', 'skazhegy.q skazhegy.e skazhegy.t nemok.r', 'skazhegy.tr1 skazhegy.ei1', 904, 2),
  built('normal', 'zhiragan', 'flyhusi.q flyhusi.e flyhusi.t flyhusi.r', 'flyhusi.tr0 flyhusi.ei1', 762, 2),
  built('hard', 'bigroth', 'lablun.e lablun.q bigroth.t lablun.r', 'lablun.tr1 bigroth.tr0', 831, 2),
  built('hard', 'grobrax', 'vaiho.q gabesku.e quavrol.t grobrax.r', 'grobrax.tr0 quavrol.ei0', 1079, 2),
  built('hard', 'flyhusi', 'skofyblak.q rotodram.e rotodram.t rotodram.r', 'rotodram.tr0 rotodram.ei1', 826, 2),
]

addEnTables({ HD_META: META, HD_TRIALS: TRIALS })
