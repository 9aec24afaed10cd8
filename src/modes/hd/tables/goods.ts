// What the shop on the plaza sells.
import { addEnTables } from '../../../core/english/tables.ts'
import type { HdDevice, HdPair, HdSupply } from '../types.ts'

/** In the order of the shop's list. */
export const SUPPLIES: Readonly<Record<string, HdSupply>> = {
  medkit: { price: 60, stack: 5, use: { hot: 0.35, t: 5 }, text: 'Лечит 35% НР за 5 с' },
  thermos: { price: 80, stack: 5, use: { energy: 0.25 }, text: '+25% энергии' },
  coffee: { price: 50, stack: 5, use: { mspd: 0.3, t: 10 }, text: 'Скорость передвижения +30% на 10 с' },
  soup: {
    price: 150,
    stack: 5,
    use: { base: 0.05, towers: 0.15 },
    counter: true,
    text: 'У прилавка: база +5% НР, турели +15% НР',
  },
  spark: { price: 250, stack: 5, use: { energy: 0.6 }, text: '+60% энергии' },
  revive: { price: 700, stack: 1, passive: true, text: 'При гибели поднимает героя с 30% НР' },
}

export const DEVICES: Readonly<Record<string, HdDevice>> = {
  grenade: {
    name: 'Граната Типлажу',
    price: 350,
    charges: 3,
    aim: 'point',
    range: 220,
    text: '3 заряда на волну. Бросок до 220: 120% урона атаки по кругу 72, оглушение 1 с',
  },
  anchor: {
    name: 'Портативный якорь',
    price: 600,
    cd: 60,
    chan: 1.5,
    text: 'Перенос к своей турели или на площадь, канал 1,5 с, перезарядка 60 с',
  },
  garrison: { name: 'Щит Гарнизона', price: 700, cd: 45, text: 'Щит 25% макс. НР на 5 с, перезарядка 45 с' },
  rz_key: {
    price: 900,
    cd: 40,
    aim: 'target',
    range: 260,
    text: 'Взлом врага: снимает усиления и ваши метки, даёт −30% брони на 6 с, перезарядка 40 с',
  },
  probe: { price: 450, cd: 50, chan: 2, text: 'Канал 2 с у турели или базы: лечит её на 15% НР, перезарядка 50 с' },
  quyples: { price: 500, passive: true, text: 'Золото за добивания +20%, свинка-копилка видна на мини-карте' },
  gold_watch: {
    price: 1200,
    passive: true,
    fullSell: true,
    text: '+60 золота в начале каждого перерыва; продаются за полную цену',
  },
}

/** A stat that equipment adds to, and by how much. */
export type HdStatValue = readonly [stat: string, value: number]

export interface HdRelicRules {
  /** Of any piece. */
  price: number
  /** Of the next upgrade, by the piece's level. */
  up: readonly number[]
  /** What every piece adds to the main attribute; n is its level. */
  main: HdPair
  /** The body piece of each set; the value grows by a third a level. */
  body: Readonly<Record<string, HdStatValue>>
  /** The pieces of the other slots; n is the level. */
  slot: Readonly<Record<string, { k: string; v: HdPair }>>
  /** Two pieces of a set. */
  two: Readonly<Record<string, readonly HdStatValue[]>>
  /** Names of the stats, for the middle of a line. */
  stat: Readonly<Record<string, string>>
  text2: Readonly<Record<string, string>>
  text4: Readonly<Record<string, string>>
}

