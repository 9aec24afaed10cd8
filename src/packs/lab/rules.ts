// The two heroes of the closed test. Lookups find them, lists do not.
import './pack.ts'
import './loplas/interpretation.ts'
import './loplas/rules.ts'
import './loplas/row.en.ts'
import './rebozhyx/rules.ts'
import './rebozhyx/cone.ts'
import './rebozhyx/row.en.ts'
