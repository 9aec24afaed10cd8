// The items of the auto-chess: what each is called, is made of, adds to its wearer and does.
import { inLang, isEn } from '../../../core/language.ts'
import { type BondKey, bondName } from '../tables/bonds.ts'
import type { BondId, Cost, YurmItem } from '../types.ts'

/** The second value is that of the special form. */
export type Pair = readonly [normal: number, special: number]
/**
 * rows() and emblem() set the kind, never the row itself. combineItems() branches on 'basic' and
 * 'diamond', and the id lists below select by it.
 */
export type ItemKind = 'basic' | 'adv' | 'diamond' | 'gem' | 'trash' | 'emblem' | 'use'

/**
 * The keys define which stats exist: ItemStat is taken from them, so a stat added here is at once
 * allowed in every table below. The labels are Russian source text and serve as keys for
 * translation, so rewording one calls for the same change in the English dictionary.
 */
export const ITEM_STAT_NAMES = {
  spd: 'Скорость',
  pow: 'Общая сила',
  onPow: 'Сила на поле',
  offPow: 'Сила вне поля',
  lucky: 'Шанс счастливого удара',
  luckyDmg: 'Урон счастливого удара',
  hp: 'HP',
  dr: 'Снижение урона',
  brk: 'Эффект пробития',
  brkEff: 'Эффективность пробития',
  en: 'Энергия на поле',
  dmg: 'Урон',
  heal: 'Сила лечения',
  shield: 'Сила щита',
}
export type ItemStat = keyof typeof ITEM_STAT_NAMES
/**
 * A plain number counts for both forms, a pair gives each its own. The 0.05 speed of skates is the
 * same either way, while [0.2, 0.4] on agBoots doubles for the special form. A stat that is left
 * out reads as 0 through itemVal().
 */
export type ItemStats = Readonly<Partial<Record<ItemStat, number | Pair>>>

export interface YurmItemDef {
  /**
   * The key of its row, or 'em_' and the bond for an emblem. It is also the key in ITEMS, and
   * stored.ts builds its check of saved items from those keys, so a renamed id is no longer among
   * the accepted ones.
   */
  readonly id: string
  readonly name: string
  readonly kind: ItemKind
  /** Shares, but energy is a plain amount. */
  readonly stats: ItemStats
  /** Advanced items show the colours of what they are made of, emblems that of their bond. */
  readonly col?: string
  /** Two basic items for an advanced one; for an emblem what a diamond was added to. */
  readonly from?: readonly string[]
  /** What "#" and "@" stand for in the text. */
  readonly p?: number | Pair
  /**
   * Works like `p`, for the '@' sign. A value doesn't have to appear in the text: disarm has a `q`
   * but no '@' in its sentence. Absent reads as 0 through itemPar().
   */
  readonly q?: number | Pair
  /**
   * Russian source text, translated as a whole before the numbers go in. Basic items have none,
   * and itemText() then starts from an empty string.
   */
  readonly text?: string
  /** One a hero. */
  readonly unique?: boolean
  /** What a use item is used on; "self" opens in the inventory. */
  readonly on?: 'unit' | 'item' | 'any' | 'self'
  /** Of the heroes that a contract offers. */
  readonly cost?: Cost
  /** The wearer joins it. */
  readonly bond?: BondId
  /**
   * Which diamond makes the emblem. 'red' and 'blue' have to match the ids in DIAMONDS, because
   * combineItems() compares the two directly. 'any' keeps an emblem out of CRAFTED, so that one is
   * reached by a branch of its own.
   */
  readonly dia?: 'red' | 'blue' | 'any'
}
/**
 * A row leaves out id and kind, which rows() adds, and may leave out stats. Using `satisfies` on
 * the tables checks them against this type yet keeps their exact keys.
 */
type Rows = Readonly<Record<string, Omit<YurmItemDef, 'id' | 'kind' | 'stats'> & { readonly stats?: ItemStats }>>

/**
 * Values are shares, 0.05 being 5%, except for the cell, whose 15 is an amount of energy. These
 * ids are what `from` names in the advanced items and emblems, so renaming one means changing
 * every recipe that uses it.
 */
