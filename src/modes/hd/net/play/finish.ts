// Leaves a game at a table of several players.
import type { UI } from '../../../../shell/ui.ts'
import { hdFinishNet } from '../../run/results.ts'
import { openHdCrewResult } from '../../screens/table/crew-result.ts'
import { netFarewell } from './farewell.ts'

export function netFinish(ui: UI, quit = false, why?: string): void {
  const s = ui.netSession
  if (!s) return
  ui.netSession = undefined
  let summary: ReturnType<typeof hdFinishNet>
  if (!s.replay) {
    ui.netLeft = s.code
    netFarewell(quit ? 'tableLeave' : 'tableOver')
    summary = ui.game && hdFinishNet(ui.game, s, quit)
  }
  const hub = ui.screens.findIndex((screen) => screen.hub)
  ui.screens = ui.screens.filter(({ keep }, i) => i <= hub || keep)
  ui.changed()
  if (hub < 0) ui.placeMusic()
  if (why) ui.toast(why)
  if (summary) openHdCrewResult(ui, summary, { uids: s.uids, code: quit ? undefined : s.code })
}
