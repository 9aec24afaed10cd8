// Trikeshal, captain of the guards: a wall that shields everybody and falls only the second time.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

const kit = {
  name: 'Трикешал',
  fullName: 'Трикешал Тиже',
  rarity: 5,
  elem: 'ice',
  path: 'glaiqua',
  energy: 120,
  faction: 'mabreska',
  base: { hp: 168, atk: 65, def: 90, spd: 94 },
  look: {
    sex: 'm',
    body: 'tall',
    mood: 'gentle',
    skin: '#ecc8ae',
    hair: '#6a4a34',
    hairHi: '#9a7454',
    eye: '#8ab4d0',
    bangs: 'center',
    sides: 'temple',
    back: 'short',
    crown: 'messy',
    coat: 'long',
    collar: 'fur',
    top: '#2d5bd3',
    trim: '#f4f6fa',
    inner: '#dfe6f2',
    coatLen: 24,
    low: 'pants',
    lower: '#24386e',
    shoes: '#2a2a38',
    gloves: '#3a3a48',
    acc: ['stubble:#c8d0d8', 'bigbelt:#dcb048', 'bootplate:#c8d4e4'],
  },
  basic: { name: 'Подвинься, пожалуйста', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Холодный компресс',
    target: 'single',
    fx: [
      { k: 'dmg', m: 2 },
      { k: 'freeze', chance: 0.65 },
      { k: 'shield', m: 0.24, flat: 14, turns: 2, who: 'self' },
    ],
  },
  ult: {
    name: 'Шапки, шарфы, стена',
    target: 'allies',
    support: true,
    fx: [{ k: 'shield', m: 0.28, flat: 18, turns: 3, who: 'allies' }],
  },
  talent: 'Один раз за бой, получив смертельный удар, Трикешал остаётся на ногах с 50% здоровья и без ослаблений.',
  tech: { name: 'Закалка', text: 'Все союзники получают щит в 24% защиты +30 на 2 хода.', fx: 'shieldAll' },
  contact: [
    { name: 'Надеть на врага шапку', tag: 'kind' },
    { name: 'Спеть колыбельную', tag: 'sing' },
  ],
} satisfies CharDef

const traces: TraceDef = {
  growth: { foes: 'silver', shadow: 'asc_rime', stats: ['defP', 'res', 'ehr'], relics: 'shield' },
  numbers: { talent: { '50%': 'blows' } },
  eidFx: true,
  bonus: [
    ['Стену видно издалека', 'Враги атакуют Трикешал втрое чаще.'],
    ['Вдох, выдох, щит', 'Устояв благодаря таланту, восстанавливает всю энергию.'],
    ['Тёплая подкладка', 'Атака повышается на 35% защиты.'],
  ],
  eid: [
    ['Снег за воротник', 'Базовый шанс заморозки навыка +35%.'],
    ['Капель', 'Замороженные им враги, оттаяв, замедлены на 20% на 1 ход.'],
    ['Колыбельная на посту', SKILL_UP],
    ['Шапки застёгнуты', 'Сопротивление эффектам всех союзников +20%.'],
    ['Записка горшку', ULT_UP],
    ['Цветок жив', 'Талант восстанавливает здоровье полностью, и Трикешал ходит сразу.'],
  ],
}

addHero('crew', 'trikeshal', kit, traces)
