// The two heroes of the closed test. Lookups find them, lists do not.
import './loplas/rules.ts'
import './rebozhyx/rules.ts'
