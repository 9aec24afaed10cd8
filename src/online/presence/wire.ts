// Hears the messages of the link for the interface. Features with messages of their own wrap `netMessage`.
import { extend } from '../../core/extend.ts'
import { UI } from '../../shell/ui.ts'
import type { NetMessage } from '../link/messages.ts'
import { told } from '../link/told.ts'

const wire = extend(UI, {
  netAttach(): void {
    const { client } = told
    if (client) client.onNet = (message) => this.netMessage(message)
  },

  netDetach(): void {
    const { client } = told
    if (client) client.onNet = undefined
  },

  /** The client has already kept what the message tells. */
  netMessage(message: NetMessage): void {
    this.netSocialMessage(message)
    this.netVisitMessage(message)
    this.changed()
  },
})

type Wire = typeof wire
declare module '../../shell/ui.ts' {
  interface UI extends Wire {}
}
