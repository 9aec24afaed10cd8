// The quests under way: at which step each one stands.
import { QUESTS, type QuestStepDef } from '../../core/content/quests.ts'
import { placeNow } from '../field/obstacles.ts'
import type { Game } from '../game.ts'

export interface QuestPlace {
  text: string
  desc: string
  /** A map, or a map, a colon and a mark. */
  at: string | null
}

/** An active quest. */
export interface QuestRow extends QuestPlace {
  id: string
  name: string
  giver: string
  type: string
  step: string
}

export function questStep(game: Game, id: string): QuestPlace {
  const { flags, quests } = game.state
  const { text = '', at, ats, count, desc }: Partial<QuestStepDef> = QUESTS[id]?.steps[quests[id]] ?? {}
  const set = count?.filter((flag) => flags[flag]).length
  const place = ats ? ats.find(([flag]) => !flags[flag])?.[1] : at
  return {
    text: count ? `${text} (${set}/${count.length})` : text,
    desc: desc ?? QUESTS[id]?.desc ?? '',
    at: place ? placeNow(game, place) : null,
  }
}

/** The active quests in the order in which they began. */
export function questList(game: Game): QuestRow[] {
  return Object.entries(game.state.quests).flatMap(([id, step]) => {
    const quest = QUESTS[id]
    if (!quest || step === 'done') return []
    const { name, giver, type = 'comp' } = quest
    return { id, name, giver, type, step, ...questStep(game, id) }
  })
}
