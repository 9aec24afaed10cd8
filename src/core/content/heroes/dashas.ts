// Dashas, the train's photographer: a shield for one ally and a quick answer for whoever was struck behind it.
import type { CharDef } from '../heroes.ts'

export const dashas = {
  name: 'Дашас',
  rarity: 4,
  elem: 'ice',
  path: 'glaiqua',
  energy: 120,
  faction: 'express',
  base: { hp: 146, atk: 60, def: 79, spd: 98 },
  look: {
    sex: 'f',
    body: 'f',
    mood: 'smile',
    bigEyes: true,
    skin: '#fbe2d4',
    hair: '#f0b8d8',
    hairHi: '#fde0f0',
    eye: '#d89030',
    bangs: 'messy',
    sides: 'short',
    back: 'short',
    crown: 'smooth',
    coat: 'mid',
    collar: 'fur',
    top: '#3a72c8',
    trim: '#f2f4fa',
    inner: '#f8f6f2',
    coatLen: 7,
    low: 'skirt',
    lower: '#e8eef8',
    skirtLen: 10,
    shoes: '#3a5aa0',
    acc: ['braid', 'sidebraid', 'hairbow:#f088b8', 'camera:#2c2a36', 'boots:#3a5aa0'],
  },
  basic: { name: 'Ледяной кадр', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Крупный план',
    target: 'ally',
    fx: [
      { k: 'shield', m: 0.48, flat: 24, turns: 3 },
      { k: 'buff', s: 'aggro', v: 3, turns: 3, name: 'В кадре', quiet: true, cond: 'hp30up' },
    ],
  },
  ult: {
    name: 'Вспышка',
    target: 'all',
    fx: [
      { k: 'dmg', m: 1.5 },
      { k: 'freeze', chance: 0.5 },
    ],
  },
  talent:
    'Когда враг бьёт союзника под щитом, Дашас отвечает ледяным уроном в 50% атаки и получает 5 энергии. Не больше 2 раз за ход.',
  tech: { name: 'Не моргать', text: 'С базовым шансом 100% замораживает всех врагов в начале боя.', fx: 'freezeAll' },
  contact: [
    { name: 'Сделать портрет', tag: 'cute' },
    { name: 'Дубль два!', tag: 'joke' },
  ],
} satisfies CharDef
