// Baifam, explorer of the fields beyond the wall: a tin of stew, more health than before, and warmth that lasts.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

export const SURVIVAL = 'Реакция выживания'

const kit = {
  name: 'Байфам',
  fullName: 'Байфам Тиже',
  rarity: 4,
  elem: 'quant',
  path: 'gadrates',
  energy: 100,
  faction: 'mabreska',
  base: { hp: 137, atk: 61, def: 58, spd: 101 },
  look: {
    sex: 'f',
    body: 'petite',
    mood: 'flat',
    blush: true,
    skin: '#f8dcc8',
    hair: '#3a2c30',
    hairHi: '#6e5458',
    eye: '#3aa868',
    bangs: 'wisp',
    sides: 'wave',
    back: 'wave',
    crown: 'wavy',
    coat: 'parka',
    collar: 'fur',
    top: '#dc522c',
    trim: '#f4ecdc',
    inner: '#f4ecdc',
    low: 'pants',
    lower: '#3c4460',
    tuck: true,
    shoes: '#6a4a34',
    gloves: '#b4a8e8',
    capFur: '#f4ecdc',
    acc: ['ushanka:#b8402a', 'backpack:#5a6478', 'furcuff:#f4ecdc', 'bootcuff:#f4ecdc', 'ropecoil:#d8c090'],
  },
  basic: {
    name: 'Банкой, не вскрывая',
    target: 'single',
    text: 'Урон выбранному врагу в 50% макс. HP Байфам.',
    fx: [{ k: 'dmg', m: 0, hpM: 0.5 }],
  },
  skill: {
    name: 'Тушёнка тёплая',
    target: 'ally',
    text: 'Лечит союзника на 10% макс. HP Байфам +16 и даёт Реакцию выживания на 2 хода: его макс. HP растёт на 7,5% HP Байфам +40. Героев Путей Шихакс и Глайква враги при этом бьют чаще.',
    fx: [{ k: 'heal', m: 0.1, flat: 16 }, { k: 'survival' }, { k: 'baifamHot' }],
  },
  ult: {
    name: 'Спасаю до шести',
    target: 'allies',
    text: 'Снимает со всех союзников по 1 ослаблению и лечит их на 11% макс. HP Байфам +18.',
    fx: [{ k: 'cleanseAll' }, { k: 'heal', m: 0.11, flat: 18, who: 'allies' }, { k: 'baifamHot', all: true }],
  },
  talent:
    'Навык и абсолютная техника согревают на 2 хода: в начале хода союзник лечится на 3,8% макс. HP Байфам +10, с Реакцией выживания ещё на 4,8%.',
  tech: { name: 'Шоколад по дольке', text: 'Все союзники согреты талантом Байфам на 2 хода.', fx: 'baifamTech' },
  contact: [
    { name: 'Оставить тушёнку', tag: 'kind' },
    { name: 'Режим радиомолчания', tag: 'silent' },
  ],
} satisfies CharDef

/** The share of her health that Survival lends, by the level of the skill. */
export const LENT = [0.05, 0.0525, 0.055, 0.0575, 0.06, 0.0625, 0.0656, 0.0688, 0.0719, 0.075, 0.0775, 0.08]

const traces: TraceDef = {
  growth: { foes: 'silver', shadow: 'asc_abomination', stats: ['hpP', 'res', 'defP'], relics: 'heal' },
  numbers: { skill: { '7.5%': LENT }, talent: { 10: 'fixed' } },
  eidFx: true,
  bonus: [
    ['Слышу вас хорошо', 'Когда союзник с Реакцией выживания получает удар или тратит HP, Байфам восстанавливает 2 энергии.'],
    ['Три пары носков', 'Шанс заморозить Байфам ниже на 35%.'],
    ['Запасной баллон', 'Лечение таланта длится на 1 ход дольше.'],
  ],
  eid: [
    ['Сигнал бедствия принят', 'Лечение союзников, у которых не больше половины здоровья, +20%.'],
    ['Полог застёгнут', 'Реакция выживания отражает 1 ослабление.'],
    ['Край карты', SKILL_UP],
    ['Двойная порция', 'Реакция выживания на 1 ход повышает атаку союзника на 3% макс. HP Байфам.'],
    ['Сияние без зрителей', ULT_UP],
    ['Спасаю и после шести', 'Реакция выживания повышает сопротивление эффектам на 30% на 2 хода.'],
  ],
}

addHero('fours', 'baifam', kit, traces)
