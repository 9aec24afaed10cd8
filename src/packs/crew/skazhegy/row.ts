// Skazhegy, who carries the swords of the fallen: spends his health and strikes by how much of it he could have.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

const kit = {
  name: 'Скажеги',
  rarity: 5,
  elem: 'wind',
  path: 'shyhax',
  energy: 130,
  faction: 'shozham',
  base: { hp: 174, atk: 76, def: 64, spd: 97 },
  look: {
    sex: 'm',
    body: 'tall',
    jaw: 'v',
    mood: 'stern',
    skin: '#ecd4c6',
    hair: '#5a5c66',
    hairHi: '#9a9ca8',
    eye: '#e0a030',
    bangs: 'center',
    sides: 'long',
    back: 'long',
    crown: 'messy',
    coat: 'long',
    collar: 'v',
    top: '#24222a',
    trim: '#b82c34',
    inner: '#3a363e',
    coatLen: 30,
    low: 'pants',
    lower: '#2a2830',
    shoes: '#1e1c22',
    gloves: '#1e1c22',
    acc: ['greatsword:#46424e', 'ropecoil:#b82c34', 'tassel:#b82c34', 'bandage'],
  },
  basic: { name: 'Безымянный клинок', target: 'single', fx: [{ k: 'dmg', m: 0.5, hpM: 0.25 }] },
  skill: {
    name: 'Поле мечей',
    target: 'self',
    keepTurn: true,
    text: 'Тратит 30% макс. HP и входит в Адский пейзаж на этот ход и ещё 3: урон +40%, обычная атака усилена, навык недоступен. Ход не заканчивается.',
    fx: [
      { k: 'hpCost', v: 0.3 },
      { k: 'hell', turns: 3 },
    ],
  },
  ult: {
    name: 'Приговор самому себе',
    target: 'blast',
    text: 'Здоровье становится равным половине. Урон 40% от атаки, 100% от макс. HP и 100% от потерянных HP, соседним целям 50% и 50%.',
    fx: [{ k: 'sentence' }, { k: 'dmg', m: 0.4, hpM: 1, tallyM: 1, adjHp: 0.5, adjTally: 0.5 }, { k: 'tallyReset' }],
  },
  enhanced: {
    name: 'Лес рукоятей',
    target: 'blast',
    text: 'Тратит 10% макс. HP. Урон 40% от атаки и 90% от макс. HP, соседним целям 16% и 36%.',
    fx: [
      { k: 'hpCost', v: 0.1 },
      { k: 'dmg', m: 0.4, hpM: 0.9, adj: 0.16, adjHp: 0.36, tough: 20 },
    ],
  },
  showEnhanced: true,
  talent:
    'Каждая потеря HP даёт заряд, а удар по щиту нет. При 5 зарядах Скажеги бьёт всех врагов: 44% от атаки и 110% от макс. HP, и восстанавливает 25% макс. HP и 10 энергии.',
  tech: {
    name: 'Чужой меч',
    text: 'Скажеги теряет 20% макс. HP и наносит всем врагам ветряной урон в 40% своих макс. HP.',
    fx: 'skazhegyTech',
  },
  contact: [
    { name: 'Спросить имя меча', tag: 'weird' },
    { name: 'Положить руку на рукоять', tag: 'threat' },
  ],
} satisfies CharDef

const traces: TraceDef = {
  growth: { foes: 'legion', shadow: 'asc_celestial', stats: ['hpP', 'critR', 'res'], relics: 'hp' },
  numbers: { skill: { '40%': 'help' }, talent: { '25%': 'fixed' } },
  eidFx: true,
  bonus: [
    ['Неглубокий порез', 'При здоровье не больше половины получаемое лечение +20%.'],
    ['Имя на рукояти', 'Усиленная атака по пробитому врагу восстанавливает 5% макс. HP.'],
    ['Общий долг', 'Урон Дара Пидразем +20%.'],
  ],
  eid: [
    ['Трещина светится', 'Урон абсолютной техники +25%.'],
    ['Сотый меч', 'В Адском пейзаже шанс крита +15%.'],
    ['Место в поле', SKILL_UP],
    ['Красная кисть', 'После Дара Пидразем получает на 20% меньше урона 2 хода.'],
    ['Не продаётся', ULT_UP],
    ['Свой меч', 'Дару Пидразем хватает 4 зарядов, и он сильнее на 50% макс. HP.'],
  ],
}

addHero('crew', 'skazhegy', kit, traces)
