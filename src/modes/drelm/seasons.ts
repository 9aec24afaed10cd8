// The seasons of the score attack: their whims, cacophonies and stages.
import { addEnTables } from '../../core/english/tables.ts'
import { TUN } from './tuning.ts'
import type { DrelmEffectDef, DrelmSeason, DrelmStage, DrelmWave } from './types.ts'

/** The three waves of a node: foes on the field at once, then who comes and how many. */
type NodeRows = readonly [first: string, second: string, third: string]

/**
 * Nested by position: stage, then node, then wave. stages pairs the outer index with the tuning
 * tables, so moving a stage in this list also changes the level, strength and cycles its foes get.
 * The row '5: beetle 4, spider 4, searing 1, votroth 4' puts at most five on the field out of 4 +
 * 4 + 1 + 4 = 13. The three rows of a node share one field size. In the first three stages the
 * third wave doubles the first, which makes 26 foes; in the fourth it has 25, with a single _b foe
 * among them.
 */
const S1: readonly (readonly NodeRows[])[] = [
  [
    [
      '5: beetle 4, spider 4, searing 1, votroth 4',
      '5: reaver 6, distorter 6, drelm_dazazar 2',
      '5: beetle 8, spider 8, searing 2, votroth 8',
    ],
    [
      '4: mara 4, ballista 4, ape 1, skotrykle 4',
      '4: alchemist 4, patroller 4, drelm_dazazar 2, geskomom 4',
      '4: mara 8, ballista 8, ape 2, skotrykle 8',
    ],
  ],
  [
    [
      '5: weaver 4, kyful 4, quaiblox 1, rezuteth 4',
      '5: mara 4, alchemist 4, drelm_dazazar 2, dragonfish 4',
      '5: weaver 8, kyful 8, quaiblox 2, rezuteth 8',
    ],
    [
      '4: vagrant 4, gadrigru_security 4, stormbringer 1, quaine 4',
      '4: gadrigru_field 6, gadrigru_security 6, drelm_dazazar 2',
      '4: vagrant 8, gadrigru_security 8, stormbringer 2, quaine 8',
    ],
  ],
  [
    [
      '4: ballista 4, dragonfish 4, ascended 1, votroth 4',
      '4: weaver 4, beetle 4, drelm_dazazar 2, blyhynir 4',
      '4: ballista 8, dragonfish 8, ascended 2, votroth 8',
    ],
    [
      '5: gadrigru_security 6, gadrigru_field 6, gadrigru_leader 1',
      '5: eliminator 4, vagrant 4, drelm_dazazar 2, derizo 4',
      '5: gadrigru_security 12, gadrigru_field 12, gadrigru_leader 2',
    ],
  ],
  [
    [
      '5: gunner 4, soldier 4, lieutenant 1, hound 4',
      '5: incinerator 6, weaver 6, drelm_dazazar 2',
      '5: gunner 12, soldier 12, trikeshal_b 1',
    ],
    [
      '4: spider 4, weaver 4, direwolf 1, vagrant 4',
      '4: vagrant 4, spider 4, drelm_dazazar 2, votroth 4',
      '4: vagrant 8, spider 8, tresodrun_b 1, votroth 8',
    ],
  ],
]

/**
 * Same nesting and row format as S1, and the same sums: 13 foes in the first wave of a node, 14 in
 * the second with two drelm_dazazar among them, then 26, or 25 in stage four. The third wave need
 * not repeat the kinds of the first: in the very first node patroller and quaiblox take the place
 * of ballista and ape. The tuple type makes the compiler demand three rows for a node, but it
 * checks neither the number of nodes and stages nor the spelling of a foe, since a row is a plain
 * string.
 */
