// The panel of a follow-up over an empty stage.
import type { Context } from '../../../art/canvas.ts'
import { backdropPicture } from '../../../cine/cut-ins/art/stage.ts'
import { samplePanel } from '../../../cine/cut-ins/samples.ts'
import { drawFollow } from '../../../cine/cut-ins/skill-cuts.ts'
import { HGT } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'

/** Seconds of the bare stage after the panel. */
const PAUSE = 0.5

export class FollowFilm {
  done = false
  private readonly ui: UI
  private readonly panel: ReturnType<typeof samplePanel>
  private t = 0

  constructor(ui: UI, id: string) {
    this.ui = ui
    this.panel = samplePanel(id)
  }

  tick(dt: number): void {
    this.t += dt
    if (this.t >= this.panel.life + PAUSE) this.done = true
  }

  skip(): void {
    this.done = true
  }

  /** The frame at a time of the endless loop. */
  drawAt(c: Context, t: number): void {
    const { ui, panel } = this
    const picture = backdropPicture('station', ui.wide())
    c.drawImage(picture, ui.left - (picture.width - ui.vw) / 2, 0)
    const now = t % (panel.life + PAUSE)
    if (now < panel.life) drawFollow(ui, c, [{ ...panel, t: now }])
  }

  draw(c: Context): void {
    this.drawAt(c, this.t)
    this.ui.hints([['Esc', 'Пропустить']], this.ui.right - 12, 20, { align: 'right' })
    this.ui.hit(this.ui.left, 0, this.ui.vw, HGT, () => this.skip())
  }
}
