// The page's side of `npm run look -- NAME --places`: what a scene draws with the interface's widgets, and where it lies on the stage.
import { nextShare } from '../../src/art/first-sight.ts'
import { type OperationOf, wrap } from '../../src/core/extend.ts'
import { toStage } from '../../src/shell/fit.ts'
import { UI } from '../../src/shell/ui.ts'

type Box = readonly [x: number, y: number, w: number, h: number]

/** The lines of the frame that is being drawn; nothing is noted without them. */
let lines: string[] | undefined
let depth = 0
/** From the pixels of the canvas that is drawn on to the stage. */
let toPlace = new DOMMatrix()
/** What the last text really said, translated and with the names of the keys. */
let said = ''

const PANEL = { w: 24, h: 12 }

const round = (n: number): number => Math.round(n * 10) / 10

function place(ui: UI, [x, y, w, h]: Box): string {
  const at = toPlace.multiply(ui.ctx.getTransform())
  const corner = at.transformPoint({ x, y })
  const size = w || h ? `  ${round(w * Math.hypot(at.a, at.b))} × ${round(h * Math.hypot(at.c, at.d))}` : ''
  return `${round(corner.x)}, ${round(corner.y)}${size}`
}

type Widget = 'button' | 'win' | 'plate' | 'barredBox' | 'bar' | 'rail' | 'keycap' | 'hints' | 'hit' | 'wheelZone' | 'text'

/** Notes each call of a widget, with what it draws in turn below it. */
function note<K extends Widget>(name: K, tell: (ui: UI, ...args: Parameters<UI[K]>) => string): void {
  wrap(UI, name, (previous) => {
    const around = function (this: UI, ...args: Parameters<UI[K]>): unknown {
      const call = (): unknown => (previous as (this: UI, ...args: Parameters<UI[K]>) => unknown).apply(this, args)
      if (!lines) return call()
      const at = lines.push('') - 1
      depth++
      try {
        return call()
      } finally {
        depth--
        lines[at] = `${'  '.repeat(depth)}${name.padEnd(9)} ${tell(this, ...args)}`
      }
    }
    return around as OperationOf<UI, K>
  })
}

note('win', (ui, x, y, w, h, { title } = {}) => `${place(ui, [x, y, w, h])}${title ? `  "${title}"` : ''}`)
note('barredBox', (ui, ...box) => place(ui, box.slice(0, 4) as unknown as Box))
note('plate', (ui, x, y) => place(ui, [x, y, 0, 0]))
note('bar', (ui, x, y, w, h, f, col) => `${place(ui, [x, y, w, h])}  ${round(100 * f)}% ${col}`)
note('rail', (ui, x, y, w, f) => `${place(ui, [x, y, w, 0])}  ${round(100 * f)}%`)
note('button', (ui, x, y, w, h, _label, _fn, { active, disabled } = {}) =>
  [place(ui, [x, y, w, h]), active && 'active', disabled && 'disabled'].filter(Boolean).join('  '),
)
note('keycap', (ui, x, y, key) => `${place(ui, [x, y, ui.keycapWidth(key), 13])}`)
note('hints', (ui, _list, x, y, { align = 'left' } = {}) => `${place(ui, [x, y, 0, 0])}  ${align}`)
note('hit', (ui, x, y, w, h) => place(ui, [x, y, w, h]))
note('wheelZone', (ui, x, y, w, h) => place(ui, [x, y, w, h]))
note('text', (ui, _text, x, y, { size = 12, bold, serif, align, col = 'cream' } = {}) => {
  const width = ui.ctx.measureText(said).width
  const looks = [size, bold && 'bold', serif && 'serif', align, col, `${round(width)} wide`].filter(Boolean).join(' ')
  return `${place(ui, [x, y, 0, 0])}  "${said}"  ${looks}`
})

const { fillText, fillRect } = CanvasRenderingContext2D.prototype
CanvasRenderingContext2D.prototype.fillText = function (text, ...place) {
  said = text
  fillText.call(this, text, ...place)
}

/** Panels that a screen paints itself; what is smaller belongs to a picture. */
CanvasRenderingContext2D.prototype.fillRect = function (x, y, w, h) {
  fillRect.call(this, x, y, w, h)
  const ui = globalThis.zlkui!
  if (!lines || depth || ui.ctx !== this || w < PANEL.w || h < PANEL.h) return
  lines.push(
    `${'fill'.padEnd(9)} ${place(ui, [x, y, w, h])}  ${typeof this.fillStyle === 'string' ? this.fillStyle : 'gradient'}`,
  )
}

wrap(
  UI,
  'drawInto',
  (previous) =>
    function (other, draw) {
      const outer = toPlace
      // A kept piece is painted as it will lie on the stage.
      toPlace = outer.multiply(this.ctx.getTransform()).multiply(other.getTransform().inverse())
      previous.call(this, other, draw)
      toPlace = outer
    },
)

// What lies under the top screen answers nothing.
wrap(
  UI,
  'clearZones',
  (previous) =>
    function () {
      if (lines && !depth) lines = []
      previous.call(this)
    },
)

/** What the running game shows now. */
export function shown(): string {
  const ui = globalThis.zlkui!
  const { width, height } = ui.canvas
  // What is painted once and kept is painted anew for a canvas of another size.
  for (let more = 1; more === 1 || (nextShare() && more < 200); more++) {
    Object.assign(ui.canvas, { width: width + 8 * more, height: height + 6 * more })
    toStage(ui.ctx, ui.options)
    toPlace = ui.ctx.getTransform().inverse()
    ui.changed()
    lines = []
    ui.render()
  }
  const told = lines!.join('\n')
  lines = undefined
  Object.assign(ui.canvas, { width, height })
  return told
}
