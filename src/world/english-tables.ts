// The texts of the world that the language switch rewrites, and the objectives that a save may hold in either language.
import { addObjectives } from '../core/english/objectives.ts'
import { addEnTables, afterLangSwitch } from '../core/english/tables.ts'
import { resetGameCaches } from './scenes/story-index.ts'
import { MAPS, SCRIPTS } from './tables.ts'

addEnTables({ MAPS, SCRIPTS })

addObjectives(function* () {
  for (const steps of Object.values(SCRIPTS)) {
    for (const step of steps) if (typeof step === 'object' && 'obj' in step && typeof step.obj === 'string') yield step.obj
  }
})

afterLangSwitch(resetGameCaches)
