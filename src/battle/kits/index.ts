// The heroes' own rules in battle, one file a hero.
//
// What a hero's abilities are stands in core/content/heroes/. All else that is the hero's own is declared in its file here (a
// pack's hero: in the pack's folder), and the engine names none of it. scar.ts shows most of this:
//
//   const numbers = tuning({ elysRounds: 3 })            read as `TUNING.elysRounds`
//   unitFields({ elys: null })                   a field of every unit; `battleFields` for one of the battle
//   conditions({ nightmare: (u) => … })                  a state that buffs depend on
//   kit('scar', { start(battle, u) { … } })              answers to moments
//   effects({ elys(battle, f, src, action) { … } })      effect kinds; `previews` for what they show beforehand
//   techniques({ lithuxTech(battle, src) { … } })
//   glaiklorRuns({ pugrigreRps })                        the routine of a Glaiklor skill (../glaiklor/runners.ts)
//   always({ drawnTo: (battle, foe) => … })              rules that hold without their hero
//
// The types follow at the end of the file, each merged into its interface with `declare module`:
//
//   core/tuning.ts              Tuning (extends `typeof numbers`)
//   core/content/abilities.ts   EffectKinds, AbilityEffect (fields of its effects), BuffConditions
//   core/content/heroes.ts      CharDef (further abilities)
//   core/content/stats.ts       Stats (keys of its own buffs and marks)
//   ../unit.ts, ../fields.ts    UnitFlags; UnitFields, BattleFields
//   ../moments.ts               OwnMoments (those that only its own mechanics ask)
//   ../hit-options.ts, ../events.ts, ../turns/preview-rows.ts   HitOptions, ActionKinds; BattleEvents; PreviewRow
//
// - ../moments.ts tells when each moment comes and what its answer does. Talents, traces and eidolons of a hero answer side by side.
//   A summon has a kit under its own id. A rule `withHero` hears of everybody, in battles with this hero.
// - A moment costs nothing in battles without the hero. Rules for what lasts on others, outlives the hero or can be taught hold
//   `always`: they run in every battle, and first look whether they have anything to do. Where no moment serves, the engine gets a
//   general one; it never hears a hero's name.
// - What a hero remembers goes into `u.flags`, where absent means none. A field is for what is asked of every unit all the time.
// - `battle.hasBonus(u, 'a4')` and `battle.eidOn(u, 2)` ask for a bonus ability and an eidolon. What they say stands in
//   core/content/traces/, and ../trace-tools.ts has what their effects share. Effect kinds that many share: ../abilities/effects.ts.
// - What other heroes call too is an exported function, and has a file of its own in ../abilities/ (`collapse`).
// - What the battle screen and its details show of a hero is declared in the same way: ../screen/on-screen.ts.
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
import './pugrigre.ts'
import './zibek.ts'
import './grorax.ts'
import './rageplo.ts'
import './grobrax-p.ts'
