// Greglair, archivist and champion of the tile game: draws tiles in her sleep, and with four alike everybody pays.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

/**
 * Not just a label: `enterKong` gives the attack buff this name with 999 turns, and `leaveKong`
 * strips it by the same name. Both have to use this constant, or the buff would outlast the Kong.
 * It is also the title of the state in overlay.ts.
 */
export const KONG = 'Закрытый конг'

/** A tile in a hand is the index of its suit. */
export const SUITS = [
  { id: 'bamboo', name: 'Бамбук', col: '#5ad08a' },
  { id: 'circle', name: 'Круги', col: '#5aa8ff' },
  { id: 'sign', name: 'Знаки', col: '#ff6a6a' },
]

/**
 * The texts are what the player reads, while `fx` and rules.ts do the work, so the two are kept
 * equal by hand. The kinds `toss`, `draw`, `kong` and `kongEnd` are handled in the `effects` of
 * rules.ts. Their order counts: in `enhanced` the damage stands before `kongEnd`, which takes the
 * 72% attack away, and in `ult` the damage stands before the Kong that would raise it. `enhanced`
 * has no command of its own: rules.ts puts it in place of `basic` while `flags.kong` is set.
 */
const kit = {
  name: 'Греглайр',
  rarity: 4,
  elem: 'quant',
  path: 'nyden',
  energy: 140,
  faction: 'grethax',
  base: { hp: 118, atk: 86, def: 46, spd: 98 },
  look: {
    sex: 'f',
    body: 'petite',
    mood: 'lazy',
    skin: '#fae0cc',
    hair: '#6e6438',
    hairHi: '#a89c5c',
    eye: '#58b878',
    bangs: 'messy',
    sides: 'shag',
    back: 'flick',
    crown: 'messy',
    ahoge: 'curl',
    coat: 'shirt',
    collar: 'bow',
    top: '#f4f2ea',
    trim: '#3a9a64',
    inner: '#f4f2ea',
    bow: '#3a9a64',
    low: 'skirt',
    lower: '#2e8a58',
    hem: '#f4f2ea',
    skirtLen: 11,
    shoes: '#e8b8a8',
    acc: ['tilepin', 'lanyard:#3a9a64', 'socks:#f4f2ea'],
  },
  basic: {
    name: 'Сброс не глядя',
    target: 'single',
    text: 'Бросает во врага фишку самой редкой в руке масти: урон 100%.',
    fx: [{ k: 'toss' }, { k: 'dmg', m: 1 }],
  },
  skill: {
    name: 'Ещё одну, и спать',
    target: 'self',
    keepTurn: true,
    text: 'Берёт 2 фишки, урон +28% до конца хода, складывается до 4 раз. Ход не кончается. Первый раз за бой возвращает очко навыка.',
    fx: [{ k: 'draw', v: 2 }],
  },
  ult: {
    name: 'Разбудите, я выиграла',
    target: 'all',
    text: 'Урон 200% всем врагам, и на руках сразу 4 фишки одной масти.',
    fx: [{ k: 'dmg', m: 2 }, { k: 'kong' }],
  },
  enhanced: {
    name: 'Платят все',
    cut: 'cherry',
    target: 'blast',
    text: 'Урон 240% цели и 100% соседям. Закрытый конг на этом кончается.',
    fx: [{ k: 'dmg', m: 2.4, adj: 1 }, { k: 'kongEnd' }],
  },
  showEnhanced: true,
  talent:
    'В начале хода любого союзника берёт фишку одной из 3 мастей, в руке не больше 4. Четыре одной масти в её ход дают Закрытый конг: атака +72%, обычная атака усилена, навык недоступен.',
  tech: { name: 'Фишки в рукаве', text: 'Греглайр начинает бой с 2 фишками.', fx: 'greglairTech' },
  contact: [
    { name: 'Позвать четвёртым', tag: 'joke' },
    { name: 'Заразительно зевнуть', tag: 'weird' },
  ],
} satisfies CharDef

/**
 * The places in these lists are how rules.ts knows them, so they can't be reordered. The three
 * bonuses answer to 'a2', 'a4' and 'a6', and the eidolons to 1 to 6: 'Игра лёжа' is the 0.1 added
 * in `tileDmg`, and 'Само сыгралось' is the 0.24 chance tested under `eidOn(u, 4)`. The '28%'
 * under `numbers` is the figure in the skill's text, which `tileDmg` scales by the skill's level.
 */
const traces: TraceDef = {
  growth: { foes: 'artifex', shadow: 'asc_quanta', stats: ['atkP', 'own', 'defP'], relics: 'crit' },
  numbers: { skill: { '28%': 'blows' } },
  eidFx: true,
  bonus: [
    ['За казённый счёт', 'Первый навык в бою даёт ещё 1 очко навыка.'],
    ['Игра лёжа', 'Каждый навык повышает урон ещё на 10%.'],
    ['Начальство идёт', 'После усиленной атаки скорость +10% на 1 ход.'],
  ],
  eid: [
    ['Ноль инициативы', 'Урон абсолютной техники +10%.'],
    ['Тяну во сне', 'Каждый раз, беря фишки, восстанавливает 1 энергию.'],
    ['Подушка из каталога', SKILL_UP],
    ['Само сыгралось', 'Навык с шансом 24% повторяет следующую обычную или усиленную атаку как бонус-атаку.'],
    ['Кубок под чай', ULT_UP],
    ['Работа в удовольствие', 'Усиленная атака даёт ещё 1 очко навыка.'],
  ],
}

// The id has to be the one that rules.ts gives to `kit` and compares with `charId`: `drawTiles`
// does nothing for a unit with another id.
addHero('fours', 'greglair', kit, traces)
