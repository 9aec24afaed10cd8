// Quainyk, the train's driver: fire over the whole crowd, and an answer to every third broken weakness.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

const kit = {
  name: 'Квайник',
  rarity: 5,
  elem: 'fire',
  path: 'nyden',
  energy: 120,
  faction: 'express',
  base: { hp: 144, atk: 85, def: 61, spd: 99 },
  look: {
    sex: 'f',
    body: 'tallf',
    mood: 'cool',
    skin: '#efd0b8',
    hair: '#1e1a20',
    hairHi: '#4a424a',
    eye: '#3a2a26',
    streak: '#c8ccd4',
    bangs: 'sidepart',
    sides: 'temple',
    back: 'short',
    crown: 'smooth',
    coat: 'vest',
    collar: 'v',
    top: '#a4482c',
    trim: '#e0b040',
    inner: '#f6ecd8',
    low: 'skirt',
    lower: '#2e2428',
    skirtLen: 15,
    legs: '#2a2226',
    shoes: '#4a2a20',
    acc: ['bun', 'mechcase:#7c3426', 'vestclips:#e0b040', 'boots:#4a2a20'],
    caseBand: '#d8a840',
    caseGold: '#e8bc50',
  },
  basic: { name: 'Чемодан в руки', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: { name: 'Тройной обжиг', target: 'blast', fx: [{ k: 'dmg', m: 1.8, adj: 0.75 }] },
  ult: { name: 'Орбитальный эспрессо', target: 'all', fx: [{ k: 'dmg', m: 2.3 }] },
  talent:
    'Каждое пробитие уязвимости даёт 1 заряд, один есть в начале боя. При 3 зарядах Квайник бьёт всех врагов огнём в 140% атаки и получает 10 энергии.',
  tech: {
    name: 'Горячий ход',
    text: 'Все враги получают на 20% больше огненного урона 2 хода.',
    fx: 'fireVuln',
  },
  contact: [
    { name: 'Налить кофе', tag: 'bribe' },
    { name: 'Лекция о рельсах', tag: 'science' },
  ],
} satisfies CharDef

const traces: TraceDef = {
  growth: { foes: 'legion', shadow: 'asc_blaze', stats: ['own', 'atkP', 'breakE'], relics: 'crit' },
  eidFx: true,
  bonus: [
    [
      'Кофе убежал',
      'Обычная атака, навык и абсолютная техника с базовым шансом 50% поджигают врагов на 2 хода: 30% атаки за ход.',
    ],
    ['Тёмная обжарка', 'Навык наносит горящим врагам на 20% больше урона.'],
    ['Полная чашка', 'Пока здоровья не меньше 80%, шанс крита +15%.'],
  ],
  eid: [
    ['До поворота две чашки', 'После бонус-атаки таланта скорость +20% на 2 хода.'],
    ['Горький осадок', 'Урон врагам, у которых не больше половины здоровья, +15%.'],
    ['Тридцать лет спора', SKILL_UP],
    ['Старая карта', 'Пробитие уязвимости навыком даёт ещё 1 заряд.'],
    ['Поезд помнит', ULT_UP],
    ['Конечная станция', 'Абсолютная техника бьёт ещё 2 раза по случайным врагам: 40% её урона.'],
  ],
}

addHero('crew', 'quainyk', kit, traces)
