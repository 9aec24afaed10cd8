// The records of the hero-defence arena: its tables, a run, the units of the simulation and what the heroes' kits, the
// foes, the shop and the run bring to it.
//
// The simulation is the same for everybody at a table, to the bit. Whoever writes a rule for it keeps to this:
// - no clock, no `Math.random`, no `Math.sin` and its like: time is `arena.time`, draws come from `arena.rng`, distances and
//   angles from `math/trig.ts`;
// - lists are walked in their stored order; nothing depends on the language (see `HdEffect.n`);
// - `arena.fxRng` belongs to the voice lines alone.
//
// How the folders plug in:
// - A hero's kit is an `HdKit`, a shell or a spare gift an `HdMod`, a boss's brain an `HdFoeAi`. They go into the tables of
//   `registry.ts`, which are empty until their folders load. `arena/holdings.ts` tells what a hero holds (`gift`, `partLvl`,
//   `hasPiece`) and chains follow-ups onto hits (`after`).
// - What a kit keeps for a hero lies in `hero.tals[kit]`, an empty record at first; the kit's file names the fields by merging
//   into `HdBags`. Private fields on effects, hits, areas and foes are merged in alike:
//   `declare module '../types/effects.ts' { interface HdEffect { left?: number } }`.
// - The shop (`shop/`), the offers of the build mode (`run/`), the waves and the foes' skills (`foes/`) add operations to the
//   `Arena` with `extend`.
// - Equipment is the operation `equip`: it sets `hero.eq` and `hero.mods` (a new list: `baseMods` of the hero, then the bags
//   marked `eq`), calls `heroStatsApply` and lays effects marked `eq`. Hooks run as methods, so a cone's read `this.V`.
// - Tests play with `arena/test-arena.ts`, and with the kits of `arena/test-kits.ts` where the heroes' own would disturb.
//   `heroes/test-player.ts` plays whole games with sense, whatever heroes and pieces sit at the table.
export type * from './types/areas.ts'
export type * from './types/effects.ts'
export type * from './types/events.ts'
export type * from './types/kits.ts'
export type * from './types/run.ts'
export type * from './types/tables.ts'
export type * from './types/units.ts'
export type * from './types/words.ts'
