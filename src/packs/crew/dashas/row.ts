// Dashas, the train's photographer: a shield for one ally and a quick answer for whoever was struck behind it.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

/**
 * The numbers for the basic attack, Skill and Ultimate are data in the `fx` lists, while `talent`
 * is a text alone and its effect is written out in `guardCounter` in rules.ts. The Skill gives two
 * things of 3 turns each, a shield of 0.48 plus a flat 24 and the В кадре buff, and the latter
 * carries the condition hp30up. `satisfies` checks the object against CharDef yet keeps its own
 * narrower type.
 */
const kit = {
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
    'Когда враг бьёт союзника под щитом, Дашас отвечает ледяным уроном в 50% атаки и получает 5 энергии. Не больше 2 раз после каждого своего хода.',
  tech: {
    name: 'Не моргать',
    text: 'С базовым шансом 100% замораживает всех врагов в начале боя.',
    fx: 'freezeAll',
  },
  contact: [
    { name: 'Сделать портрет', tag: 'cute' },
    { name: 'Дубль два!', tag: 'joke' },
  ],
} satisfies CharDef

/**
 * Order carries meaning in both lists. The three bonuses answer to a2, a4 and a6 in rules.ts:
 * cleansing, the longer shield, the better chance to freeze. The six entries of `eid` are asked
 * for there by number from 1, so eidOn(u, 4) is the fourth, the one with three answers. Reorder
 * the texts and they describe the wrong effect. The third and fifth have shared descriptions and
 * no code of their own in rules.ts.
 */
const traces: TraceDef = {
  growth: { foes: 'core', shadow: 'asc_rime', stats: ['defP', 'own', 'res'], relics: 'shield' },
  eidFx: true,
  bonus: [
    ['Стереть лишнее', 'Навык снимает с союзника 1 ослабление.'],
    ['Длинная выдержка', 'Щит навыка держится на 1 ход дольше.'],
    ['Холодный свет', 'Базовый шанс заморозки абсолютной техники +15%.'],
  ],
  eid: [
    ['Версия один: снег', 'Абсолютная техника восстанавливает 6 энергии за каждого замороженного врага.'],
    ['Версия два: щит', 'Бой начинается со щита в 24% защиты +16 на самом раненом союзнике на 3 хода.'],
    ['Версия три: лёд', SKILL_UP],
    ['Версия четыре: сдача', 'Дашас отвечает до 3 раз за ход, каждый ответ сильнее на 30% защиты.'],
    ['Версия пять: весна', ULT_UP],
    ['Версия шесть: это я', 'Союзники под щитом восстанавливают 4% макс. HP в начале своего хода.'],
  ],
}

// The id 'dashas' is the one that rules.ts, the overlay, the entrance, the picture and the
// follow-up register under, so it has to be the same in all of them.
addHero('crew', 'dashas', kit, traces)
