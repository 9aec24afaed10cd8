// The bonds of the auto-chess: who belongs together, how many of them it takes, and what they bring. Every number of a bond
// stands here once; its texts are made from the numbers.
import type { BondId, Steps, UnitId, YurmGrant } from '../types.ts'

/**
 * The part that all bonds have in common. A row of BONDS holds more, such as pow or hit, but those
 * fields are known only when the row is reached through BONDS by its own key. The lists steps and
 * tiers run side by side and are counted from 0: for rupagar, with steps 2, 4 and 6, index 1 is
 * the tier of four members and tiers[1] is its text. A tier index is therefore never a number of
 * members, and mixing the two up reads the wrong entry or none.
 */
export interface YurmBondDef {
  /**
   * The name for the player, in Russian like the other texts. Code finds a bond by its key in
   * BONDS, so a name can be reworded without touching any lookup here, while a changed key breaks
   * whatever refers to it.
   */
  readonly name: string
  /**
   * One colour for the bond itself, whatever tier it has reached. The colours of the tiers are in
   * TIER_COL, which has five entries: one for no tier and four more, just enough for energy with
   * its four steps. A bond with a fifth step would need another colour there.
   */
  readonly col: string
  /**
   * The rows of BONDS are grouped by this: first the factions, then the schools, and at the end
   * mentor, the one special bond. The group has no effect on how bond builds a row. It is only
   * copied, so a new row has to state it correctly itself.
   */
  readonly kind: 'faction' | 'school' | 'special'
  /**
   * What holds at every tier, so it is made without a tier index. Where it quotes a number it
   * comes from a function of the values: mabreska has full 10, and its sentence speaks of 10
   * charges. What differs from tier to tier belongs in tiers.
   */
  readonly text: string
  /** Members for each tier, rising. */
  readonly steps: Steps
  /** What each tier says. */
  readonly tiers: readonly string[]
  /** Where the members aren't those whose own row names the bond. */
  readonly members?: readonly UnitId[]
  /**
   * Pairs of a threshold and what is granted for it, with the thresholds rising. Only scholars and
   * brigevro have them, and their texts tie them to the DNA and the trumbit gained after fights.
   * The lists are passed among the values and reach the row through the spread in bond. They are
   * cast to the general pair type there, because the grants have different fields: one has gold
   * and free, the next has items and gold, and without the cast each would keep its own narrow
   * literal type.
   */
  readonly rewards?: readonly (readonly [need: number, grant: YurmGrant])[]
}

/**
 * Turns a share into a whole percentage, 0.15 into "15%" and 1.2 into "120%". The rounding is
 * needed because a product of fractions isn't exact: 0.07 * 100 gives 7.000000000000001, which
 * would otherwise be shown to the player. It also means that anything finer than one percent is
 * lost. The drPer of scholars, 0.004, would read "0%", and the cut of 0.015 in debuff would read
 * "2%". The texts of those bonds speak of these effects in words and leave the number out.
 */
const whole = (share: number): string => `${Math.round(share * 100)}%`
/**
 * Makes one text for each step and hands over only the index, never the number of members. For
 * energy, with steps 2, 3, 4 and 6, the function is called with 0, 1, 2 and 3. The length of steps
 * alone decides how many texts there are, so adding a step asks for a further entry in each list
 * that the tier text reads, and for a further sentence where the texts are picked from a list.
 */
const each = (steps: Steps, text: (tier: number) => string): string[] => steps.map((_, tier) => text(tier))

/** The same numbers that the rules read, so that no text can differ from them. */
function bond<const Values extends object>(
  { name, col, kind, steps }: Pick<YurmBondDef, 'name' | 'col' | 'kind' | 'steps'>,
  values: Values,
  text: string | ((values: Values) => string),
  tier: (values: Values, tier: number) => string,
): Values & YurmBondDef {
  // A plain string is used as it stands. A function is called once with the values, so that a
  // number in the sentence follows the table: heal has hp 0.15, and the text says 15%. Both kinds
  // are allowed because many bonds quote no number in their general text.
  const about = typeof text === 'string' ? text : text(values)
  // The values are spread first, so the fields after them win: a value called name, steps, text or
  // tiers would be overwritten. Fields not set here, such as members and rewards, get into the row
  // only through the values. The tier function is given the values and not the finished row, so it
  // can't read steps. All texts are built once, when the module loads, and a number changed at run
  // time wouldn't reach them. A list shorter than steps yields undefined for the missing tier, and
  // the text then says "NaN%" or "undefined".
  return { ...values, name, col, kind, steps, text: about, tiers: each(steps, (at) => tier(values, at)) }
}

