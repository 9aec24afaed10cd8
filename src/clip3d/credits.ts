// The credits with a music clip: a film in time with its song, a caption for every shot.
import { context2d, crisp, mkCanvas } from '../art/canvas.ts'
import { C, HGT, W } from '../art/stage.ts'
import { SONGS } from '../audio/song-table.ts'
import { BG } from '../cine/backdrops.ts'
import { lasting } from '../core/cache.ts'
import { CREDIT_CLIPS, type CreditClip } from '../core/content/credit-clips.ts'
import { FILM_STEPS } from '../shell/joined.ts'
import type { UI } from '../shell/ui.ts'
import { type ClipFilm, closeFilm, openFilm } from './film.ts'

/** The black bands above and below the picture. */
const BAND = 60
/** Starts without the song after so many seconds. */
const PATIENCE = 4
/** How long the second press may take. */
const ARMED = 2
const AFTER_END = 0.8

/** What is shown in the place of a clip is painted here in every frame. */
const stage = lasting(() => mkCanvas(320, 180))

function drawClip(ui: UI, c: CanvasRenderingContext2D, entry: CreditClip, film: ClipFilm | undefined, t: number): void {
  if (!film?.draw(c, Math.min(t, entry.duration - 0.01), 0, BAND)) {
    const meadow = stage()
    BG.meadow(context2d(meadow), t, { pond: [160, 160] })
    crisp(c, () => c.drawImage(meadow, 0, BAND, W, HGT - 2 * BAND))
  }
  ui.text(entry.title, W / 2, 22, { size: 13, bold: true, serif: true, align: 'center', col: C.gold })
  const card = entry.cuts.findLastIndex((cut) => t >= cut)
  if (card < 0) return
  const [name, role] = entry.cards[card]
  c.save()
  c.globalAlpha = Math.min(1, (t - entry.cuts[card]) / 0.6)
  const shown = name === '@' ? (ui.game?.heroName() ?? '') : name
  ui.text(shown, W / 2, HGT - BAND + 10, { size: 15, bold: true, serif: true, align: 'center', col: '#ffffff' })
  ui.text(role, W / 2, HGT - BAND + 32, { size: 11, align: 'center', col: '#b8c8f0' })
  c.restore()
}

export function openClipCredits(ui: UI, id: string, story = false): void {
  const entry = CREDIT_CLIPS[id]
  if (!entry) {
    if (story) ui.finishPending()
    return
  }
  const state = { t: 0, live: false, wait: 0, wanted: false, armed: 0, done: false }
  const start = (): void => {
    state.wanted = true
  }
  const begin = (): void => {
    state.live = true
    if (ui.audio.ctx && SONGS[entry.song]) ui.audio.song(entry.song)
  }
  const finish = (): void => {
    if (state.done) return
    state.done = true
    ui.audio.stopSong(AFTER_END)
    ui.audio.stemBufs.clear()
    closeFilm(ui)
    ui.drop(screen)
    if (story) ui.finishPending()
  }
  const press = (): void => {
    if (!state.live) start()
    else if (state.armed > 0) finish()
    else state.armed = ARMED
  }
  const time = (): number => {
    const { ctx, layers } = ui.audio
    // On a computer without loudspeakers some outputs never begin.
    return ctx?.currentTime && layers?.id === entry.song ? Math.max(0, ctx.currentTime - layers.t0) : state.t
  }
  const screen = ui.push({
    name: `clip ${id}`,
    full: true,
    asks: true,
    draw: (c) => {
      c.fillStyle = '#000'
      c.fillRect(0, 0, W, HGT)
      ui.hit(0, 0, W, HGT, press)
      if (!state.live) return ui.text('...', W / 2, HGT / 2 - 8, { align: 'center' })
      drawClip(ui, c, entry, film, time())
      if (state.armed > 0) {
        ui.text('Ещё раз, чтобы пропустить', ui.right - 12, 10, { size: 10, align: 'right', col: C.sub })
      }
    },
    tick: (dt) => {
      if (!state.live) {
        state.wait += dt
        const ready = film?.prepare() ?? true
        if (ready && (state.wanted || state.wait >= PATIENCE)) begin()
        return
      }
      state.t += dt
      state.armed -= dt
      if (time() >= entry.duration + AFTER_END) finish()
    },
    key: (key) => {
      if (key === 'ok' || key === 'back') press()
    },
  })
  const film = openFilm(ui, entry.clip, screen)
  const instrumental = SONGS[entry.song]?.parts.inst
  if (ui.audio.ctx && instrumental) ui.audio.stem(instrumental).then(start, start)
  else start()
}

FILM_STEPS.credits = (ui, { id }) => openClipCredits(ui, id ?? '', true)
