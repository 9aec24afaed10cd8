// Plugris, who delivers meat by kicking doors: her crits crack any foe, and the weakened she knocks out.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'

import { TUNING } from '../../../core/tuning.ts'
import './numbers.ts'
import { addHero } from '../../pack.ts'

const kit = {
  name: 'Плугрис',
  rarity: 4,
  elem: 'ice',
  path: 'vagren',
  energy: 110,
  faction: 'saihy',
  arcana: 'Сила',
  base: { hp: 116, atk: 86, def: 46, spd: 103 },
  look: {
    sex: 'f',
    body: 'f',
    mood: 'smile',
    skin: '#f6d4b8',
    hair: '#8a2430',
    hairHi: '#c8505a',
    eye: '#3aa060',
    bangs: 'messy',
    sides: 'jaw',
    back: 'short',
    crown: 'spiky',
    coat: 'jacket',
    collar: 'high',
    top: '#f2c430',
    trim: '#2a2830',
    inner: '#2a2830',
    low: 'shorts',
    lower: '#26242c',
    shoes: '#4a3a30',
    bootsTo: 'calf',
    gloves: '#2a2830',
    acc: ['backpack:#c8402e', 'boots', 'kneeband', 'hairclip:#ffd850', 'starbadge:#a86410', 'bandage'],
  },
  basic: { name: 'Откройте, доставка', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: { name: 'Заливное от Зоумен', target: 'blast', fx: [{ k: 'dmg', m: 1.6, adj: 0.6 }] },
  ult: {
    name: 'На девятый этаж!',
    target: 'single',
    text: 'Урон 360%. Обычного врага, у которого осталось не больше 30% HP, отправляет в нокаут.',
    fx: [
      { k: 'dmg', m: 3.6 },
      { k: 'execute', v: TUNING.plugrisExecute },
    ],
  },
  talent:
    'Пробив врага атакой или навыком, ходит ещё раз. Шанс крита повышен на 12%, а её криты вполсилы снижают стойкость и тех врагов, которые не уязвимы ко льду.',
  tech: { name: 'Обед на всех', text: 'Атака всех союзников повышается на 12% на 2 хода.', fx: 'plugrisTech' },
  contact: [
    { name: 'Угостить котлетой', tag: 'kind' },
    { name: 'Выбить дверь', tag: 'threat' },
  ],
} satisfies CharDef

const traces: TraceDef = {
  growth: { foes: 'ancient', shadow: 'asc_rime', stats: ['critR', 'critD', 'breakE'], relics: 'crit' },
  eidFx: true,
  bonus: [
    ['С перцем', 'Навык повышает шанс крита Плугрис на 10% на 2 хода.'],
    ['Доедать до конца', 'Нокаут настигает врагов, у которых осталось не больше 40% HP.'],
    ['Аппетит пришёл', 'Пробив врага, который после этого устоял, повышает свою атаку на 20% на 2 хода.'],
  ],
  eid: [
    ['И гарнир', 'Навык наносит соседним целям на 50% больше урона.'],
    ['Отбивная', 'Абсолютная техника игнорирует 25% защиты.'],
    ['Лифт не работает', SKILL_UP],
    ['Любая дверь', 'Криты снижают стойкость любого врага в полную силу.'],
    ['Ещё горячее', ULT_UP],
    ['Добавка', 'Сразив врага абсолютной техникой, восстанавливает половину энергии.'],
  ],
}

addHero('saihy', 'plugris', kit, traces)
