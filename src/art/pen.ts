// The pen that paints vector shapes in design units on a canvas four times as large as the picture that is made of it.

/** Every pixel of a picture is painted as a block of SS × SS samples. */
export const SS = 4

export type Point = readonly [x: number, y: number]

/** A closed polygon or a line as a flat list: x0, y0, x1, y1, … */
export type Points = readonly number[]

/** Coordinates and sizes are in design units, except those of `px`. What the caller set on the context holds for the pen too. */
export class Pen {
  readonly g: CanvasRenderingContext2D
  /** Pixels of the picture per design unit. */
  readonly u: number
  /** The pixel of the picture at which a design coordinate lies. */
  readonly X: (x: number) => number
  readonly Y: (y: number) => number
  /** The pen paints the head of a full figure, whose body painters draw what hangs from the shoulders. */
  fig = false
  /** What of a figure is painted: a pen that bends limbs has to know whose shapes it gets. */
  part: 'legs' | 'cloth' | 'arms' | 'worn' | 'slung' | 'hung' | 'leftHand' | 'rightHand' | 'spear' | 'shaft' = 'cloth'

  constructor(g: CanvasRenderingContext2D, u: number, ox: number, oy: number) {
    this.g = g
    this.u = u
    this.X = (x) => ox + x * u
    this.Y = (y) => oy + y * u
  }

  /** A pen with a unit and an origin of its own on the same picture. */
  sub(u: number, ox: number, oy: number): Pen {
    return new Pen(this.g, u, ox, oy)
  }

  /** Small features are drawn in full only when a design unit is large enough. */
  get fine(): boolean {
    return this.u >= 0.75
  }

  poly(colour: string, points: Points): void {
    this.trace(points)
    this.g.fillStyle = colour
    this.g.fill()
  }

  /** An ellipse turned by `rot` radians. */
  ell(colour: string, x: number, y: number, rx: number, ry: number, rot = 0): void {
    const { g, u } = this
    g.beginPath()
    g.ellipse(this.X(x) * SS, this.Y(y) * SS, rx * u * SS, ry * u * SS, rot, 0, Math.PI * 2)
    g.fillStyle = colour
    g.fill()
  }

  rect(colour: string, x: number, y: number, w: number, h: number): void {
    const { g, u } = this
    g.fillStyle = colour
    g.fillRect(this.X(x) * SS, this.Y(y) * SS, w * u * SS, h * u * SS)
  }

  /** Whole pixels of the picture, given in pixels. */
  px(colour: string, x: number, y: number, w = 1, h = 1): void {
    this.g.fillStyle = colour
    this.g.fillRect(x * SS, y * SS, w * SS, h * SS)
  }

  /** A rectangle rounded to whole pixels, at least one: it stays crisp and never vanishes. */
  snap(colour: string, x: number, y: number, w: number, h: number): void {
    const left = Math.round(this.X(x))
    const top = Math.round(this.Y(y))
    const right = Math.max(left + 1, Math.round(this.X(x + w)))
    const bottom = Math.max(top + 1, Math.round(this.Y(y + h)))
    this.px(colour, left, top, right - left, bottom - top)
  }

  /** What `paint` draws shows only inside the polygon. */
  clipPoly(points: Points, paint: () => void): void {
    this.within(() => this.trace(points), paint)
  }

  /** What `paint` draws shows only from the line `from` downward. */
  clip(from: number, paint: () => void): void {
    const { canvas } = this.g
    const top = this.Y(from) * SS
    this.within(() => this.box(top, canvas.height - top), paint)
  }

  /** What `paint` draws shows only between two lines. */
  band(from: number, to: number, paint: () => void): void {
    const top = this.Y(from) * SS
    this.within(() => this.box(top, this.Y(to) * SS - top), paint)
  }

  private within(shape: () => void, paint: () => void): void {
    const { g } = this
    g.save()
    try {
      shape()
      g.clip()
      paint()
    } finally {
      g.restore()
    }
  }

  private box(top: number, height: number): void {
    this.g.beginPath()
    this.g.rect(0, top, this.g.canvas.width, Math.max(0, height))
  }

  protected trace(points: Points): void {
    const { g } = this
    g.beginPath()
    for (let i = 0; i < points.length; i += 2) {
      const x = this.X(points[i]!) * SS
      const y = this.Y(points[i + 1]!) * SS
      if (i === 0) g.moveTo(x, y)
      else g.lineTo(x, y)
    }
    g.closePath()
  }
}

/** A pen whose design unit is `u` pixels of the picture, with its origin at the pixel (ox, oy). */
export const pen = (g: CanvasRenderingContext2D, u: number, ox: number, oy: number): Pen => new Pen(g, u, ox, oy)
