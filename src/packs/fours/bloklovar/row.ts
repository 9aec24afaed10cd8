// Bloklovar, smith and finalist of the underground ring: makes a foe bleed, counts to two, and the uppercut does the rest.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

export const WILL_COLOUR = '#ff8a6a'

const kit = {
  name: 'Блокловар',
  rarity: 4,
  elem: 'phys',
  path: 'shyhax',
  energy: 130,
  faction: 'brigevro',
  base: { hp: 146, atk: 75, def: 59, spd: 98 },
  look: {
    sex: 'm',
    body: 'tall',
    mood: 'stern',
    skin: '#e4b48c',
    hair: '#24222a',
    hairHi: '#54505e',
    eye: '#7a4a28',
    bangs: 'none',
    sides: 'temple',
    back: 'short',
    crown: 'spiky',
    coat: 'sleeveless',
    collar: 'v',
    top: '#c05a28',
    trim: '#5a3a26',
    inner: '#e8dcc8',
    low: 'pants',
    lower: '#3c3a44',
    tuck: true,
    shoes: '#3a2a22',
    acc: ['mecharm:#8a8e9a', 'rivet', 'bandage', 'stubble', 'apronw:#6a4228', 'bigbelt:#3a2a22'],
  },
  basic: {
    name: 'Раз — в корпус',
    target: 'single',
    text: 'Урон 100% выбранному врагу, Воля +1.',
    fx: [
      { k: 'dmg', m: 1 },
      { k: 'will', v: 1 },
    ],
  },
  skill: {
    name: 'Два — в челюсть',
    target: 'single',
    text: 'Урон 120%, Воля +1 и с базовым шансом 100% Кровотечение на 3 хода: 24% макс. HP цели за ход (у элиты и боссов меньше), но не больше 338% атаки.',
    fx: [{ k: 'dmg', m: 1.2 }, { k: 'will', v: 1 }, { k: 'bloklovarBleed' }],
  },
  ult: {
    name: 'Считаю до десяти',
    target: 'single',
    text: 'Воля +2. С базовым шансом 100% цель 3 хода получает на 20% больше урона. Затем урон 330%.',
    fx: [{ k: 'will', v: 2 }, { k: 'bloklovarMark' }, { k: 'dmg', m: 3.3 }],
  },
  enhanced: {
    name: 'Серия с паром',
    cut: 'fist',
    target: 'single',
    text: 'Тратит 2 Воли: от 3 до 6 джебов по 20% и апперкот в 80% атаки, от которого сразу срабатывает Кровотечение.',
    fx: [{ k: 'bloklovarFist' }],
  },
  showEnhanced: true,
  talent:
    'Копит Волю: 1 в начале боя, не больше 4. При 2 Воли обычная атака становится серией, и апперкот сразу наносит 85% урона Кровотечения за ход.',
  tech: {
    name: 'Удар до гонга',
    text: 'Случайный враг получает физический урон в 50% атаки Блокловар и с базовым шансом 100% Кровотечение. Даёт 1 Волю.',
    fx: 'bloklovarTech',
  },
  contact: [
    { name: 'Размять кулак', tag: 'threat' },
    { name: 'Отдать свои овощи', tag: 'bribe' },
  ],
} satisfies CharDef

/** The most that bleeding deals, by the level of the skill; the share that the uppercut sets off, by that of the talent. */
export const BLEED_CAP = [1.3, 1.43, 1.56, 1.69, 1.82, 2.015, 2.275, 2.6, 2.99, 3.38, 3.549, 3.718]
export const SET_OFF = [0.68, 0.697, 0.714, 0.731, 0.748, 0.765, 0.7863, 0.8075, 0.8287, 0.85, 0.867, 0.884]

const traces: TraceDef = {
  growth: { foes: 'ancient', shadow: 'asc_spike', stats: ['atkP', 'ehr', 'defP'], relics: 'dot' },
  numbers: {
    enhanced: { '20%': 'blows', '80%': 'blows' },
    skill: { '338%': BLEED_CAP },
    ult: { '20%': 'blows' },
    talent: { '85%': SET_OFF },
  },
  eidFx: true,
  bonus: [
    ['Сбить стойку', 'Навык снимает с цели 1 усиление.'],
    ['Дыши носом', 'Каждая полученная Воля восстанавливает 3 энергии.'],
    ['Сбился со счёта', 'За каждым джебом с шансом 50% следует ещё один.'],
  ],
  eid: [
    ['Большой палец снаружи', 'Урон врагам с Кровотечением +15%.'],
    ['Вижу, где тонко', 'Навык по врагу, уязвимому к физическому урону, даёт ещё 1 Волю.'],
    ['Красная заклёпка', SKILL_UP],
    ['На одном мясе', 'Каждая накопленная Воля повышает атаку на 5%.'],
    ['Пояс финалиста', ULT_UP],
    ['Реванш', 'Апперкот наносит ещё 8% урона Кровотечения за каждый джеб серии.'],
  ],
}

addHero('fours', 'bloklovar', kit, traces)
