// The player's hero on the second Path: a burning lance and a wall of magma that shields everyone and burns back.
import type { CharDef } from '../heroes.ts'
import { grobraxLook } from './grobrax.ts'

export const grobrax_p = {
  name: 'Гробракс',
  rarity: 5,
  elem: 'fire',
  path: 'glaiqua',
  energy: 120,
  faction: 'express',
  base: { hp: 165, atk: 66, def: 90, spd: 95 },
  look: grobraxLook,
  basic: {
    name: 'Горячее копьё',
    target: 'single',
    text: 'Урон 100%, Магма +1.',
    fx: [
      { k: 'dmg', m: 1 },
      { k: 'magma', v: 1 },
    ],
  },
  skill: {
    name: 'Стена магмы',
    target: 'self',
    text: 'Провоцирует всех врагов на 1 ход, снижает получаемый урон на 40% на 2 хода. Магма +2.',
    fx: [
      { k: 'taunt', turns: 1 },
      { k: 'buff', s: 'dr', v: 0.4, turns: 2, name: 'Стена магмы' },
      { k: 'magma', v: 2 },
    ],
  },
  ult: {
    name: 'Дно прогорело',
    target: 'all',
    text: 'Урон 100% от атаки и 150% от защиты всем врагам. Магма +4.',
    fx: [
      { k: 'dmg', m: 1, plusDef: 1.5 },
      { k: 'magma', v: 4 },
    ],
  },
  enhanced: {
    name: 'Извержение',
    cut: 'magma',
    target: 'blast',
    text: 'При 4 единицах Магмы: урон 135% и 90% от защиты, соседним целям 54% и 36% от защиты.',
    fx: [{ k: 'dmg', m: 1.35, plusDef: 0.9, adj: 0.54, adjDef: 0.36, tough: 20 }],
  },
  showEnhanced: true,
  talent: 'После каждого своего действия даёт всем союзникам щит в 6% защиты +20 на 2 хода.',
  tech: { name: 'Горячие поручни', text: 'Все союзники получают щит в 24% защиты +30 на 2 хода.', fx: 'shieldAll' },
  contact: [
    { name: 'Заслонить собой', tag: 'kind' },
    { name: 'Зажечь копьё', tag: 'threat' },
  ],
} satisfies CharDef
