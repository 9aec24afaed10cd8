// Plays a scene on the whole screen, with its sounds, or every scene of its kind one after the other.
import type { Context } from '../../../art/canvas.ts'
import type { CutIn } from '../../../cine/cut-ins/players/cut-in.ts'
import { t } from '../../../core/language.ts'
import type { DrawShow } from '../../../draws/film/draw-show.ts'
import { FAMILIES } from '../../../draws/screen/families.ts'
import { C, HGT, W } from '../../../shell/constants.ts'
import type { Key } from '../../../shell/keys.ts'
import type { OpenScreen, Screen } from '../../../shell/screen.ts'
import { shadeStage } from '../../../shell/stage.ts'
import type { UI } from '../../../shell/ui.ts'
import { type DebugMenuState, RAR_TXT, turn } from '../state.ts'
import { makeCut, makeDraw } from './films.ts'
import { FollowFilm } from './follow.ts'
import { entryLabel, isCut, nameOf, rarityOf, type SceneNow, sceneNow } from './kinds.ts'
import { type Chore, Rehearsal } from './rehearsal.ts'

type Film = CutIn | DrawShow | FollowFilm

class FilmViewer implements Screen {
  readonly name = 'debug-film'
  readonly full = true
  readonly debug = true
  readonly film = true
  readonly asks = true
  private readonly ui: UI
  private readonly state: DebugMenuState
  /** Goes on to the next entry by itself. */
  private all: boolean
  private show: Film | undefined
  private singing = false
  private rehearsal = new Rehearsal([])
  private ready = true

  constructor(ui: UI, state: DebugMenuState, all: boolean) {
    this.ui = ui
    this.state = state
    this.all = all
    if (all) state.sc.id = this.now().ids[0] ?? null
    this.begin(0)
  }

  private now(): SceneNow {
    return sceneNow(this.ui.game!, this.state.sc)
  }

  onClose(): void {
    this.silence()
  }

  instead(): object | undefined {
    return this.show && 'part' in this.show ? this.show.part : this.show
  }

  tick(dt: number): void {
    this.ready ||= this.rehearsal.ready()
    if (!this.ready) return
    this.show?.tick(dt)
    if (this.show?.done) this.next()
  }

  key(key: Key | undefined, code: string): void {
    if (key === 'left' || key === 'right') return this.begin(key === 'left' ? -1 : 1)
    const { ui, show } = this
    if (!show) {
      if (key === 'ok') this.begin(0)
      else if (key === 'back') ui.pop()
      return
    }
    if (code === 'Backspace') return this.stop()
    // A film that is left early tells what it brought: here that was nothing.
    const toasts = [...ui.toasts]
    if (key === 'ok' && 'enter' in show) show.enter()
    else if (key === 'ok' || key === 'back') show.skip()
    ui.toasts = toasts
    if (show.done) this.next()
  }

  draw(c: Context): void {
    const { ui, show } = this
    if (!show) return this.drawEnd(c)
    if (this.ready) show.draw(c)
    else shadeStage(ui, c, 1, '0, 0, 0')
    if (!this.all) return
    const { ids, id = '' } = this.now()
    const place = `${ids.indexOf(id) + 1} / ${ids.length}`
    const text = t(`Подряд ${place} · Backspace: стоп`, `All in turn ${place} · Backspace: stop`)
    ui.text(text, W / 2, HGT - 14, { size: 10, align: 'center', col: C.sub })
  }

  private drawEnd(c: Context): void {
    const { ui } = this
    const now = this.now()
    const { kind, id = '' } = now
    const [x, y] = [W / 2 - 170, 168]
    const centred = { align: 'center' as const }
    ui.fullBg(c)
    ui.win(x, y, 340, 118, { alpha: 0.92 })
    ui.text(kind.label, W / 2, y + 14, { ...centred, size: 11, col: C.sub })
    const col = RAR_TXT[rarityOf(ui.game!, kind.id, id)]
    const name = ui.clip(nameOf(ui.game!, kind.id, id), 312, 16, true, true)
    ui.text(name, W / 2, y + 32, { ...centred, size: 16, bold: true, serif: true, col })
    ui.text('Ролик закончился.', W / 2, y + 56, { ...centred, size: 11, col: C.dim })
    ui.button(x + 24, y + 80, 140, 24, 'Ещё раз', () => this.key('ok', 'Enter'), { size: 11, bold: true, icon: kind.icon })
    ui.button(x + 176, y + 80, 140, 24, 'В меню', () => this.key('back', 'Escape'), { size: 11 })
    const hints = [
      ['Enter', 'Ещё раз'],
      ['←→', entryLabel(now)],
      ['Esc', 'В меню'],
    ] as const
    ui.hints(hints, 12, HGT - 18)
  }

  private begin(by: number): void {
    const { ui, state } = this
    const { sc } = state
    const { ids, id = '' } = this.now()
    if (by) {
      sc.id = ids[turn(ids.indexOf(id), by, ids.length)]
      ui.sfx('select')
    }
    const now = this.now()
    const chores: Chore[] = []
    if (now.kind.id === 'follow') this.show = new FollowFilm(ui, now.id!)
    else this.show = isCut(now.kind.id) ? makeCut(ui, now, sc, chores) : makeDraw(ui, now, sc)
    this.rehearsal = new Rehearsal(chores)
    this.ready = !chores.length
    this.sing(now)
  }

  /** Some banners' films have a song. One that begins with the entrance has missed what is sung before. */
  private sing({ kind }: SceneNow): void {
    const { film, song, songAt = 0, cine = 0 } = FAMILIES[kind.id] ?? {}
    if (!film || !song || !this.show || !('phase' in this.show)) return
    this.ui.audio.stopSong(0)
    this.ui.audio.song(song, songAt + (this.show.phase === 'cine' ? 0 : cine))
    this.show.retheme?.()
    this.singing = true
  }

  private silence(): void {
    if (this.singing) this.ui.audio.stopSong()
    this.singing = false
  }

  private next(): void {
    const { ids, id = '' } = this.now()
    if (this.all && ids.indexOf(id) < ids.length - 1) this.begin(1)
    else this.stop()
  }

  private stop(): void {
    this.show = undefined
    this.all = false
    this.silence()
  }
}

/** `all`: every entry of the kind, from the first. */
export function openDebugShow(ui: UI, state: DebugMenuState, all: boolean): OpenScreen {
  return ui.push(new FilmViewer(ui, state, all))
}
