// The storyteller's missions join the written world.
import { QUESTS } from '../../../core/content/quests.ts'
import { precede } from '../../../world/stories/talk.ts'
import { addScripts } from '../../../world/tables.ts'
import { quests } from './quests.ts'
import { HOOKS, scenes } from './scenes.ts'
import './quests.en.ts'
import './scenes.en.ts'

// Writes into the shared QUESTS object itself, so importing this module is enough. A mission
// already there under the same key would be replaced.
Object.assign(QUESTS, quests)
addScripts(scenes)
for (const [script, hooks] of Object.entries(HOOKS)) precede(script, hooks)