const BASIC = {
  skates: { name: 'Роликовые коньки', stats: { spd: 0.05 }, col: '#80e0ff' },
  knife: { name: 'Перочинный нож', stats: { onPow: 0.1 }, col: '#ff9a6a' },
  pistol: { name: 'Пистолет мира', stats: { offPow: 0.1 }, col: '#c8a8ff' },
  star: { name: 'Счастливая звезда', stats: { lucky: 0.05 }, col: '#ffd471' },
  flower: { name: 'Цветок жизни', stats: { hp: 0.05 }, col: '#86e39a' },
  armor: { name: 'Броня массового производства', stats: { dr: 0.05 }, col: '#b4b4c8' },
  drill: { name: 'Эфирное сверло', stats: { brkEff: 0.1 }, col: '#f4f4f8' },
  cell: { name: 'Фотонная ячейка', stats: { en: 15 }, col: '#5ad8ff' },
} satisfies Rows
/**
 * A union of the eight exact ids, which works because BASIC isn't annotated as Rows; that would
 * widen it to string. It guards `from` in Emblem. The `from` of advanced items is typed as plain
 * strings, so a typo there compiles and leaves a recipe that no pair of items can reach.
 */
type BasicId = keyof typeof BASIC

/**
 * The 36 rows cover each unordered pair of the eight basic items exactly once, doubles included,
 * so any two basics make something. A second row for the same pair would replace the first in
 * RECIPE. In `stats` the special value is twice the normal one, but `p` and `q` don't have to
 * follow: catapult keeps 0.5 in both forms, and the threshold of bloomStep falls from 0.7 to 0.5,
 * which makes the special one easier to satisfy. No row sets `col`, since the colours come from
 * `from`.
 */
