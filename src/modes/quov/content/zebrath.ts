// Blessings of Zebrath: what has cracked goes on cracking.
import { blessings } from './cards.ts'

// Declares blessings that build on damage over time, broken enemies and lowered defence, as data
// with one or two effects each. The text quotes the first number of a pair as a percentage, and a
// multiplier may pass 1: m: [1.3, 1.9] reads as 130%. Stat names such as defDown and dmgDealtDown
// already hold the direction, so their values are positive although they weaken the foe. For
// first_crack the value counts per stack: five stacks of 0.04 come to 20% less defence, and each
// lasts 2 turns. The foeTurn effects name no action, only the strength of the repeat. In
// name_without_letters the Resonance bonus is a single number, not a pair.
blessings('zebrath', [
  {
    id: 'first_crack',
    rar: 1,
    name: 'Первая трещина',
    text: 'Атака снижает защиту целей на 4% на 2 хода, до 5 раз.',
    fx: [{ on: 'act', do: 'foeDebuff', s: 'defDown', v: [0.04, 0.06], stack: 5, turns: 2 }],
  },
  {
    id: 'damp_wall',
    rar: 1,
    name: 'Сырая стена',
    text: 'Периодический урон отряда выше на 30%.',
    fx: [{ on: 'stat', s: 'dotP', v: [0.3, 0.45] }],
  },
  {
    id: 'dripping',
    rar: 1,
    name: 'Капает',
    text: 'Каждый раз, когда срабатывает периодический урон героя, он получает 4 энергии.',
    fx: [{ on: 'dot', do: 'energy', who: 'src', v: [4, 6] }],
  },
  {
    id: 'open_seam',
    rar: 1,
    name: 'Шов разошёлся',
    text: 'Враги получают на 25% больше периодического урона.',
    fx: [{ on: 'foe', s: 'dotVuln', v: [0.25, 0.4] }],
  },
  {
    id: 'warped_door',
    rar: 1,
    name: 'Дверь перекосило',
    text: 'Враги наносят на 6% меньше урона.',
    fx: [{ on: 'foe', s: 'dmgDealtDown', v: [0.06, 0.09] }],
  },
  {
    id: 'pull_the_thread',
    rar: 2,
    name: 'Потянуть за нитку',
    text: 'Атака заставляет один периодический эффект каждой цели сразу нанести 90% своего урона.',
    fx: [{ on: 'act', do: 'dotPop', m: [0.9, 1.3] }],
  },
  {
    id: 'sound_in_the_wall',
    rar: 2,
    name: 'Звук в стене',
    text: 'Периодический урон в начале хода врага повторяется с силой 60%.',
    fx: [{ on: 'foeTurn', m: [0.6, 0.9] }],
  },
  {
    id: 'next_house',
    rar: 2,
    name: 'Соседний дом тоже',
    text: 'Пробитие врага бьёт и его соседей: 130% урона пробития.',
    fx: [{ on: 'break', do: 'spread', m: [1.3, 1.9] }],
  },
  {
    id: 'peeling_paint',
    rar: 2,
    name: 'Краска лезет',
    text: 'Эффект пробития отряда +40%.',
    fx: [{ on: 'stat', s: 'breakE', v: [0.4, 0.6] }],
  },
  {
    id: 'last_nail',
    rar: 3,
    name: 'Последний гвоздь выпал',
    text: 'Атака заставляет один периодический эффект каждой цели сразу нанести 160% своего урона.',
    fx: [{ on: 'act', do: 'dotPop', m: [1.6, 2.3] }],
  },
  {
    id: 'name_without_letters',
    rar: 3,
    name: 'Имя без букв',
    text: 'Открытый резонанс начинает бой полным и сильнее на 40%. Периодический урон отряда выше на 25%.',
    fx: [
      { on: 'start', do: 'resFull', dmg: 0.4 },
      { on: 'stat', s: 'dotP', v: [0.25, 0.45] },
    ],
  },
  {
    id: 'all_the_way_down',
    rar: 3,
    name: 'И так до подвала',
    text: 'Периодический урон в начале хода врага повторяется с силой 120%.',
    fx: [{ on: 'foeTurn', m: [1.2, 1.7] }],
  },
])
