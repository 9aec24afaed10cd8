// Queblik, seller of rumours and of his own wanted posters: wind shear, and worse lasting damage for everybody hit.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

const kit = {
  name: 'Квеблик',
  rarity: 4,
  elem: 'wind',
  path: 'zebrath',
  energy: 110,
  faction: 'mabreska',
  base: { hp: 131, atk: 88, def: 54, spd: 101 },
  look: {
    sex: 'm',
    body: 'lean',
    jaw: 'v',
    mood: 'sly',
    skin: '#f0d2bc',
    hair: '#2a4aa8',
    hairHi: '#5a7ad8',
    eye: '#8a929e',
    bangs: 'swoop',
    sides: 'feather',
    back: 'nape',
    crown: 'swept',
    coat: 'split',
    collar: 'hood',
    top: '#2c4a90',
    trim: '#e0a83a',
    inner: '#f0e8da',
    lining: '#c83a5a',
    edge: '#e0a83a',
    low: 'pants',
    lower: '#3a3444',
    shoes: '#5a3a28',
    gloves: '#2c2a34',
    acc: ['chestpouch:#3a9a5a', 'vial:#3ac86a', 'tagbelt:#5a3a28', 'earring:#e0b040'],
  },
  basic: { name: 'Пробник', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: { name: 'Распродажа склянок', target: 'bounce', fx: [{ k: 'dmg', m: 0.85, hits: 3 }] },
  ult: {
    name: 'Товар возврату не подлежит',
    target: 'all',
    fx: [
      { k: 'dmg', m: 1.6 },
      { k: 'debuff', s: 'dotVuln', v: 0.3, turns: 2, chance: 1, name: 'Мелкий шрифт' },
    ],
  },
  talent: 'Каждая атака Квеблик с базовым шансом 65% оставляет на поражённых врагах Порыв ветра на 2 хода: 50% атаки за ход.',
  tech: { name: 'Слух пошёл', text: 'Урон всех врагов снижается на 30% на 1 ход.', fx: 'weaken' },
  contact: [
    { name: 'Скидка первому клиенту', tag: 'bribe' },
    { name: 'Свежий слух', tag: 'joke' },
  ],
} satisfies CharDef

const traces: TraceDef = {
  growth: { foes: 'ancient', shadow: 'asc_gust', stats: ['atkP', 'ehr', 'own'], relics: 'dot' },
  eidFx: true,
  bonus: [
    ['Гарантия', 'Порыв ветра от таланта держится на 1 ход дольше.'],
    ['Наценка', 'Абсолютная техника восстанавливает ещё 10 энергии.'],
    ['Накладные усы', 'Враги под Порывом ветра наносят Квеблик на 15% меньше урона.'],
  ],
  eid: [
    ['Товар с прицепом', 'Навык бьёт ещё 1 раз по случайному врагу.'],
    ['Слух разошёлся', 'Когда он сражает врага под Порывом ветра, остальные с базовым шансом 100% получают Порыв ветра.'],
    ['Подвал с кашей', SKILL_UP],
    ['Срочная доставка', 'Порыв ветра на целях навыка сразу срабатывает на 30%.'],
    ['Никому не должен', ULT_UP],
    ['Оптом дешевле', 'Порыв ветра от таланта сильнее на 30%.'],
  ],
}

addHero('crew', 'queblik', kit, traces)
