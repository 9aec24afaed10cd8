// Klehogyth, the general who wins wars by putting them off: every move of his adds a strike to the turn of his spirit.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

/**
 * Holds the hero's card as plain data and hands it to the fives pack at the end. The numbers in fx
 * are what the battle works with, while the Russian texts repeat them by hand, so a change to one
 * has to be made in the other. Two effects reach beyond this data: lordHits and the technique
 * klehogythTech are names that rules.ts defines, and both lead to the spirit's strike count in
 * spirit.ts. From the usual 3 strikes a skill makes 5 and raises the spirit's speed from 60 to 80;
 * an ultimate after it makes 8 and 110. The count stops at 10.
 */
const kit = {
  name: 'Клехогит',
  rarity: 5,
  elem: 'elec',
  path: 'nyden',
  energy: 130,
  faction: 'grethax',
  base: { hp: 144, atk: 86, def: 62, spd: 99 },
  look: {
    sex: 'm',
    body: 'tall',
    mood: 'lazy',
    skin: '#f2d6c0',
    hair: '#3e2a22',
    hairHi: '#745240',
    streak: '#b8b8c4',
    eye: '#a078e8',
    bangs: 'swoop',
    sides: 'layer',
    back: 'wolf',
    crown: 'shag',
    coat: 'closed',
    collar: 'high',
    top: '#3e2e6a',
    trim: '#e0b84a',
    inner: '#241c3c',
    belt: '#e0b84a',
    low: 'pants',
    lower: '#2a2240',
    tuck: true,
    shoes: '#1e1a2c',
    gloves: '#2a2240',
    acc: ['klarmor:#5a4a8a', 'lionpad:#e0b84a', 'racape:#f2f0f4', 'glaive:#e8c050', 'bootplate:#e0b84a'],
  },
  basic: { name: 'Пробный камень', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Угол занят',
    target: 'all',
    text: 'Урон 100% по всем врагам. Зантрувел получает ещё 2 удара.',
    fx: [
      { k: 'dmg', m: 1 },
      { k: 'lordHits', v: 2 },
    ],
  },
  ult: {
    name: 'Окружение завершено',
    target: 'all',
    text: 'Урон 200% по всем врагам. Зантрувел получает ещё 3 удара.',
    fx: [
      { k: 'dmg', m: 2 },
      { k: 'lordHits', v: 3 },
    ],
  },
  talent:
    'Дух Зантрувел ходит сам: от 3 до 10 ударов молнией по случайным врагам, по 66% атаки, соседям четверть. Его скорость 60 и ещё 10 за каждый удар сверх трёх.',
  tech: { name: 'Фора в три камня', text: 'Зантрувел начинает бой с 3 лишними ударами.', fx: 'klehogythTech' },
  contact: [
    { name: 'Предложить партию', tag: 'kind' },
    { name: 'Переждать', tag: 'silent' },
  ],
} satisfies CharDef

/**
 * The order of both lists carries meaning. The three bonuses answer to a2, a4 and a6 in the rules,
 * and the place of an eid entry, counted from 1, is the number given to eidOn: the fourth text, a
 * 2% delay for each strike, belongs to eidOn(u, 4). Moving an entry would leave its text
 * describing another effect. The figures are copies as well: 6 strikes is LONG in spirit.ts, 15
 * energy is klEnergy, and 45% is klAdj 0.25 plus the 0.2 from lordAdj.
 */
const traces: TraceDef = {
  growth: { foes: 'scion', shadow: 'asc_doom', stats: ['atkP', 'critR', 'defP'], relics: 'crit' },
  eidFx: true,
  bonus: [
    ['Длинная лестница', 'Если у Зантрувел не меньше 6 ударов, их крит. урон +25%.'],
    ['Домашняя заготовка', 'В начале боя восстанавливает 15 энергии.'],
    ['Война подождёт', 'Абсолютная техника задерживает врагов на 10%.'],
  ],
  eid: [
    ['Соседние пункты', 'Соседи цели получают 45% удара Зантрувел вместо 25%.'],
    ['Право хода', 'После хода Зантрувел Клехогит ходит на 20% раньше.'],
    ['Подпись под приговором', SKILL_UP],
    ['Время на раздумье', 'Каждый удар Зантрувел задерживает цель на 2%.'],
    ['Пустое место напротив', ULT_UP],
    ['Последнее дыхание группы', 'Цели Зантрувел получают на 20% больше урона 2 хода.'],
  ],
}

// The id has to be spelled the same in the rules, the films and the card texts. The lordHits
// effect also looks for its general by this id, and does nothing if no such ally is found.
addHero('fives', 'klehogyth', kit, traces)
