// Grorax, arch-mage of a single spell: three turns of chanting, one blast, and a long lie-down.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

/**
 * The behaviour is tied in by name: the effect kinds 'chant' and 'collapse' and the technique
 * 'groraxTech' are defined in rules.ts. In the ultimate the damage stands before the collapse, so
 * the blast is dealt before she drops. chant: true on that damage is what lets the rules add her
 * chant to multiplier and toughness; without it the blast would stay at 2.6 and 30. satisfies
 * checks the shape and still keeps the exact literal types.
 */
const kit = {
  name: 'Гроракс',
  rarity: 5,
  elem: 'fire',
  path: 'nyden',
  energy: 100,
  faction: 'baitre',
  base: { hp: 134, atk: 116, def: 49, spd: 99 },
  look: {
    sex: 'f',
    body: 'small',
    mood: 'serious',
    bigEyes: true,
    skin: '#fde4d8',
    hair: '#4a2e2a',
    hairHi: '#8a5a4a',
    eye: '#d82c3c',
    bangs: 'blunt',
    sides: 'jaw',
    back: 'short',
    crown: 'smooth',
    coat: 'dress',
    collar: 'bare',
    top: '#c62a30',
    trim: '#f2a42c',
    inner: '#c62a30',
    low: 'skirt',
    lower: '#c62a30',
    skirtLen: 8,
    shoes: '#d8582c',
    capeTrim: '#e6b04a',
    capeIn: '#5a2c34',
    acc: [
      'witchhat:#5a3c2c',
      'witchcape:#221e26',
      'mstaff:#6a4a3a',
      'choker:#221e26',
      'zigzag:#f2a42c',
      'stocking1:#2a242c',
      'legwrap:#f4eee6',
      'boots:#d8582c',
    ],
  },
  basic: { name: 'Тычок посохом', target: 'single', fx: [{ k: 'dmg', m: 0.6 }] },
  skill: {
    name: 'Заклинание, строфа',
    target: 'self',
    text: 'Даёт 1 Напев, всего не больше 3, и ещё 20 энергии.',
    fx: [{ k: 'chant', v: 1 }],
  },
  ult: {
    name: 'Взрыв!',
    target: 'all',
    text: 'Урон 260% всем врагам, сильнее за каждый Напев, снижает любую стойкость. Потом Гроракс лежит без сил 2 следующих хода.',
    fx: [{ k: 'dmg', m: 2.6, tough: 30, anyTough: true, chant: true }, { k: 'collapse' }],
  },
  talent: 'Каждый Напев усиливает Взрыв на 35%, не больше 3 Напевов. После Взрыва Гроракс 2 следующих хода лежит без сил.',
  tech: {
    name: 'Взрыв натощак',
    text: 'Все враги получают огненный урон в 180% атаки Гроракс. Она начинает бой без сил на 1 ход.',
    fx: 'groraxTech',
  },
  contact: [
    { name: 'Прогноз: взрыв', tag: 'threat' },
    { name: 'Назвать чужой меч', tag: 'weird' },
  ],
} satisfies CharDef

/**
 * Only names and texts stand here; the rules act on position. The three bonuses are 'a2', 'a4' and
 * 'a6' there, and the eid entries count from 1, so reordering either list would part the text from
 * its effect. Entries 3 and 5 carry the shared level-up texts. The twelve values under '20' run
 * from 11 to 22, one more for each level, with the 20 of the skill text as the tenth; the chant
 * effect adds energy per level at the same rate.
 */
const traces: TraceDef = {
  growth: { foes: 'silver', shadow: 'asc_scorch', stats: ['own', 'atkP', 'critD'], relics: 'burst' },
  numbers: { skill: { '20': Array.from({ length: 12 }, (_, i) => 11 + i) } },
  eidFx: true,
  bonus: [
    ['Строфа целиком', 'При полном Напеве шанс крита +20%.'],
    ['Лежать с достоинством', 'Пока Гроракс лежит без сил, она получает на 30% меньше урона.'],
    ['Оценка за взрыв', 'Сразив врага абсолютной техникой, возвращает очко навыка, раз за взрыв.'],
  ],
  eid: [
    ['Завтрак мага', 'Каждый Напев восстанавливает ещё 10 энергии.'],
    ['Свет и грохот', 'Абсолютная техника игнорирует 20% защиты.'],
    ['Имя для чужого меча', SKILL_UP],
    ['Вынос на руках', 'После Взрыва Гроракс лежит без сил на 1 ход меньше.'],
    ['Девяносто девять из ста', ULT_UP],
    ['Полная сотня', 'Напев копится до 4.'],
  ],
}

// Runs as the module loads, which is why rules.ts imports it without taking a name from it.
// 'grorax' is the id under which rules, overlay and picture register too.
addHero('crew', 'grorax', kit, traces)
