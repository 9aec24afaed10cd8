// The numbers and choices of the training range.
import { TUNING } from '../../core/tuning.ts'
import type {
  RangeCond,
  RangeCondKey,
  RangeDmgKind,
  RangeFlag,
  RangeHackKey,
  RangeKind,
  RangeMulKey,
  RangeNumKey,
  RangeSetGroup,
} from './types.ts'

/**
 * The count of foes and the width of the stage limit a wave separately. Five normal foes take 5 ×
 * 104 × 0.8 = 416 of 572, but four bosses would need 640 and don't fit. `as const` keeps the keys
 * and values exact, and other types here are built on them.
 */
export const TUN = {
  minLvl: 1,
  maxLvl: 150,
  /** Foes of a wave, and waves. */
  maxRows: 5,
  maxWaves: 5,
  /** The limit of a battle without one. */
  maxCycles: 300,
  logMax: 10,
  marks: 8,
  /** Decisions after which a battle of a batch is given up. */
  batchSteps: 4000,
  trialLvl: 80,
  /** The width that a wave must fit. */
  stageW: 572,
  /** The foe of a fresh line-up. */
  foe: 'reaver',
  /** By tier, and the share of it that a foe takes on the stage. */
  sizes: { boss: 200, elite: 140, normal: 104 },
  step: 0.8,
  /** The toughness of what can't be broken. */
  inf: 1_000_000,
} as const

/**
 * Taken from the keys of `sizes`, so a tier added there must also get a label in `TIERS` before
 * the code compiles.
 */
export type RangeTier = keyof typeof TUN.sizes

/**
 * "all" stands beside the tiers and has no size of its own.
 */
export const TIERS: Readonly<Record<'all' | RangeTier, string>> = {
  all: 'Все',
  normal: 'Обычные',
  elite: 'Элита',
  boss: 'Боссы',
}

/**
 * A battle's ending is stored as the key; the Russian text is only for display and can change
 * without touching a save.
 */
export const KINDS: Readonly<Record<RangeKind, string>> = {
  win: 'Победа',
  left: 'Враг ушёл сам',
  lose: 'Поражение',
  limit: 'Предел циклов',
  abort: 'Прервано',
}

/**
 * The lists ascend, and a step goes to the neighbouring entry: from atk 1 down to 0.75. Each
 * contains 1, the usual multiplier, which a row leaves out. A stored value that isn't listed, such
 * as hp 0.3, is dropped and not rounded, so taking an entry away also resets saved rows that use
 * it. Only hp has no 0.
 */
export const LISTS: Readonly<Record<RangeMulKey, readonly number[]>> = {
  hp: [0.1, 0.25, 0.5, 0.75, 1, 1.5, 2, 3, 5, 10, 25, 50, 100],
  atk: [0, 0.1, 0.25, 0.5, 0.75, 1, 1.25, 1.5, 2, 3, 5, 10, 20],
  def: [0, 0.25, 0.5, 0.75, 1, 1.5, 2, 3, 5],
}

/**
 * For values that move evenly between two ends, unlike the uneven lists of multipliers. `big`
 * replaces `step` and isn't added to it: level 1 goes to 11, not to 12.
 */
export interface RangeNum {
  min: number
  max: number
  step: number
  /** The step with the big modifier. */
  big: number
}

/**
 * Stored numbers are clamped to these ends, so level 900 becomes 150. Toughness has one more place
 * beyond its `max`: a step up from 990 leads to `TUN.inf`, and a step down from there back to 990.
 * For `res` both steps are 5, so the modifier changes nothing.
 */
export const NUMS: Readonly<Record<RangeNumKey, RangeNum>> = {
  lvl: { min: TUN.minLvl, max: TUN.maxLvl, step: 1, big: 10 },
  spd: { min: 10, max: 300, step: 5, big: 25 },
  tough: { min: 10, max: 990, step: 10, big: 50 },
  // Here the big step is the fine one.
  hpStart: { min: 1, max: 100, step: 5, big: 1 },
  res: { min: 0, max: 100, step: 5, big: 5 },
}

