// Rageplo, knight of a house of armourers: draws and covers every blow, enjoys them, and misses with her own.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

const kit = {
  name: 'Рагепло',
  fullName: 'Рагеплонда Тессим-Орвель',
  rarity: 5,
  elem: 'phys',
  path: 'glaiqua',
  energy: 120,
  faction: 'baitre',
  base: { hp: 172, atk: 64, def: 91, spd: 93 },
  look: {
    sex: 'f',
    body: 'tallf',
    mood: 'smile',
    blush: true,
    skin: '#fde6da',
    hair: '#fae58a',
    hairHi: '#fff8cc',
    eye: '#3a86d0',
    bangs: 'parted',
    sides: 'straight',
    back: 'hightail',
    crown: 'smooth',
    coat: 'crusader',
    collar: 'high',
    top: '#2a282e',
    trim: '#f2a038',
    inner: '#2a282e',
    neck: '#2a282e',
    plate: '#f6e8ea',
    low: 'skirt',
    lower: '#2a282e',
    skirtLen: 9,
    legs: '#2a282e',
    shoes: '#f2e4e6',
    gloves: '#d07a34',
    acc: ['xclips:#d82c3c', 'feathers:#f8f6f8', 'hipbow:#d82c3c', 'greaves:#f6e8ea', 'bootplate:#f6e8ea', 'sword:#d8dce8'],
  },
  basic: { name: 'Почти попала', target: 'single', fx: [{ k: 'swing', m: 1.8, def: 1 }] },
  skill: {
    name: 'Ещё одну слева!',
    target: 'self',
    fx: [
      { k: 'taunt', turns: 2 },
      { k: 'buff', s: 'dr', v: 0.3, turns: 2, name: 'Стойка рыцаря' },
      { k: 'shield', m: 0.4, flat: 22, turns: 2, who: 'self' },
    ],
  },
  ult: {
    name: 'Фамильные доспехи',
    target: 'self',
    text: 'Прикрытие на 2 хода: берёт 50% урона союзников. Восстанавливает 20% макс. HP, Восторг +3, провоцирует всех врагов на 2 хода.',
    fx: [
      { k: 'cover', turns: 2, share: 0.5 },
      { k: 'heal', m: 0.2, who: 'self' },
      { k: 'ecstasy', v: 3 },
      { k: 'taunt', turns: 2 },
    ],
  },
  enhanced: {
    name: 'Неужели попала?!',
    cut: 'ecstasy',
    target: 'blast',
    text: 'При 6 единицах Восторга не промахивается: урон 160% и 120% от защиты, соседним целям 70% и 50% от защиты. Каждая единица усиливает удар на 12%.',
    fx: [{ k: 'dmg', m: 1.6, plusDef: 1.2, adj: 0.7, adjDef: 0.5, tough: 20, ecst: true }],
  },
  showEnhanced: true,
  talent: 'Сопротивление эффектам +40%. Каждый полученный удар даёт Восторг, не больше 6: защита +5% за единицу.',
  tech: {
    name: 'Сюда, пожалуйста',
    text: 'Рагепло провоцирует врагов на 2 хода и получает 3 Восторга.',
    fx: 'rageploTech',
  },
  contact: [
    { name: 'Поблагодарить за удар', tag: 'weird' },
    { name: 'Представиться полностью', tag: 'kind' },
  ],
} satisfies CharDef

const traces: TraceDef = {
  growth: { foes: 'silver', shadow: 'asc_spike', stats: ['defP', 'hpP', 'res'], relics: 'shield' },
  scaled: { swing: ['m', 'def'] },
  numbers: { talent: { '40%': 'fixed' } },
  eidFx: true,
  bonus: [
    ['Превосходная вмятина', 'Удар врага восстанавливает 2% макс. HP, раз за его атаку.'],
    ['Двойная сталь', 'Урон, который она берёт на себя за союзников, меньше на 30%.'],
    ['С разбега', 'Урон усиленной атаки +30%.'],
  ],
  eid: [
    ['Будьте добры', 'Навык даёт 1 единицу Восторга.'],
    ['Щит семьи', 'Абсолютная техника даёт ещё 3 единицы Восторга, Прикрытие берёт 70% урона союзников.'],
    ['Полное имя', SKILL_UP],
    ['Ещё чуть-чуть', 'Прикрытие держится на 1 ход дольше.'],
    ['Заметки о вмятинах', ULT_UP],
    ['Бастион', 'Один раз за бой остаётся на ногах с 30% здоровья.'],
  ],
}

addHero('crew', 'rageplo', kit, traces)
