// Blipefor, a thief in red who leaves receipts: takes time off the foes, leaves through a portal, and comes back for the richest.
import type { Look } from '../../../art/people/look.ts'
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { tuning } from '../../../core/tuning.ts'
import { addHero } from '../../pack.ts'

/**
 * Describes the hero as data and registers her when the module is imported. The kit names effects
 * by key, and the handlers in rules.ts carry them out, so a key renamed here must be renamed
 * there. The traces hold only names and texts for the bonuses and eidolons; their effects are
 * branches in the rules, found by position. The skill's multiplier is a tuning value, here 2 for
 * the 200% of its text.
 */
const numbers = tuning({ blipeforSkill: 2 })

/**
 * Face and hair shared by both looks. It is spread first in each, so an outfit can override a
 * trait by naming it again.
 */
const herself = {
  sex: 'f',
  body: 'f',
  skin: '#fadfcc',
  hair: '#221c2a',
  hairHi: '#564866',
  tips: '#e0304a',
  tipsAt: 38,
  tipsFade: true,
  eye: '#38c070',
  eye2: '#c0f070',
  bangs: 'swept',
  sides: 'flick',
  back: 'flick',
} satisfies Look

/**
 * Effects run in the order listed. The skill's damage comes before the theft, and stealTime gives
 * nothing for a foe that is no longer alive, which is how the text's condition of survival is
 * kept. The ultimate deals no damage itself: it only sends her into the portal, and the heist
 * follows when her next turn comes. With 3 shinies that blow is 3.2 + 3 × 0.4 = 4.4, or 440%
 * before other bonuses. The percentages in the texts are typed by hand and must follow the tuning.
 */
const kit = {
  name: 'Блипефор',
  rarity: 5,
  elem: 'imag',
  path: 'glaiklor',
  energy: 120,
  faction: 'tromito',
  arcana: 'Маг',
  base: { hp: 128, atk: 88, def: 54, spd: 110 },
  look: {
    ...herself,
    mood: 'sly',
    coat: 'mid',
    collar: 'high',
    top: '#d42844',
    trim: '#ffd850',
    inner: '#241c2c',
    lining: '#5a1024',
    low: 'skirt',
    lower: '#241c2c',
    legs: '#3a2c40',
    shoes: '#b01e38',
    bootsTo: 'knee',
    gloves: '#241c2c',
    neon: '#ff5a7a',
    acc: ['catband:#221c2a', 'cattail:#221c2a', 'boots', 'catsticker', 'gadget'],
  },
  studentLook: {
    ...herself,
    mood: 'gentle',
    coat: 'jacket',
    collar: 'shirt',
    top: '#7c808e',
    trim: '#565a68',
    inner: '#f4f2f0',
    low: 'skirt',
    lower: '#565a68',
    legs: '#2c2a36',
    shoes: '#5a3c2c',
    acc: ['roundglasses', 'tie:#b03040', 'satchel'],
  },
  basic: { name: 'Мягкая лапа', target: 'single', punch: 1, fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Одолжу минутку',
    target: 'single',
    punch: 2,
    glaiklorRider: 0.4,
    text: 'Урон 200%. Если враг устоял, задерживает его ход на 15%, а ход босса на 8%, настолько же продвигает свой и получает 1 Блестяшку. Юмор +2.',
    fx: [{ k: 'dmg', m: numbers.blipeforSkill }, { k: 'blipeforSteal' }],
  },
  glaiklorSkill: {
    name: 'Обход карманов',
    order: 1,
    text: 'Бьёт 5 раз по случайным врагам и ещё раз, вдвое сильнее, по самому крупному. Даёт 2 Юмора.',
    fx: [
      { k: 'glaiklorBounce', n: 5, m: 0.2, tough: 2 },
      { k: 'glaiklorOne', m: 0.4, tough: 5 },
      { k: 'punch', v: 2 },
    ],
  },
  ult: {
    name: 'Выход через чёрный ход',
    target: 'self',
    punch: 3,
    text: 'Уходит в Портал: ход заканчивается, а следующий продвигается на 50%. Возвращается с критическим ударом по самому крупному врагу: урон 320% и ещё 40% за Блестяшку. Лишний урон достаётся следующему. Юмор +3.',
    fx: [{ k: 'portal' }],
  },
  talent:
    'Глаз на ценное: урон по врагу с наибольшим HP +20%. Копит до 3 Блестяшек, каждая даёт +12% крит. урона. Налёт тратит их все.',
  tech: {
    name: 'Осмотреть витрины',
    text: 'Блипефор начинает бой с 2 Блестяшками, её ход продвигается на 25%.',
    fx: 'blipeforTech',
  },
  contact: [
    { name: 'Выписать расписку', tag: 'bribe' },
    { name: 'Сказать «мяу»', tag: 'cute' },
  ],
} satisfies CharDef

/**
 * Position matters. The three bonuses answer to a2, a4 and a6 in the rules, and the eidolons count
 * from 1, so moving a line would put a text beside another effect. The third and fifth use shared
 * level-up texts and have no branch of their own in rules.ts. The percentages under numbers repeat
 * those in the ultimate's text and have to change with it.
 */
const traces: TraceDef = {
  growth: { foes: 'artifex', shadow: 'asc_mirage', stats: ['critD', 'atkP', 'spd'], relics: 'crit' },
  numbers: { ult: { '320%': 'blows', '40%': 'blows' } },
  eidFx: true,
  bonus: [
    ['Одна на память', 'После налёта остаётся 1 Блестяшка.'],
    ['Оценка на глаз', 'Шанс крита по врагу с наибольшим HP +15%.'],
    ['Замок для честных', 'Удар налёта игнорирует 20% защиты.'],
  ],
  eid: [
    ['Коготок увяз', 'Навык наносит на 30% больше урона.'],
    ['Буду через минуту', 'Уход в Портал продвигает ход на 70% вместо 50%.'],
    ['Копия верна', SKILL_UP],
    ['Потайной карман', 'Можно накопить 4 Блестяшки.'],
    ['Претензий не имею', ULT_UP],
    ['На один стол левее', 'Удар налёта наносит на 40% больше урона.'],
  ],
}

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  // Merges the value above into the shared Tuning type, so other modules can read blipeforSkill
  // from TUNING with its type checked.
  interface Tuning extends Numbers {}
}

// Runs on import, which is why rules.ts imports this module just for its effect. The id "blipefor"
// is the one that the rules, the overlay and setShiny compare against.
addHero('tromito', 'blipefor', kit, traces)