/**
 * The type checks that each entry is a flag, not that none is missing, so a flag added to
 * `RangeFlag` has to be added here by hand. In a row a flag is either `true` or missing; a stored
 * 1 doesn't count.
 */
export const FLAGS: readonly RangeFlag[] = ['immortal', 'noSummon', 'noFlee', 'noLife', 'barrier']

/**
 * `value` is what a set-up stores, and `label` is what stands for it on the screen.
 */
export interface RangeChoice<Value> {
  value: Value
  label: string
}

/** Backdrops of the battle screen. */
export const BG: readonly RangeChoice<string>[] = [
  { value: 'station', label: 'Станция' },
  { value: 'station2', label: 'Станция, ангар' },
  { value: 'snow', label: 'Снежные поля' },
  { value: 'city', label: 'Мабреска' },
  { value: 'under', label: 'Бригевро' },
  { value: 'mine', label: 'Шахта' },
  { value: 'rivet', label: 'Кемрит' },
  { value: 'ice', label: 'Вельмирт' },
  { value: 'hill', label: 'Холм Блорехо' },
  { value: 'sim', label: 'Симулятор' },
  { value: 'bamos', label: 'Бамос' },
  { value: 'express', label: 'Rudazara' },
  { value: 'memory', label: 'Делот' },
  { value: 'meadow', label: 'Луг Байтре' },
]

/** Tracks. */
export const MUSIC: readonly RangeChoice<string>[] = [
  { value: 'battle', label: 'Бой' },
  { value: 'boss', label: 'Босс' },
  { value: 'order', label: 'Порядок' },
  { value: 'trikeshal', label: 'Трикешал' },
  { value: 'tresodrun', label: 'Тресодрун' },
  { value: 'trirasom', label: 'Трирасом' },
  { value: 'kashtorn', label: 'Кашторн' },
  { value: 'sim', label: 'Симулятор' },
]

/**
 * Maps each key to a row of its own and then joins the rows into a union. That ties the options
 * and the usual value to the key: a row for `sp` can't have `true` as its usual value, which a
 * single type with loose fields would let through. The seed has no row, since it is stepped and
 * locked as a free number.
 */
export type RangeCondRow = {
  [K in RangeCondKey]: { key: K; label: string; options: readonly RangeChoice<RangeCond[K]>[]; usual: RangeCond[K] }
}[RangeCondKey]

/**
 * For plain numbers that are their own label: 3 becomes the value 3 with the text "3".
 */
const digits = (...values: number[]): RangeChoice<number>[] => values.map((value) => ({ value, label: `${value}` }))
/**
 * One entry shared by backdrop and music, which both store "auto" as their usual value.
 */
const auto: RangeChoice<string> = { value: 'auto', label: 'Авто' }
/**
 * `as const` is needed here: without it the value would widen to `string` and fit neither `hp` nor
 * `energy`.
 */
const AS_SAVED = { value: 'save', label: 'Как в сохранении' } as const

/**
 * `usual` has to be one of the row's own options. The type checks only its kind, so an energy of
 * 0.6 would compile without being a choice. Energy is stored as a share and shown in percent: 0.25
 * reads "25%". Options for `auto`, `cine`, `bg` and `music` can change freely without affecting
 * the key of a set-up, which leaves those four out.
 */