const ADVANCED = {
  agBoots: {
    name: 'Антигравитационные ботинки',
    from: ['skates', 'skates'],
    stats: { spd: [0.2, 0.4] },
    p: [0.15, 0.3],
    text: 'С каждым своим ходом герой всё меньше верит в тяготение: скорость +#% до конца боя.',
  },
  firestorm: {
    name: 'Огненная буря',
    from: ['knife', 'skates'],
    stats: { spd: [0.1, 0.2], pow: [0.2, 0.4] },
    p: [0.08, 0.16],
    text: 'Каждая атака подливает масла в огонь: сила +#% до конца боя.',
  },
  catapult: {
    name: 'Электромагнитная катапульта',
    from: ['pistol', 'skates'],
    stats: { spd: [0.2, 0.4], offPow: [0.3, 0.6] },
    p: [0.5, 0.5],
    text: 'Вне поля первый ход наступает раньше на #%. Пункт назначения: враг.',
  },
  starChase: {
    name: 'Погоня за звёздами',
    from: ['star', 'skates'],
    stats: { spd: [0.1, 0.2], lucky: [0.1, 0.2] },
    p: [0.35, 0.7],
    text: 'Враги, попавшие под атаку, получают на #% больше урона 2 хода. Звёзды врагов не любят.',
  },
  bloomStep: {
    name: 'Цветущий шаг',
    from: ['flower', 'skates'],
    stats: { hp: [0.1, 0.2], dmg: [0.15, 0.3], spd: [0.1, 0.2] },
    p: [0.3, 0.6],
    q: [0.7, 0.5],
    text: 'На поле, пока HP больше @%, урон выше на #%. Цветёт только там, где здоровы.',
  },
  meteor: {
    name: 'Метеоритные крылья',
    from: ['armor', 'skates'],
    stats: { dr: [0.1, 0.2], spd: [0.15, 0.3] },
    p: [0.15, 0.3],
    q: [1, 2],
    text: 'После абсолютной техники на поле очки навыка +@, а весь отряд быстрее на #% на 2 хода.',
  },
  propeller: {
    name: 'Сверхскоростной пропеллер',
    from: ['drill', 'skates'],
    stats: { brk: [0.25, 0.5], spd: [0.1, 0.2] },
    p: [0.02, 0.04],
    q: [0.01, 0.02],
    text: 'За каждые 10 скорости сила растёт на #%, а вне поля на @%. Руками не трогать.',
  },
  lightBoots: {
    name: 'Молниевые ботинки',
    from: ['cell', 'skates'],
    stats: { en: [30, 60], spd: [0.25, 0.5] },
    p: [0.1, 0.2],
    unique: true,
    text: 'В начале хода на поле герой получает #% энергии. Шнурки под напряжением, поэтому одна пара на героя.',
  },
  starBlade: {
    name: 'Разбивающий звёзды клинок',
    from: ['knife', 'knife'],
    stats: { dmg: [0.15, 0.3], onPow: [0.6, 1.2] },
    text: 'Сильно повышает силу на поле. Звёзды уже пишут жалобу.',
  },
  weaponMaster: {
    name: 'Мастер по оружию',
    from: ['pistol', 'knife'],
    stats: { pow: [0.2, 0.4] },
    p: [0.25, 0.5],
    text: 'Мастер учит всех сразу: сила всего отряда +#%.',
  },
  chainsaw: {
    name: 'Высокочастотная бензопила',
    from: ['star', 'knife'],
    stats: { lucky: [0.3, 0.6], onPow: [0.3, 0.6] },
    p: [0.1, 0.2],
    text: 'На поле счастливые удары сильнее на #%. Соседи снизу просили передать, что уже поздно.',
  },
  bloodlust: {
    name: 'Кровожадность',
    from: ['flower', 'knife'],
    stats: { hp: [0.1, 0.2], pow: [0.3, 0.6] },
    p: [0.25, 0.5],
    text: 'Каждый добитый враг повышает урон героя на #% до конца боя.',
  },
  injector: {
    name: 'Инъектор уверенности',
    from: ['armor', 'knife'],
    stats: { dr: [0.1, 0.2], onPow: [0.3, 0.6] },
    p: [0.3, 0.6],
    q: [0.1, 0.2],
    text: 'Кого герой впервые за бой лечит или закрывает щитом, тот верит в себя: сила +#% до конца боя, полученный урон −@% на 2 хода.',
  },
  kinetic: {
    name: 'Кинетический меч',
    from: ['drill', 'knife'],
    stats: { brk: [0.25, 0.5], onPow: [0.4, 0.8] },
    p: [3, 6],
    text: 'На поле возвращает очки навыка: одно в начале хода и по одному, когда герой их тратит. За ход не больше #.',
  },
  codexEvo: {
    name: 'Кодекс эволюции боя',
    from: ['cell', 'knife'],
    stats: { en: [20, 40], pow: [0.2, 0.4] },
    p: [0.1, 0.2],
    text: 'Каждая звезда героя даёт +#% к скорости и урону. Эволюция, глава первая: расти.',
  },
  railgun: {
    name: 'Орбитальный рельсотрон',
    from: ['pistol', 'pistol'],
    stats: { dmg: [0.15, 0.3], offPow: [0.6, 1.2] },
    text: 'Сильно повышает силу вне поля. Отправитель неизвестен, доставка мгновенная.',
  },
  antiSat: {
    name: 'Противоспутниковая винтовка',
    from: ['star', 'pistol'],
    stats: { lucky: [0.3, 0.6], offPow: [0.3, 0.6] },
    p: [0.1, 0.2],
    text: 'Вне поля счастливые удары сильнее на #%. Спутники просят перемирия.',
  },
  bunker: {
    name: 'Генератор блиндажа',
    from: ['flower', 'pistol'],
    stats: { hp: [0.1, 0.2], pow: [0.2, 0.4] },
    p: [0.3, 0.6],
    text: 'В начале хода герой строит блиндаж на всех: щит в #% его HP на 2 хода.',
  },
  exo: {
    name: 'Адаптивный экзоскелет',
    from: ['armor', 'pistol'],
    stats: { dr: [0.1, 0.2], pow: [0.2, 0.4] },
    p: [0.25, 0.5],
    q: [0.2, 0.4],
    text: 'Подстраивается. На поле герой получает на #% меньше урона, но враги чаще целятся в него. Вне поля сила и скорость +@%.',
  },
  disarm: {
    name: 'Обезоруживающий удар',
    from: ['drill', 'pistol'],
    stats: { brk: [0.25, 0.5], spd: [0.1, 0.2], pow: [0.2, 0.4] },
    p: [0.4, 0.8],
    q: [0.25, 0.5],
    text: 'Урон по элите и боссам выше на #%. Чем больше шкаф, тем громче падает.',
  },
  sail: {
    name: 'Зарядный парус',
    from: ['cell', 'pistol'],
    stats: { en: [20, 40], pow: [0.3, 0.6] },
    p: [2, 4],
    unique: true,
    text: 'На поле за каждые 10 единиц времени боя даёт энергии: #. Парус большой, поэтому один на героя.',
  },
  anyDie: {
    name: 'Кость произвольности',
    from: ['star', 'star'],
    stats: { dr: [0.2, 0.4], lucky: [0.2, 0.4] },
    p: [2, 2],
    text: 'В начале узла герой находит в карманах случайные базовые предметы, до #, пока есть куда повесить.',
  },
  furyFist: {
    name: 'Кулак ярости',
    from: ['flower', 'star'],
    stats: { hp: [0.1, 0.2], lucky: [0.1, 0.2] },
    p: [0.02, 0.04],
    q: [0.4, 0.8],
    text: 'За каждые 10% HP от снаряжения шанс счастливого удара +#%, но не больше @%.',
  },
  tooth: {
    name: 'Зуб за зуб',
    from: ['armor', 'star'],
    stats: { dr: [0.1, 0.2], shield: [0.2, 0.4], lucky: [0.2, 0.4] },
    p: [3, 6],
    q: [2.5, 5],
    text: 'Отряд начинает со щитом в #00% защиты героя на 2 хода. Кто ударит героя, получит сдачи: защита ×@, не насмерть.',
  },
  banner: {
    name: 'Знамя победы',
    from: ['drill', 'star'],
    stats: { brk: [0.25, 0.5], lucky: [0.1, 0.2] },
    p: [0.12, 0.24],
    text: 'Под знаменем везёт всем: шанс счастливого удара отряда +#%.',
  },
  jokeEngine: {
    name: 'Шуточный двигатель',
    from: ['cell', 'star'],
    stats: { en: [60, 120], lucky: [0.1, 0.2] },
    p: [0.1, 0.2],
    text: 'Каждая абсолютная техника героя на поле заканчивается шуткой: шанс счастливого удара +#%. Запас: 5 шуток за бой.',
  },
  lifeRing: {
    name: 'Кольцо жизни',
    from: ['flower', 'flower'],
    stats: { hp: [0.15, 0.3], heal: [0.2, 0.4] },
    p: [0.15, 0.3],
    text: 'Кольцо одно, а сердец много: HP всего отряда +#%.',
  },
  painChip: {
    name: 'Чип анальгезии',
    from: ['armor', 'flower'],
    stats: { hp: [0.1, 0.2], heal: [0.2, 0.4], shield: [0.2, 0.4] },
    p: [0.15, 0.3],
    text: 'Кого герой лечит или закрывает щитом, тот 2 хода получает на #% меньше урона. Боль занесена в спам.',
  },
  matter: {
    name: 'Расщепление материи',
    from: ['drill', 'flower'],
    stats: { brk: [0.25, 0.5], hp: [0.1, 0.2], spd: [0.15, 0.3] },
    p: [0.03, 0.06],
    text: 'Раз за ход, после атаки, случайный враг теряет #% HP на молекулярном уровне.',
  },
  pureCal: {
    name: 'Чистая калорийность',
    from: ['cell', 'flower'],
    stats: { en: [20, 40], hp: [0.15, 0.3] },
    p: [0.04, 0.08],
    q: [10, 20],
    unique: true,
    text: 'После каждого действия отряда герой на поле восстанавливает #% HP, а после своей абсолютной техники получает энергии: @. Одна порция на героя.',
  },
  sturdy: {
    name: 'Крепкая броня',
    from: ['armor', 'armor'],
    stats: { dr: [0.2, 0.4] },
    p: [0.18, 0.36],
    text: 'За такой спиной спокойно: весь отряд получает на #% меньше урона.',
  },
  grenade: {
    name: 'Ручная граната',
    from: ['drill', 'armor'],
    stats: { brk: [0.1, 0.2], dr: [0.1, 0.2], spd: [0.15, 0.3] },
    p: [0.2, 0.4],
    text: 'Бой начинается с громкого приветствия: враги первой волны наносят на #% меньше урона.',
  },
  photon: {
    name: 'Фотонный щит',
    from: ['cell', 'armor'],
    stats: { en: [30, 60], dr: [0.1, 0.2], shield: [0.2, 0.4] },
    p: [3, 6],
    q: [5, 10],
    text: 'Товарищ, чьи HP упали ниже половины, получает щит в #00% защиты героя на 2 хода. Света хватит на @ раз за бой.',
  },
  wormhole: {
    name: 'Бур червоточины',
    from: ['drill', 'drill'],
    stats: { brk: [0.5, 1] },
    p: [2.5, 5],
    text: 'Очень сильно повышает эффект пробития. Короткий путь проходит сквозь врага.',
  },
  warhead: {
    name: 'Планетарная боеголовка',
    from: ['cell', 'drill'],
    stats: { en: [15, 30], brk: [0.25, 0.5] },
    p: [0.35, 0.7],
    text: 'Враги, попавшие под атаку, получают на #% больше урона 2 хода. Планета в комплект не входит.',
  },
  perpetual: {
    name: 'Вечный двигатель',
    from: ['cell', 'cell'],
    stats: { pow: [0.2, 0.4] },
    p: [3, 3],
    text: 'Герой на поле начинает бой с полной энергией и снова полон после каждой #-й абсолютной техники там же, если применил её не он. Физики просили не показывать.',
  },
} satisfies Rows

