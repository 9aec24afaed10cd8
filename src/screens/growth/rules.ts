// How heroes and cones grow: levels, ascension, traces, superimposition.
//
// A step that changes the state checks everything first; refused, it changes nothing and answers null or false.
// The files named here add operations to `Game`. Tables and plain functions are imported from where they stand in rules/:
// `ASC` (asc-table.ts), the planner and its records (plan.ts), `traceNodes` and `traceCost` (trace-tree.ts), a kit's cost class
// and materials (kit-growth.ts), `traceDescribeAb` (describe.ts), `traceSource` and `synthList` (material-lines.ts).
import './rules/shadow-domains.ts'
import './rules/materials.ts'
import './rules/hero-levels.ts'
import './rules/hero-ascension.ts'
import './rules/traces.ts'
import './rules/trace-loot.ts'
import './rules/cone-levels.ts'
import './rules/cone-salvage.ts'
import './rules/migrations.ts'
import './rules/growth.en.ts'
import './rules/shadow-domains.en.ts'
