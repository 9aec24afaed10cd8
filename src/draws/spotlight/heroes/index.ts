// The guests' own turns.
import './lablun.ts'
import './lablun.en.ts'
import './quainyk.ts'
import './quainyk.en.ts'
import './gabesku.ts'
import './gabesku.en.ts'
