// What each frame and each message of the link brings: invitations, visits, and news of the player for the server.
import { wrap } from '../../core/extend.ts'
import { lumox } from '../../link/client.ts'
import { UI } from '../../shell/ui.ts'
import { visitNetTick } from '../visits/figures.ts'
import { netVisitMessage } from '../visits/news.ts'
import { netStatusNow, sendPayloads } from './informing.ts'
import { ageNetNote, netSocialMessage } from './invites.ts'

const BEAT_S = 2

wrap(
  UI,
  'netTick',
  (previous) =>
    function (dt) {
      previous.call(this, dt)
      const { client } = lumox
      if (!client) return
      ageNetNote(this, dt)
      visitNetTick(this, dt)
      if (client.state !== 'online') {
        this.netStatusSent = undefined
        return
      }
      this.netBeat = (this.netBeat ?? 0) - dt
      if (this.netBeat > 0) return
      this.netBeat = BEAT_S
      const status = netStatusNow(this)
      const text = JSON.stringify(status)
      if (text !== this.netStatusSent && client.send('status', { s: status })) this.netStatusSent = text
      sendPayloads(this)
    },
)

wrap(
  UI,
  'netMessage',
  (previous) =>
    function (message) {
      netSocialMessage(this, message)
      netVisitMessage(this, message)
      previous.call(this, message)
    },
)
