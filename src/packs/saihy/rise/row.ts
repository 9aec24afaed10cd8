// Thutuvrak, a singer who delivers tofu: announces what the foes will do, and lifts the whole party.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

const kit = {
  name: 'Тутуврак',
  rarity: 5,
  elem: 'imag',
  path: 'bive',
  energy: 130,
  faction: 'saihy',
  arcana: 'Влюблённые',
  base: { hp: 146, atk: 69, def: 64, spd: 105 },
  look: {
    sex: 'f',
    body: 'f',
    mood: 'smile',
    blush: true,
    bigEyes: true,
    skin: '#fce2d4',
    hair: '#bc9ce4',
    hairHi: '#e6d4fc',
    eye: '#8a4ad0',
    bangs: 'swept',
    sides: 'wave',
    back: 'short',
    crown: 'wavy',
    coat: 'jacket',
    collar: 'frill',
    top: '#f0609e',
    trim: '#fcf8fa',
    inner: '#fcf8fa',
    low: 'skirt',
    lower: '#fcf8fa',
    petti: '#ffc0dc',
    legs: '#f8e8f2',
    shoes: '#e04a8c',
    gloves: '#fcf8fa',
    acc: ['headset', 'heartbow:#ff5a9a', 'ruffle3', 'earring:#ffd860'],
  },
  basic: { name: 'Проверка микрофона', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Ланукс, свет на него!',
    target: 'single',
    text: 'Анализирует выбранного врага на 3 хода: виден его следующий приём, он получает на 15% больше урона и на 30% быстрее теряет стойкость, а шанс крита по нему выше на 10%.',
    fx: [{ k: 'analyze' }],
  },
  ult: {
    name: 'Поём все вместе!',
    target: 'allies',
    support: true,
    text: 'Анализ всех врагов на 2 хода. Союзники на 2 хода получают урон +24%, скорость +10% и каждый ход лечатся на 6% макс. HP Тутуврак.',
    fx: [
      { k: 'analyze', all: true, turns: 2 },
      { k: 'buff', s: 'dmgP', v: 0.24, turns: 2, who: 'allies', name: 'Хит вечера' },
      { k: 'buff', s: 'spdP', v: 0.1, turns: 2, who: 'allies', name: 'Хит вечера: скорость', quiet: true },
      { k: 'hot', m: 0.06, turns: 2, who: 'allies', name: 'Второе дыхание' },
    ],
  },
  talent:
    'Пробив врага обычной атакой, ходит ещё раз. Перед ударом по всем, заряженным или прицельным ударом врага под Анализом его цели получают на 1 ход щит в 10% своего макс. HP.',
  tech: {
    name: 'Разогрев зала',
    text: 'Все союзники получают 10 энергии, а Тутуврак рассказывает, какие разговоры по душе врагам.',
    fx: 'riseTech',
  },
  contact: [
    { name: 'Спеть на заказ', tag: 'sing' },
    { name: 'Дать автограф', tag: 'cute' },
  ],
} satisfies CharDef

const traces: TraceDef = {
  growth: { foes: 'silver', shadow: 'asc_mirage', stats: ['hpP', 'res', 'spd'], relics: 'amp' },
  numbers: { skill: { '15%': 'help', '30%': 'help', '10%': 'help' }, ult: { '6%': 'help' } },
  eidFx: true,
  bonus: [
    ['Крупный план', 'Враги под Анализом получают ещё на 10% больше урона.'],
    ['Высокая нота', 'Абсолютная техника повышает крит. урон союзников на 15% на 2 хода.'],
    ['Берегите первый ряд', 'Союзники, получившие щит таланта, восстанавливают 5 энергии.'],
  ],
  eid: [
    ['Забытый зонтик', 'Анализ длится на 1 ход дольше.'],
    ['Утренний тофу', 'Обычная атака по врагу под Анализом восстанавливает ещё 10 энергии.'],
    ['Тёмные очки', SKILL_UP],
    ['Зал подпевает', 'Абсолютная техника повышает урон союзников ещё на 10% на 2 хода.'],
    ['Просто Тувра', ULT_UP],
    ['Честная рецензия', 'Навык накладывает Анализ на всех врагов.'],
  ],
}

addHero('saihy', 'rise', kit, traces)
