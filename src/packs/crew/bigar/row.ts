// Bigar, lieutenant of the star troops, who buys every sword he sees: they follow his blows until somebody hits him.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

const kit = {
  name: 'Бигар',
  rarity: 5,
  elem: 'ice',
  path: 'sasil',
  energy: 130,
  faction: 'grethax',
  base: { hp: 127, atk: 96, def: 50, spd: 102 },
  look: {
    sex: 'm',
    body: 'slim',
    youth: true,
    mood: 'smile',
    skin: '#f8dcca',
    hair: '#a4623a',
    hairHi: '#dc9a64',
    eye: '#4a8ad8',
    bangs: 'messy',
    sides: 'feather',
    back: 'tail',
    crown: 'wind',
    coat: 'closed',
    collar: 'high',
    top: '#a8cbe8',
    trim: '#e0b84a',
    inner: '#f4f6fa',
    low: 'pants',
    lower: '#f0f2f8',
    tuck: true,
    shoes: '#3a4a6a',
    gloves: '#3a4a6a',
    acc: ['aiguillette:#e0b84a', 'jade:#5ac0a0', 'sword:#dfeaf4', 'tassel:#c8303a', 'bootcuff:#e0b84a'],
  },
  basic: { name: 'Проба баланса', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Этот тоже последний',
    target: 'single',
    text: 'Урон 210% и состояние Единение: криты чаще и сильнее, мечи следуют за атаками.',
    fx: [{ k: 'dmg', m: 2.1 }, { k: 'sync' }],
  },
  ult: {
    name: 'Вся коллекция',
    target: 'single',
    fx: [
      { k: 'bigarUlt', m: 0.5 },
      { k: 'dmg', m: 3.8 },
    ],
  },
  talent:
    'В Единении после атаки с шансом 60% следует удар мечей: ледяной урон в 50% атаки и заморозка с базовым шансом 65%. Удар врага прерывает Единение.',
  tech: {
    name: 'Заточено с утра',
    text: 'Урон Бигар по врагам, у которых не меньше половины здоровья, повышается на 30% на 2 хода.',
    fx: 'bigarTech',
  },
  contact: [
    { name: 'Похвалить оружие', tag: 'cute' },
    { name: 'Честное слово', tag: 'kind' },
  ],
} satisfies CharDef

/** The chance of his swords to follow an attack, by the talent's level. */
export const BIGAR_SWORDS = [0.5, 0.51, 0.52, 0.53, 0.54, 0.55, 0.5625, 0.575, 0.5875, 0.6, 0.61, 0.62]

const traces: TraceDef = {
  growth: { foes: 'scion', shadow: 'asc_icicle', stats: ['own', 'critD', 'atkP'], relics: 'crit' },
  scaled: { bigarUlt: ['m'] },
  numbers: { talent: { '60%': BIGAR_SWORDS } },
  eidFx: true,
  bonus: [
    ['Заточен под лёд', 'Урон врагам, уязвимым к льду, +15%.'],
    ['Строй клинков', 'В Единении сопротивление эффектам +20%.'],
    ['Лёгкая рука', 'После критического удара скорость +10% на 2 хода.'],
  ],
  eid: [
    ['Пятый последний', 'Урон замороженным врагам +20%.'],
    ['Меч в рассрочку', 'В Единении восстановление энергии +10%.'],
    ['Деньги на еду', SKILL_UP],
    ['Острый глаз', 'Пока здоровья не меньше 80%, урон +15%.'],
    ['Подпись поручителя', ULT_UP],
    ['Коллекция неделима', 'Первый удар врага не прерывает Единение.'],
  ],
}

addHero('crew', 'bigar', kit, traces)
