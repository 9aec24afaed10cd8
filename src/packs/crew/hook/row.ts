// Todrem, chief of the children's gang: burns one foe, and in her rage the whole row.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

const kit = {
  name: 'Тодрем',
  rarity: 4,
  elem: 'fire',
  path: 'shyhax',
  energy: 120,
  faction: 'brigevro',
  base: { hp: 132, atk: 77, def: 58, spd: 96 },
  look: {
    sex: 'f',
    body: 'small',
    mood: 'sly',
    bigEyes: true,
    blush: true,
    skin: '#f8dcc6',
    hair: '#7c5232',
    hairHi: '#b0804e',
    eye: '#8a929c',
    bangs: 'swoop',
    sides: 'wave',
    back: 'shoulder',
    crown: 'wavy',
    coat: 'mid',
    collar: 'v',
    coatLen: 5,
    top: '#e8782c',
    trim: '#f4d050',
    inner: '#f4ecdc',
    low: 'shorts',
    lower: '#5a4a3a',
    shoes: '#6a4028',
    acc: ['minerhat:#f0c030', 'rolled:#f4ecdc', 'backpack:#7a5234', 'kneeband:#f4ecdc'],
  },
  basic: { name: 'Лопатой по лбу', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Поджигай!',
    target: 'single',
    fx: [
      { k: 'dmg', m: 2.2 },
      { k: 'dot', type: 'burn', m: 0.6, turns: 2, chance: 1 },
    ],
  },
  ult: {
    name: 'Катаклизьма',
    target: 'single',
    text: 'Урон 390% выбранному врагу. Следующий навык становится усиленным.',
    fx: [{ k: 'dmg', m: 3.9 }, { k: 'rage' }],
  },
  enhanced: {
    name: 'Гнев Великого Мрака',
    cut: 'rage',
    target: 'blast',
    fx: [
      { k: 'dmg', m: 2.6, adj: 0.8 },
      { k: 'dot', type: 'burn', m: 0.6, turns: 2, chance: 1 },
    ],
  },
  enhSkill: true,
  showEnhanced: true,
  talent: 'Атакуя горящего врага, Тодрем наносит ещё один огненный удар в 100% атаки и восстанавливает 5 энергии.',
  tech: { name: 'Костёр Вуртанов', text: 'Все враги горят 2 хода: 35% атаки Тодрем за ход.', fx: 'burnAll' },
  contact: [
    { name: 'Принять в банду', tag: 'weird' },
    { name: 'Поделиться печеньем', tag: 'cute' },
  ],
} satisfies CharDef

const traces: TraceDef = {
  growth: { foes: 'ancient', shadow: 'asc_blaze', stats: ['atkP', 'own', 'ehr'], relics: 'crit' },
  eidFx: true,
  bonus: [
    ['Печенье вождя', 'Удар таланта восстанавливает Тодрем 5% макс. HP.'],
    ['Великих не морозят', 'Шанс заморозить Тодрем ниже на 35%.'],
    ['Вуртаны, за мной', 'Абсолютная техника продвигает следующий ход Тодрем на 20%.'],
  ],
  eid: [
    ['Мрак сгущается', 'Урон усиленного навыка +20%.'],
    ['Долго горит', 'Горение от навыка держится на 1 ход дольше.'],
    ['Каска с кротом', SKILL_UP],
    ['Костёр на всех', 'Удар таланта с базовым шансом 100% поджигает соседей цели на 2 хода: 60% атаки за ход.'],
    ['Катаклизьма номер два', ULT_UP],
    ['Мрак ещё более Великий', 'Урон горящим врагам +20%.'],
  ],
}

addHero('crew', 'hook', kit, traces)
