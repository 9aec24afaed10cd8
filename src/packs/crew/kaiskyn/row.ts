// Kaiskyn, who built the station: her dolls finish whoever is half beaten.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

/**
 * Describes the heroine as data and registers her: kit holds her stats, looks and attacks, traces
 * her growth and upgrades. Attack numbers are shares, so m: 1 goes with the text's 100% and m: 2.1
 * means 210%. What the talent and most upgrades do in battle is written in rules.ts, and here they
 * are only worded. The satisfies check tests the object against CharDef but keeps its own narrower
 * type.
 */
const kit = {
  name: 'Кайскин',
  rarity: 4,
  elem: 'ice',
  path: 'nyden',
  energy: 110,
  faction: 'kaiskyn',
  base: { hp: 114, atk: 87, def: 45, spd: 100 },
  look: {
    sex: 'f',
    body: 'f',
    mood: 'flat',
    skin: '#f8e6de',
    hair: '#b8bac8',
    hairHi: '#e2e4ee',
    eye: '#e0a830',
    bangs: 'blunt',
    sides: 'jaw',
    back: 'short',
    crown: 'smooth',
    coat: 'shrug',
    collar: 'frill',
    top: '#6a3a9c',
    trim: '#d8b050',
    inner: '#8a5abc',
    shoulder: '#a47ad0',
    low: 'skirt',
    lower: '#5a3088',
    hem: '#d8b050',
    skirtLen: 13,
    legs: '#c4a8e0',
    shoes: '#4a2870',
    acc: ['hat:#5a3088', 'anklerim:#8a6a5a', 'idbadge:#d8b050'],
  },
  basic: { name: 'Образец номер ноль', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Ледяные иглы',
    target: 'all',
    text: 'Урон 100%. Кто сохранил хотя бы половину здоровья, получает на 20% больше.',
    fx: [{ k: 'dmg', m: 1, vsHalf: 0.2 }],
  },
  ult: {
    name: 'Коллекция пополнена',
    target: 'all',
    fx: [
      { k: 'dmg', m: 2.1 },
      { k: 'freeze', chance: 0.2 },
    ],
  },
  talent: 'Когда здоровье врага падает до половины, кукла Кайскин бьёт всех врагов льдом в 40% атаки и приносит ей 5 энергии.',
  tech: { name: 'Пусть сходит кукла', text: 'Атака Кайскин повышается на 40% на 3 хода.', fx: 'selfAtk' },
  contact: [
    { name: 'Взять пробу', tag: 'science' },
    { name: 'Скучно', tag: 'silent' },
  ],
} satisfies CharDef

/**
 * The order of these lists carries meaning. The three bonuses answer to a2, a4 and a6 in rules.ts,
 * and the six eid entries to the numbers 1 to 6 in its eidOn calls. Entries three and five use
 * shared texts and have no branch there.
 */
const traces: TraceDef = {
  growth: { foes: 'legion', shadow: 'asc_rime', stats: ['own', 'atkP', 'critR'], relics: 'crit' },
  eidFx: true,
  bonus: [
    ['Выбраковка', 'Навык наносит врагам, у которых не меньше половины здоровья, на 25% больше урона.'],
    ['Фарфоровое терпение', 'Шанс заморозить Кайскин ниже на 35%.'],
    ['Под стекло', 'Абсолютная техника наносит замороженным врагам на 20% больше урона.'],
  ],
  eid: [
    ['Образец номер один', 'Обычная атака бьёт ещё раз врага, у которого не больше половины здоровья: 40% атаки.'],
    ['Куклы спорят', 'Каждая атака куклы повышает шанс крита на 3% до конца боя, не больше 5 раз.'],
    ['Чек на носильщика', SKILL_UP],
    ['Витрина полна', 'Урон куклы +10%.'],
    ['Четыре слова', ULT_UP],
    ['Удивите меня', 'После абсолютной техники атака +25% на 1 ход.'],
  ],
}

// Runs on import, which is why rules.ts imports this module for its effect alone. The id must stay
// the one used there.
addHero('crew', 'kaiskyn', kit, traces)
