// The conductor's errands join the written world.
import { DOCS } from '../../../core/content/documents.ts'
import { MISSION_CHAPTERS } from '../../../core/content/missions.ts'
import { QUESTS } from '../../../core/content/quests.ts'
import { CHAT } from '../../../world/chats/tables.ts'
import { precede } from '../../../world/stories/talk.ts'
import { addScripts } from '../../../world/tables.ts'
import { documents } from './documents.ts'
import './facts.ts'
import { chapters, quests, threads } from './quests.ts'
import { HOOKS, scenes } from './scenes.ts'
import './documents.en.ts'
import './fact-table.en.ts'
import './quests.en.ts'
import './scenes.en.ts'

Object.assign(MISSION_CHAPTERS, chapters)
Object.assign(QUESTS, quests)
addScripts(scenes)
Object.assign(DOCS, documents)
CHAT.THREADS.push(...threads)
for (const [script, hooks] of Object.entries(HOOKS)) precede(script, hooks)
