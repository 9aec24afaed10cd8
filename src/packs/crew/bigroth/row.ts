// Bigroth, raised by a robot that answers every blow at her.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

const kit = {
  name: 'Бигрот',
  rarity: 5,
  elem: 'phys',
  path: 'shyhax',
  energy: 110,
  faction: 'brigevro',
  base: { hp: 170, atk: 79, def: 68, spd: 95 },
  look: {
    sex: 'f',
    body: 'small',
    mood: 'pout',
    bigEyes: true,
    skin: '#fae0d0',
    hair: '#9a8068',
    hairHi: '#c8ac90',
    eye: '#7a5236',
    bangs: 'blunt',
    sides: 'short',
    back: 'short',
    crown: 'smooth',
    coat: 'hoodie',
    top: '#f2a0b0',
    trim: '#c8a050',
    inner: '#f8ece4',
    cord: '#c8a050',
    low: 'skirt',
    lower: '#d87a8c',
    skirtLen: 7,
    legs: '#5a4a50',
    shoes: '#8a5a44',
    acc: ['bun', 'hairclip:#c8a050', 'gear:#d8b050', 'boots:#8a5a44'],
  },
  basic: { name: 'Это Тресодрун сам', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Он только помахал',
    target: 'all',
    text: 'Урон 100% всем врагам, врагам с Меткой Тресодрун ещё 80%. Метки снимаются.',
    fx: [
      { k: 'dmg', m: 1 },
      { k: 'tresodrunMarked', m: 0.8 },
    ],
  },
  ult: {
    name: 'Семейный совет',
    target: 'self',
    text: 'На 2 хода получает на 25% меньше урона и чаще привлекает врагов. Следующие 2 ответа Тресодрун усилены, бьют соседей и приходят за любого союзника.',
    fx: [
      { k: 'buff', s: 'dr', v: 0.25, turns: 2, name: 'За спиной Тресодрун' },
      { k: 'buff', s: 'aggro', v: 4, turns: 2, name: 'За спиной Тресодрун', quiet: true },
      { k: 'promise', v: 2, m: 1 },
    ],
  },
  talent:
    'Бигрот получает на 10% меньше урона. Когда враг бьёт её, Тресодрун отвечает физическим уроном в 160% атаки, ставит Метку и даёт ей 5 энергии.',
  tech: {
    name: 'Он спрашивает, кто там',
    text: 'Тресодрун наносит всем врагам урон в 80% атаки Бигрот, а она 2 хода привлекает их удары.',
    fx: 'bigrothBait',
  },
  contact: [
    { name: 'Спрятаться за робота', tag: 'cute' },
    { name: 'Пусть скажет он', tag: 'silent' },
  ],
} satisfies CharDef

const traces: TraceDef = {
  growth: { foes: 'ancient', shadow: 'asc_spike', stats: ['atkP', 'own', 'defP'], relics: 'crit' },
  scaled: { tresodrunMarked: ['m'] },
  numbers: { talent: { '10%': 'fixed' } },
  eidFx: true,
  bonus: [
    ['Он чинит', 'Получив удар, с шансом 35% избавляется от 1 ослабления.'],
    ['У робота тепло', 'Шанс заморозить Бигрот ниже на 35%.'],
    ['Он тренировался', 'Урон ответов Тресодрун +30%.'],
  ],
  eid: [
    ['Он всё помнит', 'Навык больше не снимает Метки Тресодрун.'],
    ['Слово робота', 'После абсолютной техники атака +30% на 2 хода.'],
    ['Дядюшка Кранжо', SKILL_UP],
    ['Большие ладони', 'После удара врага получает на 30% меньше урона 1 ход.'],
    ['Подойдите. Медленно', ULT_UP],
    ['Вся родня', 'Тресодрун с шансом 50% отвечает и за союзников.'],
  ],
}

addHero('crew', 'bigroth', kit, traces)