export const COND: readonly RangeCondRow[] = [
  {
    key: 'hp',
    label: 'HP команды',
    options: [{ value: 'full', label: '100%' }, { value: 'half', label: '50%' }, { value: 'quarter', label: '25%' }, AS_SAVED],
    usual: 'full',
  },
  {
    key: 'energy',
    label: 'Энергия',
    options: [...[0, 0.25, 0.5, 0.75, 1].map((value) => ({ value, label: `${100 * value}%` })), AS_SAVED],
    usual: 0.5,
  },
  { key: 'sp', label: 'Очки навыка', options: digits(0, 1, 2, 3, 4, 5), usual: TUNING.spStart },
  {
    key: 'techs',
    label: 'Техники',
    options: [
      { value: false, label: 'Нет' },
      { value: true, label: 'Все' },
    ],
    usual: false,
  },
  {
    key: 'ambush',
    label: 'Первый ход',
    options: [
      { value: '', label: 'Обычный' },
      { value: 'player', label: 'Удар первым' },
      { value: 'enemy', label: 'Засада врага' },
    ],
    usual: '',
  },
  {
    key: 'contact',
    label: 'Контакт',
    options: [
      { value: true, label: 'Вкл' },
      { value: false, label: 'Выкл' },
    ],
    usual: true,
  },
  {
    key: 'auto',
    label: 'Автобой',
    options: [
      { value: false, label: 'Выкл' },
      { value: true, label: 'Вкл' },
    ],
    usual: false,
  },
  {
    key: 'cine',
    label: 'Сцены',
    options: [
      { value: 'game', label: 'Как в настройках' },
      { value: 'off', label: 'Выкл' },
    ],
    usual: 'game',
  },
  {
    key: 'cycles',
    label: 'Предел циклов',
    options: [{ value: 0, label: 'Нет' }, ...digits(1, 2, 3, 5, 8, 10, 15, 20, 30)],
    usual: 0,
  },
  { key: 'bg', label: 'Фон', options: [auto, ...BG], usual: auto.value },
  { key: 'music', label: 'Музыка', options: [auto, ...MUSIC], usual: auto.value },
]

/**
 * `key` names the switch in the set-up's `hack`.
 */
export interface RangeHack {
  key: RangeHackKey
  label: string
  text: string
}

/**
 * Hacks aren't part of the set-up's key, so fights with and without them share one. A battle's
 * book therefore notes separately, in `hacked`, whether at least one was on.
 */
export const HACKS: readonly RangeHack[] = [
  {
    key: 'immortal',
    label: 'Бессмертная команда',
    text: 'Герои не падают ниже 1 HP, поэтому и таланты воскрешения не срабатывают.',
  },
  { key: 'sp', label: 'Бесконечные очки навыка', text: 'Каждый ход, даже чужой, начинается с полным запасом очков навыка.' },
  { key: 'energy', label: 'Всегда полная энергия', text: 'В начале каждого хода у живых героев снова полная энергия.' },
  {
    key: 'intent',
    label: 'Намерения врагов',
    text: 'Видно следующий навык каждого врага, а кто выбирает навыки наугад, выберет не то, что выбрал бы без хака.',
  },
]

/** In the order in which they are shown. */
export const DMG_KINDS: readonly { key: RangeDmgKind; label: string; col: string }[] = [
  { key: 'basic', label: 'Базовая', col: '#8ab4ff' },
  { key: 'skill', label: 'Навык', col: '#5ad8ff' },
  { key: 'ult', label: 'Абсолютная', col: '#ff7ad8' },
  { key: 'fusion', label: 'Слияние', col: '#c88aff' },
  { key: 'extra', label: 'Доп. атаки', col: '#6aff9a' },
  { key: 'dot', label: 'Периодический', col: '#ffb04a' },
  { key: 'break', label: 'Пробитие', col: '#ffd471' },
  { key: 'other', label: 'Прочее', col: '#8a7aaa' },
]

/** The label of damage that a live edit makes. */
export const EDIT_LABEL = 'Правка'

/**
 * Being a `Record`, this must name each group of the type, which the plain arrays above don't
 * enforce for their keys.
 */
export const SET_GROUPS: Readonly<Record<RangeSetGroup, string>> = {
  boss: 'Боссы',
  plain: 'Обычные бои',
  echo: 'Фахат',
  shadow: 'Паговай',
}
