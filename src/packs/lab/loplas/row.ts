// Loplas, a scholar who takes notes on everybody's mistakes and then reads them aloud.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'
import { ULT_CURVE } from '../curve.ts'

/**
 * Describes Loplas as data and registers her; the effect kinds named in fx get their behaviour in
 * rules.ts. The skill and its enhanced form share loplasStrike, and enh adds the conclusion and
 * spends an Inspiration. With m at 0.7 the target is struck three times for 2.1 in total, its
 * neighbours twice for 1.4, the next ones once for 0.7. With 25 stacks on the target the
 * conclusion counts 26: 0.4 + 0.08 * 26 = 2.48 on it and 0.4 + 0.04 * 26 = 1.44 on others, before
 * traces, eidolons and peers. The ultimate lists its ATK buff after the burst; keep that order.
 */
const kit = {
  name: 'Лоплас',
  short: 'Лоплас',
  rarity: 5,
  elem: 'ice',
  path: 'nyden',
  energy: 220,
  faction: 'kaiskyn',
  base: { hp: 158, atk: 92, def: 59, spd: 99 },
  look: {
    sex: 'f',
    body: 'tallf',
    mood: 'blank',
    skin: '#faeae4',
    hair: '#a8a4b0',
    hairHi: '#dcd8e4',
    tips: '#9a6ae0',
    tipsFade: true,
    eye: '#8a52d8',
    bangs: 'swept',
    sides: 'long',
    back: 'long',
    crown: 'smooth',
    gloss: true,
    coat: 'offcoat',
    coatLen: 4,
    top: '#1e1a28',
    trim: '#c8b0f0',
    inner: '#f0ecf8',
    low: 'skirt',
    lower: '#e8e2f4',
    skirtLen: 7,
    petti: '#b89ae8',
    shoes: '#221e2c',
    bootsTo: 'calf',
    tailsTo: 'ankle',
    tailsLining: '#b8a0e8',
    acc: [
      'lohat',
      'choker:#1e1a28',
      'tassel:#9a6ae0',
      'locorset',
      'tails:#1e1a28',
      'stockings:#3a3248',
      'lolace',
      'boots:#221e2c',
      'bootcuff:#c8b0f0',
      'garter:#1e1a28',
      'lokeys',
    ],
  },
  basic: { name: 'Пометка на полях', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Смотрите и учитесь',
    target: 'blast',
    text: 'Интерпретация цели +1. Три волны по 70%: в цель, в неё и соседей, затем ещё шире.',
    fx: [{ k: 'loplasStrike', m: 0.7, tough: 5 }],
  },
  enhanced: {
    name: 'У меня есть идея',
    short: 'Идея',
    cut: 'idea',
    target: 'blast',
    text: 'Тратит Вдохновение. Три волны по 80% и вывод: 40% всем врагам, сильнее за каждую Интерпретацию цели. У цели остаётся 1.',
    fx: [{ k: 'loplasStrike', m: 0.8, end: 0.4, tough: 5, enh: true }],
  },
  showEnhanced: true,
  enhSkill: true,
  ult: {
    name: 'Разбор ошибок вслух',
    short: 'Разбор ошибок',
    target: 'all',
    text: 'Переносит наибольшую Интерпретацию на элитного врага. Урон 200% всем врагам, атака +80% на 3 хода, Вдохновение +1, Лоплас ходит сразу.',
    fx: [
      { k: 'redealNotes' },
      { k: 'loplasBurst', m: 2, tough: 20 },
      { k: 'buff', s: 'atkP', v: 0.8, turns: 3, who: 'self', name: 'Разбор ошибок' },
      { k: 'loplasInspire' },
      { k: 'advance', v: 1, who: 'self' },
    ],
  },
  talent:
    'В начале волны один враг получает 25 Интерпретации, до 42. Каждая усиливает вывод на 8% по цели и на 4% по остальным, с двумя героями Пути Ниден вдвое.',
  tech: {
    name: 'Домашняя заготовка',
    text: 'Атака Лоплас повышается на 60% на 2 хода.',
    fx: 'loplasTech',
  },
  contact: [
    { name: 'Указать на ошибку', tag: 'science' },
    { name: 'Молча записывать', tag: 'silent' },
  ],
} satisfies CharDef

/**
 * Order carries meaning here. The three bonus entries are the traces that rules.ts and the card
 * texts call a2, a4 and a6, and the place in eid is the eidolon's number, so a swapped pair would
 * describe the wrong effect. The names under scaled must match effect kinds and their number
 * fields in the kit: end belongs to the strike alone. The texts only describe: with Eidolon 6, one
 * living foe and 10 Answers, rules.ts makes the ultimate's multiplier 2 + 0.1 + 4 = 6.1 at its
 * base value.
 */
const traces = {
  growth: { foes: 'scion', shadow: 'asc_rime', echo: 'echo_doom', stats: [['own', 0.032], 'atkP', 'spd'], relics: 'crit' },
  eidFx: true,
  curves: { ult: ULT_CURVE },
  bonus: [
    [
      'Всё записано',
      'Атаки союзников дают задетым врагам Интерпретацию, а Лоплас 3 энергии за каждого, до 5. При 42 урон усиленного навыка +50%.',
    ],
    [
      'Вопрос сорок второй',
      'После атаки задетый враг с наибольшей Интерпретацией получает ещё 1, от героя Пути Ниден 3. С двумя такими героями крит. урон отряда +80%, а энергия идёт не меньше чем за 3 врагов.',
    ],
    [
      'Ответ прилагается',
      'Каждая новая Интерпретация даёт Ответ, до 99. Каждый Ответ добавляет 1% к множителю абсолютной техники.',
    ],
  ],
  eid: [
    ['Смотри также', 'Вывод учитывает ещё половину наибольшей Интерпретации среди цели и её соседей. У цели остаётся 15.'],
    [
      'Озарение по графику',
      'Бой начинается с Вдохновением, абсолютная техника даёт 2. После усиленного навыка Лоплас ходит на 35% раньше.',
    ],
    ['Красные чернила', SKILL_UP],
    ['Не отставайте, коллеги', 'Скорость героев Пути Ниден +12%.'],
    ['Сноска к сноске', ULT_UP],
    [
      'Вопросов больше нет',
      'Пробивание сопротивлений +20%. Множитель абсолютной техники +400% против одного врага, +250% против двух, +140% против большего числа.',
    ],
  ],
  scaled: { loplasStrike: ['m', 'end'], loplasBurst: ['m'] },
} satisfies TraceDef

// The same id ties her to the hooks, card texts, film and picture that are registered elsewhere
// under 'loplas'.
addHero('lab', 'loplas', kit, traces)
