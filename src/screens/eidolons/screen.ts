// One hero's picture on the whole screen, and the way from it to the pictures of the others.
import type { AssemblyHost } from '../../cine/pictures/assembly.ts'
import * as Eidolons from '../../cine/pictures/gallery.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { inLang } from '../../core/language.ts'
import { C, HGT, W } from '../../shell/constants.ts'
import type { Screen } from '../../shell/screen.ts'
import type { UI } from '../../shell/ui.ts'
import type { Hint } from '../../shell/widgets/marks.ts'

export interface PictureScreen extends Screen, AssemblyHost {
  /** The roster key of the hero shown. */
  k: string
}

const CAPTION_Y = 426

/** Tells its width. */
function drawCaption(ui: UI, hero: string, shown: number): number {
  const game = ui.game!
  const name = hero === 'grobrax' ? game.fill('{name}') : inLang(CHARS[hero].name)
  const caption = `${name} · ${inLang(Eidolons.sceneOf(Eidolons.keyOf(hero, game))!.title)}`
  const w = Math.max(250, Math.round(ui.measure(caption, 13, true, true)) + 40)
  ui.win(Math.round((W - w) / 2), CAPTION_Y, w, 40, { alpha: 0.82 })
  ui.text(caption, W / 2, CAPTION_Y + 7, { size: 13, bold: true, serif: true, align: 'center', col: C.gold })
  const state = `${inLang(`Эйдолоны ${shown} / 6`)} · ${inLang(Eidolons.stageName(shown))}`
  ui.text(state, W / 2, CAPTION_Y + 24, { size: 10, align: 'center', col: C.sub })
  return w
}

const HINTS: readonly Hint[] = [
  ['Q/E', 'Персонаж'],
  ['Esc', 'Назад'],
]

/** The keys, and arrows for the mouse beside the caption. */
function drawControls(ui: UI, captionWidth: number, turn: (by: number) => void): void {
  ui.hints(HINTS, ui.right - 12, 12, { align: 'right', col: C.cream })
  for (const by of [-1, 1]) {
    ui.button(Math.round(W / 2 + by * (captionWidth / 2 + 24)) - 16, CAPTION_Y + 5, 32, 30, by < 0 ? '◀' : '▶', () => turn(by))
  }
}

/** Only for a hero of the roster that has a picture. */
export function openEidolonView(ui: UI, start: string): PictureScreen {
  const game = ui.game!
  const skip = (): void => Eidolons.skipAsm(s, game)
  const close = (): void => {
    ui.sfx('cancel')
    ui.drop(s)
  }
  const turn = (by: number): void => {
    const heroes = ui.rosterKeys().filter(Eidolons.has)
    s.k = heroes.at((heroes.indexOf(s.k) + by) % heroes.length) ?? s.k
    ui.sfx('select')
  }
  const s: PictureScreen = {
    name: 'picture',
    full: true,
    k: start,
    asm: null,
    asmK: null,
    tick: (dt) => Eidolons.tickAsm(s, dt, ui, game),
    draw: (c) => {
      Eidolons.syncAsm(s, game, s.k)
      if (ui.wide()) ui.fullBg(c)
      const captionWidth = drawCaption(ui, s.k, Eidolons.scene(ui, c, s.k, game.state.roster[s.k].eid, s.asm).shown)
      ui.hit(ui.left, 0, ui.vw, HGT, s.asm ? skip : close)
      if (!s.asm) drawControls(ui, captionWidth, turn)
    },
    key: (key, code) => {
      if (s.asm) skip()
      else if (code === 'KeyQ' || key === 'left') turn(-1)
      else if (code === 'KeyE' || key === 'right') turn(1)
      else if (key === 'back' || key === 'ok' || code === 'KeyV') close()
    },
  }
  ui.push(s)
  return s
}
