// Veklaith, guard and archivist of the train: a spear that goes through one foe's resistance.
import type { CharDef } from '../heroes.ts'

export const veklaith = {
  name: 'Веклайт',
  rarity: 4,
  elem: 'wind',
  path: 'sasil',
  energy: 100,
  faction: 'express',
  base: { hp: 124, atk: 88, def: 50, spd: 110 },
  look: {
    sex: 'm',
    body: 'slim',
    jaw: 'v',
    mood: 'cool',
    skin: '#f0d6c6',
    hair: '#1a1a2a',
    hairHi: '#3e4460',
    eye: '#5a7498',
    bangs: 'sidepart',
    sides: 'temple',
    back: 'nape',
    crown: 'neat',
    coat: 'long',
    collar: 'high',
    top: '#22305a',
    trim: '#5aa8a4',
    inner: '#e6e8ee',
    coatLen: 24,
    low: 'pants',
    lower: '#6a6e78',
    shoes: '#22222c',
    gloves: '#22222c',
    acc: ['naginata:#dfe8ee', 'beltstrap:#5a4a3a'],
  },
  basic: { name: 'Короткий выпад', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Сквозной ветер',
    target: 'single',
    fx: [
      { k: 'dmg', m: 2.4 },
      { k: 'debuff', s: 'spdP', v: -0.12, turns: 2, chance: 1, name: 'Замедление', onCrit: true },
    ],
  },
  ult: { name: 'Опись закрыта', target: 'single', fx: [{ k: 'dmg', m: 4, vsSlow: 1.2 }] },
  talent:
    'Когда союзник применяет к нему способность, следующая атака Веклайт игнорирует 36% сопротивления ветру. Повторно через 2 хода.',
  tech: { name: 'Ночной дозор', text: 'Атака Веклайт повышается на 40% на 3 хода.', fx: 'selfAtk' },
  contact: [
    { name: 'Записать в архив', tag: 'science' },
    { name: 'Промолчать', tag: 'silent' },
  ],
} satisfies CharDef