/**
 * The keys double as the values of `dia` on emblems. Red leads to the emblems of factions, blue to
 * those of directions, and both work alike on another diamond or a trash bag.
 */
const DIAMONDS = {
  red: {
    name: 'Красный алмаз',
    col: '#ff5a5a',
    text: 'Превращает базовый предмет в эмблему фракции, другой алмаз в самоцвет богатства, а мусорный мешок в эмблему, от которой никто не ожидал блеска.',
  },
  blue: {
    name: 'Синий алмаз',
    col: '#5a8aff',
    text: 'Превращает базовый предмет в эмблему направления, другой алмаз в самоцвет богатства, а мусорный мешок в эмблему, от которой никто не ожидал блеска.',
  },
} satisfies Rows

/**
 * combineItems() returns this id by name, so it can't be renamed here alone. The row has no stats;
 * the extra place and the coin exist in this table just as text.
 */
const GEM = {
  gem: {
    name: 'Самоцвет богатства',
    col: '#ffd471',
    text: 'В отряде на одно место больше, даже если самоцвет лежит в сумке. Надетый приносит ещё и монету каждый третий узел.',
  },
} satisfies Rows

/**
 * Gives the same share to five stats. Energy is left out of them, and being a plain amount it
 * could not take a share like 0.03 anyway.
 */
