// The five special units and the hacks: their numbers, and the texts that are made of them.
import { BOND_KEYS, bondOf } from '../tables/bonds.ts'
import type { BondId, Steps, UnitId } from '../types.ts'

/**
 * A key added here needs an entry in `SPECIAL` as well, or the `satisfies` there fails to compile.
 */
export type SpecialKey = 'player1' | 'dethain' | 'wildcard' | 'laiduth' | 'keeper'

interface About {
  readonly name: string
  /** Whose card shows it. */
  readonly owner: UnitId
  readonly text: readonly string[]
}

/**
 * Shares as whole percents for the texts; `k` is a common factor on all steps. Rounding removes
 * the noise of floating point and takes halves up: steps 1, 1.25 and 1.5 with `k` 0.1 give 10, 13
 * and 15, the middle one from 12.5. The rules should read the shares themselves, not these
 * figures.
 */
const percents = (steps: Steps, k = 1): number[] => steps.map((step) => Math.round(step * k * 100))

/**
 * Joins the numbers of a unit with the texts made of them. `text` runs once, when the module
 * loads, and its result takes the place of the function. The `const` type parameter keeps arrays
 * as tuples of known length, so that the texts can take them apart step by step. Name, owner and
 * text are spread last and would win over values of the same name.
 */
const special = <const Values extends object>(
  name: string,
  owner: UnitId,
  values: Values,
  text: (values: Values) => readonly string[],
): Values & About => ({ ...values, name, owner, text: text(values) })

/**
 * `satisfies` checks that each key is present and yet keeps the exact type of every entry, so that
 * `SPECIAL.dethain.cap` can be read without a cast. Arrays by star go through `byStar`, which lets
 * higher stars share the last step: a cap of [6, 10, 20] gives 20 at 3 stars and at 4. The texts
 * of `player1` take no values, so their figures have to be changed by hand.
 */
export const SPECIAL = {
  player1: special(
    'Игрок номер один',
    'skofyblak',
    { hpMin: 0.01, hpMax: 10, coins: 50, coinsMax: 500, teamHp: 50, ores: 3 },
    () => [
      'Первая Скофиблак, собранная до 2★, ставит вас перед выбором: повысить её или взять компонент взлома.',
      'Повышенная Скофиблак стоит 5 и начинает с 1★, а на 3★ открывает «Консоль ГМ». Читы, но официальные.',
    ],
  ),
  dethain: special('Копилка Детайн', 'greplek', { cap: [6, 10, 20], gain: [0.5, 0.8, 1.5], nodes: 3 }, ({ cap, gain, nodes }) => {
    // Gains of 0.5, 0.8 and 1.5 become 50, 80 and 150.
    const [one, two, three] = percents(gain)
    return [
      `Детайн берёт вклад до ${cap[0]}/${cap[1]}/${cap[2]} монет и через ${nodes} узла возвращает его с доходом ${one}/${two}/${three}%.`,
      'Если продать всех Греплек, вклад вернётся сразу, но без дохода.',
    ]
  }),
  wildcard: special('Дикая карта', 'pazhaglyn', { cost: 2 }, (v) => [
    'Пажаглин считается членом выбранной связи-направления, а на 3★ двух сразу.',
    `Первая смена в узле бесплатна, каждая следующая стоит ${v.cost} монеты.`,
  ]),
  laiduth: special('Поводок Лайдут', 'peretrain', { slots: [1, 2, 3, 3], coin: 1 }, ({ slots, coin }) => [
    `Лайдут носит до ${slots[0]}/${slots[1]}/${slots[2]}/${slots[3]} эмблем, и связи отряда считают его своим.`,
    `На 4★ каждая победа над соперником приносит ещё ${coin} монету. Где он её откопал, Лайдут не говорит.`,
  ]),
  keeper: special(
    'Две хранительницы',
    'gabesku',
    { trirasom: { start: [3, 4, 4], need: [8, 7, 6], atk: 1.5, hp: 0.1, mul: [1, 1.25, 1.5] } },
    ({ trirasom: { need, atk, hp, mul } }) => {
      // Each star's `mul` scales both shares. For the attack, 1.5 times 1, 1.25 and 1.5 gives 150,
      // 188 and 225 percent, the second rounded up from 187.5.
      const [a1, a2, a3] = percents(mul, atk)
      const [h1, h2, h3] = percents(mul, hp)
      return [
        'Габеску стоит за город Мабреску, а если людей Бригевро в отряде больше, то за Бригевро.',
        `На поле ей помогает Трирасом: раз в ${need[0]}/${need[1]}/${need[2]} действий героев бьёт всех врагов, всегда критически. Мнимый урон: ${a1}/${a2}/${a3}% атаки и ${h1}/${h2}/${h3}% HP Габеску.`,
      ]
    },
  ),
} satisfies Record<SpecialKey, About>

