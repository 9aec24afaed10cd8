// The chosen scene in a small box, over and over and without a sound.
import { type Context, context2d, mkCanvas } from '../../../art/canvas.ts'
import { rect } from '../../../art/shapes.ts'
import { debugPlolokPreview } from '../../../battle/screen/glaiklor/debug-page.ts'
import { backdropChores } from '../../../cine/cut-ins/art/stage.ts'
import type { CutIn } from '../../../cine/cut-ins/players/cut-in.ts'
import * as Eidolons from '../../../cine/pictures/gallery.ts'
import { lasting } from '../../../core/cache.ts'
import { DrawFilm, type DrawShow } from '../../../draws/film/draw-show.ts'
import * as WarpIntro from '../../../draws/intros/warp-intro.ts'
import { C, HGT } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import type { DebugMenuState, SceneChoice } from '../state.ts'
import { drawResult, makeCut, makeDraw, WARP_BANS } from './films.ts'
import { FollowFilm } from './follow.ts'
import { EID_STAGES, isBanner, type SceneNow, sceneNow } from './kinds.ts'
import { type Chore, Rehearsal } from './rehearsal.ts'

interface Preview {
  ui: UI
  key: string
  cut?: CutIn | undefined
  draw?: DrawShow
  rehearsal: Rehearsal
}

/** One at a time. */
let preview: Preview | undefined
const stageCanvas = lasting(() => mkCanvas(1, HGT))

function previewOf(ui: UI, now: SceneNow, sc: SceneChoice): Preview {
  const { kind, id, outfit } = now
  const key = [kind.id, id, outfit, sc.aim, sc.gen, ui.wide()].join('|')
  if (preview?.ui === ui && preview.key === key) return preview
  const chores: Chore[] = []
  preview = { ui, key, rehearsal: new Rehearsal(chores) }
  if (kind.id === 'warp') {
    const result = drawResult(ui, now, sc)
    chores.push(...WarpIntro.rehearsal(ui.game, result, ui.wide()))
  } else if (isBanner(kind.id)) {
    preview.draw = makeDraw(ui, now, { ...sc, cut: 1, res: 0 })
    if (preview.draw instanceof DrawFilm) chores.push(...preview.draw.overture())
  } else if (kind.id === 'follow') chores.push(...backdropChores('station', ui.wide()))
  else preview.cut = makeCut(ui, now, sc, chores)
  return preview
}

/** The film that the preview plays, for whoever tells of it. */
export const previewCut = (ui: UI, now: SceneNow, sc: SceneChoice): CutIn | undefined => previewOf(ui, now, sc).cut

/** Seconds of the entrance in a banner's own film. */
export function revealLength(ui: UI, now: SceneNow, sc: SceneChoice): number {
  const { draw } = previewOf(ui, now, sc)
  return draw instanceof DrawFilm ? draw.intro() : 0
}

/** A canvas as large as the visible screen, on which `paint` draws as on the screen itself. */
function onStage(ui: UI, paint: (g: Context) => void): HTMLCanvasElement {
  const stage = stageCanvas()
  stage.width = ui.vw
  const g = context2d(stage)
  g.translate(-ui.left, 0)
  // What is drawn here can't be clicked.
  const { hits } = ui
  ui.hits = []
  ui.drawInto(g, () => paint(g))
  ui.hits = hits
  return stage
}

/** The frame of this moment; nothing while its pictures are still being painted. */
function frameOf(ui: UI, now: SceneNow, sc: SceneChoice): HTMLCanvasElement | undefined {
  const { kind, id = '', outfit } = now
  const { game } = ui
  if (kind.id === 'eid') {
    return onStage(ui, (g) => void Eidolons.scene(ui, g, id, EID_STAGES[sc.stage], null, outfit))
  }
  const { cut, draw, rehearsal } = previewOf(ui, now, sc)
  if (!rehearsal.ready()) return undefined
  if (kind.id === 'follow') return onStage(ui, (g) => new FollowFilm(ui, id).drawAt(g, ui.t))
  if (kind.id === 'warp') {
    const std = WARP_BANS[sc.ban].id === 'std'
    return WarpIntro.render(game, drawResult(ui, now, sc), ui.t % WarpIntro.length(id, game, outfit), std, ui.wide())
  }
  if (draw) {
    if (draw instanceof DrawFilm) {
      draw.rt = ui.t % draw.intro()
      // Nothing ticks here that would clear the veil.
      draw.fade = 0
    }
    return onStage(ui, (g) => draw.draw(g))
  }
  if (!cut) return undefined
  cut.seek(ui.t % cut.beats.reduce((sum, { d }) => sum + d, 0))
  return cut.render()
}

export function debugScenePreview(ui: UI, c: Context, state: DebugMenuState, x: number, y: number): void {
  const now = sceneNow(ui.game!, state.sc)
  if (now.kind.id === 'plolok') return debugPlolokPreview(ui, c, state, x, y)
  const [w, h] = ui.wide() ? [288, 162] : [224, 168]
  const [left, top] = [x + Math.round((316 - w) / 2), y + 12 + Math.round((168 - h) / 2)]
  rect(c, '#000', left - 1, top - 1, w + 2, h + 2)
  const frame = now.id === undefined ? undefined : frameOf(ui, now, state.sc)
  if (frame) {
    c.save()
    c.imageSmoothingEnabled = now.kind.id === 'eid'
    c.drawImage(frame, left, top, w, h)
    c.restore()
  } else ui.text(now.id ? '…' : 'Здесь пока пусто.', left + w / 2, top + h / 2 - 6, { size: 11, align: 'center', col: C.dim })
  ui.frameLine(left - 1, top - 1, w + 2, h + 2, C.brass)
}
