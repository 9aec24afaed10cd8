// Brokefas, who repairs anything and plays lead guitar: shock on three, lightning on the shocked.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

const kit = {
  name: 'Брокефас',
  fullName: 'Брокефас Тиже',
  rarity: 4,
  elem: 'elec',
  path: 'zebrath',
  energy: 100,
  faction: 'mabreska',
  base: { hp: 127, atk: 78, def: 54, spd: 102 },
  look: {
    sex: 'f',
    body: 'f',
    mood: 'sly',
    skin: '#f4d6c2',
    hair: '#f0e8d0',
    hairHi: '#ffffff',
    eye: '#8a5a34',
    tips: '#8a5ad8',
    tipsAt: 36,
    bangs: 'sidepart',
    sides: 'shag',
    back: 'wolf',
    crown: 'messy',
    coat: 'overalls',
    top: '#f2f4fa',
    trim: '#3a6ad8',
    inner: '#3a6ad8',
    strap: '#3a5ab0',
    low: 'pants',
    lower: '#3a5ab0',
    shoes: '#2c2a38',
    acc: ['armband:#8a5ad8', 'earring:#d8b050', 'chainbelt:#2c2a38', 'kneeband:#2c2a38'],
  },
  basic: { name: 'Первый аккорд', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Короткое замыкание',
    target: 'blast',
    fx: [
      { k: 'dmg', m: 1.4, adj: 0.6 },
      { k: 'dot', type: 'shock', m: 0.7, turns: 2, chance: 0.8 },
    ],
  },
  ult: {
    name: 'Припев для задних рядов',
    target: 'all',
    fx: [
      { k: 'dmg', m: 1.8 },
      { k: 'debuff', s: 'elecVuln', v: 0.15, turns: 2, chance: 1, name: 'Резонанс' },
    ],
  },
  talent: 'Атаки Брокефас бьют врагов под действием Шока ещё раз: электрический урон в 72% атаки.',
  tech: {
    name: 'Проверка звука',
    text: 'Все враги получают электрический урон в 80% атаки Брокефас.',
    fx: 'elecAoe',
  },
  contact: [
    { name: 'Соло на гитаре', tag: 'sing' },
    { name: 'Раз, два, раз-два-три', tag: 'weird' },
  ],
} satisfies CharDef

const traces: TraceDef = {
  growth: { foes: 'silver', shadow: 'asc_fulm', stats: ['critR', 'ehr', 'own'], relics: 'dot' },
  eidFx: true,
  bonus: [
    ['Погромче в мониторах', 'Базовый шанс Шока от навыка +20%.'],
    ['Раз, два, раз-два-три', 'В начале боя восстанавливает 15 энергии.'],
    ['На бис', 'Сразив врага, получает атаку +20% на 2 хода.'],
  ],
  eid: [
    ['Отдача', 'Обычная атака задевает одного соседа цели: 60% урона.'],
    ['Лишний усилитель', 'Каждый удар таланта восстанавливает 4 энергии.'],
    ['Подарок под верстаком', SKILL_UP],
    ['Припев помнят все', 'Абсолютная техника с базовым шансом 100% накладывает Шок на врагов, на которых его нет.'],
    ['Старая красная гитара', ULT_UP],
    ['Стена звука', 'Урон врагам под действием Шока +30%.'],
  ],
}

addHero('crew', 'brokefas', kit, traces)
