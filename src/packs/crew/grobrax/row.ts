// The player's hero on the first Path: a lost baseball bat, wide swings, stronger with every weakness that breaks.
import type { Look } from '../../../art/people/look.ts'
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

/** The male hero. The female one wears the same record with her own fields laid over it. */
export const grobraxLook: Look = {
  sex: 'm',
  body: 'm',
  youth: true,
  mood: 'flat',
  skin: '#f4d8c4',
  hair: '#a8a6ac',
  hairHi: '#d4d2d8',
  eye: '#3a9a8a',
  bangs: 'messy',
  sides: 'short',
  back: 'short',
  crown: 'wild',
  coat: 'jacket',
  collar: 'v',
  top: '#26345c',
  trim: '#e8c040',
  inner: '#f2f2f4',
  low: 'pants',
  lower: '#34343c',
  shoes: '#26242a',
  acc: ['rolled:#3a4a7a', 'piping:#e8c040', 'sashtail:#e8c040', 'sneakers:#e8c040'],
}

const kit = {
  name: 'Гробракс',
  rarity: 5,
  elem: 'phys',
  path: 'shyhax',
  energy: 120,
  faction: 'express',
  base: { hp: 146, atk: 85, def: 62, spd: 100 },
  look: grobraxLook,
  basic: { name: 'Удар битой', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: { name: 'Посторонись', target: 'blast', fx: [{ k: 'dmg', m: 1.5, adj: 0.9 }] },
  ult: { name: 'Груз прибыл', target: 'blast', fx: [{ k: 'dmg', m: 3.8, adj: 2, tough: 30, adjTough: 20 }] },
  talent: 'За каждое пробитие уязвимости врага атака повышается на 20%, не больше двух раз за бой.',
  tech: { name: 'Обход вагонов', text: 'Все союзники восстанавливают 15% макс. HP.', fx: 'healAll' },
  contact: [
    { name: 'Показать бирку', tag: 'weird' },
    { name: 'Молча смотреть', tag: 'silent' },
  ],
} satisfies CharDef

const traces: TraceDef = {
  growth: { foes: 'legion', shadow: 'asc_ecto', stats: ['atkP', 'breakE', 'hpP'], relics: 'crit' },
  shadow: 'shadow_shyhax',
  eidFx: true,
  bonus: [
    ['Без очереди', 'В начале боя восстанавливает 15 энергии.'],
    ['Крепкая упаковка', 'Каждое усиление таланта повышает и защиту на 10%.'],
    ['Не кантовать', 'Навык и абсолютная техника наносят пробитым врагам на 25% больше урона.'],
  ],
  eid: [
    ['Ярлык без имени', 'Сразив врага абсолютной техникой, восстанавливает 10 энергии.'],
    ['Сдано под роспись', 'Пробив уязвимость врага, восстанавливает 5% макс. HP.'],
    ['Верхняя полка', SKILL_UP],
    ['Вес брутто', 'Шанс крита по пробитым врагам +25%.'],
    ['Груз пошёл дальше', ULT_UP],
    ['Адресат найден', 'Усиление таланта приходит и за сражённого врага.'],
  ],
}

addHero('crew', 'grobrax', kit, traces)
