// Tregegli, night porter of an inn: whatever burns the foes keeps her guests warm.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

/**
 * Describes a hero as data and registers her: stats, looks, abilities and trace texts. The fx
 * lists hold what an ability does by itself, while the talent and most bonuses are only worded
 * here and get their effect in rules.ts. In a heal, m is a share of max HP and flat is added to
 * it: with 1000 max HP the ultimate's 0.08 and 15 give 95 before other modifiers. The satisfies
 * clause checks the shape against CharDef while keeping the literal's own type.
 */
const kit = {
  name: 'Трегегли',
  rarity: 4,
  elem: 'fire',
  path: 'gadrates',
  energy: 120,
  faction: 'saihy',
  arcana: 'Умеренность',
  base: { hp: 133, atk: 64, def: 57, spd: 102 },
  look: {
    sex: 'f',
    body: 'f',
    mood: 'gentle',
    blush: true,
    skin: '#fce4d6',
    hair: '#b47a3c',
    hairHi: '#e4b070',
    eye: '#4a84d8',
    bangs: 'blunt',
    sides: 'long',
    back: 'long',
    crown: 'smooth',
    gloss: true,
    coat: 'haori',
    top: '#e47c96',
    trim: '#c83a44',
    inner: '#f8eed8',
    lining: '#b8405c',
    low: 'long',
    lower: '#f8eed8',
    shoes: '#b83a3e',
    acc: ['comb', 'handfan', 'waistbow:#c83a44'],
  },
  basic: { name: 'Обувь снимаем', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Рефамай, грелку гостю',
    target: 'ally',
    fx: [{ k: 'heal', m: 0.13, flat: 24 }],
  },
  ult: {
    name: 'Тёплый приём',
    target: 'all',
    fx: [
      { k: 'heal', m: 0.08, flat: 15, who: 'allies' },
      { k: 'dmg', m: 0.9 },
      { k: 'dot', type: 'burn', m: 0.5, turns: 2, chance: 1 },
    ],
  },
  talent:
    'Пробив врага обычной атакой, ходит ещё раз. Когда враг в начале хода получает урон от Горения, самый раненый союзник лечится на 4% макс. HP Трегегли.',
  tech: {
    name: 'Растопить к приезду',
    text: 'Все враги получают Горение на 2 хода: 35% атаки Трегегли за ход.',
    fx: 'burnAll',
  },
  contact: [
    { name: 'Добро пожаловать!', tag: 'kind' },
    { name: 'Хихикнуть не вовремя', tag: 'weird' },
  ],
} satisfies CharDef

/**
 * Position carries meaning in both lists. The three bonuses are what rules.ts asks for as a2, a4
 * and a6, and the eidolons are numbered from 1, so the save is number 2 and the energy number 4.
 * Reordering them would part the texts from their effects.
 */
const traces: TraceDef = {
  growth: { foes: 'silver', shadow: 'asc_scorch', stats: ['hpP', 'ehr', 'res'], relics: 'heal' },
  eidFx: true,
  bonus: [
    ['Осторожно, горячее', 'Обычная атака с базовым шансом 60% поджигает цель на 2 хода: 50% атаки за ход.'],
    ['Чай во все номера', 'Навык лечит и остальных союзников на 4% макс. HP Трегегли.'],
    ['Топим до утра', 'Периодический урон Трегегли +25%.'],
  ],
  eid: [
    ['На одну неделю', 'Урон абсолютной техники +30%.'],
    ['Поздний выезд', 'Один раз за бой не даёт другому союзнику пасть: он остаётся с 25% HP.'],
    ['Поклон во сне', SKILL_UP],
    ['Чаевые', 'Когда враг в свой ход получает урон от Горения, Трегегли восстанавливает 2 энергии.'],
    ['Собранный чемодан', ULT_UP],
    ['Остаюсь, потому что хочу', 'Горение врагов лечит всех раненых союзников.'],
  ],
}

// The id must be the one that rules.ts, the films and the card texts register under.
addHero('saihy', 'tregegli', kit, traces)
