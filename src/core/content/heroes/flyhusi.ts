// Flyhusi, the voice and the threads of Shozham: shock on everybody, then all of it at once.
import type { CharDef } from '../heroes.ts'

export const flyhusi = {
  name: 'Флихуси',
  rarity: 5,
  elem: 'elec',
  path: 'zebrath',
  energy: 120,
  faction: 'shozham',
  base: { hp: 143, atk: 87, def: 60, spd: 100 },
  look: {
    sex: 'f',
    body: 'tallf',
    mood: 'sly',
    skin: '#f6ded6',
    hair: '#c8b494',
    hairHi: '#eedcc0',
    eye: '#8a4ac0',
    bangs: 'sweep',
    sides: 'wave',
    back: 'wave',
    crown: 'wavy',
    gloss: true,
    coat: 'offcoat',
    top: '#7a1e3c',
    trim: '#c88ad0',
    inner: '#4a1a3a',
    lining: '#b04a7a',
    low: 'slit',
    lower: '#4a1a3a',
    apron: '#2e1024',
    legs: '#3a2230',
    shoes: '#2c1420',
    acc: ['brooch', 'longglove1:#1e1820', 'garter:#c88ad0', 'veil:#8a4a6a'],
  },
  basic: { name: 'Пиццикато', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Ещё медленнее',
    target: 'blast',
    text: 'Наносит цели электрический урон в 150% атаки, а её соседям в 60%. Периодический урон на них сразу срабатывает на 75%.',
    fx: [
      { k: 'dmg', m: 1.5, adj: 0.6 },
      { k: 'detonate', v: 'skill' },
    ],
  },
  ult: {
    name: 'Занавес падает',
    target: 'all',
    text: 'Урон 150% всем врагам, Шок 90% на 2 хода. Периодический урон сразу срабатывает на 100%.',
    fx: [
      { k: 'dmg', m: 1.5 },
      { k: 'dot', type: 'shock', m: 0.9, turns: 2, chance: 1 },
      { k: 'detonate', v: 'ult' },
    ],
  },
  talent:
    'Раз между своими ходами Флихуси подхватывает обычную атаку союзника: электрический урон в 140% атаки и Шок на 2 хода, 90% атаки за ход. Это даёт ей 10 энергии.',
  tech: {
    name: 'Увертюра',
    text: 'Все враги получают электрический урон в 50% атаки Флихуси и Шок.',
    fx: 'flyhusiTech',
  },
  contact: [
    { name: 'Спеть без конца', tag: 'sing' },
    { name: 'Потянуть за нить', tag: 'threat' },
  ],
} satisfies CharDef
