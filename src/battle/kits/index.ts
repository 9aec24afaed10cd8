// The heroes' own rules in battle, one file a hero.
//
// A hero's numbers stand in core/content/heroes/, and what they can't say stands here:
//
//   // Fogor: every foe that she hits gives her a charge, and charges strengthen the whole team.
//   import { effects, kit } from '../kit.ts'
//
//   kit('fogor', {
//     talent(battle, u, kind, hits) {
//       if (hits.length && kind !== 'fusion') addCharge(battle, u, hits.length)
//     },
//     dmg: (battle, u, target) => (battle.eidOn(u, 2) && target.broken ? 0.2 : 0),
//   })
//
//   effects({
//     fogorPush: (battle, { v }, src, { hits }) => { … },
//   })
//
//   declare module '../unit.ts' {
//     interface UnitFlags {
//       /** 0 to 5. */
//       charge?: number
//     }
//   }
//
// - `kit` answers the moments of `KitMoments` in ../kit.ts, which tells when each comes and what its answer does. Talents, traces
//   and eidolons of a hero answer side by side. A moment is a method: it can call the others of its kit through `this`.
// - `battle.hasBonus(u, 'a4')` and `battle.eidOn(u, 2)` ask for a bonus ability and an eidolon. What they say stands in
//   core/content/traces/, and ../trace-tools.ts has what their effects share.
// - `effects` says what the effect kinds of the hero's abilities do. Kinds that many share are in ../abilities/effects.ts.
// - What a hero remembers goes into `u.flags`, declared where it is used; what is shown, into events (`BattleEvents`, ../events.ts).
// - An operation that others call (`collapse`, `implant`) is added to `Battle` with `extend` in the same file.
// - Every random number comes from `battle.rng`. The order of the files below is the order of follow-up attacks.
import './kaiskyn.ts'
import './quainyk.ts'
import './dashas.ts'
import './veklaith.ts'
import './lablun.ts'
import './grobrax.ts'
import './gabesku.ts'
import './fogor.ts'
import './peretrain.ts'
import './trikeshal.ts'
import './brokefas.ts'
import './queblik.ts'
import './drahubrem.ts'
import './vegyx.ts'
import './vaiho.ts'
import './hook.ts'
import './shozham.ts'
import './bigroth.ts'
import './flyhusi.ts'
import './skofyblak.ts'
import './skazhegy.ts'
import './rotodram.ts'
import './bigar.ts'
import './zhiragan.ts'
import './zyzeth.ts'
import './gladryn.ts'
import './fytry.ts'
import './scar.ts'
import './baitre.ts'
import './pugrigre.ts'
import './zibek.ts'
import './grorax.ts'
import './rageplo.ts'
import './grobrax-p.ts'
