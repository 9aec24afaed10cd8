// The link for the interface: it is wired in the first frame, its messages are heard, and what the player asks for is sent.
// Features with messages of their own wrap `netMessage`; those with something to do in every frame wrap `netTick`.
import { extend } from '../../core/extend.ts'
import { lumox } from '../../link/client.ts'
import type { NetMessage } from '../../link/messages.ts'
import { UI } from '../ui.ts'

export function netAttach(ui: UI): void {
  const { client } = lumox
  if (client) client.onNet = (message) => ui.netMessage(message)
}

/** False, for an operation that refuses. */
export function netDeny(ui: UI, text: string): false {
  ui.toast(text)
  ui.sfx('deny')
  return false
}

/** Sends what the player asked for, and says so when there is no link. */
export function netAsk(ui: UI, op: string, fields?: object): boolean {
  return !!lumox.client?.send(op, fields) || netDeny(ui, 'Нет связи')
}

const wire = extend(UI, {
  netDetach(): void {
    const { client } = lumox
    if (client) client.onNet = undefined
  },

  /** The client has already kept what the message tells. */
  netMessage(_message: NetMessage): void {
    this.changed()
  },

  /** The online step of a frame. */
  netTick(_dt: number): void {
    if (this.netWired || !lumox.client) return
    this.netWired = true
    netAttach(this)
    // By now the whole game is there to answer. The page's own `load` may be long over.
    lumox.client.boot()
  },
})

type Wire = typeof wire
declare module '../ui.ts' {
  interface UI extends Wire {
    /** The link's messages are heard. */
    netWired?: boolean
  }
}