/**
 * `baseOf` cuts one capital P or M off the end of an id, so a base must not end in either. The
 * small p of `chip` is left alone, because the pattern minds the case.
 */
export type HackBase = 'copier' | 'firewall' | 'piggy' | 'glasses' | 'gloves' | 'cartridge' | 'chip'
/**
 * The type allows a P and an M form of every base, but `ROWS` has no `glassesM`, `glovesP` or
 * `glovesM`. That is why the tables are typed as partial.
 */
export type HackId = HackBase | `${HackBase}${'P' | 'M'}`

/**
 * One shape for all the hacks. Apart from name, text and `ver`, a row carries just the fields that
 * its own effect needs, so whoever reads one of the others has to expect undefined.
 */
export interface YurmHackDef {
  readonly name: string
  readonly text: string
  /** How rare it is. */
  readonly ver: 0 | 1 | 2
  /** Taking it brings a copy of her with so many stars. */
  readonly star?: 1 | 2
  /** Taking it promotes her, too. */
  readonly lv?: boolean
  /** Taking it opens a rainbow ore. */
  readonly ore?: boolean
  /** Nodes for which the foes carry the chip. */
  readonly nodes?: number
  /** Of a further copy of her, or of a piggy bank. */
  readonly chance?: number
  /** Fights until the next free copy. */
  readonly every?: number
  /** Her damage bonus by star. */
  readonly dmg?: Steps
  /** Damage and speed of each of her while there are two or more. */
  readonly pair?: number
  /** What the promoted one gains at 3 stars. */
  readonly all?: number
  /** Members added to Shozham, and the damage bonus of those who belong to it. */
  readonly plus?: number
  /**
   * A share, as 0.25 for 25% more damage. The plain cartridge has none.
   */
  readonly shozhamAmp?: number
  /**
   * The share by which foes take more damage.
   */
  readonly vuln?: number
  /**
   * The share by which foes deal less; 0 for the plain firewall.
   */
  readonly weak?: number
  /**
   * What a piggy bank pays when it is beaten.
   */
  readonly coins?: number
  /** Factors on the foes that carry the chip. */
  readonly hp?: number
  /**
   * A factor, not a share taken off: 0.85 leaves 85% of the attack.
   */
  readonly atk?: number
  readonly spd?: number
}

/**
 * The figures in these texts are written out by hand, so a changed number has to be changed in its
 * text too. The stronger cartridges leave out `plus`, and the stronger chips `hp`, `atk` and
 * `spd`: those values stand in the plain row alone and are shared through `CARTRIDGE` and `CHIP`.
 * An id is its base with P or M added, the form on which `baseOf` and `yurmHackOf` rely.
 */