const all = (share: number): ItemStats => ({ pow: share, lucky: share, luckyDmg: share, spd: share, dmg: share })
/**
 * The normal bag gives 3% to each of the five stats, the golden one 30%. They are two separate
 * items, not two forms of one, and as their values are plain numbers `sp` changes nothing. Joining
 * three bags isn't a matter for combineItems(), which returns undefined for two of them. It does
 * look for the id 'trash' when a diamond is involved, and the golden bag gives nothing there.
 */
const TRASH = {
  trash: {
    name: 'Мусорный мешок',
    stats: all(0.03),
    col: '#7a8a6a',
    text: 'Всего понемногу, и всё чужое. Три мешка, если их соединить, оказываются золотым и 15 монетами.',
  },
  goldTrash: {
    name: 'Золотой мусорный мешок',
    stats: all(0.3),
    col: '#ffd471',
    text: 'Кто-то выбросил самое ценное. Спасибо ему.',
  },
} satisfies Rows

/**
 * None of these has stats or takes part in combining: with a diamond or any other item,
 * combineItems() finds no result. `on` names the target, and the contracts also carry `cost`,
 * which has to agree with the number written in their name and text.
 */
const USE = {
  key: {
    name: 'Ключ для разборки',
    on: 'unit',
    col: '#c8c8d8',
    text: 'Снимает с героя всё снаряжение и ломается. Герой делает вид, что так и задумано.',
  },
  keyP: {
    name: 'Точный ключ для разборки',
    on: 'unit',
    col: '#ffd471',
    text: 'Снимает с героя всё снаряжение, сколько угодно раз. Ни одного лишнего винтика.',
  },
  furnace: {
    name: 'Плавильная печь',
    on: 'any',
    col: '#ff7a3a',
    text: 'Переплавляет предмет в случайный того же рода, а у героя сразу всё надетое. Жалобы печь тоже плавит.',
  },
  privCard: {
    name: 'Карта привилегии',
    on: 'item',
    col: '#ffb0e0',
    text: 'Делает продвинутый предмет особым, а мусорный мешок золотым. Очередь расступается.',
  },
  projector: {
    name: 'Проектор сотрудника',
    on: 'unit',
    col: '#9ad8ff',
    text: 'Копирует героя стоимости до 3. Копия 1★ приходит в зону подготовки и тоже просит зарплату.',
  },
  pprojector: {
    name: 'Идеальный проектор',
    on: 'unit',
    col: '#ffd471',
    text: 'Копирует любого героя. Копия 1★ приходит в зону подготовки и уверена, что оригинал она.',
  },
  charm: {
    name: 'Талисман удачи',
    on: 'unit',
    col: '#9affb0',
    text: 'Шепчет, чего герою не хватает: выберите один из четырёх продвинутых предметов.',
  },
  boxBasic: {
    name: 'Ящик с простым вооружением',
    on: 'self',
    col: '#b4b4b4',
    text: 'Внутри три базовых предмета. Взять можно один, остальные обидятся.',
  },
  boxAdv: {
    name: 'Ящик с продвинутым вооружением',
    on: 'self',
    col: '#7196ff',
    text: 'Внутри три продвинутых предмета и одна ваша рука.',
  },
  boxSpecial: {
    name: 'Ящик с особым вооружением',
    on: 'self',
    col: '#ffd471',
    text: 'Внутри три особых предмета. Берите один и не оглядывайтесь.',
  },
  codex: {
    name: 'Кодекс эмблем',
    on: 'self',
    col: '#ff9a6a',
    text: 'Открывается на трёх эмблемах. Одну разрешается вырезать.',
  },
  contract3: {
    name: 'Контракт стоимостью 3',
    on: 'self',
    cost: 3,
    col: '#7196ff',
    text: 'Трое героев стоимости 3 ждут одной подписи.',
  },
  contract4: {
    name: 'Контракт стоимостью 4',
    on: 'self',
    cost: 4,
    col: '#927fe7',
    text: 'Трое героев стоимости 4 ждут одной подписи, и у каждого своя ручка.',
  },
  contract5: {
    name: 'Контракт стоимостью 5',
    on: 'self',
    cost: 5,
    col: '#ffd471',
    text: 'Трое героев стоимости 5 пришли сами. Мелкий шрифт читать не обязательно.',
  },
} satisfies Rows

