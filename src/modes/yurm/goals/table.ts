// What the player can set out to do: the four chapters of the guide, the expected income, and line-ups to try.
import type { GiveRecord } from '../../../core/content/rewards.ts'
import { BOND_KEYS, BONDS } from '../tables/bonds.ts'
import { UNITS } from '../tables/units.ts'
import type { UnitId, YurmRun, YurmSummary } from '../types.ts'
import type { GoalKey, YurmProgress } from './types.ts'

/**
 * A chapter has no id of its own. Its position in `GUIDE` and the positions of its tasks identify
 * them in the record.
 */
export interface GuideChapter {
  readonly name: string
  /** What is counted, how much of it is needed, and the task in words. */
  readonly tasks: readonly (readonly [key: GoalKey | 'links', need: number, text: string])[]
  /** For the whole chapter. */
  readonly rew: GiveRecord
}

/**
 * The record keeps tasks as "chapter:task" and claimed chapters by index, so moving or inserting
 * an entry would hand old claims to other tasks. Chapters may share a counter: `interest` at 10
 * meets the first chapter's task and goes on towards 200 for the fourth. Keys raised by `yurmFlag`
 * stop at 1, so they can't ask for more. 'links' isn't a counter at all; `yurmGuideCheck` reads it
 * from the perks.
 */
export const GUIDE: readonly GuideChapter[] = [
  {
    name: 'Первый взнос',
    tasks: [
      ['deploy2', 1, 'Выставить героя 2★: трое сложились'],
      ['keyP', 1, 'Раздеть героя «Точным ключом для разборки»'],
      ['interest', 10, 'Получить 10 монет процентов'],
      ['winQuick', 1, 'Пройти быструю игру'],
      ['streak5', 1, 'Победить 5 соперников подряд'],
    ],
    rew: { jade: 60, credits: 20000 },
  },
  {
    name: 'Подбор персонала',
    tasks: [
      ['gold', 1, 'Довести связь до третьей ступени'],
      ['goldWins', 5, 'Победить с такой связью 5 соперников'],
      ['adv3', 1, 'Надеть на героя 3 продвинутых предмета'],
      ['encHard', 1, 'Выиграть встречу на ветви III или IV'],
      ['winStd', 1, 'Пройти стандартную игру'],
    ],
    rew: { jade: 80, items: { exp3: 6 } },
  },
  {
    name: 'Производство',
    tasks: [
      ['diaCraft', 3, 'Трижды соединить алмаз в инвентаре'],
      ['furnace', 2, 'Дважды переплавить предметы героя'],
      ['projector', 1, 'Скопировать героя проектором'],
      ['trackAdv', 2, 'Собрать в инвентаре 2 предмета для отслеживаемых'],
      ['emblem2', 1, 'Выйти в бой с двумя разными эмблемами'],
    ],
    rew: { jade: 100, items: { tracks: 1 } },
  },
  {
    name: 'Поглощение рынка',
    tasks: [
      ['rec3x3', 1, 'Одеть трёх героев целиком по рекомендациям'],
      ['encHard', 10, 'Выиграть 10 встреч на ветвях III и IV'],
      ['interest', 200, 'Получить 200 монет процентов'],
      ['links', 15, 'Выполнить 15 заданий связей'],
      ['winStd', 5, 'Пройти стандартную игру 5 раз'],
    ],
    rew: { jade: 160, items: { resin: 1 } },
  },
]

/** For a task of the guide: every other one pays with guides, the others with logs. */
export const guideReward = (task: number): GiveRecord => ({ items: task % 2 ? { exp2: 6 } : { exp3: 4 } })
/**
 * Added for each claimed task on top of its items: a chapter of five brings 1000, the whole guide
 * 4000.
 */
export const GUIDE_POINTS = 200

/** A run that is over, and what was noted on its way. */
export interface ClosedRun {
  /**
   * Taken as it stands at the end, so gold, level and plane are final values. `plane` counts from
   * 0: a value above 0 means that the second one was reached.
   */
  run: YurmRun
  sum: YurmSummary
  /**
   * Empty when the run has noted nothing, which is why the tests below fall back to 0 or to an
   * empty object.
   */
  prog: YurmProgress
  /** Cleared runs in a row at the last rank. */
  a8: number
}
/**
 * The text goes to the screen through `PROFIT`, while the test stays here and is run by
 * `profitMet`. It needn't know whether the task was met before, since `yurmProfitCheck` drops
 * those.
 */
type Task = readonly [text: string, done: (closed: ClosedRun) => boolean]

/**
 * Wraps a test so that a run that wasn't cleared fails at once. Without an argument, clearing the
 * run is enough.
 */
const cleared =
  (test: (closed: ClosedRun) => boolean = () => true): Task[1] =>
  (closed) =>
    closed.sum.cleared && test(closed)
/**
 * The rank is a minimum, so clearing a run at rank 7 meets 'a2', 'a4', 'a6' and 'a7' together.
 */
const atTier = (tier: number) => cleared(({ run }) => run.tier >= tier)
const quick = (test: (closed: ClosedRun) => boolean = () => true) =>
  cleared((closed) => closed.sum.mode === 'quick' && test(closed))

