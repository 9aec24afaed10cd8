// Quests go from step to step, and lead somewhere.
import { QUESTS } from '../../core/content/quests.ts'
import { extend } from '../../core/extend.ts'
import { centreOf, mapLayout } from '../field/layout.ts'
import { Game } from '../game.ts'
import { TL_QUEST_EXP } from '../levels.ts'
import { missionNew, missionTracked } from '../missions/missions.ts'
import { addGrobraxExp } from '../rewards/experience.ts'
import { questList, questStep } from './current.ts'

export interface QuestTarget {
  map: string
  mark: string | null
  x: number | null
  y: number | null
  quest: string
}

/** Something of the step is done: it goes on to the next one, or tells how much is left to do. */
export function questTick(game: Game, id: string): void {
  const quest = QUESTS[id]
  const step = game.state.quests[id]
  if (!quest || step === 'done') return
  const open = quest.steps[step]?.count?.some((flag) => !game.state.flags[flag])
  if (open) {
    const { name, type = 'comp' } = quest
    game.emit({ t: 'quest', id, step, type, name, text: questStep(game, id).text })
    return
  }
  const steps = Object.keys(quest.steps)
  game.setQuest(id, steps[steps.indexOf(step) + 1] ?? 'done')
}

const quests = extend(Game, {
  /** Takes a quest to a step; "done" ends it. Steps and quests that nobody wrote are ignored. */
  setQuest(id: string, step: string): void {
    const quest = QUESTS[id]
    const { quests } = this.state
    if (!quest || quests[id] === step) return
    quests[id] = step
    missionNew(this, id)
    const { name, type = 'comp' } = quest
    const done = step === 'done'
    if (done) addGrobraxExp(this, TL_QUEST_EXP[type] ?? 0)
    this.emit({ t: 'quest', id, step, type, name, text: done ? 'Миссия выполнена' : questStep(this, id).text })
  },

  /** Where a quest leads, the tracked one when none is named; else the first one that leads anywhere. */
  questTarget(quest?: string): QuestTarget | null {
    const rows = questList(this).filter(({ at }) => at)
    const tracked = quest ?? missionTracked(this)?.id
    const row = rows.find(({ id }) => id === tracked) ?? rows[0]
    if (!row?.at) return null
    const [map, mark = null] = row.at.split(':')
    const tiles = mark ? mapLayout(map)?.marks[mark] : undefined
    return { map, mark, x: null, y: null, ...(tiles && centreOf(tiles)), quest: row.id }
  },
})

type Quests = typeof quests
declare module '../game.ts' {
  interface Game extends Quests {}
}