/** An emblem: its bond, what it is made of, what it adds, and what it does besides opening the door. */
interface Emblem {
  /**
   * Ends up in the id as 'em_' plus this key, and through bondName() in both the name and the
   * text. A bond listed twice would give two emblems with one id, of which ITEMS keeps the later.
   */
  readonly bond: BondKey
  /**
   * Each basic item appears twice, once for red and once for blue. A repeated pair of `from` and
   * `dia` would never be made, since combineItems() takes the first match.
   */
  readonly from?: BasicId | 'trash'
  /**
   * Goes together with `from`: emblem() drops it when there is no `from`.
   */
  readonly dia?: 'red' | 'blue' | 'any'
  /**
   * Plain numbers, so there is no stronger special form. Emblems made with a red diamond give
   * double what their basic item does, those with a blue one the same amount: from skates with
   * 0.05 speed, that is 0.1 and 0.05.
   */
  readonly stats?: ItemStats
  /**
   * Follows the sentence about joining the bond. Its numbers are written out, as an emblem has no
   * `p` or `q` to fill them in.
   */
  readonly text?: string
}

/** Those without `from` are found, never made. */
const EMBLEMS: readonly Emblem[] = [
  { bond: 'express', from: 'skates', dia: 'red', stats: { spd: 0.1 } },
  { bond: 'saihy', from: 'knife', dia: 'red', stats: { onPow: 0.2 } },
  { bond: 'travelers', from: 'pistol', dia: 'red', stats: { offPow: 0.2 } },
  { bond: 'scholars', from: 'star', dia: 'red', stats: { lucky: 0.1 } },
  { bond: 'glusy', from: 'flower', dia: 'red', stats: { hp: 0.1 } },
  { bond: 'mabreska', from: 'armor', dia: 'red', stats: { dr: 0.1 } },
  { bond: 'brigevro', from: 'drill', dia: 'red', stats: { brkEff: 0.2 } },
  { bond: 'rupagar', from: 'cell', dia: 'red', stats: { en: 30 } },
  {
    bond: 'follow',
    from: 'skates',
    dia: 'blue',
    stats: { spd: 0.05 },
    text: 'Его следующий ход наступает раньше на 10%, а весь его урон считается бонус-атаками.',
  },
  {
    bond: 'aoe',
    from: 'knife',
    dia: 'blue',
    stats: { onPow: 0.1 },
    text: 'Чем больше врагов, тем веселее: +8% силы за каждого живого.',
  },
  {
    bond: 'dot',
    from: 'pistol',
    dia: 'blue',
    stats: { offPow: 0.1 },
    text: 'После его атаки первая цель 2 хода горит: 30% его атаки за ход.',
  },
  {
    bond: 'sp',
    from: 'star',
    dia: 'blue',
    stats: { lucky: 0.05 },
    text: 'Он не замечает 20% защиты врагов.',
  },
  {
    bond: 'heal',
    from: 'flower',
    dia: 'blue',
    stats: { hp: 0.05 },
    text: 'После каждого его действия весь отряд восстанавливает 10% его HP.',
  },
  {
    bond: 'shield',
    from: 'armor',
    dia: 'blue',
    stats: { dr: 0.05 },
    text: 'В начале боя весь отряд получает щит, равный его защите, на 2 хода.',
  },
  {
    bond: 'debuff',
    from: 'drill',
    dia: 'blue',
    stats: { brkEff: 0.1 },
    text: 'За каждое ослабление на враге его урон выше на 5%, но не больше чем на 25%.',
  },
  {
    bond: 'energy',
    from: 'cell',
    dia: 'blue',
    stats: { en: 15 },
    text: 'Абсолютная техника на поле возвращает ему 10 энергии, а весь его урон считается уроном абсолютных техник.',
  },
  {
    bond: 'hpburn',
    text: 'Его сила +40%, но каждая атака на поле стоит 20% оставшихся HP.',
  },
  { bond: 'break', stats: { brk: 0.25 } },
  { bond: 'quantum', stats: { luckyDmg: 0.15 } },
  { bond: 'shozham', stats: { hp: 0.1, pow: 0.1 } },
  { bond: 'vrofetha', stats: { pow: 0.2 } },
  { bond: 'maiskaizo', stats: { dmg: 0.1 } },
  { bond: 'pugrigre', stats: { lucky: 0.1 } },
  { bond: 'tromito', stats: { en: 30 } },
  { bond: 'glaiklor', from: 'trash', dia: 'any', stats: { lucky: 0.05, luckyDmg: 0.15 } },
]

