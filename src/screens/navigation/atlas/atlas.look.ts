import { QUESTS } from '../../../core/content/quests.ts'
import type { Looks } from '../../../look.ts'
import type { UI } from '../../../shell/ui.ts'
import { GROBRAX_MISSIONS } from '../../../world/missions/main-line.ts'
import { sceneIndex } from '../../../world/scenes/story-index.ts'
import { rich } from '../../../world/test-rich-save.ts'
import { replayBegin } from './replay/stage.ts'
import { openAtlasNotice } from './screen/notice.ts'
import { nodeBeats, spanFlags } from './story.ts'

/** The rich save with every quest done and every scene seen, up to a main mission. */
const played = (open: (ui: UI) => unknown, play: string, upTo?: string) =>
  rich((ui) => {
    const { state } = ui.game!
    const ahead = upTo ? GROBRAX_MISSIONS.slice(GROBRAX_MISSIONS.findIndex(({ id }) => id === upTo)) : []
    const unseen = ahead.flatMap(({ id }) => nodeBeats(id)).slice(1)
    state.recaps = [...sceneIndex().keys()].filter((beat) => !unseen.includes(beat))
    for (const beat of unseen) for (const flag of spanFlags(beat)) delete state.flags[flag]
    for (const { id } of ahead) delete state.missions.done[id]
    for (const id of upTo ? ['un_magic'] : Object.keys(QUESTS)) state.quests[id] = 'done'
    open(ui)
  }, play)

export default {
  atlas: played((ui) => ui.openAtlas('tb_shadows'), '1'),
  'atlas-snow': played((ui) => ui.openAtlas('hook_treasure', 'u_dig_hook', { fresh: ['u_dig_hook'] }), '1'),
  'atlas-ship': played((ui) => ui.openAtlas('grethax_q9'), '2'),
  'atlas-midway': played((ui) => ui.openAtlas('tb_abyss'), '1', 'tb_abyss'),
  'atlas-locked': played((ui) => ui.openAtlas('tb_sunset'), '1', 'tb_abyss'),
  'atlas-train': played((ui) => ui.openAtlas('meet_parlor'), '1'),
  'atlas-closed': played((ui) => ui.openAtlas('tb_storm'), 'KeyQ 0.3', 'tb_icy'),
  'atlas-notice': rich((ui) => openAtlasNotice(ui), '0.3'),
  'atlas-replay-card': played((ui) => replayBegin(ui, 'tb_chaos', 'vo_room'), '0.6'),
  'atlas-replay-battle': played((ui) => {
    replayBegin(ui, 'un_magic', 'un_magic_fight')
    ui.game!.pending = { type: 'replayCard', kind: 'battle', enc: 'bt_magic' }
  }, '0.6'),
  'atlas-replay': played((ui) => replayBegin(ui, 'tb_moment'), '3'),
  'atlas-replay-guests': played((ui) => replayBegin(ui, 'room_home', 'room_party'), '2 Enter 2'),
  'atlas-replay-pause': played((ui) => replayBegin(ui, 'un_magic'), '2 Tab 0.2'),
} satisfies Looks
