// The field during a visit: its keys and what it tells, for the guest and for the host.

import type { Context } from '../../art/canvas.ts'
import { rect } from '../../art/shapes.ts'
import { wrap } from '../../core/extend.ts'
import { inLang, t } from '../../core/language.ts'
import { playerName } from '../../link/clean.ts'
import { lumox } from '../../link/client.ts'
import { C, W } from '../../shell/constants.ts'
import { drawMapBanner, drawPrompt } from '../../shell/field/hud.ts'
import type { Key } from '../../shell/keys.ts'
import { drawNetChip } from '../../shell/link/signal.ts'
import { typedText } from '../../shell/typed-text.ts'
import { UI } from '../../shell/ui.ts'
import type { Hint } from '../../shell/widgets/marks.ts'
import { say } from '../../world/scenes/reporting.ts'
import { netInviteAccept } from '../presence/invites.ts'
import { visitFront, visitInCar } from './figures.ts'
import { openVisitMenu, openVisitPeer, openVisitPhrases } from './menus.ts'

/** What the field's own keys take in the right corner. */
const HUD_W = 172
const PLATE = 'rgba(4, 6, 20, 0.78)'
const LOST = 'Связь потеряна, пробуем снова'

/** Walking on somebody else's train. */
function guestKey(ui: UI, key: Key | undefined, code: string): void {
  const game = ui.game!
  if (game.busy()) return
  if (key === 'ok') {
    const front = visitFront(ui)
    if (front === 'echo') visitEchoTalk(ui)
    else if (front) openVisitPeer(ui, front)
    else game.interact({ shift: ui.walk })
  } else if (key === 'back' || code === 'Tab') openVisitMenu(ui)
  else if (code === 'KeyT') openVisitPhrases(ui)
  else if (code === 'KeyY') {
    const [oldest] = lumox.client?.activeInvites() ?? []
    if (oldest) netInviteAccept(ui, oldest)
  }
}

/** The host's keys towards guests; false when there is nothing for them to do. */
function hostKey(ui: UI, key: Key | undefined, code: string): boolean {
  if (!hosting(ui)) return false
  if (code === 'KeyT') openVisitPhrases(ui)
  else {
    const front = key === 'ok' ? visitFront(ui) : undefined
    if (!front || front === 'echo') return false
    openVisitPeer(ui, front)
  }
  return true
}

function visitEchoTalk(ui: UI): void {
  const game = ui.game!
  const { name, sign } = game.guest!
  const line = sign || inLang('нет подписи')
  say(game, 'narrator', t(`${name} сейчас не здесь. Подпись: «${line}»`, `${name} isn't here now. Signature: "${line}"`))
}

/** Keys at the foot up to `right`, to be pressed by a finger as well. */
function drawVisitKeys(ui: UI, c: Context, keys: readonly [Hint, () => void][], right: number): void {
  const y = 450
  const room = keys.reduce((sum, [[key, label]]) => sum + ui.keycapWidth(key) + ui.measure(label, 10) + 16, 0)
  let at = Math.round(right - 10 - room)
  rect(c, PLATE, at - 8, y, room + 12, 22)
  rect(c, C.brass, at - 8, y, room + 12, 1)
  for (const [hint, open] of keys) {
    const end = ui.hints([hint], at, y + 5)
    ui.hit(at - 4, y, end - at, 22, () => !ui.game!.busy() && open())
    at = end
  }
}

/** Whether friends walk about the player's own train, and the player is there. */
function hosting(ui: UI): boolean {
  const { client } = lumox
  return !!client?.room && client.room.host === client.uid() && !ui.game!.busy() && visitInCar(ui)
}

function drawVisitHud(ui: UI, c: Context): void {
  const game = ui.game!
  drawMapBanner(ui, c)
  const car = inLang(game.map.def.name).split(': ').at(-1)!
  const host = t(`В гостях: ${game.guest!.name}`, `Visiting ${game.guest!.name}`)
  const w = Math.round(Math.max(ui.measure(car, 11, true), ui.measure(host, 10)) + 16)
  const x = ui.left + 6
  rect(c, PLATE, x, 6, w, 34)
  rect(c, C.brass, x, 39, w, 1)
  ui.text(car, x + 8, 10, { size: 11, bold: true })
  typedText(ui, host, x + 8, 24, w, { size: 10, col: C.gold })
  drawNetChip(ui, c, x + w + 4, 6)

  const keys: [Hint, () => void][] = [
    [['T', 'Фраза'], () => openVisitPhrases(ui)],
    [['Esc', 'Меню'], () => openVisitMenu(ui)],
  ]
  drawVisitKeys(ui, c, keys, ui.right)

  if (lumox.client?.state !== 'online') {
    const banner = Math.round(ui.measure(LOST, 12, true) + 28)
    rect(c, 'rgba(90, 12, 20, 0.92)', W / 2 - banner / 2, 30, banner, 22)
    ui.frameLine(Math.round(W / 2 - banner / 2), 30, banner, 22, '#ff8a80')
    ui.text(LOST, W / 2, 34, { bold: true, align: 'center' })
  }
  if (!game.busy()) drawPrompt(ui, c)
}

wrap(
  UI,
  'fieldKey',
  (previous) =>
    function (key, code) {
      const { game } = this
      if (!game || game.pending?.type === 'say') previous.call(this, key, code)
      else if (game.guest) guestKey(this, key, code)
      else if (!hostKey(this, key, code)) previous.call(this, key, code)
    },
)

wrap(
  UI,
  'drawField',
  (previous) =>
    function (c) {
      if (!this.game?.guest) {
        previous.call(this, c)
        if (this.game && !this.screens.length && !this.dlg && hosting(this))
          drawVisitKeys(this, c, [[['T', 'Фраза'], () => openVisitPhrases(this)]], this.right - HUD_W)
        return
      }
      this.drawWorld(c)
      if (!this.screens.length && !this.dlg) drawVisitHud(this, c)
    },
)

// What the confirm key would do names whoever stands there.
wrap(
  UI,
  'promptLabel',
  (previous) =>
    function () {
      const { guest } = this.game!
      const front = visitFront(this)
      if (front === 'echo') return guest!.name
      if (front) return playerName(front.name)
      const ent = guest && this.game!.actable()
      if (!ent) return previous.call(this)
      if (ent.kind !== 'npc') return 'Осмотреть'
      return ent.def.ghost ? 'Терминал' : 'Говорить'
    },
)
