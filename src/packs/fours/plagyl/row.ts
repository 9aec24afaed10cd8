// Plagyl, fire-eater with a live stream and seven viewers: sets a row alight, and whoever burns takes more of everything.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'

import { tuning } from '../../../core/tuning.ts'
import { addHero } from '../../pack.ts'

/**
 * Defines Plagyl as a playable hero and registers her at import. The two tunable numbers come
 * first because kit reads them while it is being built, and a later change to them does not reach
 * the figures already stored there. The kit holds stats, looks and attacks, while traces holds the
 * growth by level, the bonuses and the eidolons. Both reach the game through addHero at the end.
 * The name in KISS is exported too, for the overlay to find the debuff.
 */
const numbers = tuning({ plagylBurn: 0.75, burnBurst: 0.92 })

/**
 * This string is both the shown name and the identity of the debuff: overlay.ts compares buff
 * names with it, and row.en.ts has it as a key. Renaming it means renaming it there and in the
 * rule texts.
 */
export const KISS = 'Газофе'

/**
 * Using satisfies checks the object against CharDef but keeps its own narrower type. The share of
 * 92% in the ultimate's text is written by hand and has to agree with burnBurst.
 */
const kit = {
  name: 'Плагил',
  rarity: 4,
  elem: 'fire',
  path: 'zebrath',
  energy: 120,
  faction: 'grethax',
  base: { hp: 125, atk: 77, def: 56, spd: 102 },
  look: {
    sex: 'f',
    body: 'f',
    mood: 'smile',
    mouth: 'open',
    skin: '#f0c8a0',
    hair: '#241e26',
    hairHi: '#5a4450',
    tips: '#f04a24',
    tipsFade: true,
    eye: '#f0a428',
    bangs: 'swoop',
    sides: 'flick',
    back: 'twin',
    crown: 'smooth',
    coat: 'crop',
    collar: 'halter',
    top: '#d42c2c',
    trim: '#f4c848',
    inner: '#d42c2c',
    low: 'pants',
    lower: '#f0dcb4',
    shoes: '#d42c2c',
    acc: ['firehoop', 'coins:#f4c848', 'earring:#f4c848', 'knifebelt:#8a2420', 'goldcuff:#f4c848', 'anklegold:#f4c848'],
  },
  basic: { name: 'Нож на бис', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Не повторяйте дома',
    target: 'blast',
    fx: [
      { k: 'dmg', m: 1.2, adj: 0.4 },
      { k: 'dot', type: 'burn', m: numbers.plagylBurn, turns: 2, chance: 1 },
    ],
  },
  ult: {
    name: 'Восьмой, это для тебя',
    target: 'all',
    text: 'Урон 120% всем врагам. Горение на них сразу наносит 92% своего урона и запускает талант.',
    fx: [
      { k: 'dmg', m: 1.2 },
      { k: 'burnBurst', v: numbers.burnBurst },
    ],
  },
  talent:
    'Враг, получивший урон от Горения, с базовым шансом 100% получает Газофе на 3 хода: получаемый урон +7%, складывается до 3 раз.',
  tech: {
    name: 'Разогрев публики',
    text: 'Случайные враги получают 4 удара огненным уроном по 50% атаки Плагил, и каждый удар оставляет Газофе.',
    fx: 'plagylTech',
  },
  contact: [
    { name: 'Позвать в зрители', tag: 'cute' },
    { name: 'Проглотить факел', tag: 'weird' },
  ],
} satisfies CharDef

/** The share of a burn that is set off, by the level of the ultimate; one stack of Gazofe, by that of the talent. */
export const SET_OFF = [0.72, 0.74, 0.76, 0.78, 0.8, 0.82, 0.845, 0.87, 0.895, 0.92, 0.936, 0.952]
/**
 * Twelve levels, like SET_OFF. The tenth entry, 0.07, is the 7% of the talent's text, just as the
 * tenth of SET_OFF is the 92% of the ultimate's. At that level three stacks make 21%, and the
 * fourth from the last eidolon makes 28%.
 */
export const STACK = [0.04, 0.043, 0.046, 0.049, 0.052, 0.055, 0.0588, 0.0625, 0.0663, 0.07, 0.073, 0.076]

/**
 * The keys under numbers repeat a figure exactly as it is printed in the ultimate's and talent's
 * texts. If a text gets a new figure, its key here has to change too, or the table no longer has a
 * figure to stand for.
 */
const traces: TraceDef = {
  growth: { foes: 'scion', shadow: 'asc_scorch', stats: ['own', 'ehr', 'atkP'], relics: 'dot' },
  numbers: { ult: { '92%': SET_OFF }, talent: { '7%': STACK } },
  eidFx: true,
  bonus: [
    ['Горячий реквизит', 'Обычная атака с базовым шансом 80% поджигает цель так же, как навык.'],
    ['Мы в эфире', 'В начале боя ход Плагил продвигается на 25%.'],
    ['Крупным планом', 'Урон горящим врагам +20%.'],
  ],
  eid: [
    ['Глаз не отвести', 'Навык с базовым шансом 100% снижает сопротивление целей эффектам на 10% на 2 хода.'],
    ['Ждём и не гасим', 'Обычная атака и навык усиливают её Горение на цели на 40% атаки, раз за Горение.'],
    ['Лапша в долг', SKILL_UP],
    ['Монетка в шляпу', 'Когда её Горение наносит урон в ход врага, Плагил восстанавливает 2 энергии.'],
    ['Плита пополам', ULT_UP],
    ['Зрителей восемь!', 'Газофе складывается до 4 раз.'],
  ],
}

/**
 * An interface cannot extend a typeof expression directly, so the type needs a name first.
 */
type Numbers = typeof numbers
/**
 * Merges this hero's numbers into the shared Tuning type. As they are taken from the object
 * itself, a number added to the tuning call above is typed without being listed again.
 */
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}

// Comes last because kit and traces are constants and must exist by now. The id is the same one by
// which the combos in pack.ts, the film, the entrance and the picture refer to her.
addHero('fours', 'plagyl', kit, traces)
