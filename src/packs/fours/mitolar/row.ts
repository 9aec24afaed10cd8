// Mitolar, huntress in a body of wood and brass: whatever toughness the party takes goes on her account, and the chains collect.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { TUNING } from '../../../core/tuning.ts'
import { addHero } from '../../pack.ts'

export const KARMA_COLOUR = '#c8a0ff'
/**
 * A karmaMax on the unit's flags goes before the general one; with || a 0 counts as unset.
 * Entering battle with the sixth eidolon sets it to 6, otherwise the cap is the 8 from rules.ts.
 * TUNING is read at each call because rules.ts, which supplies that 8, itself imports this module
 * and so runs after it.
 */
export const karmaCap = ({ karmaMax }: { karmaMax?: number }): number => karmaMax || TUNING.karmaMax

/**
 * The check with satisfies keeps the exact literal types. The ultimate's castigation and the
 * technique's mitolarTech are only names here; rules.ts holds what they do. For the ultimate, a
 * target about to lose 20 Toughness gives 0.6 * 20 / 40, a bonus of 0.3.
 */
const kit = {
  name: 'Митолар',
  rarity: 4,
  elem: 'quant',
  path: 'shyhax',
  energy: 120,
  faction: 'grethax',
  base: { hp: 130, atk: 74, def: 56, spd: 101 },
  look: {
    sex: 'f',
    body: 'tallf',
    mood: 'blank',
    skin: '#ecdcc8',
    hair: '#222c58',
    hairHi: '#4c5c9c',
    eye: '#c8d0e8',
    bangs: 'center',
    sides: 'none',
    back: 'short',
    crown: 'neat',
    coat: 'closed',
    collar: 'high',
    top: '#24222e',
    trim: '#c8a050',
    inner: '#9a7ad8',
    low: 'pants',
    lower: '#2c2a38',
    tuck: true,
    shoes: '#1c1a24',
    acc: ['bun:#c8a050', 'sparearms', 'chains:#c8ccdc', 'gear:#c8a050', 'chainbelt:#c8ccdc', 'kneeplate:#c8a050'],
  },
  basic: { name: 'Нога решила', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: { name: 'Большинством рук', target: 'blast', fx: [{ k: 'dmg', m: 1.3, adj: 0.6 }] },
  ult: {
    name: 'Принято единогласно',
    target: 'single',
    text: 'Наносит выбранному врагу квантовый урон в 240% атаки и снимает 40 стойкости при любых уязвимостях. Чем больше стойкости снято, тем сильнее удар: до +60%.',
    fx: [{ k: 'castigation', m: 2.4, tough: 40 }],
  },
  talent:
    'Копит Карму: 1 за каждые 10 снятой ею стойкости и 1 за действие союзника, снявшее стойкость. При 8 Кармы цепи трижды бьют случайных врагов на 90% атаки и дают 6 энергии. Эффект пробития Митолар выше на 40 пунктов.',
  tech: {
    name: 'Привод без повестки',
    text: 'Все враги получают квантовый урон в 80% атаки.',
    fx: 'mitolarTech',
  },
  contact: [
    { name: 'Позвенеть цепью', tag: 'threat' },
    { name: 'Отстегнуть руку', tag: 'weird' },
  ],
} satisfies CharDef

/**
 * Position matters. The bonus entries are what rules.ts asks for as a2, a4 and a6, and the
 * eidolons are asked for by number from 1; the third and fifth take shared texts and have no
 * branch of their own there. As an example of the last bonus, 3 Karma gained at 7 of 8 leaves 2
 * over, which are kept and come back once the chains have struck.
 */
const traces: TraceDef = {
  growth: { foes: 'scion', shadow: 'asc_abomination', stats: ['breakE', 'own', 'hpP'], relics: 'brk' },
  eidFx: true,
  bonus: [
    ['Латунная хватка', 'Урон повышен на величину эффекта пробития в начале боя, не больше чем на 240%.'],
    ['Взять целым', 'Урон абсолютной техники +10%, если у цели не меньше половины стойкости.'],
    ['Остаток переносится', 'Лишняя Карма, до 4, возвращается после удара цепей.'],
  ],
  eid: [
    ['Левая передумала', 'Урон цепей таланта +40%.'],
    ['Цепь не спрашивает', 'Цепи таланта снимают стойкость при любых уязвимостях.'],
    ['Чёрная книга', SKILL_UP],
    ['Свежая смазка', 'Абсолютная техника повышает эффект пробития на 40% на 2 хода.'],
    ['Полдня выходного', ULT_UP],
    ['Кворум', 'Для удара цепей хватает 6 Кармы.'],
  ],
  scaled: { castigation: ['m'] },
}

// The id must be the same one that rules.ts gives to kit and battle.ally, and the screens to their
// own tables.
addHero('fours', 'mitolar', kit, traces)
