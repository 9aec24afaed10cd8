// Shapes that several painters of the battle share.

type Context = CanvasRenderingContext2D

/** The path of an upright ellipse, to be filled or stroked. */
export function oval(c: Context, x: number, y: number, rx: number, ry: number): void {
  c.beginPath()
  c.ellipse(x, y, rx, ry, 0, 0, Math.PI * 2)
}

/** An arrow that points down from its upper edge at y; `edge` is how far its dark rim reaches beyond it. */
export function arrow(c: Context, x: number, y: number, w: number, h: number, col: string, rim: string, edge: number): void {
  const triangle = (half: number, top: number, tip: number, colour: string): void => {
    c.beginPath()
    c.moveTo(x - half, top)
    c.lineTo(x + half, top)
    c.lineTo(x, tip)
    c.closePath()
    c.fillStyle = colour
    c.fill()
  }
  triangle(w + 2, y - 1, y + h + edge, rim)
  triangle(w, y, y + h, col)
}