const ROWS = {
  copier: {
    name: 'Ctrl+C',
    ver: 0,
    chance: 0.25,
    every: 5,
    dmg: [0.1, 0.2, 0.4],
    text: 'Новая копия Скофиблак с шансом 25% приводит ещё одну, и каждый пятый бой с соперником приносит копию даром. Урон Скофиблак выше на 10/20/40%.',
  },
  copierP: {
    name: 'Ctrl+V',
    ver: 1,
    star: 1,
    chance: 0.35,
    every: 4,
    dmg: [0.15, 0.3, 0.6],
    text: 'Сразу копия Скофиблак. Каждая новая с шансом 35% приводит ещё одну, а каждый четвёртый бой с соперником приносит копию даром. Урон Скофиблак выше на 15/30/60%.',
  },
  copierM: {
    name: 'Ctrl+C, Ctrl+V, Ctrl+V',
    ver: 2,
    star: 2,
    chance: 0.5,
    every: 3,
    dmg: [0.2, 0.4, 0.8],
    text: 'Сразу копия Скофиблак 2★. Каждая новая с шансом 50% приводит ещё одну, а каждый третий бой с соперником приносит копию даром. Урон Скофиблак выше на 20/40/80%.',
  },
  firewall: {
    name: 'Огненная стена наоборот',
    ver: 0,
    vuln: 0.1,
    weak: 0,
    text: 'Защищает всех, кроме врагов: они получают на 10% больше урона.',
  },
  firewallP: {
    name: 'Стена с дверью',
    ver: 1,
    vuln: 0.15,
    weak: 0.1,
    text: 'Враги получают на 15% больше урона и наносят на 10% меньше. Дверь открывается только внутрь.',
  },
  firewallM: {
    name: 'Стена падает на врагов',
    ver: 2,
    vuln: 0.25,
    weak: 0.15,
    text: 'Враги получают на 25% больше урона и наносят на 15% меньше. Так её и проектировали.',
  },
  piggy: {
    name: 'Вирус-копилка',
    ver: 0,
    chance: 0.15,
    coins: 2,
    text: 'Каждый обычный враг с шансом 15% оказывается копилкой: победите его и получите 2 монеты.',
  },
  piggyP: {
    name: 'Эпидемия бережливости',
    ver: 1,
    chance: 0.25,
    coins: 2,
    text: 'Каждый обычный враг с шансом 25% оказывается копилкой: победите его и получите 2 монеты.',
  },
  piggyM: {
    name: 'Пандемия щедрости',
    ver: 2,
    chance: 0.3,
    coins: 3,
    text: 'Каждый обычный враг с шансом 30% оказывается копилкой: победите его и получите 3 монеты.',
  },
  glasses: {
    name: 'Очки на двоих',
    ver: 0,
    star: 1,
    pair: 0.2,
    text: 'Сразу копия Скофиблак. Пока в бою их две или больше, каждая бьёт на 20% сильнее и на 20% быстрее.',
  },
  glassesP: {
    name: 'Сетевая игра',
    ver: 1,
    star: 2,
    pair: 0.35,
    text: 'Сразу копия Скофиблак 2★. Пока в бою их две или больше, каждая бьёт на 35% сильнее и на 35% быстрее.',
  },
  gloves: {
    name: 'Перчатки чемпионки',
    ver: 2,
    lv: true,
    all: 0.25,
    text: 'Повышают Скофиблак и остаются у неё. На 3★ её сила, урон, скорость, удача и защита от урона выше ещё на 25%.',
  },
  cartridge: {
    name: 'Пыльный картридж',
    ver: 0,
    plus: 1,
    text: 'Подуйте и вставьте: в связи «Шожам» на одного члена больше.',
  },
  cartridgeP: {
    name: 'Картридж с продолжением',
    ver: 1,
    shozhamAmp: 0.25,
    text: 'В связи «Шожам» на одного члена больше, а урон её членов выше на 25%.',
  },
  cartridgeM: {
    name: 'Картридж с секретным боссом',
    ver: 2,
    shozhamAmp: 0.35,
    text: 'В связи «Шожам» на одного члена больше, урон её членов выше на 35%, и сами они бьют на одну атаку раньше. Босс тут вы.',
  },
  chip: {
    name: 'Чип с сюрпризом',
    ver: 0,
    nodes: 4,
    hp: 0.85,
    atk: 0.85,
    spd: 0.9,
    text: 'В следующих 4 боях с соперником у врагов на 15% меньше HP и атаки и на 10% меньше скорости. Сюрприз ждал в прошивке.',
  },
  chipP: {
    name: 'Чип по подписке',
    ver: 1,
    nodes: 8,
    text: 'В следующих 8 боях с соперником у врагов на 15% меньше HP и атаки и на 10% меньше скорости. Отменить подписку враги не могут.',
  },
  chipM: {
    name: 'Чип из радужной руды',
    ver: 2,
    nodes: 8,
    ore: true,
    text: 'Сразу открывает радужную руду. В следующих 8 боях с соперником у врагов на 15% меньше HP и атаки и на 10% меньше скорости.',
  },
} satisfies Partial<Record<HackId, YurmHackDef>>

/**
 * The same object under a wider type: any `HackId` may be looked up, and every optional field can
 * be read from any row.
 */
export const HACKS: Readonly<Partial<Record<HackId, YurmHackDef>>> = ROWS
/**
 * The keys in the order of the rows. The check of saves accepts these ids and no others, so
 * renaming a row makes the old id in a save invalid.
 */
export const HACK_IDS = Object.keys(ROWS) as readonly (keyof typeof ROWS)[]
/**
 * The id must have a row; the assertion only quiets the compiler and would let undefined through.
 */
export const hackOf = (id: HackId): YurmHackDef => HACKS[id]!

/** The hack of which this is a stronger form, or itself. */
export const baseOf = (id: HackId): HackBase => id.replace(/[PM]$/, '') as HackBase

/** What the rules read of the plain rows, whichever form was taken. */
export const CHIP = ROWS.chip
/**
 * Taken from `ROWS`, where `plus` is known to be a number. `yurmBondEx` uses it for all three
 * forms, so `cartridgeM` adds 1 member as well.
 */
export const CARTRIDGE = ROWS.cartridge

/** What the wild card can join. */
export const DIR_BONDS: readonly BondId[] = BOND_KEYS.filter((key) => bondOf(key)!.kind === 'school')
