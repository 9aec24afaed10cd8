// A visit to a friend's train: asking for it, the guest game on the stage with the player's own aside, and the way back.
import { lookOf } from '../../art/people/look-of.ts'
import { labOnly } from '../../core/lab.ts'
import { inLang, t } from '../../core/language.ts'
import { lumox } from '../../link/client.ts'
import type { FriendRow, Received } from '../../link/messages.ts'
import { netDeny } from '../../shell/link/wire.ts'
import { lendStage } from '../../shell/passing.ts'
import { autosave } from '../../shell/saves/slots.ts'
import type { UI } from '../../shell/ui.ts'
import type { Game } from '../../world/game.ts'
import { say } from '../../world/scenes/reporting.ts'
import { netCardRef } from '../train/payloads.ts'
import { visitGame } from './guest-game.ts'

/** Whom to visit: a row of the friends list, or as much of it as is known. */
export type Host = Pick<FriendRow, 'uid' | 'name'> & { solo?: boolean; expr?: boolean }

const BANNER_S = 3

const DOOR_NOTE =
  'К двери приколота записка: «Мостик держит, проверено вдвоём. Вагон чужой: ничего не ломать, даже случайно. К. и Х.»'

/** The first of the party whom others may see. */
const leadOf = ({ state }: Game): string => state.party.find((key) => !labOnly(key)) ?? 'grobrax'

/** The code screen is the player's own, and nothing is left of an earlier visit. */
function clearVisit(ui: UI): void {
  lumox.client?.hideCode()
  ui.visitLostT = 0
  ui.visitLostAsked = undefined
  ui.visitPosKey = undefined
  ui.visitMine = undefined
}

/** Why the player can't go visiting now. */
export function visitWhy(ui: UI): string | undefined {
  const { game } = ui
  if (ui.passage) return ui.passage.why
  if (ui.mode !== 'field' || !game || game.busy() || game.cg || ui.dlg) return 'Сначала закончите бой'
  if (game.state.quov) return 'Сначала выйдите из Зебрер'
  return lumox.client?.tableState() ? 'Сначала покиньте стол' : undefined
}

export function visitBegin(ui: UI, message: Received['visit']): void {
  const home = ui.game!
  const guest = visitGame(message, home)
  const lead = leadOf(home)
  Object.assign(guest.guest!, { look: lookOf(home.kitOf(lead), home), ref: netCardRef(home, lead) })
  const first = !home.state.flags.net_visited
  home.state.flags.net_visited = true
  autosave(ui)
  clearVisit(ui)
  lendStage(ui, guest, {
    why: 'Сначала вернитесь на свой Rudazara',
    leave: () => {
      const { client } = lumox
      client?.send('visitLeave')
      if (client) client.room = undefined
      clearVisit(ui)
    },
  })
  ui.enterField()
  const { name } = guest.guest!
  ui.banner = { text: t(`Rudazara Гробракс ${name}`, `The Rudazara of Grobrax ${name}`), t: BANNER_S }
  if (first) say(guest, 'narrator', inLang(DOOR_NOTE))
}

/** Asks the server for a visit. Nothing changes until it answers. */
export function visitGo(ui: UI, { uid, solo, expr }: Host): boolean {
  const { client } = lumox
  const why = solo ? 'Вход только соло.' : visitWhy(ui)
  if (why) return netDeny(ui, why)
  if (client?.state !== 'online') return netDeny(ui, 'Нет связи')
  if (expr === false) return netDeny(ui, 'Rudazara ещё не приехал')
  const game = ui.game!
  if (!client.send('visitEnter', { uid, look: netCardRef(game, leadOf(game)) })) return netDeny(ui, 'Нет связи')
  ui.visitAsked = uid
  ui.sfx('select')
  return true
}

/** Brings the player's own game back; whatever happened on the visit is gone. */
export function visitEnd(ui: UI, why?: string): void {
  if (!ui.game?.guest || !ui.takeStage()) return
  ui.enterField()
  if (why) ui.toast(why)
}

declare module '../../shell/ui.ts' {
  interface UI {
    /** Whose train the server was asked for. */
    visitAsked?: string
  }
}
