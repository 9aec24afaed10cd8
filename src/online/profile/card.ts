// The profile card itself, and the stage beside it on which one hero stands.
import type { Context } from '../../art/canvas.ts'
import { paintGradually } from '../../art/first-sight.ts'
import { Gfx } from '../../art/gfx.ts'
import { isPainted } from '../../art/people/memo.ts'
import { rect } from '../../art/shapes.ts'
import { C } from '../../shell/constants.ts'
import { circlePortrait } from '../../shell/menu/common.ts'
import { typedText } from '../../shell/typed-text.ts'
import type { UI } from '../../shell/ui.ts'
import { ownWords } from './own-words.ts'
import { type ProfileScreen, ROOM_STOP } from './stops.ts'

/** The colours of every window on a profile. */
export const PLUM = { top: '#2a1630', bottom: '#120a1c' } as const

const HEAD = { bold: true, serif: true, col: C.gold } as const
const FIGURE_SCALE = 3
/** A new figure takes all that a frame has for new pictures. */
const ALONE = Number.POSITIVE_INFINITY
const LOG = { y: 280, end: 438, step: 12, gap: 3 }
const SIGN_Y = [186, 200, 214, 228]

const two = (n: number): string => String(n).padStart(2, '0')

export function profileCard(ui: UI, c: Context, scr: ProfileScreen): void {
  const { src } = scr
  const wide = ui.wide()
  const [x, w] = wide ? [ui.left + 12, 240] : [12, 180]
  const [left, right] = [x + 12, x + w - 12]
  ui.win(x, 40, w, 404, PLUM)

  circlePortrait(c, src.avatarLook, x + 10, 50, 64, C.brassHi, { soon: true })
  const [nameX, nameW] = [x + 82, w - 88]
  ui.font(15, true, true)
  const big = c.measureText(src.name).width <= nameW
  typedText(ui, src.name, nameX, big ? 54 : 58, nameW, { ...HEAD, size: big ? 15 : 11, mark: '.' })
  rect(c, C.brassDk, nameX, 73, nameW - 4, 1)
  ui.text('Ур. Rarorezo', nameX, 80, { size: 10, col: C.sub })
  ui.text(String(src.tl), nameX, 92, { ...HEAD, size: 16 })

  const { bday } = src
  const birthday = bday ? `${two(bday.d)}.${two(bday.m)}` : src.own ? 'не указан' : 'скрыт'
  ui.text('День рождения', left, 126, { size: 10, col: C.sub })
  ui.text(birthday, right, 126, { size: 11, align: 'right', col: bday ? C.cream : C.dim })
  ui.text('UID', left, 148, { size: 10, col: C.sub })
  ui.text(src.uid, right, 148, { size: 11, align: 'right' })

  rect(c, 'rgba(0, 0, 0, 0.35)', x + 8, 168, w - 16, 76)
  ui.text('Подпись', x + 14, 172, { size: 10, bold: true, col: C.sub })
  const sign = ownWords(ui, src.sign, w - 30, 11)
  SIGN_Y.forEach((y, i) => {
    if (sign[i]) typedText(ui, sign[i], x + 14, y, w - 28, { size: 11 })
  })
  if (!sign.length) ui.text('Пока пусто.', x + 14, SIGN_Y[0], { size: 11, col: C.dim })

  ui.text('Успехи Rarorezo', left, 256, { ...HEAD, size: 11 })
  rect(c, C.brassDk, left, 272, w - 24, 1)
  profileLog(ui, src.log, left, w - 24)
  if (src.own) for (let i = 0; i < ROOM_STOP; i++) scr.stopHit(i)
}

/** As many entries as fit whole, of two lines each at the most. */
function profileLog(ui: UI, log: readonly string[], x: number, w: number): void {
  let { y } = LOG
  if (!log.length) ui.text('Записей пока нет.', x, y, { size: 10, col: C.dim })
  for (const entry of log) {
    const lines = ownWords(ui, entry, w, 10).slice(0, 2)
    if (y + LOG.step * lines.length > LOG.end) return
    for (const line of lines) {
      typedText(ui, line, x, y, w + 2, { size: 10 })
      y += LOG.step
    }
    y += LOG.gap
  }
}

export function profileStage(ui: UI, c: Context, scr: ProfileScreen): void {
  const { src } = scr
  const middle = ui.wide() ? 264 : 308
  ui.platform(c, middle, 378, 58)
  const look = src.stageLook
  if (isPainted(look, 'f1') || paintGradually(() => Gfx.figureCanvas(look), ALONE)) {
    Gfx.drawFigure(c, look, middle, 378, FIGURE_SCALE)
  }
  typedText(ui, src.stageTitle, middle, 400, 200, { size: 12, bold: true, align: 'center', col: '#fff0c8' })
  if (!src.own) return
  const place = (): void => {
    scr.sel = ROOM_STOP
    scr.act?.()
  }
  ui.button(middle - 86, 424, 172, 26, 'Разместить в комнате', place, { size: 11, active: scr.sel === ROOM_STOP })
}
