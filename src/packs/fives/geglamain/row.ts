// Geglamain, the city's best sword, struck off its rolls: at two moons she becomes the blade, and her allies pay for its cuts.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

const kit = {
  name: 'Гегламайн',
  rarity: 5,
  elem: 'ice',
  path: 'shyhax',
  energy: 140,
  faction: 'grethax',
  base: { hp: 164, atk: 82, def: 64, spd: 97 },
  look: {
    sex: 'f',
    body: 'tallf',
    mood: 'flat',
    skin: '#f4e4dc',
    hair: '#1c1c20',
    hairHi: '#4c505c',
    eye: '#a0a8b4',
    bangs: 'eye',
    sides: 'long',
    back: 'short',
    crown: 'neat',
    coat: 'long',
    collar: 'high',
    top: '#eef2f8',
    trim: '#8ab8e8',
    inner: '#26304a',
    lining: '#3a5080',
    low: 'pants',
    lower: '#26304a',
    tuck: true,
    shoes: '#1c2234',
    gloves: '#1c2234',
    acc: ['lunarbodice:#26304a', 'sword:#c8e8ff', 'katana:#26304a', 'earring:#c8e8ff'],
  },
  basic: { name: 'Никто не ударил', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Следов не осталось',
    target: 'single',
    text: 'Урон 200% и 1 Бельтуга.',
    fx: [
      { k: 'dmg', m: 2 },
      { k: 'syzygy', v: 1 },
    ],
  },
  moon: {
    name: 'Луны тоже не было',
    cut: 'moon',
    noSp: true,
    price: '−1 Бельтуга',
    target: 'blast',
    text: 'Сначала меч берёт у союзников здоровье, и атака растёт. Урон 220%, соседям 110%. Тратит 1 Бельтуга вместо очка навыка.',
    fx: [{ k: 'gmDrain' }, { k: 'dmg', m: 2.2, adj: 1.1 }, { k: 'syzygy', v: -1 }],
  },
  ult: {
    name: 'Вычеркнуто',
    target: 'blast',
    text: 'Если Гегламайн уже меч, сначала берёт у союзников здоровье, и атака растёт. Урон 280%, соседям 140%, и 1 Бельтуга.',
    fx: [{ k: 'gmDrain' }, { k: 'dmg', m: 2.8, adj: 1.4 }, { k: 'syzygy', v: 1 }],
  },
  talent:
    'С 2 Бельтуга становится мечом Ольвенар и сразу ходит: шанс крита +50%, обычной атаки нет. Удары меча берут у союзников 4% макс. HP и повышают её атаку, до +180%.',
  tech: {
    name: 'Иней без причины',
    text: 'Замораживает врагов с базовым шансом 100%, даёт 15 энергии и 1 Бельтуга.',
    fx: 'geglamainTech',
  },
  contact: [
    { name: 'Не быть здесь', tag: 'silent' },
    { name: 'Тронуть рукоять', tag: 'threat' },
  ],
} satisfies CharDef

/** The sword's crit rate, by the level of the talent. */
export const SWORD_CRIT = [0.4, 0.41, 0.42, 0.43, 0.44, 0.45, 0.4625, 0.475, 0.4875, 0.5, 0.51, 0.52]

const traces: TraceDef = {
  growth: { foes: 'scion', shadow: 'asc_icicle', stats: ['critD', 'spd', 'hpP'], relics: 'crit' },
  numbers: { talent: { '50%': SWORD_CRIT, '4%': 'fixed' } },
  eidFx: true,
  bonus: [
    ['Не числится', 'В Ольвенар сопротивление эффектам +35%.'],
    ['Ушла раньше', 'После обычного навыка ходит на 10% раньше.'],
    ['Росчерк', 'В Ольвенар урон абсолютной техники +20%.'],
  ],
  eid: [
    ['Первый меч города', 'В Ольвенар крит. урон +25%.'],
    ['Долг ученику', 'Когда Ольвенар кончается, остальные союзники лечатся на 10% своих макс. HP.'],
    ['Пустая строка', SKILL_UP],
    ['Взято без расписки', 'Удар, взявший здоровье союзников, повышает атаку ещё на 30%.'],
    ['Два меча в снегу', ULT_UP],
    ['Забыта как следует', 'Становясь мечом, получает ещё 1 Бельтуга. Предел 4.'],
  ],
}

addHero('fives', 'geglamain', kit, traces)
