// What the server is told of the player: what they are doing, their train and their profile card.
import { lumox } from '../../link/client.ts'
import type { NetStatus } from '../../link/messages.ts'
import type { UI } from '../../shell/ui.ts'
import { netCard, netExpress } from '../train/payloads.ts'
import { watching } from './watching.ts'

const CARD_GAP_MS = 60_000
const CARD_SOON_MS = 25_000

/** The train and the card, when they have changed. They are the player's own: a visit and a replay send neither. */
export function sendPayloads(ui: UI): void {
  const { client } = lumox
  const { game } = ui
  if (!client || !game || game.passing || ui.mode === 'title') return
  const now = performance.now()
  const due = ui.netCardAt === undefined || now - ui.netCardAt >= CARD_GAP_MS
  const { record, flags } = game.state
  if (flags.express_intro && (due || record !== ui.netRecordSent)) {
    const express = netExpress(game)
    const text = JSON.stringify(express)
    if (text === ui.netExpressText || client.send('express', { express })) {
      ui.netExpressText = text
      ui.netRecordSent = record
    }
  }
  if (!due) return
  ui.netCardAt = now
  const card = netCard(game)
  const text = JSON.stringify(card)
  if (text !== ui.netCardText && client.send('card', { card })) ui.netCardText = text
}

export function netStatusNow(ui: UI): NetStatus {
  const game = watching(ui) ? ui.homeGame : ui.game
  if (!game || ui.mode === 'title') return { c: 'title' }
  if (game.guest) return { c: 'visit' }
  const defence = ui.screens.find((screen): screen is typeof screen & { arena: { wave?: number } } => !!arenaOf(screen))
  if (defence) return { c: 'hd', w: defence.arena.wave }
  if (ui.mode === 'battle') return { c: 'battle' }
  if (game.state.quov) return { c: 'quov' }
  const m = game.map?.id ?? game.state.map
  return m.startsWith('express') ? { c: 'express' } : { c: 'map', m }
}

/** The next beat comes at once and sends everything. */
export function netSendAll(ui: UI): void {
  ui.netStatusSent = undefined
  ui.netExpressText = undefined
  ui.netCardText = undefined
  ui.netCardAt = undefined
  ui.netBeat = 0
}

/** The player has edited the card: it goes out soon. */
export function netCardDue(ui: UI): void {
  if (ui.netCardAt !== undefined) {
    ui.netCardAt = Math.min(ui.netCardAt, performance.now() - (CARD_GAP_MS - CARD_SOON_MS))
  }
}

/** The arena that a screen of the hero defence shows. */
const arenaOf = (screen: object): unknown => ('arena' in screen ? screen.arena : undefined)

declare module '../../shell/ui.ts' {
  interface UI {
    /** Seconds left to the next beat. */
    netBeat?: number
    /** What was sent last, as text. */
    netStatusSent?: string
    netExpressText?: string
    netCardText?: string
    /** The record that the train last played to the server. */
    netRecordSent?: string | null
    /** When the card was last looked at, by the page's own clock. */
    netCardAt?: number
  }
}
