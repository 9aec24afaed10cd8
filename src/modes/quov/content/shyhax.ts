// Blessings of Shyhax: whoever stands in the crush grows stronger there.
import { blessings } from './cards.ts'

// Declares the blessings of one set as plain data: each has an id, a rarity from 1 to 3, a Russian
// name and text, and a list of effects that pair a trigger with what it does. In a pair such as n:
// [5, 8] the text quotes the first number, so a change there needs the text changed too. Shares
// are fractions (0.08 reads as 8%), while grit and plain energy are whole points; energyP is a
// share again. Grit goes to the whole party where who is 'allies', and otherwise the text gives it
// to the hero alone. A stored run refers to a blessing by id and loading leaves out unknown ids,
// so renaming one would drop it from saved runs.
blessings('shyhax', [
  {
    id: 'bruise_to_keep',
    rar: 1,
    name: 'Синяк на память',
    text: 'Получив удар, герой получает боевой дух +1.',
    fx: [{ on: 'hurt', do: 'grit', n: [1, 2] }],
  },
  {
    id: 'clenched_teeth',
    rar: 1,
    name: 'Сквозь зубы',
    text: 'Пока HP героя не выше половины, его атака +30%.',
    fx: [{ on: 'stat', s: 'atkP', v: [0.3, 0.45], cond: 'hp50' }],
  },
  {
    id: 'crossed_plaster',
    rar: 1,
    name: 'Пластырь крест-накрест',
    text: 'В конце своего хода герой, у которого меньше 50% HP, лечится на 8% макс. HP.',
    fx: [{ on: 'turnEnd', do: 'lowHeal', below: 0.5, m: [0.08, 0.12] }],
  },
  {
    id: 'thick_skin',
    rar: 1,
    name: 'Толстая кожа',
    text: 'Отряд получает на 6% меньше урона.',
    fx: [{ on: 'stat', s: 'dr', v: [0.06, 0.09] }],
  },
  {
    id: 'who_pushed',
    rar: 1,
    name: 'Кто толкается?',
    text: 'Получив удар, герой получает 5 энергии.',
    fx: [{ on: 'hurt', do: 'energy', v: [5, 8] }],
  },
  {
    id: 'rolled_sleeves',
    rar: 2,
    name: 'Рукава закатаны',
    text: 'Отряд начинает бой с прибавкой боевого духа +5.',
    fx: [{ on: 'start', do: 'grit', who: 'allies', n: [5, 8] }],
  },
  {
    id: 'elbow_to_elbow',
    rar: 2,
    name: 'Локоть к локтю',
    text: 'Удар врага по герою даёт всему отряду боевой дух +1.',
    fx: [{ on: 'hurt', do: 'grit', who: 'allies', n: [1, 2] }],
  },
  {
    id: 'red_line',
    rar: 2,
    name: 'Красная черта',
    text: 'Пока HP героя не выше половины, его шанс крита +25%.',
    fx: [{ on: 'stat', s: 'critR', v: [0.25, 0.35], cond: 'hp50' }],
  },
  {
    id: 'one_more_push',
    rar: 2,
    name: 'Ещё один рывок',
    text: 'Когда HP героя впервые за бой падает ниже половины, он получает боевой дух +8.',
    fx: [{ on: 'low', do: 'grit', n: [8, 12] }],
  },
  {
    id: 'still_standing',
    rar: 3,
    name: 'Я ещё стою',
    text: 'Когда HP героя впервые за бой падает ниже половины, он лечится на 25% макс. HP и получает 50% макс. энергии.',
    fx: [
      { on: 'low', do: 'heal', m: [0.25, 0.35] },
      { on: 'low', do: 'energyP', v: [0.5, 0.8] },
    ],
  },
  {
    id: 'evening_bill',
    rar: 3,
    name: 'Счёт к вечеру',
    text: 'Победа над врагом даёт отряду боевой дух +4.',
    fx: [{ on: 'kill', do: 'grit', who: 'allies', n: [4, 6] }],
  },
  {
    id: 'into_the_crush',
    rar: 3,
    name: 'В самую давку',
    text: 'В начале своего хода герой получает боевой дух +2.',
    fx: [{ on: 'turn', do: 'grit', n: [2, 3] }],
  },
])