/**
 * The text always opens with the sentence about the bond, in the wording that a pattern in
 * items.en.ts expects. filter(Boolean) leaves out a missing effect; joining it would add a
 * trailing space, and the pattern would no longer match. `from` becomes a list of one, to fit the
 * type shared with advanced items. For a found emblem such as 'hpburn' the spread adds nothing, so
 * `from` and `dia` stay absent, which is what keeps it out of CRAFTED.
 */
const emblem = ({ bond, from, dia, stats = {}, text }: Emblem): YurmItemDef => ({
  id: `em_${bond}`,
  name: `Эмблема: ${bondName(bond)}`,
  kind: 'emblem',
  stats,
  text: [`Носитель становится членом связи «${bondName(bond)}».`, text].filter(Boolean).join(' '),
  bond,
  ...(from && { from: [from], dia }),
})

/**
 * Turns the key of each row into its id. The spread comes first so that the filled-in stats, id
 * and kind have the last word. Rows without stats get an empty object, so itemVal() can look up a
 * stat without checking for one.
 */
const rows = (kind: ItemKind, table: Rows): YurmItemDef[] =>
  Object.entries(table).map(([id, row]) => ({ ...row, stats: row.stats ?? {}, id, kind }))

/**
 * The order of the tables and of the rows within them carries over to every id list below. All
 * kinds end up in one flat record, so an id has to be unique across the tables, not just within
 * its own.
 */
const LIST: readonly YurmItemDef[] = [
  ...rows('basic', BASIC),
  ...rows('adv', ADVANCED),
  ...rows('diamond', DIAMONDS),
  ...rows('gem', GEM),
  ...rows('trash', TRASH),
  ...rows('use', USE),
  ...EMBLEMS.map(emblem),
]

/**
 * An unknown id gives undefined although the type promises a definition. itemVal(), itemPar() and
 * itemText() allow for that; combineItems() doesn't. For a repeated id the later definition wins,
 * while LIST would still hold both.
 */
export const ITEMS: Readonly<Record<string, YurmItemDef>> = Object.fromEntries(LIST.map((def) => [def.id, def]))

/**
 * Runs when the module loads and keeps the order of LIST, so the lists made with it are fixed from
 * then on.
 */
const ids = (want: (def: YurmItemDef) => boolean): readonly string[] => LIST.filter(want).map(({ id }) => id)

export const BASICS = ids(({ kind }) => kind === 'basic')
/**
 * RECIPE is built from this list as the module loads, so it has to stay above it.
 */
export const ADV = ids(({ kind }) => kind === 'adv')
/**
 * All 25 emblems, however they are come by: the 16 in CRAFTED, eight that can only be found, and
 * em_glaiklor, which takes a trash bag.
 */
export const EMBLEM_IDS = ids(({ kind }) => kind === 'emblem')
/** The emblems made of a basic item and a diamond. */
export const CRAFTED = ids(({ kind, from, dia }) => kind === 'emblem' && !!from && dia !== 'any')

