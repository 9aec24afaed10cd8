// A player who has only followed the objective so far and now makes up for it: speaks with everybody, touches everything, fights
// whoever stands in the way, and does every errand. It wins all fights, and a round in a mode counts as played.
import { RUMORS } from '../src/core/content/rumors.ts'
import { hash } from '../src/core/math.ts'
import { roomQuestSync } from '../src/screens/train/room/rules/progress.ts'
import { roomOf } from '../src/screens/train/room/rules/record.ts'
import { ROOM_BUILDS } from '../src/screens/train/room/tables/index.ts'
import { chatAuto, chatRecord, chatSync } from '../src/world/chats/chats.ts'
import { unlockAnchor, useProp } from '../src/world/field/interaction.ts'
import type { FieldEnt } from '../src/world/field.ts'
import { Game } from '../src/world/game.ts'
import { exchangeBoard, exchangeTake } from '../src/world/other-worlds/baitre/board.ts'
import { questList, questStep } from '../src/world/quests/current.ts'
import { questTick } from '../src/world/quests/quests.ts'
import type { PendingOf } from '../src/world/script.ts'
import type { GameState } from '../src/world/state.ts'
import { answer } from '../src/world/stories/test-story.ts'
import { MAPS } from '../src/world/tables.ts'
import { destinations } from '../src/world/travel/travel.ts'

const DAY = 86_400_000
const MOST_STEPS = 3000

/** Errands that lead to a screen of their own, and what is left of it. */
const PLAYED: Readonly<Record<string, (game: Game) => void>> = {
  'quov_beta enter': (game) => game.setQuest('quov_beta', 'report'),
  'vusk_lights hall': (game) => game.setQuest('vusk_lights', 'back'),
  'drelm_decor listen': (game) => questTick(game, 'drelm_decor'),
  'room_home build': (game) => {
    Object.assign(roomOf(game.state), { built: ROOM_BUILDS.map(({ id }) => id), logs: 12, shifts: 14 })
    roomQuestSync(game)
  },
}

export class Latecomer {
  readonly game: Game
  /** Chests that it has stood in front of, and whatever it has ever had in its bag. */
  readonly chests = new Set<string>()
  readonly had = new Set<string>()
  /** Hears every line. */
  hears?: (line: PendingOf<'say'>) => void
  private rolls = 0
  private day = 0

  constructor(state: GameState) {
    this.game = new Game({ seed: 1, state, clock: () => Date.UTC(2027, 0, 1) + this.day * DAY })
    this.pack()
  }

  /** A day on which it looks into everything. */
  spendDay(): void {
    const { game } = this
    this.day++
    for (const thread of [...chatSync(game), ...Object.keys(chatRecord(game).th)]) chatAuto(game, thread)
    for (const { id } of questList(game)) this.runErrand(id)
    const maps = new Set([game.map.id, ...destinations(game).map(({ map }) => map)])
    for (const id of maps) for (const next of this.lookRound(id)) maps.add(next)
    for (const { id } of RUMORS) game.state.flags[id] = true
  }

  private pack(): void {
    for (const id of Object.keys(this.game.state.inv.items)) this.had.add(id)
  }

  /** Plays what has begun to its end, with any answer. */
  private playOut(): void {
    const { game } = this
    for (let steps = 0; game.busy(); steps++) {
      if (steps > MOST_STEPS) throw new Error(`No end of ${game.script?.name}`)
      const { pending } = game
      if (pending?.type === 'say') this.hears?.(pending)
      const options = pending?.type === 'choice' ? pending.options.length : 1
      if (pending?.type === 'ui' && pending.ui === 'ksboard')
        game.resume(exchangeBoard().find(({ id }) => exchangeTake(game, id))?.id)
      else answer(game, Math.floor(hash(1, ++this.rolls) * options))
      this.pack()
    }
    game.events.length = 0
  }

  private goTo(map: string): boolean {
    if (this.game.map.id !== map) this.game.loadMap(map)
    this.playOut()
    return this.game.map.id === map
  }

  private use(ent: FieldEnt): void {
    const { game } = this
    if (ent.kind === 'chest') this.chests.add(ent.key)
    else if (ent.kind === 'anchor') unlockAnchor(game, ent)
    else if (ent.kind === 'npc') game.talkTo(ent)
    else if (ent.kind === 'prop') useProp(game, ent, false)
    else if (ent.kind === 'trigger' && !game.state.flags[ent.def.once ?? '']) game.runScript(ent.def.script, { again: true })
    else if (ent.kind === 'enemy' && !ent.dead) {
      game.encounter(ent)
      this.playOut()
      game.afterBattle()
    }
    this.playOut()
  }

  private runErrand(id: string): void {
    const { game } = this
    for (let last = ''; last !== game.state.quests[id]; ) {
      last = game.state.quests[id]
      PLAYED[`${id} ${last}`]?.(game)
      const [map, mark] = questStep(game, id).at?.split(':') ?? []
      if (!map || !this.goTo(map)) return
      const ent = game.map.ents.find((ent) => 'ch' in ent && ent.ch === mark && game.visible(ent))
      if (ent) this.use(ent)
    }
  }

  /** Uses all that stands on a map, and tells where open doors lead. */
  private lookRound(map: string): string[] {
    const { game } = this
    if (!this.goTo(map)) return []
    const keys = game.map.ents.map((ent) => `${ent.kind} ${ent.x} ${ent.y}`)
    for (const key of keys) {
      if (!this.goTo(map)) break
      const ent = game.map.ents.find((ent) => `${ent.kind} ${ent.x} ${ent.y}` === key && game.visible(ent))
      if (ent) this.use(ent)
    }
    return Object.values(MAPS[map].marks ?? {}).flatMap((mark) => {
      if (mark.type !== 'exit') return []
      const { to, need, alt, lift = [] } = mark
      return [
        ...(to && game.cond(need) ? [to] : []),
        ...(alt && game.cond(alt.if) ? [alt.to] : []),
        ...lift.flatMap(([stop, , open]) => (game.cond(open) ? stop : [])),
      ]
    })
  }
}
