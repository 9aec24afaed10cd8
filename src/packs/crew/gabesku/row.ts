// Gabesku, commander of Mabreska's guards: one order, and an ally acts at once.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

const kit = {
  name: 'Габеску',
  rarity: 5,
  elem: 'wind',
  path: 'bive',
  energy: 120,
  faction: 'mabreska',
  base: { hp: 146, atk: 72, def: 66, spd: 100 },
  look: {
    sex: 'f',
    body: 'tallf',
    mood: 'cool',
    skin: '#f6dccc',
    hair: '#5c2a22',
    hairHi: '#9a5242',
    eye: '#9a7a40',
    bangs: 'parted',
    sides: 'temple',
    back: 'short',
    crown: 'smooth',
    coat: 'split',
    collar: 'high',
    top: '#f0f3f8',
    trim: '#dcb048',
    inner: '#e0e6f0',
    neck: '#2d5bd3',
    lining: '#2d5bd3',
    edge: '#dcb048',
    coatLow: '#2d5bd3',
    coatLen: 26,
    low: 'pants',
    lower: '#f0f3f8',
    tuck: true,
    shoes: '#24386e',
    gloves: '#f8f8fa',
    acc: ['bun', 'braid', 'medal', 'aiguillette:#dcb048', 'goldstripes:#dcb048', 'bootcuff:#dcb048'],
  },
  basic: {
    name: 'Предупредительный',
    target: 'single',
    fx: [{ k: 'dmg', m: 1 }],
  },
  skill: {
    name: 'Огонь по моей команде',
    target: 'ally',
    noSelf: true,
    fx: [{ k: 'cleanse' }, { k: 'buff', s: 'dmgP', v: 0.5, turns: 1, name: 'Приказ Габеску' }, { k: 'advance', v: 1 }],
  },
  ult: {
    name: 'Многоуважаемый залп',
    target: 'allies',
    support: true,
    fx: [
      { k: 'buff', s: 'atkP', v: 0.4, turns: 2, name: 'Строй', who: 'allies' },
      { k: 'buff', s: 'critD', v: 0.3, turns: 2, name: 'Строй: крит. урон', who: 'allies' },
    ],
  },
  talent: 'Обычная атака Габеску продвигает её следующее действие вперёд на 25%.',
  tech: { name: 'Знамя впереди', text: 'Атака всех союзников повышается на 15% на 2 хода.', fx: 'teamAtk' },
  contact: [
    { name: 'Торжественная речь', tag: 'kind' },
    { name: 'Приказ сдаться', tag: 'threat' },
  ],
} satisfies CharDef

const traces: TraceDef = {
  growth: { foes: 'silver', shadow: 'asc_gust', stats: ['critD', 'spd', 'res'], relics: 'amp' },
  numbers: { talent: { '25%': 'blows' } },
  eidFx: true,
  bonus: [
    ['Прицел по уставу', 'Шанс крита обычной атаки +50%.'],
    ['Сомкнуть ряды', 'Бой начинается с защитой союзников +20% на 2 хода.'],
    ['Знамя Хранительницы', 'Пока Габеску в строю, урон всех союзников +10%.'],
  ],
  eid: [
    ['Приказ краток', 'Навык с шансом 50% возвращает очко навыка.'],
    ['Бегом, достопочтенные', 'Навык повышает скорость союзника на 30% на 1 ход.'],
    ['Фотография в форте', SKILL_UP],
    [
      'Второй залп',
      'Раз между своими ходами бьёт вслед за обычной атакой союзника врага, уязвимого к ветру: 80% атаки. Это даёт ей 5 энергии.',
    ],
    ['Уважаемый сугроб', ULT_UP],
    ['Ворота открыты', 'Прибавка к урону от навыка держится на 1 ход дольше.'],
  ],
}

addHero('crew', 'gabesku', kit, traces)
