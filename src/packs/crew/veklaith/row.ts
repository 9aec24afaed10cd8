// Veklaith, guard and archivist of the train: a spear that goes through one foe's resistance.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

const kit = {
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
  ult: {
    name: 'Опись закрыта',
    target: 'single',
    text: 'Урон 400%, замедленному врагу ещё 120%.',
    fx: [{ k: 'dmg', m: 4, vsSlow: 1.2 }],
  },
  talent:
    'Когда союзник применяет к нему способность, следующая атака Веклайт игнорирует 36% сопротивления ветру. Повторно через 2 хода.',
  tech: { name: 'Ночной дозор', text: 'Атака Веклайт повышается на 40% на 3 хода.', fx: 'selfAtk' },
  contact: [
    { name: 'Записать в архив', tag: 'science' },
    { name: 'Промолчать', tag: 'silent' },
  ],
} satisfies CharDef

const traces: TraceDef = {
  growth: { foes: 'silver', shadow: 'asc_gust', stats: ['own', 'atkP', 'critR'], relics: 'crit' },
  eidFx: true,
  bonus: [
    ['Записано', 'Обычная атака наносит замедленным врагам на 40% больше урона.'],
    ['Вне кадра', 'Пока здоровья не меньше 30%, враги атакуют Веклайт вдвое реже.'],
    ['Ветер в дверях', 'После навыка скорость +10% на 2 хода.'],
  ],
  eid: [
    ['Первый лист описи', 'Шанс крита по врагам, у которых не меньше половины здоровья, +12%.'],
    ['Сквозняк', 'Талант срабатывает повторно уже через 1 ход.'],
    ['Архив закрыт', SKILL_UP],
    ['Короткая запись', 'Сразив врага абсолютной техникой, ходит сразу.'],
    ['Дом без адреса', ULT_UP],
    ['Рога из воды', 'Замедление от навыка сильнее на 8%.'],
  ],
}

addHero('crew', 'veklaith', kit, traces)
