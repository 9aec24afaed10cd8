// The squad exchange as an event: when it opens, and the four milestones that it pays.
import { CHARS } from '../../../core/content/heroes.ts'
import { extend, wrap } from '../../../core/extend.ts'
import { t } from '../../../core/language.ts'
import { Game } from '../../game.ts'
import { type OutworldState, outworldOf } from './state.ts'
import { MIVVEL } from './tables.ts'

const ID = 'mivvel'

/** A hero joins for good. Tells what the player got. */
function welcome(game: Game, id: string): string {
  const before = game.state.starlight
  const result = game.addChar(id, game.avgLevel())
  const { name } = CHARS[id]
  if (result === 'new') return name
  if (result === 'eid') return `${t('Эйдолон', 'Eidolon')}: ${name}`
  return `${t('звёздный свет', 'starlight')} +${game.state.starlight - before}`
}

const event = extend(Game, {
  ks(): OutworldState {
    return outworldOf(this.state)
  },

  exchangeOpen(): boolean {
    return this.cond('queklim_done|ks_early')
  },

  /** Whether the event can be opened ahead of the story. */
  exchangeEarlyReady(): boolean {
    return this.eventsOpen() && !this.exchangeOpen()
  },

  exchangeStartEarly(): boolean {
    if (!this.exchangeEarlyReady()) return false
    this.state.flags.ks_early = true
    // The call that begins it comes at once.
    this.chatSync()
    return true
  },

  /** Whether a milestone can be claimed. */
  exchangeReady(i: number): boolean {
    const row = MIVVEL.MILESTONES[i]
    return !!row && this.exchangeOpen() && this.cond(row.need) && !this.ks().got.includes(row.id)
  },

  /** Claims a milestone and tells what it brought; null when it isn't ready. */
  exchangeClaim(i: number): string[] | null {
    if (!this.exchangeReady(i)) return null
    const { id, give, char } = MIVVEL.MILESTONES[i]
    const got = this.give(give)
    this.ks().got.push(id)
    return char ? [...got, welcome(this, char)] : got
  },
})

wrap(
  Game,
  'claimEvent',
  (previous) =>
    function (id) {
      if (id !== ID) return previous.call(this, id)
      return MIVVEL.MILESTONES.flatMap((_, i) => this.exchangeClaim(i) ?? [])
    },
)

wrap(
  Game,
  'eventReady',
  (previous) =>
    function (id) {
      return id === ID ? MIVVEL.MILESTONES.some((_, i) => this.exchangeReady(i)) : previous.call(this, id)
    },
)

wrap(
  Game,
  'alerts',
  (previous) =>
    function () {
      const alerts = previous.call(this)
      return { ...alerts, events: alerts.events || (this.eventsOpen() && this.eventReady(ID)) }
    },
)

type Event = typeof event
declare module '../../game.ts' {
  interface Game extends Event {}
}