interface Group {
  name: string
  /** It counts from A5 on. */
  min?: true
  /**
   * The order of the keys matters, because outside 'normal' the last task pays differently from
   * the others.
   */
  tasks: Readonly<Record<string, Task>>
}

/**
 * Tasks without `cleared` or `quick` can also be met by a lost run: 'row8' needs a streak of 8 and
 * nothing more. The task ids are saved in the record once met or claimed, so a renamed one would
 * no longer match. They must also differ between groups, as they are looked up without the group's
 * name.
 */
const GROUPS: Readonly<Record<string, Group>> = {
  normal: {
    name: 'Обычный доход',
    tasks: {
      plane2: ['Дойти до второго измерения', ({ run }) => run.plane > 0],
      plane3: ['Дойти до третьего измерения', ({ run }) => run.plane > 1],
      lvl: ['Вырастить команду до 9 уровня', ({ run }) => run.lvl >= 9],
      star3: ['Закончить партию с героем 3★', ({ sum }) => sum.team.some(({ star }) => star >= 3)],
      purse: ['Закончить партию с 50 монетами: на чёрный день', ({ run }) => run.gold >= 50],
      row8: ['Победить 8 соперников подряд', ({ prog }) => (prog.streakMax ?? 0) >= 8],
      clear: ['Пройти партию до конца', cleared()],
      healthy: ['Пройти партию, сохранив 70 НР команды', cleared(({ sum }) => sum.hp >= 70)],
    },
  },
  quick: {
    name: 'Быстрые деньги',
    tasks: {
      quick: ['Пройти быструю игру', quick()],
      quickHp: ['Пройти быструю игру, сохранив 70 НР команды', quick(({ sum }) => sum.hp >= 70)],
      quickRow: ['Пройти быструю игру без поражений', quick(({ run }) => !run.losses)],
    },
  },
  career: {
    name: 'Карьерный рост',
    tasks: {
      a2: ['Пройти партию на ранге A2 или выше', atTier(2)],
      a4: ['Пройти партию на ранге A4 или выше', atTier(4)],
      a6: ['Пройти партию на ранге A6 или выше', atTier(6)],
      a7: ['Пройти партию на ранге A7 или выше', atTier(7)],
      a8: ['Пройти партию на ранге A8', atTier(8)],
    },
  },
  bonds: {
    name: 'Доход от связей',
    min: true,
    tasks: {
      echo: ['Собрать за партию 6 эхо: акустика хорошая', ({ prog }) => (prog.echoes ?? 0) >= 6],
      days: ['Дождаться 5 счастливых дней за партию', ({ prog }) => (prog.days ?? 0) >= 5],
      encore: ['Дважды выйти на бис при последнем боссе', ({ prog }) => (prog.finalEnc ?? 0) >= 2],
      forms: ['Дать Габеску поработать и на Мабреску, и на Бригевро', ({ prog }) => Object.keys(prog.forms ?? {}).length > 1],
      dna: ['Накопить 100 ДНК: кошки не против', ({ run }) => run.bond.dna >= 100],
      geo: ['Выкопать 36 трумбит', ({ run }) => run.bond.geo >= 36],
      six: ['Пройти партию с 6 связями сразу', cleared(({ sum }) => sum.bonds.length >= 6)],
      top: ['Пройти партию со связью третьей ступени', cleared(({ sum }) => sum.bonds.some(({ tier }) => tier > 1))],
    },
  },
  master: {
    name: 'Высший класс',
    min: true,
    tasks: {
      encIV: ['Выиграть встречу IV без спасений от гибели, имея 3 «Призмы»', ({ prog }) => !!prog.encIV],
      row12: ['Победить 12 соперников подряд', ({ prog }) => (prog.streakMax ?? 0) >= 12],
      cheap: [
        'Пройти партию, не выставив в конце никого дороже 3 монет',
        cleared(({ sum }) => sum.team.every(({ id }) => UNITS[id].cost <= 3)),
      ],
      clean: ['Пройти стандартную игру без поражений', cleared(({ run, sum }) => sum.mode === 'standard' && !run.losses)],
      a8row: ['Пройти 3 партии подряд на ранге A8', ({ a8 }) => a8 >= 3],
    },
  },
}

/** The groups as the screen shows them. */
export const PROFIT = Object.entries(GROUPS).map(([id, { name, min, tasks }]) => ({
  id,
  name,
  min: !!min,
  tasks: Object.entries(tasks).map(([task, [text]]): readonly [id: string, text: string] => [task, text]),
}))

/** The tasks of the expected income that a closed run fulfils. */
export function profitMet(closed: ClosedRun): string[] {
  // Below rank 5 the groups marked `min` give nothing, however well the run went: a streak of 12
  // at rank 4 meets 'row8' but not 'row12'. Tasks met in earlier runs are returned again, and the
  // caller filters them.
  return Object.values(GROUPS).flatMap(({ min, tasks }) =>
    min && closed.run.tier < 5 ? [] : Object.keys(tasks).filter((id) => tasks[id][1](closed)),
  )
}

