// Quadyk, recruit of the patrol with one good deed in her book: her great sword strikes again where a foe is broken.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

export const DAWN = 'Рыцарская заря'
/** What each extra swing adds to the later ones, and how many count. */
export const DEEDS = { each: 0.025, most: 10 }

const kit = {
  name: 'Квадик',
  rarity: 4,
  elem: 'phys',
  path: 'sasil',
  energy: 120,
  faction: 'grethax',
  base: { hp: 126, atk: 78, def: 55, spd: 102 },
  look: {
    sex: 'f',
    body: 'f',
    mood: 'smile',
    bigEyes: true,
    skin: '#fadcc4',
    hair: '#26222c',
    hairHi: '#5c5468',
    eye: '#9a5c2c',
    bangs: 'parted',
    sides: 'jaw',
    back: 'hightail',
    crown: 'smooth',
    ahoge: true,
    coat: 'tabard',
    top: '#f09030',
    trim: '#fff0d0',
    inner: '#f4ecdc',
    low: 'skirt',
    lower: '#f4ecdc',
    legs: '#4a3a3c',
    shoes: '#c8ccd8',
    gloves: '#8a5a38',
    acc: ['tailbow:#ff8a2a', 'greatsword:#8a8e9c', 'pauldron:#e4e6ee', 'pauldronr:#e4e6ee', 'greaves:#d4d8e2'],
  },
  basic: { name: 'Строго по уставу', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Стойте, я вас спасаю!',
    target: 'single',
    text: 'Урон 200% выбранному врагу. С шансом 33% следует Добавочный взмах в 100% атаки, по пробитому врагу наверняка.',
    fx: [{ k: 'dmg', m: 2 }, { k: 'swordStance' }],
  },
  ult: {
    name: 'Доброе дело номер два',
    target: 'single',
    text: 'Урон 320%, и Квадик сразу ходит. Рыцарская заря на 2 хода: атака +30%, у навыка ещё 2 попытки Добавочного взмаха вполсилы.',
    fx: [
      { k: 'dmg', m: 3.2 },
      { k: 'buff', s: 'atkP', v: 0.3, turns: 2, name: DAWN, who: 'self' },
      { k: 'advance', v: 1, who: 'self' },
    ],
  },
  talent: 'Когда уязвимость любого врага пробита, Квадик бежит на помощь: скорость +20% на 2 хода.',
  tech: { name: 'Патруль прибыл', text: 'Все враги получают физический урон в 80% атаки.', fx: 'quadykTech' },
  contact: [
    { name: 'Перевести через дорогу', tag: 'kind' },
    { name: 'Рассказать о рыцарях', tag: 'cute' },
  ],
} satisfies CharDef

const traces: TraceDef = {
  growth: { foes: 'scion', shadow: 'asc_spike', stats: ['atkP', 'critR', 'spd'], relics: 'crit' },
  numbers: { skill: { '100%': 'blows' }, talent: { '20%': 'help' } },
  eidFx: true,
  bonus: [
    ['Мама велела беречься', 'Пока здоровья не больше половины, враги реже выбирают Квадик.'],
    ['Прошу засчитать', 'Каждый Добавочный взмах усиливает следующие на 2,5%, не больше чем на 25%.'],
    ['Кому ещё помочь?', 'Пока есть пробитый враг, обычная атака и навык продвигают следующий ход на 15%.'],
  ],
  eid: [
    ['Первая запись', 'Навык по пробитому врагу возвращает очко навыка.'],
    ['Наплечники на вырост', 'После Добавочного взмаха Квадик 1 ход получает на 20% меньше урона.'],
    ['Письмо домой', SKILL_UP],
    ['Ведро наготове', 'Эффект пробития +40%.'],
    ['Огненная птица', ULT_UP],
    ['Шестой рыцарь', 'Скорость от таланта складывается до 2 раз. Первая прибавка действует с начала боя.'],
  ],
}

addHero('fours', 'quadyk', kit, traces)
