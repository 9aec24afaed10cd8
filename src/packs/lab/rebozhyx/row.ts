// Rebozhyx, who delivers presents, letters and peace, in that order and late.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'
import { ULT_CURVE } from '../curve.ts'

/**
 * Her damage comes from max HP alone: m is 0 and hpM holds the share, so 0.3 of the base 143 is
 * 42.9 before anything else counts. The texts repeat such numbers by hand. Turn counts and the
 * talent's 18% and 5 Energy are not here but in the tuning of rules.ts. Keep rebozhyxNum first in
 * the skill, because the technique reads fx[0].v from there. In the ultimate the order matters
 * too: the zone can raise her max HP, of which the damage is a share.
 */
const kit = {
  name: 'Ребожикс',
  rarity: 5,
  elem: 'quant',
  path: 'bive',
  energy: 120,
  faction: 'faiquys',
  base: { hp: 143, atk: 71, def: 89, spd: 96 },
  look: {
    sex: 'f',
    body: 'small',
    mood: 'smile',
    bigEyes: true,
    skin: '#fce6d8',
    hair: '#d8402c',
    hairHi: '#f88a64',
    eye: '#3a86e0',
    bangs: 'blunt',
    sides: 'jaw',
    back: 'short',
    earLen: 6,
    coat: 'dress',
    top: '#f8f0dc',
    trim: '#e0b050',
    low: 'skirt',
    lower: '#f8f0dc',
    petti: '#c8342c',
    gloves: '#3a2c30',
    shoes: '#4a3430',
    bootsTo: 'calf',
    acc: [
      'elfears',
      'rzbob',
      'headband:#e0b050',
      'rztuft',
      'rzflowers',
      'rzwings',
      'rzarm',
      'rzdress',
      'socks:#f8f0dc',
      'boots:#4a3430',
      'rzboot',
      'wingheel',
    ],
  },
  basic: {
    name: 'Вам посылка',
    target: 'blast',
    text: 'Урон 30% её макс. HP, соседним целям 15%.',
    fx: [{ k: 'dmg', m: 0, hpM: 0.3, adj: 0, adjHp: 0.15 }],
  },
  skill: {
    name: 'Где-то тут подарки',
    target: 'self',
    text: 'Освящение до начала её третьего хода: пробивание сопротивлений всех союзников +24%.',
    fx: [{ k: 'rebozhyxNum', v: 0.24 }],
  },
  ult: {
    name: 'Здесь будет мир. Скоро',
    short: 'Доставка мира',
    target: 'all',
    text: 'Урон 30% её макс. HP всем врагам. Зона до начала её второго хода: враги получают на 30% больше урона, а за каждую цель атаки самый здоровый из задетых получает ещё 12% её макс. HP.',
    fx: [
      { k: 'rebozhyxZone', vuln: 0.3, add: 0.12 },
      { k: 'dmg', m: 0, hpM: 0.3, tough: 20 },
    ],
  },
  talent:
    'После абсолютной техники союзника наносит всем врагам квантовый урон в 18% своего макс. HP и получает 5 энергии: раз за каждого союзника, до её собственной абсолютной техники.',
  tech: {
    name: 'В кои-то веки заранее',
    text: 'Бой начинается с Освящением до начала её третьего хода.',
    fx: 'rebozhyxTech',
  },
  contact: [
    { name: 'Спеть поздравление', tag: 'sing' },
    { name: 'Вручить чужой подарок', tag: 'kind' },
  ],
} satisfies CharDef

/**
 * Order carries meaning here. The three bonuses are a2, a4 and a6 in rules.ts, and the place of an
 * eidolon is the number given to eidOn, while 3 and 5 only raise levels through `up`. The texts
 * only describe; the effects and their numbers are in rules.ts. For example, an attack on three
 * foes in the zone adds 3 hits of 12%, 36% of her max HP in all; the second eidolon makes that 4
 * hits of 14.4%, or 57.6%. The names in `scaled` have to match the effect fields v, vuln and add.
 */
const traces = {
  growth: {
    foes: 'scion',
    shadow: 'asc_quanta',
    echo: 'echo_borehole',
    stats: [['critD', 0.0533], ['critR', 0.0267], 'hpP'],
    relics: 'amp',
  },
  eidFx: true,
  curves: { ult: ULT_CURVE },
  up: { 3: { ult: 2, basic: 1 }, 5: { skill: 2, talent: 2 } },
  bonus: [
    ['Ягнёнок до востребования', 'После бонус-атаки её урон +72% на 3 хода, до 3 раз.'],
    ['Шар с крылышками', 'Пока открыта Зона, её макс. HP выше на 9% макс. HP всего отряда.'],
    ['Ой, уже началось', 'В начале боя 30 энергии, и ещё 1,5 за каждого врага, задетого союзником.'],
  ],
  eid: [
    ['Лично в руки', 'Удары Зоны завершает истинный урон: 24% урона атаки.'],
    ['И ещё открытка', 'Удары Зоны сильнее на 20%, и их на 1 больше.'],
    ['Другой список', ULT_UP],
    ['Без конверта', 'При Освящении союзники игнорируют 18% защиты.'],
    ['Варежки нашлись', SKILL_UP],
    ['Всё доставлено', 'Бонус-атака следует и за её собственной абсолютной техникой. Урон бонус-атаки +729%.'],
  ],
  scaled: { rebozhyxNum: ['v'], rebozhyxZone: ['vuln', 'add'] },
} satisfies TraceDef

// The id has to stay equal to the one in rules.ts, which compares charId with it: for any other id
// the Consecration effect and the technique do nothing.
addHero('lab', 'rebozhyx', kit, traces)
