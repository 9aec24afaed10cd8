// Zhiragan, physician of the alchemy commission, centuries old: a heal that bounces on, and one rescue from death.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

const kit = {
  name: 'Жираган',
  rarity: 5,
  elem: 'elec',
  path: 'gadrates',
  energy: 130,
  faction: 'grethax',
  base: { hp: 151, atk: 68, def: 65, spd: 100 },
  look: {
    sex: 'f',
    body: 'small',
    mood: 'pout',
    bigEyes: true,
    skin: '#fae4d8',
    hair: '#24222c',
    hairHi: '#56566e',
    eye: '#3ac0b8',
    bangs: 'blunt',
    sides: 'temple',
    back: 'short',
    crown: 'smooth',
    coat: 'robe',
    top: '#4ab09a',
    trim: '#f4f6f2',
    inner: '#f4f6f2',
    belt: '#e0b84a',
    sash: '#24425a',
    cloud: '#f4f6f2',
    low: 'skirt',
    lower: '#3a9a86',
    hem: '#f4f6f2',
    skirtLen: 9,
    legs: '#26345a',
    shoes: '#e8ecea',
    acc: ['loopplaits:#e0b84a', 'onehorn:#b8d8e8', 'dragontail:#3a78c8', 'jade:#e8c040', 'tassel:#c8303a'],
  },
  basic: { name: 'Профилактика', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Вода, сон и не спорить',
    target: 'ally',
    fx: [{ k: 'heal', m: 0.1, flat: 16, bounce: 2, decay: 0.15 }],
  },
  ult: {
    name: 'Дождь из тыквы',
    target: 'allies',
    fx: [
      { k: 'heal', m: 0.1, flat: 18, who: 'allies' },
      { k: 'invig', turns: 2 },
    ],
  },
  talent:
    'Союзники с Оживлением лечатся при ударе на 5,4% макс. HP Жираган. Один раз за бой спасает павшего союзника и восстанавливает ему 18% своих макс. HP.',
  tech: { name: 'По капле каждому', text: 'Все союзники получают Оживление на 2 хода.', fx: 'invigAll' },
  contact: [
    { name: 'Выписать рецепт', tag: 'science' },
    { name: 'Старшая здесь я', tag: 'threat' },
  ],
} satisfies CharDef

const traces: TraceDef = {
  growth: { foes: 'artifex', shadow: 'asc_fulm', stats: ['hpP', 'defP', 'res'], relics: 'heal' },
  eidFx: true,
  bonus: [
    ['Запас здоровья', 'Лечение сверх меры повышает макс. HP союзника на 10% на 2 хода.'],
    ['Ещё глоток', 'Оживление срабатывает на 1 раз больше.'],
    ['Постельный режим', 'Союзники с Оживлением получают на 10% меньше урона.'],
  ],
  eid: [
    ['Выписаны', 'Союзник, который здоров в конце Оживления, восстанавливает 8 энергии.'],
    ['Слушаться старших', 'После абсолютной техники лечение +15% на 2 хода.'],
    ['Прошение об отставке', SKILL_UP],
    ['Горькое помогает', 'Лечение навыком повышает урон союзника на 10% на 2 хода, не больше 30%.'],
    ['Облако для осмотров', ULT_UP],
    ['Вторая тыква', 'Талант спасает союзников на 1 раз больше.'],
  ],
}

addHero('crew', 'zhiragan', kit, traces)
