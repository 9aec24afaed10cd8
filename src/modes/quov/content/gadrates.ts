// Blessings of Gadrates: healing that spreads, and healing that strikes.
import { blessings } from './cards.ts'

blessings('gadrates', [
  {
    id: 'first_aid_kit',
    rar: 1,
    name: 'Аптечка у двери',
    text: 'В конце своего хода герой лечится на 3% макс. HP.',
    fx: [{ on: 'turnEnd', do: 'heal', m: [0.03, 0.05] }],
  },
  {
    id: 'tea_for_all',
    rar: 1,
    name: 'Чай на всех',
    text: 'Победа над врагом лечит отряд на 8% макс. HP.',
    fx: [{ on: 'kill', do: 'heal', who: 'allies', m: [0.08, 0.12] }],
  },
  {
    id: 'warm_palms',
    rar: 1,
    name: 'Тёплые ладони',
    text: 'Герои лечат сильнее на 15%.',
    fx: [{ on: 'stat', s: 'healP', v: [0.15, 0.22] }],
  },
  {
    id: 'big_supper',
    rar: 1,
    name: 'Плотный ужин',
    text: 'Макс. HP отряда +10%.',
    fx: [{ on: 'spec', s: 'hpP', v: [0.1, 0.15] }],
  },
  {
    id: 'blow_on_it',
    rar: 1,
    name: 'Подуть на ссадину',
    text: 'Получив удар, герой лечится на 4% макс. HP.',
    fx: [{ on: 'hurt', do: 'heal', m: [0.04, 0.06] }],
  },
  {
    id: 'drop_on_the_rim',
    rar: 2,
    name: 'Капля на краю',
    text: 'Лечение от героев копит росу: 60% вылеченного, до 200% макс. HP. Своей атакой вылеченный выплёскивает её в цель, сильнее на 20%.',
    fx: [
      { on: 'heal', do: 'dewCharge', m: [0.6, 0.8] },
      { on: 'act', do: 'dew', bonus: [0.2, 0.5] },
    ],
  },
  {
    id: 'pass_it_on',
    rar: 2,
    name: 'Передай соседу',
    text: 'Лечение от героя достаётся и остальным союзникам: 25% вылеченного.',
    fx: [{ on: 'heal', do: 'splash', m: [0.25, 0.4] }],
  },
  {
    id: 'hand_on_shoulder',
    rar: 2,
    name: 'Рука на плече',
    text: 'Вылечив союзника, герой и сам союзник получают +25% атаки на 2 хода.',
    fx: [{ on: 'healGive', do: 'buffPair', s: 'atkP', v: [0.25, 0.35], turns: 2 }],
  },
  {
    id: 'healthy_heart',
    rar: 2,
    name: 'Здоровое сердце',
    text: 'После атаки герой бьёт главную цель ещё раз. Сила удара: 16% его HP.',
    fx: [{ on: 'act', do: 'hpDmg', m: [0.16, 0.24] }],
  },
  {
    id: 'not_today',
    rar: 3,
    name: 'Не сегодня',
    text: 'Раз за бой герой, который должен пасть, остаётся на ногах с 40% макс. HP.',
    fx: [{ on: 'lethal', hp: [0.4, 0.65] }],
  },
  {
    id: 'roll_call',
    rar: 3,
    name: 'Перекличка',
    text: 'Пробитие врага лечит отряд на 10% макс. HP и даёт ему +15% урона на 2 хода.',
    fx: [{ on: 'break', do: 'healAllBuff', m: [0.1, 0.15], s: 'dmgP', v: [0.15, 0.22], turns: 2 }],
  },
  {
    id: 'nobody_on_the_road',
    rar: 3,
    name: 'Никого на обочине',
    text: 'Когда HP героя впервые за бой падает ниже половины, отряд лечится на 18% макс. HP.',
    fx: [{ on: 'low', do: 'heal', who: 'allies', m: [0.18, 0.27] }],
  },
])
