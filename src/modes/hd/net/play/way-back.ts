// The way back to a table where the player's seat is kept: the page was closed, or the link was lost.
import { t } from '../../../../core/language.ts'
import { lumox } from '../../../../link/client.ts'
import { netAttach } from '../../../../shell/link/wire.ts'
import type { UI } from '../../../../shell/ui.ts'

/** Seconds after which the warning has been read, and up to which a second try means it. */
const READ_S = 0.5
const WARNED_S = 10

/** The code of the table at which the player is missed. */
export function netMissedAt(): string | undefined {
  const { client } = lumox
  return client?.table ? undefined : client?.me?.table
}

export function netRejoin(ui: UI): void {
  netAttach(ui)
  ui.netLeft = undefined
  ui.netResume = lumox.client?.send('tableBack', { code: netMissedAt(), since: 0 }) ?? false
  ui.sfx(ui.netResume ? 'confirm' : 'deny')
}

/** Whoever sits down elsewhere loses the kept seat. The first try only gives this warning. */
export function netSeatWarning(ui: UI): string | undefined {
  const code = netMissedAt()
  if (!code) return undefined
  const since = ui.netWarned?.code === code ? ui.t - ui.netWarned.at : 0
  if (since >= READ_S && since < WARNED_S) return undefined
  ui.netWarned = { code, at: ui.t }
  return t(`Вас ждут за столом ${code}. Ещё раз: уйти оттуда насовсем`, `Table ${code} awaits you. Once more: leave it for good`)
}

declare module '../../../../shell/ui.ts' {
  interface UI {
    netWarned?: { code: string; at: number }
  }
}
