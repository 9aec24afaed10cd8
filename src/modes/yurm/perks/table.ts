// What banknotes buy for every later run, what the data bank pays for, and the tasks that every bond has.
import type { StatSheet } from '../../../core/content/stats.ts'
import { BOND_KEYS, BONDS, bondOf } from '../tables/bonds.ts'
import { TUN } from '../tables/tuning.ts'
import type { BondId } from '../types.ts'

/** For good, or for a season. */
export type PerkTab = 'p' | 's'

export interface YurmPerkDef {
  /**
   * Saved in the record and asked for by name in yurmPerkOn, so renaming it means changing both.
   */
  readonly id: string
  readonly tab: PerkTab
  readonly name: string
  readonly cost: number
  /**
   * The numbers in hand-written texts repeat constants kept elsewhere, such as 25% for SHINY in
   * runs.ts, and have to be changed along with them.
   */
  readonly text: string
  /** It raises a stat of every unit by this share. */
  readonly pow?: true
  /**
   * The stat and its share, 0.12 for 12%. Only the powers have them, and yurmPerkPow adds them up.
   */
  readonly stat?: PerkStat
  readonly v?: number
}

/**
 * With satisfies, a key that is no stat is an error, yet the exact keys survive, so PerkStat is a
 * union of just these names.
 */
const STAT_NAMES = {
  atk: 'АТК',
  hp: 'НР',
  critR: 'Шанс крита',
  critD: 'Крит. урон',
  def: 'Защита',
  breakE: 'Эффект пробития',
  res: 'Сопротивление эффектам',
  dr: 'Понижение урона',
} satisfies { [S in keyof StatSheet]?: string }
export type PerkStat = keyof typeof STAT_NAMES

const POWER_COST = 20

/**
 * The id is made of the tab and the position in the list: powP0, powS1. Since ids are saved,
 * inserting or moving a row would turn a bought power into another one; new rows belong at the
 * end.
 */
const power = (tab: PerkTab, factor: number, stats: readonly (readonly [stat: PerkStat, base: number])[]): YurmPerkDef[] =>
  stats.map(([stat, base], i) => {
    // Rounds to whole percents. A base of 0.25 with a factor of 0.5 gives 12.5 and so 0.13; the
    // tiny addend keeps a product that floating point leaves just under a half from being rounded
    // down. The text uses the rounded value, so the player reads what is applied.
    const v = Math.round(base * factor * 100 + 1e-9) / 100
    const name = STAT_NAMES[stat]
    const text = `${name} героев режима +${Math.round(v * 100)}%.`
    return { id: `pow${tab.toUpperCase()}${i}`, tab, name: `Боевая мощь: ${name}`, cost: POWER_COST, text, pow: true, stat, v }
  })

const perk =
  (tab: PerkTab) =>
  (id: string, name: string, cost: number, text: string): YurmPerkDef => ({ id, tab, name, cost, text })
/**
 * Two builders that differ only in the tab they put on a row.
 */
const [always, season] = [perk('p'), perk('s')]

/**
 * The tab decides when a row can be bought: those made by always, and the first group of powers,
 * must all be owned before any season one. They cost 500 together, so the first season perk is in
 * reach at 520 notes, with thanks or a power for 20. An effect lives where its id is asked for,
 * not in the row; a new row here does nothing by itself unless it is a power.
 */
