// Leaves a game at a table of several players.
import { told } from '../../../../link/told.ts'
import type { UI } from '../../../../shell/ui.ts'
import { hdFinishNet } from '../../run/results.ts'
import { hdLeaveMusic } from '../../screens/hub/cabinet.ts'
import { openHdCrewResult } from '../../screens/table/crew-result.ts'

export function netFinish(ui: UI, quit = false, why?: string): void {
  const s = ui.netSession
  if (!s) return
  ui.netSession = undefined
  const client = told.client!
  let summary: ReturnType<typeof hdFinishNet>
  if (!s.replay) {
    ui.netLeft = s.code
    const farewell = quit ? 'tableLeave' : 'tableOver'
    ui.netOwed = client.send(farewell) ? undefined : farewell
    summary = ui.game && hdFinishNet(ui.game, s, quit)
  }
  const hub = ui.screens.findIndex((screen) => screen.hub)
  ui.screens = ui.screens.filter(({ keep }, i) => i <= hub || keep)
  ui.changed()
  if (hub < 0) hdLeaveMusic(ui)
  if (why) ui.toast(why)
  if (summary) openHdCrewResult(ui, summary, { uids: s.uids, code: quit ? undefined : s.code })
}
