// A game at a table from its beginning to its end, as the interface leads it.

import { wrap } from '../../../../core/extend.ts'
import { playerName } from '../../../../link/clean.ts'
import { lumox } from '../../../../link/client.ts'
import { UI } from '../../../../shell/ui.ts'
import type { TableRecord } from '../messages.ts'
import { seatsOf } from '../seats.ts'
import { NetSession } from '../session.ts'
import { netFarewell } from './farewell.ts'
import { netFinish } from './finish.ts'
import { netAskLog } from './turns.ts'

/** Opens the screen that shows the game as it is now. */
export function netRoute(ui: UI): void {
  const s = ui.netSession
  ui.screens = ui.screens.filter(({ hdRound }) => !hdRound)
  ui.changed()
  if (!s) return
  if (s.waitLog || s.replay?.done === false) ui.openHdCatch()
  else if (s.A) ui.openHdArena(s)
  else ui.openHdDraft(s)
}

/** No turns are left, and none will come. */
export function netStalled(ui: UI): boolean {
  const s = ui.netSession
  const table = lumox.client?.table
  return !!s?.A && !s.replay && !s.A.over && !!table && table.state !== 'run' && s.credit() <= 0
}

export function netBegin(ui: UI, { code, mode, diff, seed, ticks, turnMs, seats }: TableRecord): void {
  const client = lumox.client!
  const crew = seatsOf({ seats })
  const waitLog = ui.netResume ?? false
  ui.netResume = false
  const seat = crew.findIndex(({ uid }) => uid === client.uid())
  if (seat < 0 || !seed || !ticks || !turnMs) return
  if (!ui.game || ui.mode !== 'field') {
    // In a battle or on the title there is no place for it. The seat waits, and the cabinet leads back to it.
    netFarewell('tableLeave', { keep: true })
    return
  }
  const s = new NetSession({
    ...{ code, mode, diff, seed, ticks, turnMs, seat },
    names: crew.map(({ name }) => playerName(name)),
    send: (c) => client.send('cmd', { c }),
    onHash: (n, h) => void client.send('hash', { n, h }),
    clock: () => performance.now(),
  })
  s.uids = crew.map(({ uid }) => uid)
  s.waitLog = waitLog
  ui.netSession = s
  netRoute(ui)
}

/** The own game has drifted away from the others': it is played again from the server's log, once. */
export function netDesync(ui: UI): void {
  const s = ui.netSession
  if (!s || s.replay) return
  if (s.resyncs) {
    netFinish(ui, true, 'Партия разошлась и прервана')
    return
  }
  s.resyncs++
  s.restart()
  s.waitLog = true
  s.onAck = undefined
  netAskLog(ui, 0)
  ui.toast('Партия разошлась, пересчитываем')
  netRoute(ui)
}

wrap(
  UI,
  'seated',
  (previous) =>
    function () {
      return !!this.netSession || previous.call(this)
    },
)
