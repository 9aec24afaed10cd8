// Gladryn, deputy head of an office against caverns: sets off everything that ails her target.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

/**
 * The texts repeat the numbers of the fx lists by hand: m: 1.4 is the 140% of the skill, and v: 2
 * its two enhanced attacks. Numbers of the talent and the technique sit in rules.ts instead, in
 * STANCES and gladrynTech. The order inside fx carries meaning: the skill lists its burst before
 * its own Shock, so in that order the fresh Shock is no part of the burst, while the ultimate
 * lists the change of stance before the burst. With satisfies the object is checked against
 * CharDef and still keeps its exact literal types.
 */
const kit = {
  name: 'Гладрин',
  rarity: 5,
  elem: 'elec',
  path: 'zebrath',
  energy: 120,
  faction: 'vrofetha',
  base: { hp: 142, atk: 86, def: 61, spd: 100 },
  look: {
    sex: 'f',
    body: 'tallf',
    mood: 'flat',
    skin: '#f6e0d6',
    hair: '#2e2a38',
    hairHi: '#5e587a',
    eye: '#7a5ac8',
    streak: '#f28ab4',
    streakSide: 'c',
    bangs: 'blunt',
    sides: 'temple',
    back: 'short',
    crown: 'smooth',
    coat: 'bolero',
    top: '#34509c',
    trim: '#5ad0e0',
    inner: '#f2f4f8',
    neck: '#34509c',
    low: 'skirt',
    lower: '#34509c',
    skirtLen: 14,
    legs: '#2c2a38',
    shoes: '#22202c',
    acc: ['glasses:#20202a', 'bun', 'idbadge:#5ad0e0', 'tie:#f28ab4', 'naginata:#5ad0e0'],
  },
  basic: { name: 'Входящий номер', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Шутка. Смеяться здесь',
    target: 'blast',
    text: 'Урон 140%, соседним целям 60%. Аномалии цели срабатывают, все задетые с базовым шансом 100% получают Шок 60% на 2 хода. Смена стойки, Бормелунта: 2 следующие обычные атаки усилены.',
    fx: [
      { k: 'dmg', m: 1.4, adj: 0.6 },
      { k: 'polarity', m: 1 },
      { k: 'dot', type: 'shock', m: 0.6, turns: 2, chance: 1 },
      { k: 'stance' },
      { k: 'shinra', v: 2 },
    ],
  },
  ult: {
    name: 'Годовой отчёт',
    target: 'all',
    text: 'Урон 170% всем врагам. Смена стойки, аномалии каждой цели срабатывают сильнее.',
    fx: [{ k: 'dmg', m: 1.7 }, { k: 'stance' }, { k: 'polarity', m: 1.6 }],
  },
  enhanced: {
    name: 'Полумесяц со штампом',
    target: 'blast',
    fx: [{ k: 'dmg', m: 1.9, adj: 0.8, tough: 20 }],
  },
  showEnhanced: true,
  talent:
    'В стойке Растущей луны Гладрин наносит на 20% больше электрического урона, в стойке Тёмной луны её Хаос и Полярность сильнее на 40%. Прежняя стойка действует ещё 1 ход после смены.',
  tech: {
    name: 'Ночная смена',
    text: 'На всех врагов ложится Шок на 2 хода: 60% атаки Гладрин за ход.',
    fx: 'gladrynTech',
  },
  contact: [
    { name: 'Рассказать анекдот', tag: 'joke' },
    { name: 'Заполнить бланк', tag: 'science' },
  ],
} satisfies CharDef

/**
 * Names and texts stand here, while the behaviour is in rules.ts, tied to them by position. The
 * three bonus rows answer to 'a2', 'a4' and 'a6' there, and the eid rows to the numbers 1 to 6, so
 * swapping two rows would leave a text describing the wrong rule. Rows 3 and 5 have no branch in
 * rules.ts and take the shared level-up texts.
 */
const traces: TraceDef = {
  growth: { foes: 'core', shadow: 'asc_fulm', stats: ['atkP', 'own', 'spd'], relics: 'dot' },
  scaled: { polarity: ['m'] },
  eidFx: true,
  bonus: [
    [
      'Взаимное согласование',
      'С героем Пути Зебрат или стихии электричества после смены стойки обычная атака с базовым шансом 100% накладывает Шок на 2 хода.',
    ],
    ['Лунная пометка', 'Навык метит врагов на 2 хода: Гладрин наносит им на 20% больше урона.'],
    ['Перерыв на булочку', 'Смена стойки восстанавливает 5 энергии.'],
  ],
  eid: [
    [
      'Ясность в делах',
      'Каждый периодический урон, наложенный на врага союзником или самой Гладрин, даёт Ясность. Ясность отменяет один удар по ней.',
    ],
    ['Приложение к отчёту', 'Полярность навыка сильнее на 50%.'],
    ['Гвоздика на столе', SKILL_UP],
    [
      'Недостатки выявлены',
      'Её периодический урон, навык и абсолютная техника снижают защиту врагов с аномалиями на 15% на 2 хода.',
    ],
    ['Смех в протоколе', ULT_UP],
    ['Сверхурочные', 'Бормелунта усиливает ещё 1 атаку. Пока она действует, атака +15%, урон навыка +20%.'],
  ],
}

// Registration happens as a side effect of importing this module, which is why rules.ts imports it
// without taking a name from it. The id 'gladryn' must stay equal to the one passed to kit there.
addHero('crew', 'gladryn', kit, traces)
