// What the game says to the interface, and the small questions that every rule asks of it.
import type { Condition } from '../../core/content/conditions.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { SPEAKERS } from '../../core/content/speakers.ts'
import { extend } from '../../core/extend.ts'
import { bend } from '../../core/forms.ts'
import { asWritten, isEn } from '../../core/language.ts'
import { Game } from '../game.ts'
import type { GameEvent } from '../script.ts'
import type { GameState } from '../state.ts'
import { cond } from './conditions.ts'

/** The player's hero, in every form. */
const HERO: ReadonlySet<string> = new Set(['@', 'grobrax', 'grobrax_p'])

/** Whom the player leads before the hero has woken. */
export const forerunner = ({ flags, party }: Pick<GameState, 'flags' | 'party'>): string | undefined =>
  flags.intro || HERO.has(party[0]) ? undefined : CHARS[party[0]]?.name

/** Shows one line. `head` is a speaker, or a speaker, "=" and the name to show; empty for narration. */
export function say(game: Game, head: string, text: string): void {
  const named = head.indexOf('=')
  game.pending = {
    type: 'say',
    spk: named < 0 ? head : head.slice(0, named),
    name: named < 0 ? null : game.fill(head.slice(named + 1)),
    text: game.fill(text),
  }
}

const reporting = extend(Game, {
  emit(event: GameEvent): void {
    this.events.push(event)
  },

  toast(text: string): void {
    this.emit({ t: 'toast', text })
  },

  sfx(id: string): void {
    this.emit({ t: 'sfx', id })
  },

  /** The name that the player chose, to be shown. */
  heroName(): string {
    return isEn() ? asWritten(this.state.name) : this.state.name
  },

  /** Who speaks: the name that the player chose, that of the tables, or the id itself. */
  nameOfSpeaker(id: string): string {
    if (HERO.has(id)) return this.heroName()
    return SPEAKERS[id]?.name ?? CHARS[id]?.name ?? id
  },

  /** Puts the hero's name for "{name}", and the form for the hero's gender for "{он|она}". */
  fill(text: string): string {
    return bend(text, this.state.gender).replaceAll('{name}', () => this.heroName())
  },

  cond(condition: Condition | null | undefined): boolean {
    return cond(condition, this.state)
  },

  /** A scene, a question or a battle is under way. */
  busy(): boolean {
    return !!(this.script || this.pending || this.fighting())
  },

  /** The wall clock in milliseconds. */
  now(): number {
    return this.clock ? this.clock() : Date.now()
  },
})

type Reporting = typeof reporting
declare module '../game.ts' {
  interface Game extends Reporting {}
}
