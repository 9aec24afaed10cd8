// Quavrol, the wandering merchant with a garden in a coffin: his prayers grow flowers, and two flowers open a zone that heals attackers.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'
import { along, GENTLE } from '../curves.ts'

/**
 * The names in `fx` are carried out by the handlers of the same name in rules.ts, and
 * `quavrolTech` by the technique there. The prayer adds its flower itself, so the skill lists no
 * `flower`, whereas the ultimate has to. In the ultimate `dispelAll` stands before the damage, so
 * that the shields are gone when the hit of 2, the 200% of the text, lands. `satisfies` checks the
 * shape but keeps the literal types.
 */
const kit = {
  name: 'Кваврол',
  rarity: 5,
  elem: 'imag',
  path: 'gadrates',
  energy: 100,
  faction: 'grethax',
  base: { hp: 148, atk: 62, def: 62, spd: 102 },
  look: {
    sex: 'm',
    body: 'tall',
    jaw: 'v',
    mood: 'gentle',
    skin: '#f6e0d0',
    hair: '#2e3320',
    hairHi: '#66703e',
    eye: '#a8dca0',
    bangs: 'center',
    sides: 'long',
    back: 'long',
    crown: 'smooth',
    coat: 'long',
    collar: 'high',
    top: '#22222a',
    trim: '#d8b050',
    inner: '#f2f0e6',
    lining: '#4a6a4a',
    low: 'pants',
    lower: '#33343a',
    shoes: '#1c1c22',
    gloves: '#f2f0e6',
    acc: ['coffin', 'qvdrape:#c8a050', 'qvtassels:#d8b050', 'flower:#f8f8f0', 'goldstripes:#d8b050'],
  },
  basic: { name: 'Не стойте близко', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Молитва в дорогу',
    target: 'ally',
    text: 'Лечит союзника на 60% атаки Кваврол с прибавкой и даёт 1 Цветок. Если у союзника остаётся половина здоровья, звучит сама, раз в 2 хода.',
    fx: [{ k: 'abyssPrayer' }],
  },
  ult: {
    name: 'Крышка приоткрыта',
    target: 'all',
    text: 'Снимает со всех врагов одно усиление и щит, наносит урон 200% и даёт 1 Цветок.',
    fx: [{ k: 'dispelAll' }, { k: 'dmg', m: 2 }, { k: 'flower' }],
  },
  talent: 'Два Цветка открывают Зону на 2 хода: союзник, который атакует, лечится на 18% атаки Кваврол с прибавкой.',
  tech: { name: 'Рассада с собой', text: 'Бой начинается с открытой Зоной.', fx: 'quavrolTech' },
  contact: [
    { name: 'Отсоветовать покупку', tag: 'bribe' },
    { name: 'Постучать по крышке', tag: 'weird' },
  ],
} satisfies CharDef

/**
 * Order carries meaning in both lists. The three bonuses are asked for in rules.ts as a2, a4 and
 * a6, and the eidolons by their place from 1: places 1, 2, 4 and 6 have code there, while 3 and 5
 * use the shared level texts. The keys of `numbers` must be figures that occur in the skill and
 * talent texts. Their GENTLE curve is also the one rules.ts applies to the heals, so text and
 * effect grow alike.
 */
const traces: TraceDef = {
  growth: { foes: 'artifex', shadow: 'asc_mirage', stats: ['atkP', 'hpP', 'spd'], relics: 'heal' },
  numbers: { skill: { '60%': along(GENTLE, 0.6) }, talent: { '18%': along(GENTLE, 0.18) } },
  eidFx: true,
  bonus: [
    ['Прополка', 'Молитва снимает с союзника одно ослабление.'],
    ['Пыльца на всех', 'В Зоне атака лечит и остальных союзников на 7% атаки Кваврол с прибавкой.'],
    ['Уже ушёл', 'Шанс заморозить Кваврол ниже на 70%.'],
  ],
  eid: [
    ['Запах из-под крышки', 'Когда открывается Зона, урон союзников +15% на 2 хода.'],
    [
      'Упаковка за счёт лавки',
      'Молитва даёт союзнику щит в 30% атаки Кваврол, а если у него меньше половины здоровья, лечит на 25% сильнее.',
    ],
    ['Заказ без подписи', SKILL_UP],
    ['Тёплая грядка', 'Доля атаки в лечении Зоны выше на 40%.'],
    ['Провоз без лицензии', ULT_UP],
    ['Товар попросил сам', 'После абсолютной техники защита врагов −20% на 2 хода.'],
  ],
}

addHero('fives', 'quavrol', kit, traces)