export const PERKS: readonly YurmPerkDef[] = [
  always('prep', 'Подготовка к бою', 20, 'Бой начинается с техник всех героев на поле. Разминка входит в счёт.'),
  always(
    'goldBless',
    'Золотое благословение',
    60,
    'Если прошлая партия дошла до второго измерения, в начале каждого измерения вы получаете 2 монеты.',
  ),
  always(
    'baseArms',
    'Базовое вооружение',
    60,
    'После боссов первого и второго измерения вы получаете случайный базовый предмет. Его забыли вернуть на склад.',
  ),
  always('extraSupply', 'Дополнительное снабжение', 60, 'В снабжении на одно предложение больше.'),
  always(
    'stratRoll',
    'Обновление стратегии',
    60,
    'Каждую карту стратегии можно заменить хотя бы один раз. Передумать тоже стратегия.',
  ),
  always(
    'longFight',
    'Затяжной бой',
    100,
    'Партия начинается со случайного базового предмета, а каждая битва с соперником возвращает команде 2 НР.',
  ),
  season(
    'thanks',
    'Благодарность за победу',
    20,
    'В бою сразу есть лишнее очко навыка. Победа над последним боссом при отсчёте от 100 приносит 40 НР.',
  ),
  season(
    'expInvest',
    'Вложение в опыт',
    60,
    'Второе и третье измерение начинаются с 2 опыта сверху. Проценты скромные, зато свои.',
  ),
  season('weaken', 'Снижение мощи', 60, 'У врагов в узлах наград остаётся 1% НР. Они согласны, им тоже платят.'),
  season('shiny', 'Сияющий алмаз', 60, 'Предмет при герое из снабжения с шансом 25% окажется алмазом. Герой не в курсе.'),
  season(
    'adaptive',
    'Адаптивная тактика',
    100,
    'Серия побед приносит хотя бы 1 монету, сила лечения и щитов +10%. Но встречи всегда трудны, как ветвь IV.',
  ),
  season('envRoll', 'Обновление среды', 60, 'Раз за партию можно заменить предложенные среды. Погода тоже меняется.'),
  season('branchRoll', 'Обновление ветви', 60, 'Раз за партию можно заменить ветви встречи.'),
  season(
    'supplyRoll',
    'Обновление снабжения',
    60,
    'Раз за партию можно заменить предложения снабжения. Курьер съездит, но дополнительного уже не захватит.',
  ),
  season(
    'fauna',
    'Фантастическая фауна',
    100,
    'Рядовой враг с шансом 15% прячет 2 монеты. Урон по героям ниже на 10%, их счастливые удары сильнее на 10%.',
  ),
  season('recovery', 'Восстановление после действия', 60, 'Спасение от гибели отнимает у отсчёта на 10 меньше.'),
  season('smith', 'Мастер-кузнец', 60, 'Второе измерение начинается с плавильной печи и ключа для разборки. Фартук ваш.'),
  season(
    'compensate',
    'Служба компенсаций',
    60,
    'Каждые 10 НР команды, потерянные в битве, возвращаются 1 монетой. Квитанцию сохраните.',
  ),
  season(
    'safety',
    'Страховочный механизм',
    100,
    'Раз за партию вместо 0 НР команды остаётся 1. Урон героев выше на 10%, а серия от 6 побед приносит хотя бы 4 монеты.',
  ),
  ...power('p', 1, [
    ['atk', 0.12],
    ['hp', 0.06],
    ['critR', 0.06],
    ['critD', 0.12],
    ['def', 0.08],
    ['breakE', 0.15],
    ['res', 0.08],
  ]),
  ...power('s', TUN.perkPowS, [
    ['atk', 0.36],
    ['dr', 0.25],
    ['def', 0.36],
    ['hp', 0.12],
    ['critR', 0.18],
    ['breakE', 0.3],
    ['res', 0.16],
    ['critD', 0.36],
  ]),
]
/**
 * Typed to give undefined for an unknown id, which makes callers handle perks that a save names
 * but the table lacks.
 */
export const PERK: Readonly<Record<string, YurmPerkDef | undefined>> = Object.fromEntries(PERKS.map((row) => [row.id, row]))

/** How many cards and environments have to be met for each reward. */
export const BANK_STEPS = {
  strats: [15, 30, 45, 60, 75, 90],
  envs: [5, 10, 15, 20, 25, 30],
} as const
export type BankKind = keyof typeof BANK_STEPS

/** For a step of the bank and for a task of a bond. */
export const TASK_REWARD = { jade: 20, pts: 200 }

/**
 * Special bonds such as mentor have no tasks, so yurmLinkCheck never looks at them.
 */
export const LINK_BONDS: readonly BondId[] = BOND_KEYS.filter((key) => BONDS[key].kind !== 'special')

export interface YurmLinkTask {
  /**
   * Position of the task, which ends its saved key: 1 in 'tromito:1'. Changing the order would mix
   * up tasks already done.
   */
  i: number
  /** The tier that the bond has to end a cleared run with, and its members. */
  tier: number
  /**
   * Taken from the bond's steps at that tier, for showing what the task asks.
   */
  n: number
  /** In the standard mode from A5 on. */
  hard: boolean
}

export function linkTasks(bond: BondId): YurmLinkTask[] {
  const { steps = [] } = bondOf(bond) ?? {}
  // Tiers count from zero. A bond with more than two steps skips its first: energy asks for 3
  // members and then 4. A shorter one such as tromito starts at its first step.
  const tiers = steps.length > 2 ? [1, 2, 2] : [0, 1, 1]
  // The third task asks for the same tier as the second and differs only in being hard, so a
  // strict run can fulfil both at once.
  return tiers.map((tier, i) => ({ i, tier, n: steps[tier], hard: i === 2 }))
}
