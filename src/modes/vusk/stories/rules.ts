// The errand joins the written world.
import { QUESTS } from '../../../core/content/quests.ts'
import { CHAT } from '../../../world/chats/tables.ts'
import { interject, precede } from '../../../world/stories/talk.ts'
import { addScripts } from '../../../world/tables.ts'
import { call, messenger, quests } from './quest.ts'
import { HOOKS, scenes } from './scenes.ts'
import './quest.en.ts'
import './scenes.en.ts'

Object.assign(QUESTS, quests)
addScripts(scenes)
CHAT.CONTACTS.messenger = messenger
CHAT.THREADS.push(call)
for (const [script, hooks] of Object.entries(HOOKS)) interject(script, hooks)
// Lablun's part waits for his introduction, and for no other story.
precede('lablun_talk', { 'exp_lablun&?vusk_lights=tell': 'vusk_tell' })
