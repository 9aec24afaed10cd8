// The passives of cones in battle, one file a Path. What a cone is worth stands in core/content/cones/, what its passive does here:
//
//   passives({
//     kovrox: {
//       ult: (battle, w, [, spdP, turns]) => boost(battle, w, 'spdP', spdP, turns),
//     },
//   })
//
// - ../moments.ts tells when each moment comes. `w` is the wearer, and the list holds the numbers of the cone's superimposition in
//   the order in which its card counts them. What works on others too, or outlives its wearer, is a rule `withCone`.
// - A passive sleeps on a hero of another Path: such a hero comes into the battle without it.
// - The engine names no cone: one that needs a new place gets a moment. A hero's own mechanic reads its cone with `coneP`.
import './shyhax.ts'
import './sasil.ts'
import './nyden.ts'
import './bive.ts'
import './zebrath.ts'
import './glaiqua.ts'
import './gadrates.ts'
import './vagren.ts'
import './glaiklor.ts'
import './cones.en.ts'