const S2: readonly (readonly NodeRows[])[] = [
  [
    [
      '5: skotrykle 4, ballista 4, ape 1, quaine 4',
      '5: patroller 4, kyful 4, drelm_dazazar 2, incinerator 4',
      '5: skotrykle 8, patroller 8, quaiblox 2, quaine 8',
    ],
    [
      '4: dragonfish 4, weaver 4, ascended 1, drigryhu 4',
      '4: hound 6, gunner 6, drelm_dazazar 2',
      '4: dragonfish 8, weaver 8, ascended 2, drigryhu 8',
    ],
  ],
  [
    [
      '5: beetle 4, spider 4, decaying 1, incinerator 4',
      '5: reaver 6, distorter 6, drelm_dazazar 2',
      '5: beetle 8, spider 8, decaying 2, incinerator 8',
    ],
    [
      '4: kyful 4, weaver 4, zheklera 1, quaine 4',
      '4: eliminator 4, mara 4, drelm_dazazar 2, vedezedari 4',
      '4: kyful 8, weaver 8, zheklera 2, quaine 8',
    ],
  ],
  [
    [
      '4: alchemist 4, gunner 4, guardian 1, rezuteth 4',
      '4: ballista 4, skotrykle 4, drelm_dazazar 2, rezuteth 4',
      '4: alchemist 8, gunner 8, guardian 2, rezuteth 8',
    ],
    [
      '5: beetle 6, dragonfish 6, spectral 1',
      '5: soldier 4, hound 4, drelm_dazazar 2, drigryhu 4',
      '5: beetle 12, dragonfish 12, spectral 2',
    ],
  ],
  [
    [
      '4: beetle 4, spider 4, decaying 1, quaine 4',
      '4: soldier 4, hound 4, drelm_dazazar 2, drigryhu 4',
      '4: patroller 12, dragonfish 12, bigar_b 1',
    ],
    [
      '5: gadrigru_field 6, gadrigru_security 6, gadrigru_leader 1',
      '5: vagrant 6, eliminator 6, drelm_dazazar 2',
      '5: gadrigru_field 12, gadrigru_security 12, flyhusi_b 1',
    ],
  ],
]

/**
 * Turns one row into data by splitting it three times: at the colon, at the commas, at the space.
 * '5: reaver 6, distorter 6, drelm_dazazar 2' becomes max 5 and the pool [['reaver', 6],
 * ['distorter', 6], ['drelm_dazazar', 2]]. The pool keeps the order of the row, and a foe written
 * twice would stay two entries. Rows are parsed while the module loads, so a malformed one shows
 * at start and not in the middle of a battle.
 */
const wave = (row: string): DrelmWave => {
  // The separator is a colon and a space. Without it foes would be undefined and the split below
  // would throw, which stops the import of the whole module.
  const [max, foes] = row.split(': ')
  return {
    max: Number(max),
    pool: foes.split(', ').map((item) => {
      // The foe and its count are parted by one space, so a foe's name must hold none;
      // gadrigru_security keeps its parts together with an underscore. A count that is no number
      // would pass silently as NaN.
      const [foe, count] = item.split(' ')
      return [foe, Number(count)]
    }),
  }
}

/**
 * Joins the rows of a season with its numbers by index: the entry at i = 0 becomes stage n = 1 and
 * takes lvl[0], hp[0], atk[0] and cycles[0]. Levels and cycles come from TUN for both seasons,
 * while hp and atk are an argument because the seasons differ there: the first passes TUN itself,
 * the second TUN.sharpFoes. Every one of these lists needs an entry for each stage, since an index
 * past the end gives undefined without an error.
 */
const stages = (rows: readonly (readonly NodeRows[])[], { hp, atk }: Record<'hp' | 'atk', readonly number[]>): DrelmStage[] =>
  rows.map((nodes, i) => ({
    n: i + 1,
    lvl: TUN.lvl[i],
    hp: hp[i],
    atk: atk[i],
    cycles: TUN.cycles[i],
    nodes: nodes.map((waves) => ({ waves: waves.map(wave) })),
  }))