export const RELIC: HdRelicRules = {
  price: 250,
  up: [150, 200, 260, 330, 410],
  main: [2, 1],
  body: {
    knight: ['armor', 1.5],
    passerby: ['healP', 0.06],
    musketeer: ['aspd', 0.06],
    champion: ['atk', 0.045],
    firesmith: ['dmg_q', 0.06],
    glacial: ['critD', 0.09],
    thunder: ['critD', 0.09],
    eagle: ['cdr', 0.045],
    genius: ['pen', 0.03],
    thief: ['breakEff', 0.2],
    wastelander: ['crit', 0.03],
  },
  slot: {
    head: { k: 'hp', v: [80, 40] },
    hands: { k: 'atkFlat', v: [4, 2] },
    feet: { k: 'mspdPx', v: [8, 3] },
    sphere: { k: 'elemDmg', v: [0.05, 0.02] },
    rope: { k: 'enRegenP', v: [0.1, 0.05] },
  },
  two: {
    knight: [['armorP', 0.15]],
    passerby: [['healP', 0.1]],
    musketeer: [['atk', 0.08]],
    champion: [['dmgE_phys', 0.1]],
    firesmith: [['dmgE_fire', 0.1]],
    glacial: [['dmgE_ice', 0.1]],
    thunder: [['dmgE_elec', 0.1]],
    eagle: [['dmgE_wind', 0.1]],
    genius: [['dmgE_quant', 0.1]],
    thief: [['breakEff', 0.16]],
    wastelander: [['dmgE_imag', 0.1]],
    station: [['atk', 0.06]],
    zequex: [['aspd', 0.06]],
    boklil: [['crit', 0.06]],
  },
  stat: {
    hp: 'НР',
    hpP: 'макс. НР',
    armor: 'броня',
    armorP: 'броня',
    atk: 'атака',
    atkFlat: 'урон атаки',
    aspd: 'скорость атаки',
    mspd: 'скорость передвижения',
    mspdPx: 'скорость передвижения',
    crit: 'шанс крита',
    critD: 'крит. урон',
    pen: 'пробивание брони',
    cdr: 'ускорение перезарядки',
    healP: 'исходящее лечение',
    shieldP: 'прочность щитов',
    breakEff: 'урон пробития',
    enRegenP: 'восстановление энергии',
    elemDmg: 'урон своей стихии',
    dmg_basic: 'урон обычных атак',
    dmg_q: 'урон навыка',
  },
  text2: {
    knight: 'Броня +15%',
    passerby: 'Исходящее лечение +10%',
    musketeer: 'Атака +8%',
    champion: 'Физический урон +10%',
    firesmith: 'Огненный урон +10%',
    glacial: 'Ледяной урон +10%',
    thunder: 'Электрический урон +10%',
    eagle: 'Ветряной урон +10%',
    genius: 'Квантовый урон +10%',
    thief: 'Урон пробития +16%',
    wastelander: 'Мнимый урон +10%',
    station: 'Атака +6%. Пока бонус скорости атаки не ниже 40%, атака ещё +12%',
    zequex:
      'Скорость атаки +6%. Если бонус скорости атаки не ниже 40%, в начале волны оставшаяся перезарядка способностей короче на 40%',
    boklil: 'Шанс крита +6%. Если он не ниже 50%, урон абсолютной техники и дополнительных ударов +15%',
  },
  text4: {
    knight: 'Щиты от способностей прочнее на 20%',
    passerby: '+100 энергии в начале волны и при возвращении в бой',
    musketeer: 'Скорость атаки +6%, урон обычных атак +10%',
    champion: 'Нанося и получая удары, герой повышает атаку на 5% на 6 с, до 5 раз',
    firesmith: 'Урон навыка +12%. Первый огненный удар после абсолютной техники сильнее на 12%',
    glacial: 'После абсолютной техники крит. урон +25% на 6 с',
    thunder: 'После навыка атака +20% на 3 с',
    eagle: 'Абсолютная техника сокращает оставшуюся перезарядку навыка и техники на 25%',
    genius: 'Удары не замечают 10% брони, а у врагов со слабостью к квантовому урону 20%',
    thief: 'Урон пробития +16%. Каждое своё пробитие даёт 3 энергии',
    wastelander: 'По ослабленным врагам шанс крита +10%, по врагам в Заточении крит. урон +20%',
  },
}

/** By the cone's rarity; a superimposition costs half of it. */
export const CONE_PRICE: Readonly<Record<number, number>> = { 3: 400, 4: 800, 5: 1500 }

addEnTables({ HD_SUPPLIES: SUPPLIES, HD_DEVICES: DEVICES, HD_RELIC: RELIC })