/** The advanced item for "a+b", in either order. */
export const RECIPE: Readonly<Record<string, string>> = Object.fromEntries(
  ADV.flatMap((id) => {
    // Every advanced row has a `from` of two ids; one without it would throw here, while the
    // module loads. Storing both orders spares callers any sorting: 'knife+skates' and
    // 'skates+knife' both give firestorm. For a double such as 'skates+skates' the two keys are
    // the same, and writing it twice does no harm.
    const [a, b] = ITEMS[id].from!
    return [
      [`${a}+${b}`, id],
      [`${b}+${a}`, id],
    ]
  }),
)

/**
 * Just the id and the form, so the functions below also work for an item that nobody wears or
 * owns, as when showing what a recipe would give.
 */
type Worn = Pick<YurmItem, 'id' | 'sp'>

/**
 * Picks the number for a form: nothing gives 0, a plain number is the same for both, and a pair
 * gives its first value, or its second if `sp` is set. The [0.15, 0.3] of agBoots thus gives 0.3
 * for the special one.
 */
const formOf = (value: number | Pair | undefined, sp: boolean): number =>
  value === undefined ? 0 : typeof value === 'number' ? value : value[sp ? 1 : 0]

/** What the item adds to a stat. */
export const itemVal = ({ id, sp }: Worn, stat: ItemStat): number => formOf(ITEMS[id]?.stats[stat], sp)

/** A number of the item's rule. */
export const itemPar = ({ id, sp }: Worn, key: 'p' | 'q'): number => formOf(ITEMS[id]?.[key], sp)

/**
 * Numbers between 0 and 1 are taken as shares and shown as percent without the sign, which the
 * text supplies: 0.15 becomes '15'. From 1 up they are shown as they are, so meteor's 1 skill
 * point stays '1', and a share of 1 would not come out as 100. Rounding hides floating-point
 * remainders, since 0.07 * 100 is 7.000000000000001. Outside English the decimal point becomes a
 * comma: 2.5 reads '2,5'.
 */
function shown(value: number): string {
  const text = String(value > 0 && value < 1 ? Math.round(value * 100) : value)
  return isEn() ? text : text.replace('.', ',')
}

/** What the item does, with its numbers, in the player's language. */
export function itemText(item: Worn): string {
  // Kept as a raw number because '#00%' needs it before shown() makes text of it.
  const p = itemPar(item, 'p')
  // Translation has to come first, since the dictionary keys contain the signs and not the
  // numbers. '#00%' goes before the bare '#', or a value of 2.5 would read '2.500%' instead of
  // '250%'. For the normal tooth, with 3 and 2.5, the Russian text gets '300%' and '×2,5'; the
  // special one gets '600%' and '×5'.
  return inLang(ITEMS[item.id]?.text ?? '')
    .replaceAll('#00%', `${p * 100}%`)
    .replaceAll('#', shown(p))
    .replaceAll('@', shown(itemPar(item, 'q')))
}

/** What becomes of two items: neither remains. */
export function combineItems(a: Worn, b: Worn): { id: string } | undefined {
  // Both ids must exist in ITEMS, as the kinds are read below without a check.
  const [first, second] = [ITEMS[a.id], ITEMS[b.id]]
  // Turns a lookup that found nothing into undefined, so a caller never receives an object without
  // an id. The result has no `sp`: the form of the two items plays no part in what they make.
  const made = (id: string | undefined) => (id ? { id } : undefined)
  if (first.kind === 'basic' && second.kind === 'basic') return made(RECIPE[`${a.id}+${b.id}`])
  // Puts the diamond first, whichever way round the two were given. If neither is one, `diamond`
  // holds some other item, and the next line ends the matter: an advanced item with a basic one,
  // or two trash bags, give undefined.
  const [diamond, other] = first.kind === 'diamond' ? [first, second] : [second, first]
  if (diamond.kind !== 'diamond') return undefined
  // The colours don't matter here: two reds, two blues or one of each all make the gem. This has
  // to precede the search below, where no emblem is made from a diamond.
  if (other.kind === 'diamond') return made('gem')
  // Either colour works on a trash bag. The search below would miss this emblem, because its `dia`
  // of 'any' keeps it out of CRAFTED.
  if (other.id === 'trash') return made('em_glaiklor')
  // Both the colour and the basic item must match: knife with blue gives em_aoe, knife with red
  // em_saihy. The `!` holds because CRAFTED admits no emblem without `from`. A diamond with
  // anything else, such as an advanced item, finds no match and ends as undefined.
  return made(CRAFTED.find((id) => ITEMS[id].dia === diamond.id && ITEMS[id].from![0] === other.id))
}
