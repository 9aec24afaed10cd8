// How heroes and cones grow: levels, ascension, traces, superimposition.
//
// A step that changes the state checks everything first; refused, it changes nothing and answers null or false.
// The files named here add something to the game. Tables and plain functions are imported from where they stand:
// `ASC` (asc-table.ts), the planner and its records (plan.ts), `traceNodes` and `traceCost` (trace-tree.ts), a kit's cost class
// and materials (kit-growth.ts), `traceDescribeAb` (describe.ts), `traceSource` and `synthList` (material-lines.ts).
import './shadow-domains.ts'
import './materials.ts'
import './hero-levels.ts'
import './alerts.ts'
import './traces.ts'
import './trace-loot.ts'
import './cone-levels.ts'
import './growth.en.ts'
import './shadow-domains.en.ts'