/**
 * In a row, the lists with a number for each tier are read with the same index as steps: hpburn at
 * three members is index 1, with hit 4 and amp 0.3. A zero stands where a tier doesn't have the
 * effect yet, and its text is silent about it, as with the wave of break at index 0. Single
 * numbers hold for all tiers. Energy has four steps but three wordings, so [0, 1, 1, 2] gives its
 * two middle tiers the same sentence with hits of 6 and 10. The order of the rows matters, because
 * BOND_KEYS takes it over.
 */
export const BONDS = {
  express: bond(
    { name: 'Вуплимский экспресс', col: '#ff9a7a', kind: 'faction', steps: [2, 3, 5] },
    { spd: 110, hit: [4, 5, 7], stacks: [2, 4, 6], trail: [0.04, 0.06, 0.08] },
    'Экспресс проносится через поле боя и оставляет светлую колею. Каждый след колеи усиливает весь отряд.',
    (v, at) =>
      [
        `В начале боя экспресс наносит всем врагам ${v.hit[0]}-кратный базовый урон. Сила отряда +${whole(v.trail[0])} за каждый след колеи.`,
        `Экспресс возвращается снова и снова, его урон ${v.hit[1]}-кратный. Следов до ${v.stacks[1]}, по +${whole(v.trail[1])} силы, членам связи вдвое больше.`,
        `Урон ${v.hit[2]}-кратный, следов до ${v.stacks[2]}, по +${whole(v.trail[2])} силы. Каждый след снижает защиту врагов на 10%.`,
      ][at],
  ),
  scholars: bond(
    { name: 'Общество «Зомат»', col: '#c8a8ff', kind: 'faction', steps: [2, 3, 5] },
    {
      dna: [1, 3, 8, 20],
      dnaMul: [1, 2, 3],
      rewards: [
        [10, { gold: 5, free: 1 }],
        [25, { items: ['basic'], gold: 4 }],
        [45, { heroes: [3], free: 2 }],
        [70, { items: ['armsBox'], exp: 8 }],
        [100, { heroes: [4, 4], gold: 8 }],
        [140, { items: ['boxAdv', 'privCard'] }],
        [200, { heroes: [5, 5], items: ['gem'] }],
        [300, { allFive: true }],
      ] as readonly (readonly [number, YurmGrant])[],
      pow: [0.1, 0.2, 0.45],
      dr: [0.02, 0.04, 0.08],
      drPer: 0.004,
      heal: [0.01, 0.02, 0.04],
      healPer: 0.002,
      catPow: 0.02,
    },
    'Члены общества выводят кошек-пирожных. Чем выше их звёзды, тем крепче отряд. После боя они записывают ДНК, и за неё приходят награды.',
    (v, at) =>
      `Сила членов связи +${whole(v.pow[at])}. Герои получают на ${whole(v.dr[at])} меньше урона и лечатся в начале хода на ${whole(v.heal[at])} HP, и ещё больше с каждой звездой общества. ДНК за бой ×${v.dnaMul[at]}.`,
  ),
  mabreska: bond(
    { name: 'Мабреска', col: '#8ad0ff', kind: 'faction', steps: [2, 4, 6] },
    { start: 6, full: 10, hit: [5, 8, 12], share: [0.1, 0.15, 0.2], amp: [0.1, 0.25, 0.5] },
    (v) =>
      `Город за снежной стеной заводит двигатель. Каждый ход членов связи даёт ему заряд, и после ${v.full} зарядов двигатель бьёт всех врагов.`,
    (v, at) =>
      `Урон членов связи +${whole(v.amp[at])}. Двигатель наносит ${v.hit[at]}-кратный базовый урон и ${whole(v.share[at])} того, что члены связи успели нанести.`,
  ),
  brigevro: bond(
    { name: 'Бригевро', col: '#ffb45a', kind: 'faction', steps: [2, 3, 5] },
    {
      geo: [2, 4, 8],
      rewards: [
        [8, { gold: 6 }],
        [20, { items: ['basic', 'basic'] }],
        [36, { gold: 12, free: 2 }],
        [56, { items: ['boxAdv'] }],
        [80, { gold: 20, heroes: [4] }],
        [110, { items: ['boxSpecial'], gold: 15 }],
        [150, { gold: 50, heroes: [5] }],
      ] as readonly (readonly [number, YurmGrant])[],
      pow: [0.12, 0.25, 0.55],
    },
    'Шахтёры подземного города находят трумбит после каждого боя с соперником. Если в бою никто не был на грани гибели, жила даёт вдвое больше.',
    (v, at) => `Сила членов связи +${whole(v.pow[at])}. Трумбит за бой: ${v.geo[at]}.`,
  ),
  shozham: bond(
    { name: 'Шожам', col: '#ff8ac0', kind: 'faction', steps: [2, 3, 4] },
    {
      hp: [0.1, 0.2, 0.4],
      amp: [0.1, 0.25, 0.6],
      star: { skazhegy: [4, 1], flyhusi: [5, 2], skofyblak: [6, 2] } as Readonly<
        Record<UnitId, readonly [need: number, start: number]>
      >,
    },
    'Трое, которых ищет полгалактики. Лучше всех снаряжённый из них бьёт сам, когда члены связи атаковали достаточно раз.',
    (v, at) =>
      `HP членов связи +${whole(v.hp[at])}, урон +${whole(v.amp[at])}. ${at < 2 ? 'Сам бьёт один герой.' : 'Сами бьют двое героев.'}`,
  ),
  rupagar: bond(
    { name: 'Гретакс Рупагар', col: '#7ae0c8', kind: 'faction', steps: [2, 4, 6] },
    {
      spd: [0.05, 0.1, 0.2],
      pow: [0.08, 0.2, 0.35],
      lordSpd: 60,
      hits: [2, 3, 4],
      times: [1, 1, 2],
      aoe: [1.5, 2, 2],
      bounce: [1, 1.2, 1.2],
      per: [1, 1, 1],
      push: [0.05, 0.06, 0.04],
    },
    'Над полем просыпается дух грозы Мелдрувин. Ходы членов связи приближают его удар и добавляют ему молний.',
    (v, at) =>
      `Скорость членов связи +${whole(v.spd[at])}, сила +${whole(v.pow[at])}. Мелдрувин бьёт всех и бросает молнии, не меньше ${v.hits[at]}${at === 2 ? ', и так дважды за ход, а первый ход делает сразу' : ''}.`,
  ),
  glusy: bond(
    { name: 'Глуси', col: '#b890ff', kind: 'faction', steps: [2, 4, 6] },
    { keep: [2, 3, 5], pow: [0.08, 0.2, 0.45], spd: 110, chance: 0.25, hit: [3, 5, 8], take: [1, 2, 3] },
    'Глуси слышат тех, кого победили. Эхо врагов, павших от членов связи, сражается за отряд в следующих боях.',
    (v, at) =>
      `Сила членов связи +${whole(v.pow[at])}. Эхо в запасе: до ${v.keep[at]}, базовый урон каждого ${v.hit[at]}-кратный.${at > 0 ? ' Эхо босса бьёт всех врагов.' : ''}`,
  ),
  saihy: bond(
    { name: 'Сайхи', col: '#ff6a6a', kind: 'faction', steps: [2, 4, 6] },
    { pow: [0.12, 0.28, 0.55], full: 2, reveal: 0.2, quelm: [8, 14, 22] },
    (v) =>
      `Дополнительные ходы членов связи готовят общую атаку. Она начинается после ${v.full} таких ходов, а если пробиты все враги, то сразу после первого.`,
    (v, at) =>
      [
        `Сила членов связи +${whole(v.pow[0])}. Общая атака наносит ${v.quelm[0]}-кратный базовый урон.`,
        `Сила членов связи +${whole(v.pow[1])}. Общая атака наносит ${v.quelm[1]}-кратный базовый урон и снимает 30 стойкости при любых уязвимостях.`,
        `Сила членов связи +${whole(v.pow[2])}. Общая атака наносит ${v.quelm[2]}-кратный базовый урон и снимает 30 стойкости при любых уязвимостях. С Тутуврак в отряде враги получают на ${whole(v.reveal)} больше урона по своим слабостям.`,
      ][at],
  ),
  vrofetha: bond(
    { name: 'Агентство «Врофета»', col: '#ffd25a', kind: 'faction', steps: [2, 3, 4] },
    { pay: [3, 5, 9], free: [0, 1, 2], advance: 10, debt: 14, debtNodes: 4, pow: [0.1, 0.25, 0.5], chain: 1.5 },
    'Перед боем агентство предлагает заказы и платит за выполненный. Когда член связи пробивает врага, товарищ бьёт вслед за ним.',
    (v, at) =>
      `Сила членов связи +${whole(v.pow[at])}. Монет за заказ: ${v.pay[at]}${at > 0 ? `, бесплатных обновлений: ${v.free[at]}. Раз в измерение можно взять аванс в ${v.advance} монет` : ''}.`,
  ),
  maiskaizo: bond(
    { name: 'Майскайзо', col: '#8ae8ff', kind: 'faction', steps: [2, 3, 4] },
    { pow: [0.1, 0.25, 0.5], burst: [3, 6, 12], snow: 12 },
    'Аномалии врагов взрываются хаосом, и к каждому взрыву добавляется ледяной удар.',
    (v, at) =>
      `Сила членов связи +${whole(v.pow[at])}. Ледяной удар наносит ${v.burst[at]}-кратный базовый урон.${at > 0 ? ` Третий взрыв между ходами врагов обрушивает последний снег: ${v.snow}-кратный базовый урон всем.` : ''}`,
  ),
  pugrigre: bond(
    { name: 'Отряд Пугригре', col: '#8ae86a', kind: 'faction', steps: [2, 3, 4] },
    { lucky: [0.25, 0.45, 0.7], cap: [3, 2, 2], dayLucky: [0.2, 0.4, 0.8], dayDmg: [0.3, 0.5, 0.8], boom: 15 },
    'С этим отрядом всё идёт не так. Когда неудач накопится достаточно, наступает удачный день.',
    (v, at) =>
      [
        `Шанс счастливого удара членов связи +${whole(v.lucky[0])}. После ${v.cap[0]} неудач урон отряда растёт на ${whole(v.dayDmg[0])}, а шанс удачи на ${whole(v.dayLucky[0])}.`,
        `Шанс счастливого удара членов связи +${whole(v.lucky[1])}. После ${v.cap[1]} неудач урон отряда растёт на ${whole(v.dayDmg[1])}, а шанс удачи на ${whole(v.dayLucky[1])}. Пугригре крадёт у каждого врага по усилению.`,
        `Шанс счастливого удара членов связи +${whole(v.lucky[2])}. После ${v.cap[2]} неудач урон отряда растёт на ${whole(v.dayDmg[2])}, а шанс удачи на ${whole(v.dayLucky[2])}. Враги теряют по усилению, а Гроракс раз за бой взрывает всех.`,
      ][at],
  ),
  tromito: bond(
    { name: 'Тромито', col: '#ff9ae0', kind: 'faction', steps: [2, 3] },
    { pow: [0.15, 0.45], full: 4, encorePow: 0.1, encore: [2, 4] },
    (v) => `Зал аплодирует каждому ходу членов связи. После ${v.full} аплодисментов все они ходят сразу: это бис.`,
    (v, at) =>
      `Сила членов связи +${whole(v.pow[at])} и ещё +${whole(v.encorePow)} за каждый бис, до ${v.encore[at]} за бой.${at > 0 ? ' Жюри следит за уроном и после босса дарит руду.' : ''}`,
  ),
  travelers: bond(
    { name: 'Путешественники', col: '#c8d890', kind: 'faction', steps: [2, 3, 5] },
    {
      mul: [1, 2, 3],
      gift: {
        queblik: ['dr', 0.05],
        nefeth: ['offPow', 0.08],
        scar: ['onPow', 0.08],
        greplek: ['spd', 0.05],
        fytry: ['lucky', 0.15],
      } as Readonly<Record<UnitId, readonly ['dr' | 'onPow' | 'offPow' | 'spd' | 'lucky', number]>>,
    },
    'Каждый привёз отряду подарок. Квеблик защиту, Нефет силу тем, кто вне поля, Литукс силу тем, кто на поле, Греплек скорость, Фитри удачу.',
    (v, at) =>
      `Подарки членов связи действуют на весь отряд${at > 0 ? `, в ${v.mul[at]} раза сильнее` : ''}. Силы, скорости и удачи самим путешественникам достаётся вдвое больше.`,
  ),
  sp: bond(
    { name: 'Очки навыков', col: '#9ab0ff', kind: 'school', steps: [2, 4, 6] },
    { cap: [1, 2, 4], dmg: [0.1, 0.22, 0.5], spd: [0.03, 0.05, 0.08] },
    'Навыков хватает на всех. Каждое очко, потраченное членом связи, участвует в лотерее.',
    (v, at) =>
      [
        `Предел очков +${v.cap[0]}. Обычные атаки и навыки отряда сильнее на ${whole(v.dmg[0])}, скорость +${whole(v.spd[0])}.`,
        `Предел очков +${v.cap[1]}. Обычные атаки и навыки отряда сильнее на ${whole(v.dmg[1])}, скорость +${whole(v.spd[1])}. В лотерее есть большой приз.`,
        `Предел очков +${v.cap[2]}. Обычные атаки и навыки отряда сильнее на ${whole(v.dmg[2])}, скорость +${whole(v.spd[2])}. В лотерее есть и особый приз: монета.`,
      ][at],
  ),
  hpburn: bond(
    { name: 'Горящая кровь', col: '#ff5a5a', kind: 'school', steps: [2, 3, 5] },
    {
      hp: [0.1, 0.2, 0.4],
      spd: 120,
      per: 0.03,
      amp: [0.12, 0.3, 0.65],
      cap: [0.5, 0.8, 1.2],
      hit: [2, 4, 6],
      spend: [0.4, 0.6, 1],
      keep: [0.3, 0.4, 0.5],
    },
    'Потерянное HP членов связи заряжает арену, и она бьёт всех врагов. Вместо щитов члены связи лечатся.',
    (v, at) =>
      `HP членов связи +${whole(v.hp[at])}, урон +${whole(v.amp[at])} и растёт с потерянным HP. Арена наносит ${v.hit[at]}-кратный базовый урон и ${whole(v.spend[at])} своего заряда.`,
  ),
  aoe: bond(
    { name: 'Групповая атака', col: '#ffa0a0', kind: 'school', steps: [2, 4, 6] },
    { hits: 8, lucky: [0.05, 0.12, 0.25], boss: [0, 0, 0.2], share: [0.3, 0.5, 0.8], beams: [0, 3, 5], beam: [0, 2, 3] },
    'Двое врагов отмечены заёмной силой: часть урона по ним получают и остальные.',
    (v, at) =>
      [
        `Остальным достаётся ${whole(v.share[0])} урона. Удача членов связи +${whole(v.lucky[0])}.`,
        `Остальным достаётся ${whole(v.share[1])} урона. Удача членов связи +${whole(v.lucky[1])}. Каждые ${v.hits} ударов по отмеченным вызывают лучи: ${v.beams[1]}.`,
        `Остальным достаётся ${whole(v.share[2])} урона. Удача членов связи +${whole(v.lucky[2])}. Каждые ${v.hits} ударов по отмеченным вызывают лучи: ${v.beams[2]}. Боссы получают на ${whole(v.boss[2])} больше урона.`,
      ][at],
  ),
  break: bond(
    { name: 'Пробитие', col: '#f4f4f8', kind: 'school', steps: [2, 4, 6] },
    { pow: [0.08, 0.15, 0.28], charge: [1, 2, 4], full: 5, tough: [0.1, 0.2, 0.35], wave: [0, 6, 10], sup: [0.5, 1, 1.8] },
    'Стойкость врагов ниже, а удары членов связи по пробитым врагам наносят ещё и урон пробития.',
    (v, at) =>
      [
        `Сила членов связи +${whole(v.pow[0])}, стойкость врагов −${whole(v.tough[0])}.`,
        `Сила членов связи +${whole(v.pow[1])}, стойкость врагов −${whole(v.tough[1])}. Пробития копят ударную волну, она ломает всех врагов и наносит ${v.wave[1]}-кратный базовый урон.`,
        `Сила членов связи +${whole(v.pow[2])}, стойкость врагов −${whole(v.tough[2])}. Пробития копят ударную волну, она ломает всех врагов и наносит ${v.wave[2]}-кратный базовый урон. После волны герои на поле получают 30% энергии.`,
      ][at],
  ),
  quantum: bond(
    { name: 'Квантовый резонанс', col: '#7a8aff', kind: 'school', steps: [2, 4, 6] },
    { nemok: 0.1, vuln: [0.1, 0.2, 0.45] },
    (v) => `Враги хрупче. С Немок в отряде счастливые удары сильнее на ${whole(v.nemok)} за каждую ступень.`,
    (v, at) => `Враги получают на ${whole(v.vuln[at])} больше урона.`,
  ),
  shield: bond(
    { name: 'Щит', col: '#8adfff', kind: 'school', steps: [2, 4, 6] },
    { dmg: [0.1, 0.2, 0.45], pow: [0.2, 0.5, 1] },
    'Щиты складываются, пока не сравняются с HP героя.',
    (v, at) => `Урон отряда +${whole(v.dmg[at])}, щиты членов связи крепче на ${whole(v.pow[at])}.`,
  ),
  energy: bond(
    { name: 'Энергия', col: '#5ad8ff', kind: 'school', steps: [2, 3, 4, 6] },
    { cell: 0.2, cellEnergy: 0.15, pool: 240, ult: [0.2, 0.35, 0.5, 1], hit: [0, 6, 10, 18] },
    (v) =>
      `Носители клеток энергии бьют сильнее, а на поле ещё и получают по ${whole(v.cellEnergy)} энергии от каждой абсолютной техники членов связи.`,
    (v, at) =>
      [
        `Абсолютные техники членов связи сильнее на ${whole(v.ult[at])}.`,
        `Абсолютные техники членов связи сильнее на ${whole(v.ult[at])}. Клетки получают герои на первых местах, на поле и вне поля. Разряд энергии наносит всем врагам ${v.hit[at]}-кратный базовый урон.`,
        `Абсолютные техники членов связи сильнее на ${whole(v.ult[at])}. Клетка есть у каждого. Разряд энергии наносит всем врагам ${v.hit[at]}-кратный базовый урон.`,
      ][[0, 1, 1, 2][at]],
  ),
  follow: bond(
    { name: 'Бонус-атака', col: '#ffc07a', kind: 'school', steps: [2, 4, 6] },
    { extra: 0.35, cap: [0.15, 0.25, 0.45], step: [0.03, 0.04, 0.07], dmg: [0.1, 0.2, 0.4], burst: [0, 0.25, 0.5] },
    'После своего хода каждый член связи бьёт ещё раз. Пока враги не ходят, отряд разгоняется.',
    (v, at) =>
      `Бонус-атаки сильнее на ${whole(v.dmg[at])}. Каждый ход подряд даёт членам связи +${whole(v.step[at])} урона, до ${whole(v.cap[at])}.${at > 0 ? ' После пяти ходов подряд следует общий удар.' : ''}`,
  ),
  dot: bond(
    { name: 'Периодический урон', col: '#c87aff', kind: 'school', steps: [2, 3, 5] },
    { pop: 0.3, dmg: [0.2, 0.45, 0.9], times: [1, 2, 3], hit: [3, 4, 6] },
    'В начале хода врагов периодический урон срабатывает ещё раз: это сверхвозбуждение.',
    (v, at) =>
      `Периодический урон членов связи выше на ${whole(v.dmg[at])}. Сверхвозбуждений за ход врага: ${v.times[at]}${at > 0 ? ', и ещё одно за каждого павшего обычного врага' : ''}.`,
  ),
  debuff: bond(
    { name: 'Ослабления', col: '#a0c85a', kind: 'school', steps: [2, 4, 6] },
    { pow: [0.08, 0.18, 0.38], extra: [0.02, 0.03, 0.05], max: [5, 8, 12], cut: [0.01, 0.015, 0.02] },
    'Ослабления членов связи оставляют на врагах остаточный жар. Упавший враг передаёт его соседу.',
    (v, at) =>
      `Сила членов связи +${whole(v.pow[at])}. Каждый жар, до ${v.max[at]}, повышает урон по врагу на ${whole(v.extra[at])} и снижает его собственный.`,
  ),
  heal: bond(
    { name: 'Лечение', col: '#86e39a', kind: 'school', steps: [2, 4, 6] },
    { hp: 0.15, dmg: [0.12, 0.35, 0.75], healPow: [0.2, 0.5, 1] },
    (v) => `HP всего отряда выше на ${whole(v.hp)}.`,
    (v, at) => `Урон отряда +${whole(v.dmg[at])}, члены связи лечат сильнее на ${whole(v.healPow[at])}.`,
  ),
  glaiklor: bond(
    { name: 'Глайклор', col: '#ffb0f0', kind: 'school', steps: [2, 3, 4] },
    { spd: 130, joy: 0.35, prize: 0.15, prizeLucky: 0.3, prizeDmg: 0.5, lucky: [0.25, 0.45, 0.7] },
    (v) =>
      `Плолок тянет лотерею. После его хода члены связи веселятся и бьют сильнее на ${whole(v.joy)}, а с главным призом ещё и удачнее.`,
    (v, at) => `Шанс счастливого удара членов связи +${whole(v.lucky[at])}.`,
  ),
  mentor: bond(
    { name: 'Наставник', col: '#f0e0a0', kind: 'special', steps: [2, 4] },
    {
      adv: 0.15,
      legacy: [1, 2],
      legacyMax: 10,
      legacyDmg: 0.04,
      members: ['taiplo', 'veklaith', 'quainyk', 'ratio', 'lablun', 'gabesku'] as readonly UnitId[],
      /** Either strategy opens it. */
      strats: ['mentorship', 'heirs'] as readonly string[],
    },
    'Члены связи делят друг с другом силу.',
    (v, at) =>
      [
        'Каждый прибавляет к своей силе силу всех остальных.',
        `После навыка или абсолютной техники остальные ходят раньше на ${whole(v.adv)} и получают наследие: +${whole(v.legacyDmg)} урона, до ${v.legacyMax} раз.`,
      ][at],
  ),
}