/**
 * The text is what the player reads; the effect itself is worked out in shatters.ts, so its
 * numbers have to be kept in step by hand. drelmShatAdd stops at TUN.shatter.length - 1, hence a
 * limit of 6 needs seven entries in that table, index 0 included. The neighbours of the text are
 * the foes whose drelmSlot differs by at most 1 in drelmShatBlast. The English record holds the
 * same sentence with {0} and {1} where this one has 1 and 6, so a change of wording here needs the
 * same change in that key.
 */
const shatter: DrelmEffectDef = {
  id: 'shatter',
  name: 'Словарный раскол',
  text: 'Абсолютная техника повышает раскол каждого задетого врага на 1 уровень, до 6. В начале хода врага и когда он падает, раскол наносит фиксированный урон ему и соседям: чем выше уровень, тем больше.',
}

/**
 * The whim of the second season, whose stages take their hp and atk from TUN.sharpFoes. The note
 * is a separate string with its own entry in the English record, so it can change without touching
 * the key of the text. The text has three numbers, 50%, 35% and 35%, and the record gives each its
 * own slot, {0} to {2}, although the last two are equal: they are separate effects and may be
 * tuned apart.
 */
const sharp: DrelmEffectDef = {
  id: 'sharp',
  name: 'Слова острее ножа',
  text: 'Враги получают на 50% больше периодического урона. Враг под периодическим уроном бьёт на 35% слабее, а удар героя приближает его ход на 35%.',
  note: 'Периодический урон растёт вместе с HP врагов этапа.',
}

/**
 * The choices of the first season, one for each node of a run, and all three lean on the shatter
 * of its whim. By the texts an ultimate raises shatter by 1 through the whim and by 1 more through
 * erupt, so three ultimates take a foe from 0 to 6. Excite gives some foes a level before any
 * ultimate is used, and rupture counts only the fallen who had shatter. Without the whim these
 * would have nothing to work on, so they don't suit another season as they are.
 */
const S1_CACO: readonly DrelmEffectDef[] = [
  {
    id: 'erupt',
    name: 'Извержение',
    text: 'Абсолютная техника повышает раскол задетых врагов ещё на 1 уровень.',
  },
  {
    id: 'excite',
    name: 'Воодушевление',
    text: 'Враг, вступая в бой, с шансом 80% сразу получает 1 уровень раскола.',
  },
  {
    id: 'rupture',
    name: 'Раскалывание',
    text: 'Каждый поверженный враг с расколом повышает урон абсолютных техник отряда на 15% до конца боя. Складывается до 20 раз.',
  },
]

/**
 * The choices of the second season, written around damage over time as its whim is. Slander and
 * defame both answer such damage, while rumor answers a hero's attack. The English keys keep the
 * Russian noun after the number, as in '{0} хода', and that form fits 2, 3 or 4; a change to 5
 * would need 'ходов' here and therefore a new key there, not just another number.
 */
const S2_CACO: readonly DrelmEffectDef[] = [
  {
    id: 'slander',
    name: 'Клевета',
    text: 'Периодический урон по врагу задевает его соседей с силой 60%.',
  },
  {
    id: 'rumor',
    name: 'Слухи',
    text: 'Атака героя оставляет на враге Порыв ветра на 2 хода.',
  },
  {
    id: 'defame',
    name: 'Диффамация',
    text: 'Каждый раз, когда враг получает периодический урон, самый израненный герой восстанавливает 10% макс. HP, а его ход приближается на 8%.',
  },
]

/** Even periods play the first, odd ones the second. */
export const SEASONS: readonly DrelmSeason[] = [
  { id: 's1', name: 'Крылатые слова Флизирон', hero: 'quainyk', whim: shatter, caco: S1_CACO, stages: stages(S1, TUN) },
  {
    id: 's2',
    name: 'Сказания о пойманной птице',
    hero: 'flyhusi',
    whim: sharp,
    caco: S2_CACO,
    stages: stages(S2, TUN.sharpFoes),
  },
]

// Runs once, when the module is first imported, and has to stand below SEASONS, since a const
// can't be read before its own line has run. It hands over the very array that is exported, with
// the stages already built.
addEnTables({ DRELM_SEASONS: SEASONS })
