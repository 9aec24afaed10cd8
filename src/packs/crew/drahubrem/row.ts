// Drahubrem, scout and nameless author: strips the foes' defence before the others strike.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

const kit = {
  name: 'Драхубрем',
  rarity: 4,
  elem: 'ice',
  path: 'zebrath',
  energy: 110,
  faction: 'mabreska',
  base: { hp: 118, atk: 76, def: 51, spd: 107 },
  look: {
    sex: 'f',
    body: 'petite',
    mood: 'flat',
    skin: '#f6e0d2',
    hair: '#35358e',
    hairHi: '#6a6ac8',
    eye: '#9ac8e8',
    bangs: 'blunt',
    sides: 'jaw',
    back: 'short',
    crown: 'smooth',
    coat: 'avia',
    top: '#dfe4f0',
    trim: '#3a5ab8',
    inner: '#f4f4f8',
    plate: '#f2f5fb',
    plateSh: '#b8c4dc',
    inset: '#3a5ab8',
    low: 'skirt',
    lower: '#3a4470',
    skirtLen: 10,
    legs: '#2a2c3c',
    shoes: '#24263a',
    acc: ['hat:#262840', 'idbadge:#5ac8f0', 'boots:#24263a'],
  },
  basic: { name: 'Пункт первый', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Изъять и описать',
    target: 'single',
    text: 'Урон 210% и снимает с врага 1 усиление.',
    fx: [{ k: 'dispel' }, { k: 'dmg', m: 2.1 }],
  },
  ult: {
    name: 'Слабые места: список',
    target: 'all',
    fx: [
      { k: 'debuff', s: 'defDown', v: 0.4, turns: 2, chance: 1, name: 'Рассекречено' },
      { k: 'dmg', m: 1.1 },
    ],
  },
  talent: 'Атакуя врага, на котором есть ослабление, Драхубрем восстанавливает 10 энергии.',
  tech: { name: 'Разведка доложила', text: 'Защита всех врагов снижается на 20% на 2 хода.', fx: 'defDownAll' },
  contact: [
    { name: 'Зачитать устав', tag: 'science' },
    { name: 'Глава первая', tag: 'weird' },
  ],
} satisfies CharDef

const traces: TraceDef = {
  growth: { foes: 'core', shadow: 'asc_rime', stats: ['ehr', 'own', 'atkP'], relics: 'debuff' },
  numbers: { talent: { '10': 'blows' } },
  eidFx: true,
  bonus: [
    ['Отягчающие', 'Урон врагам с ослаблениями +20%.'],
    ['Общая сводка', 'Шанс эффекта всех союзников +10%.'],
    ['Изъято по описи', 'После навыка урон +20% на 1 ход.'],
  ],
  eid: [
    ['Первый тираж', 'Сразив врага, восстанавливает 5 энергии.'],
    ['Параграф о сапогах', 'После навыка скорость +10% на 2 хода.'],
    ['Безымянный автор', SKILL_UP],
    ['Поправка к уставу', 'Навык с базовым шансом 100% снижает сопротивление врага льду на 12% на 2 хода.'],
    ['Честный отзыв', ULT_UP],
    ['Глава двенадцатая', 'Атака по ослабленному врагу бьёт его ещё раз: 40% атаки.'],
  ],
}

addHero('crew', 'drahubrem', kit, traces)
