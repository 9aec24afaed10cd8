// Shozhim, who took a summer job in a costume: turns pink once a battle and wraps her friends in cocoons that burst.
import type { Look } from '../../../art/people/look.ts'
import type { AbilityEffect } from '../../../core/content/abilities.ts'
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { tuning } from '../../../core/tuning.ts'
import { addHero } from '../../pack.ts'
import { ALL_EYES } from '../titles.ts'

const numbers = tuning({
  shozhimCocoon: 0.45,
  shozhimCocoonFlat: 60,
  shozhimCocoonTurns: 3,
  shozhimUltCocoon: 0.3,
  shozhimUltFlat: 40,
  shozhimUltTurns: 2,
  shozhimPoseDef: 0.3,
  shozhimPoseTurns: 2,
})

const herself = {
  sex: 'f',
  body: 'petite',
  mood: 'lazy',
  skin: '#f8e2d6',
  hair: '#4a4c58',
  hairHi: '#7c8090',
  eye: '#4a80d0',
  bangs: 'blunt',
  sides: 'jaw',
  back: 'short',
} satisfies Look

const cocoon: AbilityEffect = {
  k: 'shield',
  cocoon: true,
  m: numbers.shozhimCocoon,
  flat: numbers.shozhimCocoonFlat,
  turns: numbers.shozhimCocoonTurns,
}

const kit = {
  name: 'Шожим',
  rarity: 5,
  elem: 'wind',
  path: 'glaiqua',
  energy: 130,
  faction: 'tromito',
  arcana: 'Солнце',
  base: { hp: 165, atk: 63, def: 88, spd: 97 },
  look: {
    ...herself,
    coat: 'hoodie',
    collar: 'hood',
    top: '#9a9eac',
    trim: '#ff8ac8',
    inner: '#e8e8ee',
    low: 'shorts',
    lower: '#343846',
    legs: '#24262e',
    shoes: '#e8e8ee',
    acc: ['sneakers', 'device'],
  },
  pinkLook: {
    ...herself,
    mood: 'pout',
    blush: true,
    hair: '#ff8ac8',
    hairHi: '#ffd0e8',
    sides: 'wave',
    back: 'twinwave',
    crown: 'wavy',
    ahoge: 'curl',
    coat: 'heartcorset',
    collar: 'frill',
    top: '#ff6aa8',
    trim: '#ffd060',
    inner: '#fff4f8',
    low: 'skirt',
    lower: '#ff9ad0',
    petti: '#fff4f8',
    legs: '#fff4f8',
    shoes: '#ff5aa0',
    gloves: '#ffffff',
    cuff: '#ff8ac8',
    acc: ['heartwand:#ff7ab8', 'heartbow', 'puff', 'ruffle3', 'moths'],
  },
  lanternLook: {
    ...herself,
    mood: 'gentle',
    coat: 'hoodcape',
    collar: 'hood',
    top: '#7c808e',
    trim: '#b8bcc8',
    inner: '#e8e8ee',
    lining: '#4a4c58',
    low: 'long',
    lower: '#565a68',
    shoes: '#343846',
    acc: ['lantern'],
  },
  basic: { name: 'Отстаньте, пожалуйста', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Ладно, превращаюсь',
    target: 'self',
    keepTurn: true,
    text: 'До конца боя она Розовая Защитница. Получает кокон: щит в 45% защиты +60 на 3 хода. Ход не заканчивается.',
    fx: [{ k: 'shozhimTransform' }, cocoon],
  },
  pskill: {
    name: 'Объятие по инструкции',
    cut: 'pink',
    target: 'ally',
    text: 'Союзник получает кокон: щит в 45% защиты +60 на 3 хода.',
    fx: [cocoon],
  },
  ult: {
    name: 'Обязательная речь о любви',
    target: 'allies',
    text: 'Превращается и даёт всем коконы: щит в 30% защиты +40 на 2 хода. Провокация и защита +30% на 2 хода.',
    fx: [
      { k: 'shozhimTransform' },
      { ...cocoon, m: numbers.shozhimUltCocoon, flat: numbers.shozhimUltFlat, turns: numbers.shozhimUltTurns, who: 'allies' },
      { k: 'taunt', turns: numbers.shozhimPoseTurns },
      { k: 'buff', s: 'defP', v: numbers.shozhimPoseDef, turns: numbers.shozhimPoseTurns, who: 'self', name: ALL_EYES },
    ],
  },
  talent:
    'Зов защитницы: если удар врага оставил союзнику меньше 30% HP, а Шожим ещё не превратилась, она превращается и даёт ему кокон в 45% защиты. Разбитый врагом кокон наносит всем врагам урон в 60% её защиты.',
  tech: {
    name: 'Переодеться заранее',
    text: 'Шожим начинает бой Розовой Защитницей и в коконе.',
    fx: 'shozhimTech',
  },
  contact: [
    { name: 'Прочесть по бумажке', tag: 'kind' },
    { name: 'Устало посмотреть', tag: 'silent' },
  ],
} satisfies CharDef

const traces: TraceDef = {
  growth: { foes: 'artifex', shadow: 'asc_gust', stats: ['defP', 'own', 'hpP'], relics: 'shield' },
  eidFx: true,
  bonus: [
    ['Надбавка за костюм', 'Превращение восстанавливает 30 энергии.'],
    ['Химчистка включена', 'Кокон снимает с союзника 1 ослабление.'],
    ['Сердце вдребезги', 'Разрыв кокона наносит на 30% больше урона.'],
  ],
  eid: [
    ['Второй слой рюшей', 'Коконы прочнее на 20%.'],
    ['Корсет держит удар', 'После превращения Шожим получает на 15% меньше урона.'],
    ['Испытательный срок', SKILL_UP],
    ['Моль своё дело знает', 'Разрыв кокона снижает защиту всех врагов на 15% на 2 хода.'],
    ['Сверхурочное чудо', ULT_UP],
    ['Это можно записать', 'Разрыв кокона наносит ещё на 100% больше урона.'],
  ],
}

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}

addHero('tromito', 'shozhim', kit, traces)
