// Fogor, head of the station's control room: many small hits that raise everybody's attack, and speed for the team.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

/**
 * The talent is only a sentence here; its effect is worked out in rules.ts, so a new number has to
 * go into both. The skill's 5 hits of 0.5 come to 2.5 times ATK and 50 Toughness when all of them
 * fall on one enemy. `satisfies` checks the object against CharDef but keeps its own narrower
 * type.
 */
const kit = {
  name: 'Фогор',
  rarity: 4,
  elem: 'fire',
  path: 'bive',
  energy: 120,
  faction: 'kaiskyn',
  base: { hp: 130, atk: 64, def: 57, spd: 106 },
  look: {
    sex: 'f',
    body: 'f',
    mood: 'gentle',
    skin: '#8e5e42',
    hair: '#b8602e',
    hairHi: '#e89a58',
    eye: '#9aa2b0',
    bangs: 'sidepart',
    sides: 'wave',
    back: 'shoulder',
    crown: 'wavy',
    coat: 'split',
    collar: 'high',
    top: '#f79a78',
    trim: '#e0b040',
    inner: '#f8f2ec',
    neck: '#fbf8f4',
    lining: '#d8845a',
    edge: '#e0b040',
    low: 'skirt',
    lower: '#f8f2ec',
    skirtLen: 11,
    legs: '#5a3a30',
    shoes: '#7a4a34',
    acc: ['hairclip:#f0c848', 'aiguillette:#e0b040', 'hipbelt:#8a5a3a', 'boots:#7a4a34'],
  },
  basic: { name: 'Искра в окуляре', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Созвездие Экспресса',
    target: 'bounce',
    fx: [{ k: 'dmg', m: 0.5, hits: 5, tough: 10 }],
  },
  ult: {
    name: 'За мой счёт',
    target: 'allies',
    support: true,
    text: 'Скорость всех союзников +30 на 2 хода.',
    fx: [{ k: 'buff', s: 'spd', v: 30, turns: 2, name: 'Полный вперёд', who: 'allies' }],
  },
  talent:
    'Атака даёт заряд за каждого поражённого врага и ещё один, если среди них есть уязвимый к огню, не больше 5. Каждый заряд повышает атаку отряда на 14%. В начале хода Фогор теряется 3 заряда.',
  tech: {
    name: 'Прошу прощения за шум',
    text: 'Атака всех союзников повышается на 15% на 2 хода.',
    fx: 'teamAtk',
  },
  contact: [
    { name: 'Оплатить ущерб', tag: 'bribe' },
    { name: 'Вежливо извиниться', tag: 'kind' },
  ],
} satisfies CharDef

/**
 * Order matters in both lists. The three bonuses are what rules.ts asks for as 'a2', 'a4' and
 * 'a6', and eidolons 1, 2, 4 and 6 are asked for by their place, counted from 1. The tenth value
 * of the ult curve is 30, the same as the buff's `v` in the kit and the number in its text, so
 * these move together.
 */
const traces: TraceDef = {
  growth: { foes: 'core', shadow: 'asc_blaze', stats: ['own', 'spd', 'defP'], relics: 'amp' },
  scaled: { buff: ['v'] },
  curves: { ult: [20, 21, 22, 23, 24, 25, 26, 27, 28, 30, 31, 32] },
  numbers: { ult: { '30': 'help' } },
  eidFx: true,
  bonus: [
    ['Искры на память', 'Обычная атака с базовым шансом 80% поджигает врага на 3 хода: 50% атаки за ход.'],
    ['Семейный свет', 'Огненный урон всех союзников +18%.'],
    ['Семь булавок', 'Каждый заряд повышает защиту Фогор на 6%.'],
  ],
  eid: [
    ['Лишняя звезда', 'Навык бьёт ещё 1 раз по случайному врагу.'],
    ['Счёт оплачен', 'После абсолютной техники заряды в начале следующего хода не теряются.'],
    ['Извинения телескопу', SKILL_UP],
    ['Общий стол', 'При 2 зарядах и больше восстановление энергии +15%.'],
    ['Письма без ответа', ULT_UP],
    ['Побег удался', 'В начале хода теряется на 1 заряд меньше.'],
  ],
}

// Runs on import. The id 'fogor' is the one under which the rules, texts and films are registered
// as well.
addHero('crew', 'fogor', kit, traces)
