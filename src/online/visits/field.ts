// The field during a visit: its keys and what it tells, for the guest and for the host.
import type { Context } from '../../art/canvas.ts'
import { rect } from '../../art/shapes.ts'
import { extend, wrap } from '../../core/extend.ts'
import { inLang, t } from '../../core/language.ts'
import { playerName } from '../../link/clean.ts'
import { told } from '../../link/told.ts'
import { C, W } from '../../shell/constants.ts'
import type { Key } from '../../shell/keys.ts'
import { UI } from '../../shell/ui.ts'
import type { Hint } from '../../shell/widgets/marks.ts'

/** What the field's own keys take in the right corner. */
const HUD_W = 172
const PLATE = 'rgba(4, 6, 20, 0.78)'
const LOST = 'Связь потеряна, пробуем снова'

const field = extend(UI, {
  /** Walking on somebody else's train. */
  guestKey(key: Key | undefined, code: string): void {
    const game = this.game!
    if (game.busy()) return
    if (key === 'ok') {
      const front = this.visitFront()
      if (front === 'echo') this.visitEchoTalk()
      else if (front) this.openVisitPeer(front)
      else game.interact({ shift: this.walk })
    } else if (key === 'back' || code === 'Tab') this.openVisitMenu()
    else if (code === 'KeyT') this.openVisitPhrases()
    else if (code === 'KeyY') {
      const [oldest] = told.client?.activeInvites() ?? []
      if (oldest) this.netInviteAccept(oldest)
    }
  },

  /** The host's keys towards guests; false when there is nothing for them to do. */
  hostKey(key: Key | undefined, code: string): boolean {
    if (!this.hosting()) return false
    if (code === 'KeyT') this.openVisitPhrases()
    else {
      const front = key === 'ok' ? this.visitFront() : undefined
      if (!front || front === 'echo') return false
      this.openVisitPeer(front)
    }
    return true
  },

  visitEchoTalk(): void {
    const game = this.game!
    const { name, sign } = game.guest!
    const line = sign || inLang('нет подписи')
    game.say('narrator', t(`${name} сейчас не здесь. Подпись: «${line}»`, `${name} isn't here now. Signature: "${line}"`))
  },

  /** Keys at the foot up to `right`, to be pressed by a finger as well. */
  drawVisitKeys(c: Context, keys: readonly [Hint, () => void][], right: number): void {
    const y = 450
    const room = keys.reduce((sum, [[key, label]]) => sum + this.keycapWidth(key) + this.measure(label, 10) + 16, 0)
    let at = Math.round(right - 10 - room)
    rect(c, PLATE, at - 8, y, room + 12, 22)
    rect(c, C.brass, at - 8, y, room + 12, 1)
    for (const [hint, open] of keys) {
      const end = this.hints([hint], at, y + 5)
      this.hit(at - 4, y, end - at, 22, () => !this.game!.busy() && open())
      at = end
    }
  },

  /** Whether friends walk about the player's own train, and the player is there. */
  hosting(): boolean {
    const { client } = told
    return !!client?.room && client.room.host === client.uid() && !this.game!.busy() && this.visitInCar()
  },

  drawVisitHud(c: Context): void {
    const game = this.game!
    this.drawMapBanner(c)
    const car = inLang(game.map.def.name).split(': ').at(-1)!
    const host = t(`В гостях: ${game.guest!.name}`, `Visiting ${game.guest!.name}`)
    const w = Math.round(Math.max(this.measure(car, 11, true), this.measure(host, 10)) + 16)
    const x = this.left + 6
    rect(c, PLATE, x, 6, w, 34)
    rect(c, C.brass, x, 39, w, 1)
    this.text(car, x + 8, 10, { size: 11, bold: true })
    this.typedText(host, x + 8, 24, w, { size: 10, col: C.gold })
    this.drawNetChip(c, x + w + 4, 6)

    const keys: [Hint, () => void][] = [
      [['T', 'Фраза'], () => this.openVisitPhrases()],
      [['Esc', 'Меню'], () => this.openVisitMenu()],
    ]
    this.drawVisitKeys(c, keys, this.right)

    if (told.client?.state !== 'online') {
      const banner = Math.round(this.measure(LOST, 12, true) + 28)
      rect(c, 'rgba(90, 12, 20, 0.92)', W / 2 - banner / 2, 30, banner, 22)
      this.frameLine(Math.round(W / 2 - banner / 2), 30, banner, 22, '#ff8a80')
      this.text(LOST, W / 2, 34, { bold: true, align: 'center' })
    }
    if (!game.busy()) this.drawPrompt(c)
  },
})

wrap(
  UI,
  'fieldKey',
  (previous) =>
    function (key, code) {
      const { game } = this
      if (!game || game.pending?.type === 'say') previous.call(this, key, code)
      else if (game.guest) this.guestKey(key, code)
      else if (!this.hostKey(key, code)) previous.call(this, key, code)
    },
)

wrap(
  UI,
  'drawField',
  (previous) =>
    function (c) {
      if (!this.game?.guest) {
        previous.call(this, c)
        if (this.game && !this.screens.length && !this.dlg && this.hosting())
          this.drawVisitKeys(c, [[['T', 'Фраза'], () => this.openVisitPhrases()]], this.right - HUD_W)
        return
      }
      this.drawWorld(c)
      if (!this.screens.length && !this.dlg) this.drawVisitHud(c)
    },
)

// What the confirm key would do names whoever stands there.
wrap(
  UI,
  'promptLabel',
  (previous) =>
    function () {
      const { guest } = this.game!
      const front = this.visitFront()
      if (front === 'echo') return guest!.name
      if (front) return playerName(front.name)
      const ent = guest && this.game!.actable()
      if (!ent) return previous.call(this)
      if (ent.kind !== 'npc') return 'Осмотреть'
      return ent.def.ghost ? 'Терминал' : 'Говорить'
    },
)

type Field = typeof field
declare module '../../shell/ui.ts' {
  interface UI extends Field {}
}
