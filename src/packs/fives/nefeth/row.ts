// Nefeth, the gardener who took a rose label for a knighthood: one bar of energy, a small ultimate and a great one.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

/**
 * Holds Nefeth as plain data, his looks, abilities and trace texts, and registers him on import.
 * The behaviour lives in rules.ts, which finds its numbers and hooks through this data: it
 * compares energy with the costs of ult and grand, and answers to the effect names gardenBounce
 * and nefethTech. The grand cost of 180 equals the full bar and the small one is half of it, which
 * is what lets one bar buy either. Using satisfies checks the shape against CharDef yet keeps the
 * exact literal types. The texts are typed separately from the numbers beside them, so m: 1.6 and
 * "160%" have to be changed together.
 */
const kit = {
  name: 'Нефет',
  rarity: 5,
  elem: 'phys',
  path: 'nyden',
  energy: 180,
  faction: 'gadrigru',
  base: { hp: 141, atk: 97, def: 61, spd: 101 },
  look: {
    sex: 'm',
    body: 'm',
    mood: 'smile',
    skin: '#8a5a3e',
    hair: '#f0eeea',
    hairHi: '#ffffff',
    eye: '#6a4024',
    bangs: 'neat',
    sides: 'none',
    back: 'short',
    crown: 'neat',
    coat: 'closed',
    collar: 'high',
    top: '#c8ccd8',
    trim: '#f07a94',
    inner: '#8a2440',
    low: 'pants',
    lower: '#6a2438',
    tuck: true,
    shoes: '#b8bcc8',
    gloves: '#c8ccd8',
    acc: ['nfarmor:#c8ccd8', 'flower:#e03048', 'glaive:#fff0c0', 'bootplate:#f07a94', 'greaves:#c8ccd8'],
  },
  basic: { name: 'С вашего позволения', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: { name: 'Каждому по лепестку', target: 'all', fx: [{ k: 'dmg', m: 1.4 }] },
  ult: {
    name: 'Скромный букет',
    target: 'all',
    cost: 90,
    text: 'За 90 энергии: урон 160% по всем врагам. Со 180 энергии вместо букета расцветает весь сад.',
    fx: [{ k: 'dmg', m: 1.6 }],
  },
  grand: {
    name: 'Весь сад к вашим ногам',
    target: 'all',
    cost: 180,
    text: 'За 180 энергии: урон 280% по всем врагам и ещё 6 ударов по 95% по случайным.',
    fx: [{ k: 'dmg', m: 2.8 }, { k: 'gardenBounce' }],
  },
  talent: 'Каждый задетый враг даёт 3 энергии и 1 Апофеоз: шанс крита +2,5%, до 10 раз.',
  tech: {
    name: 'Поклон с размаху',
    text: 'Все враги получают физический урон в 80% атаки Нефет, а он 15 энергии.',
    fx: 'nefethTech',
  },
  contact: [
    { name: 'Вручить розу', tag: 'kind' },
    { name: 'Спеть серенаду', tag: 'sing' },
  ],
} satisfies CharDef

/** Crit rate of a step, by the level of the talent. */
export const STACK_CRIT = [0.01, 0.0115, 0.013, 0.0145, 0.016, 0.0175, 0.0194, 0.0213, 0.0231, 0.025, 0.0265, 0.028]

/**
 * Position carries meaning in both lists. The bonus rows match the checks for a2, a4 and a6 in
 * rules.ts, and the eid rows match eidolons 1 to 6, so reordering them would put a text beside the
 * wrong effect. Rows 3 and 5 use the shared level texts, while 1, 2, 4 and 6 have their own
 * branches in the rules. The numbers table ties a percentage to what it grows with: 2.5% is the
 * tenth value of STACK_CRIT, and 95% goes under the name 'blows'.
 */
const traces: TraceDef = {
  growth: { foes: 'legion', shadow: 'asc_perdition', stats: ['atkP', 'own', 'hpP'], relics: 'crit' },
  numbers: { ult: { '95%': 'blows' }, talent: { '2.5%': STACK_CRIT } },
  eidFx: true,
  bonus: [
    ['Утренний полив', 'В начале своего хода получает 1 Апофеоз.'],
    ['Сколько гостей', 'В начале боя и каждой волны получает 2 энергии за врага.'],
    ['Обрезка увядшего', 'Урон врагам, у которых не больше половины здоровья, +15%.'],
  ],
  eid: [
    ['Сорт «Рыцарь»', 'Каждый Апофеоз повышает и крит. урон на 3%.'],
    ['Простите за шипы', 'Случайные удары большой абсолютной техники сильнее на 30%.'],
    ['Латы поверх фартука', SKILL_UP],
    ['Полная дюжина', 'Бой начинается с 2 Апофеозами, их предел 12.'],
    ['Письмо о продаже сада', ULT_UP],
    ['Достойно поклона', 'Абсолютная техника не замечает 25% защиты.'],
  ],
}

// Runs when the module loads. Importing STACK_CRIT from here, as rules.ts and texts.ts do, is
// therefore enough to register the hero.
addHero('fives', 'nefeth', kit, traces)
