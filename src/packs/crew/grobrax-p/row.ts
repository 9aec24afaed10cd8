// The player's hero on the second Path: a burning lance and a wall of magma that shields everyone and burns back.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'
import { grobraxLook } from '../grobrax/row.ts'

const kit = {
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
  tech: {
    name: 'Горячие поручни',
    text: 'Все союзники получают щит в 24% защиты +30 на 2 хода.',
    fx: 'shieldAll',
  },
  contact: [
    { name: 'Заслонить собой', tag: 'kind' },
    { name: 'Зажечь копьё', tag: 'threat' },
  ],
} satisfies CharDef

const traces: TraceDef = {
  growth: { foes: 'legion', shadow: 'asc_ecto', stats: ['defP', 'hpP', 'atkP'], relics: 'shield' },
  shadow: 'shadow_glaiqua',
  numbers: { talent: { '20': 'fixed' } },
  eidFx: true,
  bonus: [
    ['Стена на всех', 'После навыка все союзники до конца своего следующего хода получают на 15% меньше урона.'],
    ['Тёплое место', 'Усиленная атака восстанавливает 5% макс. HP.'],
    ['Щит не остывает', 'В начале своего хода под щитом восстанавливает 5 энергии.'],
  ],
  eid: [
    ['Искры летят', 'Обычная атака наносит ещё огненный удар в 25% защиты, усиленная в 50%.'],
    ['Обшивка толще', 'Щит таланта прочнее на 2% защиты +10.'],
    ['Огнеупорный характер', SKILL_UP],
    ['Топка растоплена', 'Бой начинается с 4 единицами Магмы.'],
    ['Остановка в кратере', ULT_UP],
    ['Дно ещё цело', 'После усиленной атаки или абсолютной техники защита +10% до конца боя, не больше 3 раз.'],
  ],
}

addHero('crew', 'grobrax_p', kit, traces)
