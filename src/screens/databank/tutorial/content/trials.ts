// The training trials. Speeds are set so that the hero whom a step names has the turn; a test plays each of them.
import type { TrainingTrial, TrialReward } from './records.ts'

/**
 * Describes the training trials as plain data: each pairs a list of coached steps with the battle
 * setup that makes those steps possible. A step names a command, mostly with the unit that gives
 * it, and the text to show; the setup fixes speeds, energy, health and toughness so that the
 * battle reaches each step in order. In the guard trial speeds of 130, 120, 110 and 100 give heal,
 * shield, enemy blow and answer. Steps and setup therefore have to be edited together. The three
 * reward objects are shared by reference within a group, so code that pays one out must not modify
 * it.
 */
const BASICS_REWARD: TrialReward = { jade: 20, items: { exp1: 3 }, credits: 500 }
/**
 * Seven trials point at this one object, so a new figure here changes the pay of them all; a trial
 * that should pay differently needs an object of its own. Paid once for each trial, the group
 * comes to 210 jade, 21 exp1, 14 aether1 and 5600 credits.
 */
const TACTICS_REWARD: TrialReward = { jade: 30, items: { exp1: 3, aether1: 2 }, credits: 800 }
/**
 * Goes to the four trials of the special group, 160 jade and 4000 credits in total when each pays
 * once. Those trials carry the same badge text as the tactics ones, so the badge can't tell which
 * reward applies; the group and this reference do.
 */
const SPECIAL_REWARD: TrialReward = { jade: 40, items: { exp2: 1, medkit: 2 }, credits: 1000 }

/**
 * Ids must stay unique and stable: lookups take the first match, and saved wins and payments are
 * keyed by id. The order here is the order in which filtered lists come out. Both targetAlly and
 * the number after "ult:" count party places from 0, so reordering a party breaks them: in
 * cleanse, targetAlly 1 is veklaith, and "ult:0" goes with key 1. Starting values serve the texts:
 * energy 80 plus 20 fills the ring in ult, toughness 30 less 10 less 20 reaches 0 in break, and
 * startJoy 1 plus two portraits makes 3 in contact.
 */
