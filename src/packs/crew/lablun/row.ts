// Lablun, animator and gravity mage: slows the foes, drags them together and holds back their turns.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

/**
 * The strikes and debuffs of the basic attack, skill and ultimate are data in their fx lists, but
 * the talent is only a sentence here; its extra hit is written in rules.ts. The name of the slow
 * is spelt the same in the skill, the ultimate and the SLOW constant there. The satisfies clause
 * checks the shape while keeping the literal types.
 */
const kit = {
  name: 'Лаблун',
  rarity: 5,
  elem: 'imag',
  path: 'zebrath',
  energy: 130,
  faction: 'express',
  base: { hp: 146, atk: 83, def: 63, spd: 97 },
  look: {
    sex: 'm',
    body: 'tall',
    mood: 'gentle',
    skin: '#eccdb4',
    hair: '#eceaf0',
    hairHi: '#ffffff',
    eye: '#7a5ab0',
    bangs: 'none',
    sides: 'temple',
    back: 'short',
    crown: 'smooth',
    coat: 'long',
    collar: 'v',
    top: '#5a3a94',
    trim: '#dcb048',
    inner: '#f2eee4',
    coatLen: 24,
    low: 'pants',
    lower: '#2c2638',
    shoes: '#2a2028',
    acc: ['roundglasses:#d8b048', 'goatee:#eceaf0', 'cane:#2a222c', 'cravat:#f2eee4'],
  },
  basic: { name: 'Черновой набросок', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Раскадровка',
    target: 'bounce',
    fx: [
      { k: 'dmg', m: 0.9, hits: 3 },
      { k: 'debuff', s: 'spdP', v: -0.1, turns: 2, chance: 0.75, name: 'Замедление' },
    ],
  },
  ult: {
    name: 'Конец серии',
    target: 'all',
    fx: [
      { k: 'dmg', m: 1.6 },
      { k: 'delay', v: 0.3 },
      { k: 'debuff', s: 'spdP', v: -0.1, turns: 1, chance: 1, name: 'Замедление' },
    ],
  },
  talent: 'Замедленные враги получают от каждой атаки Лаблун ещё один мнимый удар в 60% атаки.',
  tech: {
    name: 'Стоп-кадр',
    text: 'Действие всех врагов задерживается на 20%, их скорость снижается на 10% на 2 хода.',
    fx: 'slowAll',
  },
  contact: [
    { name: 'Коллега, присядьте', tag: 'kind' },
    { name: 'Показать мультик', tag: 'weird' },
  ],
} satisfies CharDef

/**
 * Order matters in both lists. The three bonuses answer to a2, a4 and a6 in rules.ts, and the
 * place of an eid entry is the number given to eidOn: the fourth, for instance, is what chanceUp
 * asks for. The third and fifth have no branch there, since their texts are the shared ones for
 * raised levels.
 */
const traces: TraceDef = {
  growth: { foes: 'core', shadow: 'asc_mirage', stats: ['atkP', 'own', 'ehr'], relics: 'debuff' },
  eidFx: true,
  bonus: [
    ['Зал затаил дыхание', 'Абсолютная техника с базовым шансом 100% повышает урон по врагам на 12% на 2 хода.'],
    ['Гонорар за серию', 'Абсолютная техника восстанавливает ещё 10 энергии.'],
    ['Крупный план, коллега', 'Урон замедленным врагам +20%.'],
  ],
  eid: [
    ['Повторный показ', 'После абсолютной техники 2 действия бьют ещё раз: обычная атака на 50%, навык на 80%.'],
    ['Скрип трости', 'Каждый удар таланта восстанавливает 3 энергии.'],
    ['Чернила на манжете', SKILL_UP],
    ['Кадр за кадром', 'Базовый шанс замедления от навыка +35%.'],
    ['Чёрная дыра в кармане', ULT_UP],
    ['Последняя серия', 'Навык бьёт случайного врага ещё раз и с базовым шансом 35% замедляет его на 10%.'],
  ],
}

// The id must stay the same as in the calls that add his rules, entrance, picture and channels.
addHero('crew', 'lablun', kit, traces)
