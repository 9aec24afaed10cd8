// The tables of the blessing run: its Paths, kinds of domain, worlds, and the numbers that it is tuned by.
import { addEnTables } from '../../core/english/tables.ts'
import type {
  BlessingDef,
  CurioDef,
  DomainType,
  DomainTypeDef,
  Levelled,
  QuovEventDef,
  QuovWorldDef,
  RunPathDef,
  RunPathId,
} from './types.ts'

/** In the order in which the terminal shows them. */
export const PATHS: Readonly<Record<RunPathId, RunPathDef>> = {
  glaiqua: {
    gen: 'Глайква',
    name: 'Глайква',
    aeon: 'Вошир',
    col: '#e8b85a',
    buffText: 'Щиты от способностей отряда прочнее на 10%.',
    buff: [{ on: 'stat', s: 'shieldP', v: 0.1 }],
    res: 'Весь отряд получает щиты на 15% здоровья, и каждый враг получает удар силой в сумму всех щитов.',
  },
  vagren: {
    gen: 'Вагрен',
    name: 'Вагрен',
    aeon: 'Глужа',
    col: '#9ad8ff',
    buffText: 'Сопротивление врагов эффектам ниже на 10%.',
    buff: [{ on: 'foe', s: 'res', v: -0.1 }],
    res: 'Ледяной удар по всем врагам на 150% атаки сильнейшего героя. Каждый враг может замёрзнуть.',
  },
  zebrath: {
    gen: 'Зебрат',
    name: 'Зебрат',
    aeon: 'Ulvex',
    col: '#b08ae8',
    buffText: 'Периодический урон отряда выше на 15%.',
    buff: [{ on: 'stat', s: 'dotP', v: 0.15 }],
    res: 'На каждого врага с базовым шансом 100% ложатся горение, шок, кровотечение и порыв ветра на 2 хода.',
  },
  gadrates: {
    gen: 'Гадратес',
    name: 'Гадратес',
    aeon: 'Боквай',
    col: '#8ee08a',
    buffText: 'Отряд получает на 10% больше лечения.',
    buff: [{ on: 'stat', s: 'healIn', v: 0.1 }],
    res: 'Каждый герой восстанавливает 30% здоровья и избавляется от одного вредного эффекта.',
  },
  sasil: {
    gen: 'Сасил',
    name: 'Сасил',
    aeon: 'Тошил',
    col: '#7ae0c8',
    buffText: 'Скорость отряда выше на 6%.',
    buff: [{ on: 'stat', s: 'spdP', v: 0.06 }],
    res: 'Порыв ветра бьёт по всем врагам на 220% атаки сильнейшего героя.',
  },
  shyhax: {
    gen: 'Шихакс',
    name: 'Шихакс',
    aeon: 'Тайхайт',
    col: '#ff7a5a',
    buffText: 'Отряд получает на 6% меньше урона.',
    buff: [{ on: 'stat', s: 'dr', v: 0.06 }],
    res: 'Огонь бьёт каждого врага. Сила удара: всё здоровье, которое потерял отряд, и ещё 80% атаки сильнейшего героя.',
  },
  glaiklor: {
    gen: 'Глайклор',
    name: 'Глайклор',
    aeon: 'Плолок',
    col: '#ff9ae0',
    buffText: 'Урон бонус-атак отряда выше на 24%.',
    buff: [{ on: 'stat', s: 'followP', v: 0.24 }],
    res: 'Шесть бонус-атак случайной стихии по случайным врагам. Каждая бьёт на 60% средней атаки отряда.',
  },
}

/** The rows stand in the folder `content`. */
export const BLESSINGS: BlessingDef[] = []
/** The wax of each Path comes last. */
export const CURIOS: CurioDef[] = []
/** What can wait in an event's frame. The rows stand in the folder `stories`, with the scripts. */
export const EVENTS: Record<string, QuovEventDef> = {}