export const TRAINING_TRIALS: readonly TrainingTrial[] = [
  {
    id: 'sp',
    group: 'basics',
    title: 'Сначала заработать',
    badge: 'Базовая тренировка',
    summary:
      'В копилке пусто, а Тодрем не терпится что-нибудь поджечь. Заработайте <orange>очко навыка</orange> атакой и потратьте его.',
    art: { kind: 'sp', label: '✧✧✧✧✧' },
    reward: BASICS_REWARD,
    steps: [
      {
        cmd: 'basic',
        u: 'grobrax',
        text: 'Очков навыка нет. Нажмите <orange>Q:</orange> обычная <orange>атака</orange> принесёт одно.',
      },
      {
        cmd: 'skill',
        u: 'hook',
        text: 'Очко есть, ходит Тодрем. Выберите <orange>навык</orange> клавишей <orange>E</orange> и нажмите её ещё раз.',
      },
    ],
    setup: {
      sp: 0,
      party: [
        { id: 'grobrax', spd: 130 },
        { id: 'hook', spd: 120 },
      ],
      enemies: [
        { id: 'reaver', spd: 70, hp: 1.6, weak: ['phys', 'fire'] },
        { id: 'quaine', spd: 65, hp: 0.6 },
      ],
    },
  },
  {
    id: 'ult',
    group: 'basics',
    title: 'Вне расписания',
    badge: 'Базовая тренировка',
    summary:
      'Веклайт не хватает одного удара до полной <orange>энергии.</orange> Доберите её и примените <orange>абсолютную технику</orange> в чужой ход.',
    art: { kind: 'ult', label: '1 – 4' },
    reward: BASICS_REWARD,
    steps: [
      {
        cmd: 'basic',
        u: 'veklaith',
        text: 'Кольцо Веклайт почти полно. <orange>Атака (Q)</orange> добавит недостающие 20 энергии.',
      },
      { cmd: 'ult:0', text: 'Ход чужой, но это не помеха. Нажмите <orange>1</orange> или щёлкните по Веклайт.' },
      { cmd: 'skill', u: 'hook', text: 'Ход Тодрем никуда не делся. Примените <orange>навык (E).</orange>' },
    ],
    setup: {
      party: [
        { id: 'veklaith', spd: 130, energy: 80 },
        { id: 'hook', spd: 120, energy: 0 },
      ],
      enemies: [{ id: 'quaine', spd: 70, hp: 2.6, tough: 60 }],
    },
  },
  {
    id: 'break',
    group: 'basics',
    title: 'Сбить с ног',
    badge: 'Базовая тренировка',
    summary:
      'Зверь держится, пока цела его <orange>стойкость.</orange> Снимите её подходящими стихиями и ударьте, пока он не встал.',
    art: { kind: 'break_hit' },
    reward: BASICS_REWARD,
    steps: [
      {
        cmd: 'basic',
        u: 'veklaith',
        text: 'Над зверем значок ветра. <orange>Атака (Q)</orange> Веклайт снимет 10 стойкости из 30.',
      },
      {
        cmd: 'skill',
        u: 'grobrax',
        text: 'Физический урон тоже подходит. <orange>Навык (E)</orange> снимет остальные 20: это <orange>пробитие.</orange>',
      },
      {
        cmd: 'skill',
        u: 'hook',
        text: 'Зверь пробит, и урон по нему выше, даже огненный. Примените <orange>навык (E).</orange>',
      },
    ],
    setup: {
      party: [
        { id: 'veklaith', spd: 130 },
        { id: 'grobrax', spd: 120 },
        { id: 'hook', spd: 110 },
      ],
      enemies: [{ id: 'trampler', spd: 80, tough: 30 }],
    },
  },
  {
    id: 'guard',
    group: 'basics',
    title: 'Бинт и зонтик',
    badge: 'Базовая тренировка',
    summary:
      'Веклайт едва стоит. <orange>Вылечите</orange> его, закройте <orange>щитом,</orange> и пусть он сам объяснит врагам, как они неправы.',
    art: { kind: 'heal' },
    reward: BASICS_REWARD,
    steps: [
      {
        cmd: 'skill',
        u: 'vaiho',
        targetAlly: 0,
        text: 'Нажмите <orange>E,</orange> стрелками выберите <orange>Веклайт</orange> и подтвердите: Вайхо его вылечит.',
      },
      {
        cmd: 'skill',
        u: 'dashas',
        targetAlly: 0,
        text: 'Жнец уже целится. Закройте Веклайт <orange>щитом:</orange> это <orange>навык (E)</orange> Дашас.',
      },
      { cmd: 'skill', u: 'veklaith', text: 'Щит принял удар, здоровье цело. Ответьте <orange>навыком (E).</orange>' },
    ],
    setup: {
      party: [
        { id: 'veklaith', spd: 100, hpPct: 0.25 },
        { id: 'vaiho', spd: 130 },
        { id: 'dashas', spd: 120 },
      ],
      enemies: [{ id: 'reaver', spd: 110, hp: 2, weak: ['wind', 'phys', 'ice'], startCharge: 0 }],
    },
  },
  {
    id: 'av_shift',
    group: 'tactics',
    title: 'Только после вас',
    badge: 'Продвинутая тренировка',
    summary: 'Вегикс сегодня в самом хвосте <orange>очереди.</orange> Один приказ Габеску, и она окажется первой.',
    art: { kind: 'av_shift' },
    reward: TACTICS_REWARD,
    steps: [
      {
        cmd: 'skill',
        u: 'gabesku',
        targetAlly: 1,
        text: 'Вегикс ходит последней. <orange>Навык (E)</orange> Габеску <orange>продвинет</orange> её на 100%.',
      },
      { cmd: 'skill', u: 'vegyx', text: 'Вегикс обошла врагов и получила усиление. Примените <orange>навык (E).</orange>' },
    ],
    setup: {
      party: [
        { id: 'gabesku', spd: 130 },
        { id: 'vegyx', spd: 70 },
      ],
      enemies: [
        { id: 'reaver', spd: 100, hp: 1.5 },
        { id: 'quaine', spd: 95, hp: 0.8 },
      ],
    },
  },
  {
    id: 'interrupt',
    group: 'tactics',
    title: 'Салюта не будет',
    badge: 'Продвинутая тренировка',
    summary: 'Пушкарь уже зарядил. У вас два хода, чтобы <orange>пробить</orange> его и сорвать <orange>подготовку.</orange>',
    art: { kind: 'interrupt' },
    reward: TACTICS_REWARD,
    steps: [
      { cmd: 'basic', u: 'lablun', text: 'Пушка заряжена! Мнимая <orange>атака (Q)</orange> Лаблун снимет 10 стойкости из 30.' },
      {
        cmd: 'skill',
        u: 'grobrax',
        text: 'Следом ходит пушкарь. <orange>Навык (E)</orange> пробьёт его, и залп <orange>сорвётся.</orange>',
      },
    ],
    setup: {
      party: [
        { id: 'lablun', spd: 130 },
        { id: 'grobrax', spd: 120 },
      ],
      enemies: [{ id: 'cannoneer', spd: 100, hp: 0.45, tough: 30, startCharge: 2 }],
    },
  },
  {
    id: 'break_cc',
    group: 'tactics',
    title: 'Подождёт',
    badge: 'Продвинутая тренировка',
    summary:
      'Мнимое и квантовое <orange>пробитие</orange> отодвигают врага дальше прочих. Сделайте так, чтобы до врагов не дошла очередь.',
    art: { kind: 'break_cc' },
    reward: TACTICS_REWARD,
    steps: [
      {
        cmd: 'basic',
        u: 'lablun',
        text: '<orange>Атака (Q)</orange> по жнецу: пробитие наложит <orange>Заточение.</orange> Следите за очередью.',
      },
      {
        cmd: 'skill',
        u: 'vegyx',
        text: 'Стрелками выберите осколыша. <orange>Навык (E)</orange> Вегикс пробьёт и <orange>запутает</orange> его.',
      },
    ],
    setup: {
      party: [
        { id: 'lablun', spd: 130 },
        { id: 'vegyx', spd: 120 },
      ],
      enemies: [
        { id: 'reaver', spd: 105, hp: 1.6, tough: 10, weak: ['imag', 'phys'] },
        { id: 'quaine', spd: 100, hp: 1.3 },
      ],
    },
  },
  {
    id: 'dispel',
    group: 'tactics',
    title: 'Изъятие по описи',
    badge: 'Продвинутая тренировка',
    summary: 'Рядовой укрылся за тройной защитой. <orange>Снимите усиление,</orange> прежде чем тратить силы.',
    art: { kind: 'dispel' },
    reward: TACTICS_REWARD,
    steps: [
      {
        cmd: 'skill',
        u: 'drahubrem',
        text: 'Защита врага утроена. <orange>Навык (E)</orange> Драхубрем <orange>снимет</orange> это усиление.',
      },
      { cmd: 'skill', u: 'veklaith', text: 'Усиление изъято. Теперь <orange>навык (E)</orange> Веклайт ударит в полную силу.' },
    ],
    setup: {
      party: [
        { id: 'drahubrem', spd: 130 },
        { id: 'veklaith', spd: 120 },
      ],
      enemies: [
        {
          id: 'soldier',
          spd: 80,
          hp: 1.5,
          tough: 50,
          weak: ['ice', 'wind'],
          startBuff: { s: 'defP', v: 2, turns: 9, name: 'Учебная броня' },
        },
      ],
    },
  },
  {
    id: 'cleanse',
    group: 'tactics',
    title: 'Как рукой сняло',
    badge: 'Продвинутая тренировка',
    summary: 'На Веклайт <orange>ослабление,</orange> и копьё валится из рук. Зибек уверяет, что это лечится чудом.',
    art: { kind: 'cleanse' },
    reward: TACTICS_REWARD,
    steps: [
      {
        cmd: 'skill',
        u: 'zibek',
        targetAlly: 1,
        text: 'Нажмите <orange>E</orange> и стрелками выберите <orange>Веклайт:</orange> навык Зибек снимет <orange>ослабление.</orange>',
      },
      { cmd: 'skill', u: 'veklaith', text: 'Атака вернулась. Проверьте её <orange>навыком (E).</orange>' },
    ],
    setup: {
      party: [
        { id: 'zibek', spd: 130 },
        { id: 'veklaith', spd: 120, hpPct: 0.7, startDebuff: { s: 'atkP', v: -0.6, turns: 9, name: 'Пыль в глазах' } },
      ],
      enemies: [{ id: 'vagrant', spd: 80, hp: 1.3 }],
    },
  },
  {
    id: 'dot',
    group: 'tactics',
    title: 'На медленном огне',
    badge: 'Продвинутая тренировка',
    summary: '<orange>Горение</orange> работает, пока вы отдыхаете. А по горящему врагу Тодрем бьёт дважды.',
    art: { kind: 'dot' },
    reward: TACTICS_REWARD,
    steps: [
      {
        cmd: 'skill',
        u: 'hook',
        text: '<orange>Навык (E)</orange> Тодрем подожжёт врага. <orange>Горение</orange> ранит в начале его хода.',
      },
      { cmd: 'basic', u: 'dashas', text: 'Проведите <orange>атаку (Q)</orange> и посмотрите, с чего начнётся ход врага.' },
      {
        cmd: 'basic',
        u: 'hook',
        text: 'Враг ещё горит. <orange>Атака (Q)</orange> Тодрем вызовет <orange>второй удар.</orange>',
      },
    ],
    setup: {
      party: [
        { id: 'hook', spd: 140, energy: 0 },
        { id: 'dashas', spd: 120 },
      ],
      enemies: [{ id: 'vagrant', spd: 100, hp: 2, tough: 60 }],
    },
  },
  {
    id: 'followup',
    group: 'tactics',
    title: 'Сверх программы',
    badge: 'Продвинутая тренировка',
    summary:
      'Два <orange>таланта,</orange> две <orange>бонус-атаки</orange> и ни одного лишнего хода. Нужно только создать повод.',
    art: { kind: 'followup' },
    reward: TACTICS_REWARD,
    steps: [
      {
        cmd: 'skill',
        u: 'dashas',
        targetAlly: 1,
        text: 'Дайте Кайскин <orange>щит (E).</orange> На удар по нему Дашас <orange>ответит</orange> сама.',
      },
      {
        cmd: 'skill',
        u: 'kaiskyn',
        text: '<orange>Навык (E)</orange> Кайскин опустит здоровье врага ниже половины, и <orange>кукла</orange> добавит.',
      },
    ],
    setup: {
      party: [
        { id: 'dashas', spd: 130 },
        { id: 'kaiskyn', spd: 100 },
      ],
      enemies: [
        { id: 'reaver', spd: 115, hp: 1, tough: 60, weak: ['ice', 'phys'] },
        { id: 'blyhynir', spd: 70, hp: 0.8, tough: 40 },
      ],
    },
  },
  {
    id: 'contact',
    group: 'special',
    title: 'Доброе слово',
    badge: 'Продвинутая тренировка',
    summary:
      'Осколыш зноя не злой, ему просто не хватает внимания. Доведите его <orange>Довольство</orange> до трёх и разойдитесь миром.',
    art: { kind: 'spec_contact', label: 'T' },
    reward: SPECIAL_REWARD,
    steps: [
      {
        cmd: 'contact',
        u: 'dashas',
        text: 'Нажмите <orange>T</orange> и выберите <orange>«Сделать портрет».</orange> Осколыши любят милое.',
      },
      {
        cmd: 'contact',
        u: 'dashas',
        text: '<orange>Довольство</orange> 2 из 3. Ещё один <orange>портрет (T),</orange> и он уйдёт сам.',
      },
    ],
    setup: {
      contact: true,
      party: [
        { id: 'dashas', spd: 200 },
        { id: 'hook', spd: 90 },
      ],
      enemies: [{ id: 'blyhynir', spd: 70, startJoy: 1 }],
    },
  },
  {
    id: 'fusion',
    group: 'special',
    title: 'В четыре руки',
    badge: 'Продвинутая тренировка',
    summary: 'Дашас снимает, Веклайт записывает. Наберите обоим полную энергию и проведите <orange>слияние.</orange>',
    art: { kind: 'spec_fusion', label: 'R' },
    reward: SPECIAL_REWARD,
    steps: [
      {
        cmd: 'basic',
        u: 'dashas',
        text: 'Для слияния нужна полная энергия обоих. Дашас не хватает одной <orange>атаки (Q).</orange>',
      },
      {
        cmd: 'fusion',
        text: 'Оба готовы. Нажмите <orange>R</orange> и выберите <orange>слияние:</orange> оно бьёт по всем врагам.',
      },
    ],
    setup: {
      party: [
        { id: 'dashas', spd: 130, energy: 100 },
        { id: 'veklaith', spd: 120, energy: 100 },
      ],
      enemies: [
        { id: 'vagrant', spd: 80, hp: 0.9 },
        { id: 'blyhynir', spd: 75, hp: 0.6 },
        { id: 'rezuteth', spd: 70, hp: 0.6 },
      ],
    },
  },
  {
    id: 'extra',
    group: 'special',
    title: 'И ещё раз',
    badge: 'Продвинутая тренировка',
    summary:
      'Сразив врага, Вегикс получает <orange>дополнительный ход.</orange> Начните со слабого, и сильному достанется вдвое.',
    art: { kind: 'extra' },
    reward: SPECIAL_REWARD,
    steps: [
      { cmd: 'basic', u: 'vegyx', text: 'Жнец едва держится. Сразите его <orange>атакой (Q).</orange>' },
      {
        cmd: 'skill',
        u: 'vegyx',
        text: '<orange>Дополнительный ход,</orange> и урон выше! Примените <orange>навык (E).</orange>',
      },
    ],
    setup: {
      party: [
        { id: 'vegyx', spd: 130, energy: 0 },
        { id: 'dashas', spd: 110 },
      ],
      enemies: [
        { id: 'reaver', spd: 90, hp: 0.15 },
        { id: 'quaine', spd: 85, hp: 1.4 },
      ],
    },
  },
  {
    id: 'glaiklor',
    group: 'special',
    title: 'Шутки в сторону',
    badge: 'Продвинутая тренировка',
    summary:
      'Копите <orange>Юмор,</orange> поторопите <orange>Плолок</orange> и узнайте, отчего враги не любят, когда Пугригре весело.',
    art: { kind: 'spec_glaiklor' },
    reward: SPECIAL_REWARD,
    steps: [
      { cmd: 'skill', u: 'pugrigre', text: '<orange>Навык (E)</orange> Пугригре принесёт 2 <orange>Юмора.</orange>' },
      {
        cmd: 'ult:0',
        text: 'Нажмите <orange>1:</orange> абсолютная техника даст ещё 4 Юмора и поторопит <orange>Плолок.</orange>',
      },
      { cmd: 'basic', u: 'zibek', text: 'Проведите <orange>атаку (Q).</orange> Следом наступит <orange>Миг Плолок.</orange>' },
      {
        cmd: 'skill',
        u: 'pugrigre',
        text: 'Юмор стал <orange>Настоящим хитом.</orange> Пока он держится, <orange>навык (E)</orange> бьёт сильнее.',
      },
    ],
    setup: {
      party: [
        { id: 'pugrigre', spd: 120, energy: 110 },
        { id: 'zibek', spd: 115, energy: 0 },
      ],
      enemies: [{ id: 'trampler', spd: 70, hp: 1.6, tough: 120 }],
    },
  },
]
