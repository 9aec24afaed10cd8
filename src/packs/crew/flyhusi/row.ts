// Flyhusi, the voice and the threads of Shozham: shock on everybody, then all of it at once.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

/**
 * Describes the hero as data and registers it; no battle logic runs here. Effects are named by
 * strings that the rules resolve: `detonate` with `v` choosing its share, and `flyhusiTech` for
 * the technique. The talent is only a sentence, because its behaviour lives in the rules as a
 * reaction to an ally's attack. Multipliers in `fx` are fractions of what the texts give as
 * percentages, so 1.5 and `adj: 0.6` stand beside 150% and 60%, and the two have to be changed
 * together. `satisfies` checks the shape against `CharDef` while keeping the narrower literal
 * types.
 */
const kit = {
  name: 'Флихуси',
  rarity: 5,
  elem: 'elec',
  path: 'zebrath',
  energy: 120,
  faction: 'shozham',
  base: { hp: 143, atk: 87, def: 60, spd: 100 },
  look: {
    sex: 'f',
    body: 'tallf',
    mood: 'sly',
    skin: '#f6ded6',
    hair: '#c8b494',
    hairHi: '#eedcc0',
    eye: '#8a4ac0',
    bangs: 'sweep',
    sides: 'wave',
    back: 'wave',
    crown: 'wavy',
    gloss: true,
    coat: 'offcoat',
    top: '#7a1e3c',
    trim: '#c88ad0',
    inner: '#4a1a3a',
    lining: '#b04a7a',
    low: 'slit',
    lower: '#4a1a3a',
    apron: '#2e1024',
    legs: '#3a2230',
    shoes: '#2c1420',
    acc: ['brooch', 'longglove1:#1e1820', 'garter:#c88ad0', 'veil:#8a4a6a'],
  },
  basic: { name: 'Пиццикато', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Ещё медленнее',
    target: 'blast',
    text: 'Урон 150%, соседним целям 60%. Периодический урон на целях сразу срабатывает на 75%.',
    fx: [
      { k: 'dmg', m: 1.5, adj: 0.6 },
      { k: 'detonate', v: 'skill' },
    ],
  },
  ult: {
    name: 'Занавес падает',
    target: 'all',
    text: 'Урон 150% всем врагам и с базовым шансом 100% Шок 90% на 2 хода. Периодический урон сразу срабатывает на 100%.',
    fx: [
      { k: 'dmg', m: 1.5 },
      { k: 'dot', type: 'shock', m: 0.9, turns: 2, chance: 1 },
      { k: 'detonate', v: 'ult' },
    ],
  },
  talent:
    'Раз между своими ходами Флихуси подхватывает обычную атаку союзника: электрический урон в 140% атаки и с базовым шансом 100% Шок на 2 хода, 90% атаки за ход. Это даёт ей 10 энергии.',
  tech: {
    name: 'Увертюра',
    text: 'Все враги получают электрический урон в 50% атаки Флихуси и с базовым шансом 100% Шок.',
    fx: 'flyhusiTech',
  },
  contact: [
    { name: 'Спеть без конца', tag: 'sing' },
    { name: 'Потянуть за нить', tag: 'threat' },
  ],
} satisfies CharDef

/**
 * Order matters in both lists. The rules ask for the three bonuses as `a2`, `a4` and `a6`, and for
 * the ranks by position counted from 1: ranks 1, 2, 4 and 6 have code of their own there, while 3
 * and 5 take the shared level-up texts. Swapping two entries would leave a description beside
 * another entry's effect.
 */
const traces: TraceDef = {
  growth: { foes: 'legion', shadow: 'asc_doom', stats: ['atkP', 'ehr', 'own'], relics: 'dot' },
  eidFx: true,
  bonus: [
    ['Чистая интонация', 'Шанс эффекта +15%.'],
    ['Оборванная фраза', 'Когда падает враг под действием Шока, восстанавливает 5 энергии.'],
    ['Вторая нить', 'Базовый шанс Шока от таланта +30%.'],
  ],
  eid: [
    ['Тема с вариациями', 'Бонус-атака повышает периодический урон по цели на 30% на 2 хода.'],
    ['Партитура на всех', 'Периодический урон всех союзников +25%.'],
    ['Опера без конца', SKILL_UP],
    ['Такт тишины', 'Когда её Шок наносит урон в ход врага, Флихуси восстанавливает 2 энергии.'],
    ['Одна перчатка', ULT_UP],
    ['Фермата', 'Шок от таланта сильнее на 50% и держится на 1 ход дольше.'],
  ],
}

// The id has to be the one the rules use in `kit('flyhusi', …)` and `battle.ally('flyhusi')`, or
// the data and the behaviour would not meet.
addHero('crew', 'flyhusi', kit, traces)
