// Blessings of Vagren: foes in ice, and what happens to them there.
import { blessings } from './cards.ts'

// Declares blessings that freeze enemies, reward a freeze or weaken the foes, as data with a
// trigger and an action per effect. The start, low and break triggers share the action freezeAll
// and differ in their chances, while the freeze trigger pays energy, delays a turn or heals and
// strengthens the party. The text quotes the first number of a pair, and the second is the
// stronger one, which for knock_on_ice means fewer attacks: 6 instead of 8. Values under the foe
// trigger carry their sign, so -0.12 lowers a stat by 12%. Some rules stand in the text alone,
// with no field here: that only freezes by ability or Resonance count, and the thaw blow of 20%,
// 10% or 4%.
blessings('vagren', [
  {
    id: 'open_window',
    rar: 1,
    name: 'Открытая форточка',
    text: 'В начале боя каждый враг замерзает с базовым шансом 50%.',
    fx: [{ on: 'start', do: 'freezeAll', chance: [0.5, 0.75] }],
  },
  {
    id: 'knock_on_ice',
    rar: 2,
    name: 'Стук по льду',
    text: 'Каждая 8-я атака по одному врагу замораживает его с базовым шансом 70%.',
    fx: [{ on: 'act', do: 'hitFreeze', n: [8, 6], chance: 0.7 }],
  },
  {
    id: 'cold_hands',
    rar: 1,
    name: 'Холодные руки',
    text: 'Заморозив врага способностью или резонансом, герой получает 12 энергии.',
    fx: [{ on: 'freeze', do: 'energy', who: 'src', v: [12, 18] }],
  },
  {
    id: 'crunch',
    rar: 1,
    name: 'Хруст под каблуком',
    text: 'Навыки и абсолютные наносят замороженным врагам на 35% больше урона.',
    fx: [{ on: 'stat', s: 'vsFrozen', v: [0.35, 0.5] }],
  },
  {
    id: 'thin_ice',
    rar: 1,
    name: 'Тонкий лёд',
    text: 'Сопротивление врагов эффектам ниже на 12%.',
    fx: [{ on: 'foe', s: 'res', v: [-0.12, -0.18] }],
  },
  {
    id: 'crack_at_the_seam',
    rar: 2,
    name: 'Трещина по шву',
    text: 'Атака готовит замороженного врага к Распаду с базовым шансом 100%. Оттаяв, он получает удар силой 20% макс. HP, элита 10%, босс 4%.',
    fx: [{ on: 'act', do: 'dissocFrozen', chance: 1, bonus: [0, 0.5] }],
  },
  {
    id: 'not_your_turn',
    rar: 1,
    name: 'Вас вызовут',
    text: 'Заморозка способностью или резонансом отодвигает ход врага на 25%.',
    fx: [{ on: 'freeze', do: 'delay', v: [0.25, 0.4] }],
  },
  {
    id: 'forecast',
    rar: 2,
    name: 'Прогноз сбылся',
    text: 'Шанс эффектов отряда +40%.',
    fx: [{ on: 'stat', s: 'ehr', v: [0.4, 0.6] }],
  },
  {
    id: 'wait_outside',
    rar: 2,
    name: 'Подождите в коридоре',
    text: 'Когда HP героя впервые за бой падает ниже половины, каждый враг замерзает с базовым шансом 55%.',
    fx: [{ on: 'low', do: 'freezeAll', chance: [0.55, 0.8] }],
  },
  {
    id: 'unscheduled_winter',
    rar: 3,
    name: 'Зима вне расписания',
    text: 'Пробитие врага замораживает каждого врага с базовым шансом 60%.',
    fx: [{ on: 'break', do: 'freezeAll', chance: [0.6, 0.9] }],
  },
  {
    id: 'long_night',
    rar: 3,
    name: 'Ночь длиннее смены',
    text: 'Скорость врагов ниже на 12%.',
    fx: [{ on: 'foe', s: 'spdP', v: [-0.12, -0.18] }],
  },
  {
    id: 'moment_on_ice',
    rar: 3,
    name: 'Минута про запас',
    text: 'Заморозив врага способностью или резонансом, герой лечит отряд на 10% макс. HP и даёт ему +25% урона на 2 хода.',
    fx: [{ on: 'freeze', do: 'healAllBuff', m: [0.1, 0.14], s: 'dmgP', v: [0.25, 0.35], turns: 2 }],
  },
])
