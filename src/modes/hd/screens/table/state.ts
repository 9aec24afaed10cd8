// What holds a table's game up: a pause, turns to catch up with, or a lost link.
import type { Context } from '../../../../art/canvas.ts'
import { rect } from '../../../../art/shapes.ts'
import { inLang, t } from '../../../../core/language.ts'
import { lumox } from '../../../../link/client.ts'
import { C, HGT, W } from '../../../../shell/constants.ts'
import { netStateText } from '../../../../shell/link/signal.ts'
import { typedText } from '../../../../shell/typed-text.ts'
import type { UI } from '../../../../shell/ui.ts'
import { netPauseToggle, netPauseView, netPauseWait, netSeatCol, type PauseView } from '../../net/play/pause.ts'
import { PAUSES_OPEN, seatsOf } from '../../net/seats.ts'
import type { NetSession } from '../../net/session.ts'
import { mmss } from '../kit/formats.ts'

const seconds = (ms: number): number => Math.max(0, Math.ceil(ms / 1000))

function plate(ui: UI, c: Context, lines: readonly string[], y: number, edge: string, middle = W / 2): void {
  const w = Math.max(...lines.map((line) => ui.measure(line, 12, true))) + 36
  const h = 10 + 17 * lines.length
  const x = Math.round(middle - w / 2)
  rect(c, 'rgba(4, 6, 20, 0.88)', x, y, w, h)
  ui.frameLine(x, y, w, h, edge)
  lines.forEach((line, i) => {
    ui.text(line, middle, y + 6 + 17 * i, { size: 12, bold: !i, align: 'center' })
  })
}

function drawHdPause(ui: UI, c: Context, view: PauseView): void {
  rect(c, 'rgba(2, 3, 12, 0.6)', ui.left, 20, ui.vw, 372)
  if (view.resume !== undefined) {
    ui.text(String(Math.max(1, seconds(view.resume))), W / 2, 160, { size: 64, bold: true, align: 'center', col: C.gold })
    ui.text('Партия продолжится', W / 2, 240, { size: 14, bold: true, align: 'center' })
    return
  }
  const { table } = lumox.client ?? {}
  const w = 384
  const h = table?.open ? 150 : 128
  const x = (W - w) / 2
  const y = Math.round((HGT - 88 - h) / 2)
  ui.win(x, y, w, h)
  const title = { size: 18, bold: true, align: 'center', col: netSeatCol(view.by) } as const
  typedText(ui, `${t('ПАУЗА: ', 'PAUSE: ')}${view.name}`, W / 2, y + 14, w - 24, title)
  const left = mmss(seconds(view.left))
  ui.text(t(`осталось ${left}`, `${left} left`), W / 2, y + 40, { size: 12, align: 'center' })
  let at = y + 60
  if (table?.open) {
    const crew = seatsOf(table)
    crew.forEach(({ pauses }, p) => {
      const middle = W / 2 + 76 * (p - (crew.length - 1) / 2)
      const count = `${p + 1}P: ${pauses}/${PAUSES_OPEN}`
      ui.text(count, middle, at, { size: 12, bold: true, align: 'center', col: netSeatCol(p) })
    })
    at += 22
  }
  ui.text('Можно смотреть лавку и карточку, говорить фразами (V)', W / 2, at, { size: 10, align: 'center', col: C.sub })
  const wait = netPauseWait()
  if (!wait) ui.button(W / 2 - 80, at + 22, 160, 24, 'P: снять паузу', () => netPauseToggle(ui))
  else {
    const text = t(`Снять можно через ${wait} с`, `It can be lifted in ${wait} s`)
    ui.text(text, W / 2, at + 27, { size: 12, align: 'center', col: C.gold })
  }
}

/** Over everything else on the field. */
export function drawHdNet(
  ui: UI,
  c: Context,
  s: Pick<NetSession, 'catching' | 'n' | 'last' | 'replay'>,
  arena: { wave: number },
): void {
  const pause = s.replay ? undefined : netPauseView()
  if (pause) drawHdPause(ui, c, pause)
  if (s.catching) {
    const wave = t(`Догоняем партию: волна ${arena.wave}`, `Catching up: wave ${arena.wave}`)
    plate(ui, c, [wave, inLang(`ход ${s.n} из ${s.last}`)], 106, C.brassHi)
  }
  if (!s.replay) drawHdLink(ui, c)
}

/** Says so while the link is down. On the field it stands under the boss's bar. */
export function drawHdLink(ui: UI, c: Context, y = 76, middle = W / 2): void {
  const link = lumox.client?.state
  if (link === 'online') return
  const lost = link === 'offline' || link === 'connecting'
  plate(ui, c, [lost ? inLang('Связь потеряна, пробуем снова') : netStateText()], y, C.bad, middle)
}
