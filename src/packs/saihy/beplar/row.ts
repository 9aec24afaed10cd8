// Beplar, the loudest clerk of the store: whoever breaks a foe gets his blow thrown in for free.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

const kit = {
  name: 'Беплар',
  rarity: 4,
  elem: 'wind',
  path: 'vagren',
  energy: 120,
  faction: 'saihy',
  arcana: 'Колесо фортуны',
  base: { hp: 117, atk: 77, def: 50, spd: 110 },
  look: {
    sex: 'm',
    body: 'slim',
    youth: true,
    mood: 'smile',
    mouth: 'open',
    skin: '#f8dcc4',
    hair: '#d8b474',
    hairHi: '#f4dca8',
    streak: '#3ab878',
    eye: '#9a7a3a',
    bangs: 'swept',
    sides: 'short',
    back: 'short',
    crown: 'wind',
    coat: 'shirt',
    collar: 'shirt',
    top: '#f6f2e8',
    trim: '#f0d060',
    inner: '#f6f2e8',
    low: 'pants',
    lower: '#44506a',
    shoes: '#d0383a',
    acc: ['stripes:#d0584a', 'bibapron', 'badge', 'knifebelt:#5a4030', 'sneakers', 'rolled:#f6f2e8'],
  },
  basic: { name: 'Пробный образец', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Сайплир, на кассу!',
    target: 'blast',
    fx: [
      { k: 'dmg', m: 1.3, adj: 0.55 },
      { k: 'debuff', s: 'spdP', v: -0.12, turns: 2, chance: 1, name: 'Замедление' },
      { k: 'dot', type: 'shear', m: 0.5, turns: 2, chance: 0.6 },
    ],
  },
  ult: {
    name: 'Ураган скидок',
    target: 'all',
    fx: [
      { k: 'dmg', m: 1.3 },
      { k: 'dot', type: 'shear', m: 0.6, turns: 2, chance: 1 },
      { k: 'delay', v: 0.15 },
    ],
  },
  talent:
    'Пробив врага атакой или навыком, ходит ещё раз. Когда врага пробивает союзник, один раз между его ходами следует Атака Беплар: ветряной урон в 90% атаки, всегда критический, и 10 энергии.',
  tech: {
    name: 'Велосипед без тормозов',
    text: 'Действия всех врагов задерживаются на 20%, их скорость снижается на 10% на 2 хода.',
    fx: 'slowAll',
  },
  contact: [
    { name: 'Только сегодня!', tag: 'bribe' },
    { name: 'Въехать в урну', tag: 'joke' },
  ],
} satisfies CharDef

const traces: TraceDef = {
  growth: { foes: 'ancient', shadow: 'asc_gust', stats: ['critD', 'own', 'spd'], relics: 'debuff' },
  eidFx: true,
  bonus: [
    ['Успейте купить', 'Навык повышает скорость Беплар на 10% на 2 хода.'],
    ['Подарок к покупке', 'Атака Беплар с базовым шансом 100% накладывает Порыв ветра на 2 хода: 50% атаки за ход.'],
    ['Залежалый товар', 'Атака Беплар наносит замедленным врагам на 25% больше урона.'],
  ],
  eid: [
    ['Работник месяца', 'Атака Беплар восстанавливает ещё 10 энергии.'],
    ['Очередь в кассу', 'Абсолютная техника задерживает всех врагов ещё на 10%.'],
    ['Грамота своей печати', SKILL_UP],
    ['Большая упаковка', 'Атака Беплар наносит на 40% больше урона.'],
    ['Лимонад на крыше', ULT_UP],
    ['Второй в подарок', 'Между его действиями Атака Беплар срабатывает на 1 раз больше.'],
  ],
}

addHero('saihy', 'beplar', kit, traces)
