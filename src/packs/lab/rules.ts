// The two heroes of the closed test. Lookups find them, lists do not.
import './pack.ts'
import './loplas/rules.ts'
import './rebozhyx/rules.ts'