/** What a task of the expected income pays. */
export function profitReward(task: string): GiveRecord | undefined {
  // An unknown id finds no group and gives undefined, which `yurmProfitClaim` takes as a refusal.
  const group = PROFIT.find(({ tasks }) => tasks.some(([id]) => id === task))
  if (!group) return undefined
  // This has to come before the check for the last task, or 'healthy' would lose its guides.
  if (group.id === 'normal') return { jade: 20, items: { exp3: 3 } }
  // The last task of a group pays jade alone: 'quickRow', 'a8', 'top' and 'a8row'. Appending a
  // task to a group therefore also changes what the former last one pays.
  if (group.tasks.at(-1)?.[0] === task) return { jade: 20 }
  return group.id === 'bonds' || group.id === 'master'
    ? { credits: 5000, items: { remains: 20 } }
    : { items: { remains: 20, exp2: 3 } }
}

export interface YurmLineup {
  /**
   * Saved as the applied line-up and checked against the ids in `LINEUPS` on loading.
   */
  readonly id: string
  readonly name: string
  /** How hard it is to play, up to 3. */
  readonly stars: number
  /** Its bonds and their members. */
  readonly bonds: string
  /**
   * Up to four different units, none of which may have the position 'off'; the tests hold the
   * table to this.
   */
  readonly on: readonly UnitId[]
  /**
   * Up to nine units, none of them also on the field. They count towards the bonds just as the
   * others do.
   */
  readonly off: readonly UnitId[]
  readonly tip: string
}

/** The strongest bonds of a team, with as many members as count. */
function bondsOf(team: readonly UnitId[]): string {
  const reached = BOND_KEYS.map((key) => {
    // One unit can count for several bonds. Since a team has no duplicates, the number of entries
    // is the number of different members.
    const members = team.filter((id) => UNITS[id].bonds.includes(key)).length
    // Takes the highest step that the members reach, which relies on steps in ascending order.
    // With steps 2, 4 and 6, five members give 4 and a single one gives 0.
    return { name: BONDS[key].name, n: BONDS[key].steps.findLast((step) => step <= members) ?? 0 }
  })
  // Bonds at 0 drop out. The sort is stable, so bonds with equal numbers stay in the order of
  // `BOND_KEYS`.
  const best = reached.filter(({ n }) => n).sort((a, b) => b.n - a.n)
  return best
    .slice(0, 3)
    .map(({ name, n }) => `${name} ${n}`)
    .join(' · ')
}

function lineup(id: string, stars: number, name: string, field: string, beside: string, tip: string): YurmLineup {
  // The ids must be exactly one space apart, as a doubled space would yield an empty id.
  const [on, off] = [field.split(' '), beside.split(' ')]
  return { id, name, stars, bonds: bondsOf([...on, ...off]), on, off, tip }
}

/**
 * Built while the module loads, so the tables of units and bonds must be ready by then. The bond
 * line is derived from the two rows and follows when a unit is exchanged.
 */
export const LINEUPS: readonly YurmLineup[] = [
  lineup(
    'scholars',
    0,
    'Кафедра',
    'peretrain kaiskyn ratio tregegli',
    'fogor rotodram',
    'ДНК капает с каждого боя, а звёзды её множат. Повышайте всех подряд.',
  ),
  lineup(
    'mine',
    0,
    'Забой',
    'hook bloklovar vegyx vaiho',
    'bigroth brokefas queblik',
    'Бигрот сидит вне поля без дела. Связь считает и занятый стул.',
  ),
  lineup(
    'train',
    1,
    'Депо',
    'veklaith grobrax lablun shozhim',
    'dashas quainyk',
    'Экспресс бьёт всех сразу. Остальным достаточно не выпасть из вагона.',
  ),
  lineup(
    'engine',
    1,
    'Сборочный цех',
    'gabesku trikeshal scar',
    'brokefas queblik drahubrem baifam',
    'Двигатель заводят ходы. Скорость важнее вежливости.',
  ),
  lineup(
    'storm',
    2,
    'Гроза над рынком',
    'quadyk mitolar bethoth klehogyth',
    'taiplo kusaith geglamain nemok',
    'Каждый ход добавляет молнию. Зонт не выдаём.',
  ),
  lineup(
    'choir',
    2,
    'Сводный хор',
    'greglair drefledux bethoth gabesku',
    'vaglol plagyl zhiragan bigar quavrol',
    'Добивайте боссов героями Глуси: потом их эхо поёт за вас.',
  ),
  lineup(
    'case',
    2,
    'Закрытое дело',
    'tiboth blainupan zyzeth bredipal',
    'gamagyn gladryn',
    'Берите поручение в каждом узле: агентство платит и за очевидное.',
  ),
  lineup(
    'circus',
    3,
    'Цирк на выезде',
    'pugrigre rageplo zibek blipefor',
    'grorax plagyl',
    'Неудачи здесь копят на счастливый день. Падайте с выражением.',
  ),
  lineup(
    'masks',
    3,
    'Бал масок',
    'bredipal pazhaglyn plugris tregegli',
    'beplar rise',
    'Пробейте всех врагов разом, и маски ударят вместе.',
  ),
]
