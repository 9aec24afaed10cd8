// Vaiho, the doctor whose patients run: heals best whoever is nearly gone.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

const kit = {
  name: 'Вайхо',
  rarity: 4,
  elem: 'phys',
  path: 'gadrates',
  energy: 100,
  faction: 'brigevro',
  base: { hp: 136, atk: 62, def: 59, spd: 100 },
  look: {
    sex: 'f',
    body: 'f',
    mood: 'smile',
    blush: true,
    bigEyes: true,
    skin: '#fae2d2',
    hair: '#e6c884',
    hairHi: '#fceab8',
    eye: '#7a5034',
    bangs: 'center',
    sides: 'short',
    back: 'short',
    crown: 'smooth',
    coat: 'cut',
    collar: 'high',
    top: '#f8f8f6',
    trim: '#9ad8b0',
    inner: '#f0b4c0',
    neck: '#f0b4c0',
    low: 'skirt',
    lower: '#e8a0b0',
    skirtLen: 11,
    legs: '#f6f2ee',
    shoes: '#c87a8a',
    acc: ['braid', 'sidebraid', 'headband:#9ad8b0', 'chevron:#5ac08a', 'apronw:#f8f8f6', 'vial:#5ac86a'],
  },
  basic: { name: 'Лёгкий укольчик', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Приём без очереди',
    target: 'ally',
    text: 'Лечит союзника на 9% макс. HP + 17 HP, и 2 хода он восстанавливает ещё 3% + 5 HP в начале хода.',
    fx: [
      { k: 'heal', m: 0.09, flat: 17 },
      { k: 'hot', m: 0.03, flat: 5, turns: 2 },
    ],
  },
  ult: { name: 'Общий осмотр', target: 'allies', fx: [{ k: 'heal', m: 0.09, flat: 17, who: 'allies' }] },
  talent: 'Союзников, у которых осталось не больше 30% здоровья, Вайхо лечит на 50% сильнее.',
  tech: { name: 'Скажите «а»', text: 'Все союзники восстанавливают 15% макс. HP.', fx: 'healAll' },
  contact: [
    { name: 'Садитесь, садитесь', tag: 'cute' },
    { name: 'Показать шприц', tag: 'threat' },
  ],
} satisfies CharDef

const traces: TraceDef = {
  growth: { foes: 'ancient', shadow: 'asc_spike', stats: ['hpP', 'res', 'defP'], relics: 'heal' },
  eidFx: true,
  bonus: [
    ['Дышите. Не дышите', 'Навык снимает с союзника 1 ослабление.'],
    ['Отличница', 'Лечение +10%.'],
    ['Полный курс', 'Восстановление от навыка длится на 1 ход дольше.'],
  ],
  eid: [
    ['Личная аптечка', 'Один раз за бой, когда удар оставил ей не больше 30% здоровья, восстанавливает 15% макс. HP.'],
    ['Повторный приём', 'Кого абсолютная техника не подняла выше 30% здоровья, лечит и в начале хода.'],
    ['Письмо домой', SKILL_UP],
    ['Карточка заведена', 'Получив удар, восстанавливает ещё 5 энергии.'],
    ['Очередь разбежалась', ULT_UP],
    ['Большой шприц', 'Обычная атака наносит ещё физический удар в 40% макс. HP.'],
  ],
}

addHero('crew', 'vaiho', kit, traces)