export const DOMAINS: Readonly<Record<DomainType, DomainTypeDef>> = {
  combat: { name: 'Зона битвы', short: 'Битва', col: '#ff6a5a' },
  elite: { name: 'Зона элиты', short: 'Элита', col: '#ffb040' },
  event: { name: 'Зона событий', short: 'Событие', col: '#80c8ff' },
  trade: { name: 'Зона сделок', short: 'Сделка', col: '#f2dc9a' },
  encounter: { name: 'Зона встреч', short: 'Встреча', col: '#ff90c0' },
  respite: { name: 'Зона отдыха', short: 'Отдых', col: '#8ee8b0' },
  boss: { name: 'Зона босса', short: 'Босс', col: '#ff4040' },
}

const SHORT_PLAN: QuovWorldDef['plan'] = [['combat'], ['elite'], ['respite'], ['combat'], ['event'], ['respite'], ['boss']]

const LONG_PLAN: QuovWorldDef['plan'] = [
  ['combat'],
  ['combat', 'event'],
  ['combat', 'event'],
  ['elite'],
  ['respite'],
  ['combat', 'event', 'encounter'],
  ['combat', 'event', 'trade'],
  ['elite'],
  ['combat', 'event', 'trade', 'encounter'],
  ['respite'],
  ['boss'],
]

export const WORLDS: readonly QuovWorldDef[] = [
  {
    id: 1,
    name: 'Мир 1',
    title: 'Станция «Кайскин»',
    text: 'Тревога, которую никто не отменил. Зебрер помнит её по минутам и каждую минуту немного приукрашивает.',
    lvl: 8,
    orn: 3,
    plan: SHORT_PLAN,
    bossHp: 0.9,
    bossAtk: 0.85,
    atk: 1,
    need: 'quov_open',
    music: 'boss',
    bossName: 'Жеклера и Квайблокс',
    pools: {
      normal: [
        ['reaver', 'eliminator'],
        ['reaver', 'derizo'],
        ['eliminator', 'blyhynir'],
        ['derizo', 'quaine', 'reaver'],
      ],
      elite: [['trampler']],
      boss: [{ waves: [['zheklera', 'quaiblox']] }],
    },
    aeons: [{ path: 'glaiklor', after: 'first' }],
  },
  {
    id: 2,
    name: 'Мир 2',
    title: 'Тривелла',
    text: 'Снег, патрули и колыбельная, от которой засыпают часовые. Симуляция так и не решила, чьи это были воспоминания.',
    lvl: 17,
    orn: 6,
    set: 'station',
    plan: LONG_PLAN,
    bossHp: 1.2,
    bossAtk: 1.15,
    atk: 1.25,
    need: 'quov_clear_1&first_trikeshal',
    needText: 'Пройдите Мир 1 и победите Трикешал у ворот Мабрески.',
    music: 'trikeshal',
    bossName: 'Трикешал, капитан Типлажу',
    pools: {
      normal: [
        ['beetle', 'hound'],
        ['hound', 'spider', 'beetle'],
        ['quaine', 'votroth'],
        ['soldier', 'gunner'],
        ['spider', 'quaine', 'gunner'],
      ],
      elite: [['direwolf'], ['cannoneer', 'soldier']],
      boss: [{ waves: [['trikeshal_b', 'soldier', 'gunner']] }],
    },
    aeons: [
      { path: 'sasil', after: 'first' },
      { path: 'gadrates', after: 'elite' },
    ],
  },
  {
    id: 3,
    name: 'Мир 3',
    title: 'Бригевро',
    text: 'Подземный город, каким его запомнил робот-сторож: все лица чуть ниже колена, и каждое ему дорого.',
    lvl: 25,
    orn: 9,
    set: 'zequex',
    plan: LONG_PLAN,
    bossHp: 1.1,
    bossAtk: 1.15,
    atk: 1.4,
    need: 'quov_clear_2&first_tresodrun',
    needText: 'Пройдите Мир 2 и встретьтесь с Тресодрун в Кемрите.',
    music: 'tresodrun',
    bossName: 'Тресодрун',
    pools: {
      normal: [
        ['vagrant', 'kyful'],
        ['incinerator', 'vagrant'],
        ['hound', 'rezuteth', 'beetle'],
        ['spider', 'spider', 'hound'],
        ['kyful', 'votroth'],
      ],
      elite: [['prowler'], ['direwolf', 'hound'], ['lieutenant', 'soldier']],
      boss: [{ waves: [['tresodrun_b', 'hound']] }],
    },
    aeons: [{ path: 'shyhax', after: 'first' }],
  },
  {
    id: 4,
    name: 'Мир 4',
    title: 'Холм Блорехо',
    text: 'Праздник, который назначили на завтра. Здесь завтра наступило, и город спрашивает, кто его об этом просил.',
    lvl: 33,
    orn: 12,
    set: 'boklil',
    plan: LONG_PLAN,
    bossHp: 0.8,
    bossAtk: 1,
    atk: 1.4,
    need: 'quov_clear_3&ending',
    needText: 'Пройдите Мир 3 и завершите историю на Квеклиме-VI.',
    music: 'trirasom',
    bossName: 'Трирасом, Скевдара',
    pools: {
      normal: [
        ['kyful', 'quaine'],
        ['soldier', 'gunner', 'soldier'],
        ['quaine', 'blyhynir', 'quaine'],
        ['kyful', 'kyful', 'vagrant'],
      ],
      elite: [
        ['prowler', 'quaine'],
        ['zheklera', 'quaine'],
        ['lieutenant', 'gunner'],
        ['cannoneer', 'soldier'],
      ],
      boss: [
        {
          waves: [
            ['trirasom1', 'drazushan'],
            ['trirasom2', 'drazushan', 'drazushan'],
          ],
        },
      ],
    },
    aeons: [{ path: 'zebrath', after: 'first' }],
  },
]