/**
 * The exact keys of the table as a union, so that a misspelt key is caught when types are checked.
 * This works because BONDS has no type annotation of its own. Declared as a Record of BondId it
 * would lose both the list of keys and the special fields of each row, such as the orders' pay in
 * vrofetha. A new row extends this type without any further change.
 */
export type BondKey = keyof typeof BONDS

/** The bonds in the order in which they are counted, and one of them by whatever name. */
export const BOND_KEYS = Object.keys(BONDS) as readonly BondKey[]
/**
 * For ids that are known only at run time, for example from an item or a card. The cast lets any
 * BondId be used as an index, which the exact type of BONDS wouldn't allow, and the return type
 * admits undefined for an id without a row, so callers have to deal with that case. The result
 * shows only the common fields. Code that needs the numbers of a certain bond should read them
 * from BONDS by key, where their types are kept.
 */
export const bondOf = (id: BondId): YurmBondDef | undefined => (BONDS as Readonly<Record<BondId, YurmBondDef>>)[id]

/**
 * Gives a string in any case, so it can be put straight into a text. The id heal becomes
 * "Лечение", while an id without a row comes back unchanged instead of failing. That makes an
 * unknown bond visible by its id, and callers who must tell the two cases apart have to use
 * bondOf.
 */
export const bondName = (id: BondId): string => bondOf(id)?.name ?? id

/** The colour of no tier, then of each. */
export const TIER_COL: readonly string[] = ['#5a5e72', '#c08a52', '#c8d0dc', '#ffd471', '#bfe8ff']

/** What the agency can order. */
export const ORDERS = [
  { id: 'breaks', text: 'Пробить врагов не меньше 4 раз' },
  { id: 'fast', text: 'Победить, пока на отсчёте осталось 60' },
  { id: 'chainElite', text: 'Добить элиту или босса «Атакой цепью» от связи' },
  { id: 'noNear', text: 'Победить так, чтобы никто не был на грани гибели' },
  { id: 'offField', text: 'Нанести не меньше 30% урона теми, кто вне поля' },
] as const
