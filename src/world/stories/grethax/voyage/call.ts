// What begins the missions of the third world that no scene begins: they wait for the story, and for each other.
import { wrap } from '../../../../core/extend.ts'
import { Game } from '../../../game.ts'
import { grobraxCurrent, missionsState, trackMission } from '../../../missions/missions.ts'

function grethaxCall(game: Game): void {
  const { quests, flags } = game.state
  if (flags.queklim_done && !quests.grethax_q1) game.setQuest('grethax_q1', 'sofa')
  if (quests.grethax_q9 === 'done' && !quests.grethax_q10) game.setQuest('grethax_q10', 'go')
  if (quests.grethax_veklaith4 === 'done' && !quests.grethax_q11) {
    flags.grethax_sea_open = true
    game.setQuest('grethax_q11', 'enter')
  }
  if (quests.grethax_veklaith5 === 'done' && !quests.grethax_q12) {
    flags.grethax_seat_open = true
    game.setQuest('grethax_q12', 'seat')
  }
}

wrap(
  Game,
  'missionTick',
  (previous) =>
    function () {
      const record = missionsState(this)
      const before = Object.keys(record.done).length
      previous.call(this)
      grethaxCall(this)
      // After the snow planet the story goes on with the guest on the sofa, not with the oldest errand of the log.
      const ended = Object.keys(record.done).length > before && !grobraxCurrent(this)
      if (ended && this.state.quests.grethax_q1 === 'sofa' && [null, 'main'].includes(record.track))
        trackMission(this, 'grethax_q1')
    },
)

wrap(
  Game,
  'fixMissions',
  (previous) =>
    function (old) {
      previous.call(this, old)
      // A save is loaded with the mission on show that it was left with.
      const { track } = missionsState(this)
      grethaxCall(this)
      missionsState(this).track = track
    },
)

// Whoever has taken up the invitation waits for it no longer, and nothing points to the train.
wrap(
  Game,
  'objTarget',
  (previous) =>
    function () {
      const { quests, flags } = this.state
      const underWay = (quests.grethax_q1 ?? 'sofa') !== 'sofa' && flags.fm2_done && !flags.lf_done
      return underWay ? null : previous.call(this)
    },
)

/**
 * The mission of this world that leads on: a main one, or the companion's, for whose end the next main one waits. The guest on
 * the sofa waits for the story of the worlds before.
 */
function leadsOn(game: Game): string | undefined {
  const { quests } = game.state
  const over = grobraxCurrent(game) ? ['sofa', 'done'] : ['done']
  const running = Object.keys(quests).filter((id) => id.startsWith('grethax_') && !over.includes(quests[id]))
  return running.find((id) => id.startsWith('grethax_q')) ?? running[0]
}

// A main mission is followed from the moment at which it is taken on, and what waits for the end of one begins with it. After
// any errand the story comes first again.
wrap(
  Game,
  'setQuest',
  (previous) =>
    function (id, step) {
      const was = this.state.quests[id]
      previous.call(this, id, step)
      const begins = id.startsWith('grethax_q') && step !== 'sofa' && step !== 'done' && (!was || was === 'sofa')
      if (begins) trackMission(this, id)
      const own = id.startsWith('grethax_')
      if (own && step === 'done') grethaxCall(this)
      const next = own || step === 'done' ? leadsOn(this) : undefined
      if (next && !missionsState(this).track) trackMission(this, next)
    },
)
