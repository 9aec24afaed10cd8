// Bredipal, a tailor whose voice empties a street: sews two foes together, so that one chair serves for both.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

const kit = {
  name: 'Бредипал',
  rarity: 5,
  elem: 'phys',
  path: 'sasil',
  energy: 130,
  faction: 'saihy',
  arcana: 'Император',
  base: { hp: 166, atk: 82, def: 66, spd: 97 },
  look: {
    sex: 'm',
    body: 'tall',
    mood: 'stern',
    blush: true,
    skin: '#e8bc98',
    hair: '#a8502a',
    hairHi: '#dc8650',
    eye: '#6a4226',
    bangs: 'none',
    sides: 'none',
    back: 'short',
    crown: 'neat',
    coat: 'vest',
    collar: 'shirt',
    top: '#26242a',
    trim: '#e6be50',
    inner: '#f2eee6',
    low: 'pants',
    lower: '#54443c',
    shoes: '#26242a',
    acc: ['topknot', 'shirtsleeves', 'rolled:#f2eee6', 'pincushion', 'bear:#f8f6f2'],
  },
  basic: { name: 'Присаживайтесь', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Наживить и пристукнуть',
    target: 'single',
    text: 'Стежок на 3 хода сшивает цель с самым здоровым соседом: 40% урона по одному достаётся и другому. Затем урон 200%.',
    fx: [{ k: 'stitch' }, { k: 'dmg', m: 2 }],
  },
  ult: {
    name: 'ТИХО! Байбли шьёт',
    target: 'single',
    text: 'Урон 380%. Враг, сшитый с целью, получает столько же.',
    fx: [{ k: 'dmg', m: 3.8 }],
  },
  talent:
    'Пробив врага атакой или навыком, ходит ещё раз. Урон Бредипал по сшитым врагам +25%. Пробитие такого врага даёт ему 15 энергии.',
  tech: {
    name: 'Зайчик в дорогу',
    text: 'Самый раненый союзник получает на 2 хода щит в 20% макс. HP Бредипал.',
    fx: 'bredipalTech',
  },
  contact: [
    { name: 'Рявкнуть «ТИХО!»', tag: 'threat' },
    { name: 'Показать зайчика', tag: 'cute' },
  ],
} satisfies CharDef

const traces: TraceDef = {
  growth: { foes: 'ancient', shadow: 'asc_spike', stats: ['atkP', 'critR', 'breakE'], relics: 'crit' },
  numbers: { skill: { '40%': 'blows' } },
  eidFx: true,
  bonus: [
    ['Двойная нить', 'Стежок держится на 1 ход дольше.'],
    ['Потайной шов', 'Стежок передаёт ещё 10% урона.'],
    ['Руки заняты делом', 'Пока держится Стежок, атака Бредипал +20%.'],
  ],
  eid: [
    ['Голос на всю улицу', 'Урон абсолютной техники +30%.'],
    ['Шерсть искрит', 'Сшитые враги с базовым шансом 50% получают Шок на 2 хода: 50% атаки за ход.'],
    ['Напёрсток по размеру', SKILL_UP],
    ['Отпоротая подкладка', 'Защита сшитых врагов снижается на 15% на 2 хода.'],
    ['Байкеры на примерке', ULT_UP],
    ['Спросите про подкладку', 'Стежок передаёт ещё 30% урона.'],
  ],
}

addHero('saihy', 'bredipal', kit, traces)
