// Drefledux, the archivist with nothing filed away, heir of the water court: he spends the party's points on one long blow.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'
import { along, STEEP } from '../curves.ts'

const kit = {
  name: 'Дрефледукс',
  short: 'Дрефле',
  rarity: 5,
  elem: 'imag',
  path: 'shyhax',
  energy: 140,
  faction: 'grethax',
  base: { hp: 131, atk: 95, def: 50, spd: 102 },
  look: {
    sex: 'm',
    body: 'slim',
    jaw: 'v',
    mood: 'calm',
    skin: '#f6e0d2',
    hair: '#1a2028',
    hairHi: '#3a5a66',
    eye: '#5ae0e8',
    bangs: 'parted',
    sides: 'straight',
    back: 'flow',
    crown: 'neat',
    coat: 'robe',
    top: '#f0f6f4',
    trim: '#2a9a8a',
    inner: '#1e5a58',
    belt: '#e0c060',
    sash: '#2a8a80',
    cloud: '#5ac8b8',
    low: 'pants',
    lower: '#1e4a4c',
    tuck: true,
    shoes: '#e8f0ee',
    acc: ['horns:#9ae8ff', 'dxfront:#2a9a8a', 'dxsash:#2a8a80', 'glaive:#5ad0a8', 'jade:#5ac0a0'],
  },
  basic: {
    name: 'Короткая запись',
    target: 'single',
    fx: [{ k: 'drefleduxStrike', m: 1, hits: 2 }],
    text: 'Наносит выбранному врагу 2 удара мнимым уроном, вместе 100% атаки.',
  },
  vrakmor: [
    {
      name: 'Полная строка',
      tier: 1,
      price: '−1 очко навыка',
      target: 'single',
      energy: 30,
      text: 'Наносит выбранному врагу 3 удара мнимым уроном, вместе 240% атаки.',
      fx: [{ k: 'drefleduxStrike', m: 2.4, hits: 3, tough: 20 }],
    },
    {
      name: 'Страница до полей',
      tier: 2,
      price: '−2 очка навыка',
      target: 'blast',
      energy: 35,
      text: 'Наносит цели 5 ударов мнимым уроном, вместе 350% атаки, а её соседям с 4-го удара 100%. С него же копится Рык.',
      fx: [{ k: 'drefleduxStrike', m: 3.5, hits: 5, adj: 1, adjFrom: 4, tough: 30, adjTough: 10, roar: true }],
    },
    {
      name: 'Вся глава вслух',
      tier: 3,
      price: '−3 очка навыка',
      cut: 'leap',
      target: 'blast',
      energy: 40,
      text: 'Наносит цели 7 ударов мнимым уроном, вместе 460% атаки, а её соседям с 4-го удара 160%. С него же копится Рык.',
      fx: [{ k: 'drefleduxStrike', m: 4.6, hits: 7, adj: 1.6, adjFrom: 4, tough: 40, adjTough: 20, roar: true }],
    },
  ],
  skill: {
    name: 'Вракмор',
    target: 'self',
    keepTurn: true,
    choice: true,
    noSp: true,
    price: 'Очки тратит усиленная атака',
    energy: 0,
    text: 'Усиливает обычную атаку, до 3 раз, и не завершает ход. Каждая ступень стоит Чешую или очко навыка. С 4-го удара копится Рык: крит. урон +12%, до 4 раз.',
    fx: [{ k: 'vrakmor' }],
  },
  ult: {
    name: 'Воды, расступитесь',
    target: 'blast',
    text: 'Три удара, вместе 300% атаки, соседям 140%. Даёт 2 Чешуи.',
    fx: [
      { k: 'drefleduxStrike', m: 3, hits: 3, adj: 1.4, tough: 20, adjTough: 20 },
      { k: 'scales', v: 2 },
    ],
  },
  talent:
    'Каждый удар разгоняет Сердце: урон +10% до конца хода, до 6 раз. Чешуя, не больше 3, платит за усиленную атаку раньше очков навыка.',
  tech: {
    name: 'Прилив не по графику',
    text: 'Все враги получают мнимый урон в 120% атаки Дрефледукс, а он 1 Чешую.',
    fx: 'drefleduxTech',
  },
  contact: [
    { name: 'Зачитать летопись', tag: 'science' },
    { name: 'Не прятать рога', tag: 'threat' },
  ],
} satisfies CharDef

const traces: TraceDef = {
  growth: { foes: 'scion', shadow: 'asc_puppetry', stats: ['own', 'critR', 'hpP'], relics: 'crit' },
  numbers: { skill: { '12%': along(STEEP, 0.12) } },
  eidFx: true,
  scaled: { drefleduxStrike: ['m', 'adj'] },
  bonus: [
    ['Открыто на закладке', 'В начале боя восстанавливает 15 энергии.'],
    ['Проточная вода', 'Шанс заморозить Дрефледукс ниже на 35%.'],
    ['Знакомый почерк', 'Крит. урон по врагам, уязвимым к мнимому урону, +24%.'],
  ],
  eid: [
    ['Без сокращений', 'Каждый удар разгоняет Сердце дважды, предел 8.'],
    ['Наследство по описи', 'Абсолютная техника даёт ещё 1 Чешую.'],
    ['Чужие чернила', SKILL_UP],
    ['Эхо под сводом', 'Рык держится до конца следующего хода.'],
    ['Имя на обложке', ULT_UP],
    [
      'В соавторстве',
      'Абсолютная техника другого союзника даёт следующей усиленной атаке за 3 очка 15% пробивания сопротивлений, до 3 раз.',
    ],
  ],
}

addHero('fives', 'drefledux', kit, traces)
