// Who is met on the way: the three rivals, what their bosses do, and what lies in the ore.
import type { OpponentId, OreId, YurmBranchDef, YurmOpponentDef, YurmOreDef } from '../types.ts'

export const OPPONENTS: Readonly<Record<OpponentId, YurmOpponentDef>> = {
  bloreho: {
    name: 'Профсоюз «Вечная зима»',
    short: 'Вечная зима',
    boss: 'trirasom1',
    music: 'trirasom',
    bg: ['hill', 'bamos'],
    elite: ['lieutenant', 'guardian', 'decaying', 'cannoneer'],
    normal: ['soldier', 'gunner', 'incinerator', 'kyful', 'quaine'],
    phases: [
      ['kyful', 'trirasom1', 'kyful'],
      ['trirasom2', 'gabesku_b'],
      ['quaine', 'trirasom2', 'quaine'],
    ],
    fx: [null, null, 'wrath'],
  },
  ironshield: {
    name: 'Охранный корпус «Железный щит»',
    short: 'Железный щит',
    boss: 'trikeshal_b',
    music: 'trikeshal',
    bg: ['snow', 'city'],
    elite: ['lieutenant', 'cannoneer', 'dunn'],
    normal: ['soldier', 'gunner', 'incinerator'],
    phases: [
      ['soldier', 'trikeshal_b', 'cannoneer'],
      ['cannoneer', 'trikeshal_b', 'cannoneer'],
      ['lieutenant', 'lieutenant', 'trikeshal_b', 'lieutenant', 'lieutenant'],
    ],
    fx: [null, 'aura', null],
  },
  deepsky: {
    name: 'Технологии «Глубокое небо»',
    short: 'Глубокое небо',
    boss: 'tresodrun_b',
    music: 'tresodrun',
    bg: ['kemrith', 'kemrith'],
    elite: ['direwolf', 'searing', 'prowler'],
    normal: ['hound', 'spider', 'beetle'],
    phases: [
      ['beetle', 'hound', 'tresodrun_b', 'hound', 'beetle'],
      ['direwolf', 'tresodrun_b', 'direwolf'],
      ['direwolf', 'tresodrun_b', 'grizzly'],
    ],
    fx: [null, null, null],
  },
}

/** Whoever stands at the reward nodes. */
export const VENTURE: YurmOpponentDef = {
  name: 'Независимое предприятие',
  short: 'Независимое предприятие',
  bg: ['station', 'station'],
  elite: [],
  normal: [],
  phases: [],
  fx: [],
}

export interface PhaseFxDef {
  readonly name: string
  readonly text: string
  readonly shield?: number
  readonly cut?: number
  readonly cutBoss?: number
  readonly dmg?: number
}

/** What a wave of a boss brings with it. */
export const PHASE_FX: Record<string, PhaseFxDef> = {
  aura: {
    name: 'Аура гарнизона',
    text: 'Щит босса держит стойкость всех врагов. Разбейте его, и они потеряют HP и окажутся пробиты.',
    shield: 0.4,
    cut: 0.5,
    cutBoss: 0.3,
  },
  wrath: { name: 'Гнев зимних святых', text: 'Урон босса выше на 30%.', dmg: 0.3 },
}

export const ORES: Readonly<Record<OreId, YurmOreDef>> = {
  ore1: {
    name: 'Обычная кристальная руда',
    col: '#8ad0ff',
    gold: [2, 4],
    item: 'basic',
    heroCost: [1, 2],
    odds: [0.5, 0.25, 0.25],
  },
  ore2: {
    name: 'Золотая кристальная руда',
    col: '#ffd471',
    gold: [6, 10],
    item: 'adv',
    heroCost: [3, 4],
    diamond: true,
    odds: [0.4, 0.2, 0.25, 0.15],
  },
  ore3: {
    name: 'Радужная кристальная руда',
    col: '#ff9ae0',
    gold: [20, 30],
    item: 'special',
    heroCost: [4, 5],
    star: 2,
    gem: true,
    odds: [0.35, 0.25, 0.25, 0.15],
  },
}

/** The ways of an encounter. */
export const BRANCHES: readonly YurmBranchDef[] = [
  { roman: 'I', diff: 0, gold: 4, exp: 4, free: 0, text: 'Монеты и опыт' },
  { roman: 'II', diff: 1, gold: 6, exp: 0, free: 2, text: 'Монеты и бесплатные обновления' },
  { roman: 'III', diff: 2, gold: 3, exp: 0, free: 0, hero: [4], text: 'Герой стоимости 4 и монеты' },
  { roman: 'IV', diff: 4, gold: 6, exp: 0, free: 0, hero: [5], text: 'Герой стоимости 5 и монеты' },
]

export interface ConsoleSet {
  readonly id: string
  readonly name: string
  readonly heroes?: readonly string[]
  readonly items?: readonly (readonly [id: string, count: number])[]
  readonly exp?: number
}

/** What the console can call up. */
export const GM_SETS: readonly ConsoleSet[] = [
  { id: 'shozham', name: '3★ Флихуси, Скажеги и Скофиблак', heroes: ['flyhusi', 'skazhegy', 'skofyblak'] },
  {
    id: 'keys',
    name: 'Точный ключ и 9 карт привилегии',
    items: [
      ['keyP', 1],
      ['privCard', 9],
    ],
  },
  {
    id: 'forge',
    name: '3 кодекса эмблем и 99 плавильных печей',
    items: [
      ['codex', 3],
      ['furnace', 99],
    ],
  },
  { id: 'wealth', name: '999 опыта и 3 самоцвета богатства', exp: 999, items: [['gem', 3]] },
  {
    id: 'gems',
    name: '3 красных и 3 синих алмаза',
    items: [
      ['red', 3],
      ['blue', 3],
    ],
  },
]
