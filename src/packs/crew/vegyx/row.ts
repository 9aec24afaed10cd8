// Vegyx, night blade of the resistance: a kill earns her another turn.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

const kit = {
  name: 'Вегикс',
  rarity: 5,
  elem: 'quant',
  path: 'sasil',
  energy: 120,
  faction: 'brigevro',
  base: { hp: 128, atk: 88, def: 54, spd: 112 },
  look: {
    sex: 'f',
    body: 'f',
    mood: 'cool',
    skin: '#f2dcd2',
    hair: '#26222c',
    hairHi: '#564e66',
    eye: '#4ab080',
    streak: '#b48ae8',
    streakSide: 'r',
    bangs: 'eye',
    sides: 'jaw',
    back: 'short',
    crown: 'messy',
    coat: 'vyrnvest',
    top: '#34303e',
    trim: '#b48ae8',
    inner: '#2a2634',
    neck: '#34303e',
    lining: '#8a5ac8',
    low: 'shorts',
    lower: '#2c2836',
    legs: '#3a3446',
    shoes: '#26222c',
    gloves: '#2a2634',
    acc: ['sashtail:#c42a3a', 'hipbow:#c42a3a', 'thighboots:#26222c', 'naginata:#9a6ae8'],
  },
  basic: { name: 'Погасить лампу', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Пять ламп',
    target: 'single',
    fx: [
      { k: 'buff', s: 'spdP', v: 0.25, turns: 2, name: 'Без шума', who: 'self' },
      { k: 'dmg', m: 2.2 },
    ],
  },
  ult: {
    name: 'Ночь бабочек',
    target: 'single',
    text: 'Получает усиление таланта и наносит врагу урон 425%.',
    fx: [{ k: 'vegyxBuff' }, { k: 'dmg', m: 4.25 }],
  },
  talent:
    'Сразив врага в свой ход, Вегикс получает дополнительный. В нём и в двух следующих ходах её урон выше на 80%. Дополнительный ход нового не приносит.',
  tech: { name: 'Тихо', text: 'В начале боя Вегикс получает усиление таланта на 1 ход.', fx: 'vegyxBuff' },
  contact: [
    { name: 'Встать за спиной', tag: 'threat' },
    { name: 'Тихо. Пять ламп', tag: 'silent' },
  ],
} satisfies CharDef

const traces: TraceDef = {
  growth: { foes: 'ancient', shadow: 'asc_quanta', stats: ['atkP', 'critD', 'critR'], relics: 'crit' },
  eidFx: true,
  bonus: [
    ['Тень от лампы', 'При здоровье не больше половины враги атакуют Вегикс вдвое реже.'],
    ['Пыльца', 'Усиление таланта даёт и пробивание сопротивлений 20%.'],
    ['Короткий шаг', 'Обычная атака продвигает следующий ход Вегикс на 20%.'],
  ],
  eid: [
    ['Шестая лампа', 'Шанс крита по врагам, у которых не больше 80% здоровья, +15%.'],
    ['Ещё тише', 'Навык повышает скорость ещё на 10%.'],
    ['Пари с командиром', SKILL_UP],
    ['Проход открыт', 'Сразив врага, восстанавливает 15 энергии.'],
    ['Ключи без спроса', ULT_UP],
    ['Бабочки не спят', 'Абсолютная техника метит врага на 1 ход: каждый удар союзника бьёт его ещё на 30% атаки Вегикс.'],
  ],
}

addHero('crew', 'vegyx', kit, traces)
