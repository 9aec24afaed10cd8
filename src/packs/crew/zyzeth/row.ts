// Zyzeth, the city's best cavern hunter: stores frost and spends it in one stopped moment.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

const kit = {
  name: 'Зизет',
  rarity: 5,
  elem: 'ice',
  path: 'vagren',
  energy: 120,
  faction: 'vrofetha',
  base: { hp: 128, atk: 95, def: 50, spd: 102 },
  look: {
    sex: 'f',
    body: 'f',
    mood: 'cool',
    skin: '#f6e2da',
    hair: '#3c2a5a',
    hairHi: '#7a5aa8',
    eye: '#3ab0b0',
    bangs: 'sidepart',
    sides: 'long',
    back: 'long',
    crown: 'smooth',
    coat: 'split',
    collar: 'high',
    top: '#2a8a90',
    trim: '#e8f0f2',
    inner: '#e8eef4',
    neck: '#24424e',
    lining: '#1e5a62',
    edge: '#e8f0f2',
    coatLen: 18,
    low: 'shorts',
    lower: '#26323e',
    legs: '#26323e',
    shoes: '#1e2630',
    gloves: '#1e2630',
    acc: ['horns:#5a4a78', 'katana:#26323e', 'beltstrap:#24424e', 'thighboots:#1e2630'],
  },
  basic: { name: 'Вежливый надрез', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  charged: [
    {
      name: 'Первый иней',
      short: 'I',
      lv: 1,
      target: 'single',
      text: 'Тратит 2 Изморози: урон 190%.',
      fx: [{ k: 'dmg', m: 1.9, tough: 15, charged: true }],
    },
    {
      name: 'Второй иней',
      short: 'II',
      lv: 2,
      target: 'single',
      text: 'Тратит 4 Изморози: урон 300%.',
      fx: [{ k: 'dmg', m: 3, tough: 20, charged: true }],
    },
    {
      name: 'Мгновение стоит',
      short: 'III',
      cut: 'zyzeth3',
      lv: 3,
      target: 'blast',
      text: 'Тратит 6 Изморози: урон 420%, соседним целям 180%.',
      fx: [{ k: 'dmg', m: 4.2, adj: 1.8, tough: 30, adjTough: 15, charged: true }],
    },
  ],
  skill: {
    name: 'Каверна закрыта',
    target: 'blast',
    text: 'Урон 160%, соседним целям 70%. Изморозь +2.',
    fx: [
      { k: 'dmg', m: 1.6, adj: 0.7 },
      { k: 'frost', v: 2, who: 'self' },
    ],
  },
  ult: {
    name: 'Следующая',
    target: 'all',
    text: 'Урон 180% всем врагам, Изморозь +3, ледяной урон Зизет +30% на 2 хода.',
    fx: [
      { k: 'dmg', m: 1.8 },
      { k: 'frost', v: 3, who: 'self' },
      { k: 'buff', s: 'iceP', v: 0.3, turns: 2, name: 'Чистый срез', who: 'self' },
    ],
  },
  talent:
    'Ледяные удары Зизет зажигают на враге Ледяное пламя. Третье становится Обморожением: ледяной взрыв в 120% атаки, Ледяной ожог на 2 хода и, раз за действие, 1 Изморозь.',
  tech: {
    name: 'Спасибо за терпение',
    text: 'Зизет получает 3 Изморози и зажигает на каждом враге Ледяное пламя.',
    fx: 'zyzethTech',
  },
  contact: [
    { name: 'Вежливо поклониться', tag: 'kind' },
    { name: 'Придержать ножны', tag: 'silent' },
  ],
} satisfies CharDef

/**
 * Position gives these entries their meaning. The three bonuses answer to a2, a4 and a6 in
 * rules.ts, and the eid entries to the numbers 1 to 6 that eidOn is asked for, so swapping two
 * lines would put a text on the wrong effect. Entries 3 and 5 use the shared level-up texts, and
 * the hero's own rules do not ask for them.
 */
const traces: TraceDef = {
  growth: { foes: 'core', shadow: 'asc_rime', stats: ['own', 'critD', 'hpP'], relics: 'crit' },
  eidFx: true,
  bonus: [
    ['Рабочая смена', 'С Гладрин или героем Пути Биве или Зебрат урон заряженных атак +30%. Хаос даёт 2 Изморози.'],
    ['Каверна проверена', 'Каждый взрыв Хаоса восстанавливает 5 энергии.'],
    ['Вежливый холод', 'Взрыв Обморожения сильнее на 30%.'],
  ],
  eid: [
    ['Чистый лёд', 'Заряженная атака III снимает с врага Обморожение: эффективность пробития союзников +20% на 2 хода.'],
    ['Без очереди не пускать', 'Обычная атака без заряда даёт 1 Изморозь.'],
    ['Письмо вернулось', SKILL_UP],
    ['Скорый приём', 'Каждый ледяной удар зажигает 2 Ледяных пламени вместо 1.'],
    ['Вечер с кассетой', ULT_UP],
    ['Следующая, пожалуйста', 'Если после заряженной атаки осталось 2 Изморози, они уходят на ещё один удар.'],
  ],
}

// The id is the one that rules.ts, the screen and the films use. rules.ts imports this module
// first, so the hero is added before her rules are.
addHero('crew', 'zyzeth', kit, traces)