/** The maps of each kind of domain. One is drawn. */
export const LAYOUTS: Readonly<Record<DomainType, readonly string[]>> = {
  combat: ['quov_combat_a', 'quov_combat_b'],
  elite: ['quov_elite'],
  event: ['quov_event'],
  trade: ['quov_event'],
  encounter: ['quov_event'],
  respite: ['quov_respite'],
  boss: ['quov_boss'],
}

export const TUN = {
  // Fragments: at the start, for a common and for a hard victory, and in a crate.
  fragStart: 50,
  fragWin: 30,
  fragElite: 60,
  fragDestr: 15,
  // Prices of the shop, in fragments. Enhancing goes by rarity, reviving by the fallen.
  blessCost: 80,
  curioCost: 120,
  enhance2Cost: 180,
  reviveCost: 80,
  enhanceCost: { 1: 100, 2: 130, 3: 160 },
  /** Of the maximum HP. */
  healObj: 0.3,
  // Energy of the resonance.
  resPerAction: 5,
  resMax: 100,
  // On top of what the world does to its foes.
  eliteHp: 1.3,
  eliteAtk: 1.15,
  // A clear: its price when repeated, what it pays, and how much more it pays the first time.
  power: 40,
  jade: 60,
  credits: 2000,
  firstMult: 3,
  firstSets: 2,
  // Shares of the run's own Path and of waxed ones among the blessings on offer.
  pathWeight: 0.45,
  waxWeight: 0.3,
  // Chances of one, two and three stars, up to the middle of a world and from there on.
  combatRar: [0.65, 0.3, 0.05],
  combatRarLate: [0.5, 0.4, 0.1],
} as const

/** A number of a blessing at its level. */
export const val = (value: Levelled, lvl: number): number => (typeof value === 'number' ? value : value[lvl >= 2 ? 1 : 0])

export const worldOf = (id: number): QuovWorldDef | undefined => WORLDS.find((world) => world.id === id)
export const blessingOf = (id: string): BlessingDef | undefined => BLESSINGS.find((blessing) => blessing.id === id)
export const curioOf = (id: string): CurioDef | undefined => CURIOS.find((curio) => curio.id === id)
export const isRunPath = (id: string): id is RunPathId => Object.hasOwn(PATHS, id)

addEnTables({
  QUOV_PATHS: PATHS,
  QUOV_BLESSINGS: BLESSINGS,
  QUOV_CURIOS: CURIOS,
  QUOV_EVENTS: EVENTS,
  QUOV_DOMAINS: DOMAINS,
  QUOV_WORLDS: WORLDS,
})
