// What is known of the selected music: its record, its source, its length or how far it has played, and where it is heard.
import type { Context } from '../../art/canvas.ts'
import { ell, rect, ring } from '../../art/shapes.ts'
import { SONGS } from '../../audio/song-table.ts'
import { TRACKS } from '../../audio/tracks.ts'
import { RECORDS, titleOf } from '../../core/content/records.ts'
import { inLang, t } from '../../core/language.ts'
import { C, HGT } from '../../shell/constants.ts'
import type { DebugState } from '../../shell/debug/form.ts'
import { moving } from '../../shell/kept-page.ts'
import type { UI } from '../../shell/ui.ts'
import type { Game } from '../../world/game.ts'
import { foundRecords, recordOk } from '../../world/rewards/records.ts'
import { groupOf, keysOf, type MusicEntry, nameOf, PART_NAMES } from './entries.ts'
import { lengthOf, livePos, type MusicPosition, type MusicSpan, type OwnMusic, ownMusic, playsNow, selected } from './playing.ts'
import { usesOf } from './uses.ts'

const WIDTH = 288
const TITLE_WIDTH = 192
/** A loop that starts later has an intro before it. */
const INTRO = 0.05
/** Radians a second, and where a disc rests. */
const SPIN = 2.4
const REST = -0.9

const fileName = (path: string): string => path.slice(path.lastIndexOf('/') + 1)
const quoted = (name: string): string => t(`«${name}»`, `“${name}”`)
const minutes = (seconds: number): string => `${Math.floor(seconds / 60)}:${String(Math.floor(seconds % 60)).padStart(2, '0')}`

function sourceLine({ key, kind }: MusicEntry): string {
  if (kind === 'song') {
    const { inst, ...voices } = SONGS[key]!.parts
    const count = Object.keys(voices).length
    return `MP3 · ${fileName(inst!)}${count ? inLang(` + вокал ×${count}`) : ''}`
  }
  const { midi, bpm, wave } = TRACKS[key]!
  return midi ? `MIDI · ${fileName(midi)}` : `${inLang('Чиптюн')} · ${bpm} BPM · ${wave}`
}

function spareLine({ key, kind }: MusicEntry): string {
  if (kind === 'song') return 'Песня из файла, без замены'
  const { midi, mel, fallback = '' } = TRACKS[key]!
  if (!midi) return 'Звучит без MIDI-файла'
  return mel ? 'Без MIDI: свой чиптюн' : t('Без MIDI: чиптюн ', 'Without MIDI: chiptune ') + quoted(nameOf(fallback))
}

function recordLine(game: Game, { rec, kind }: MusicEntry): [text: string, col: string] {
  if (!rec) {
    const why = kind === 'song' ? 'Пластинки нет: песни фонограф не играет' : 'Пластинки нет: трек звучит только в игре'
    return [why, C.dim]
  }
  const { id = null, need } = rec
  const isOn = id === game.state.record ? inLang(', стоит в Экспрессе') : ''
  if (game.cond(need)) return [inLang('Пластинка найдена в пути') + isOn, C.ok]
  if (recordOk(game, rec)) return [inLang('Пластинка выдана отладкой') + isOn, C.gold]
  return [t(`Пластинка не найдена, условие ${need}`, `Record not found; it needs ${need}`), C.sub]
}

function musicText({ track, song }: OwnMusic): string {
  const names = [track, song].filter((id) => id !== null).map((id) => quoted(nameOf(id)))
  return names.join(inLang(' и ')) || inLang('тишина')
}

function drawDisc(c: Context, x: number, y: number, r: number, label: string, angle: number): void {
  ell(c, 'rgb(5, 6, 14)', x, y, r, r)
  ring(c, 'rgb(74, 78, 106)', 1, x, y, r)
  for (let groove = r - 5; groove > 0.42 * r; groove -= 5) ring(c, 'rgb(34, 36, 58)', 1, x, y, groove)
  c.strokeStyle = 'rgba(200, 210, 255, 0.2)'
  c.lineWidth = 2
  for (const sheen of [angle, angle + Math.PI]) {
    c.beginPath()
    c.arc(x, y, 0.72 * r, sheen, sheen + 0.7)
    c.stroke()
  }
  ell(c, label, x, y, 0.32 * r, 0.32 * r)
  rect(c, 'rgba(0, 0, 0, 0.55)', x + 0.16 * r * Math.cos(angle) - 1.5, y + 0.16 * r * Math.sin(angle) - 1.5, 3, 3)
  ell(c, 'rgb(5, 6, 14)', x, y, 2, 2)
}

function liveTexts({ t: at, end, pass }: MusicPosition): [left: string, right: string] {
  const turn = pass > 1 ? t(`круг ${pass}`, `turn ${pass}`) : 'первый проход'
  return [`${minutes(at)} / ${end ? minutes(end) : '?'}`, turn]
}

function lengthTexts({ kind }: MusicEntry, span: MusicSpan | null | false): [left: string, right: string] {
  if (span === null) return ['Длина: загрузка', '']
  if (!span) return [kind === 'song' ? 'Длина видна после прослушивания' : 'Длина неизвестна', '']
  const { a, end } = span
  const intro = t(`вступление ${minutes(a)}, затем петля`, `intro ${minutes(a)}, then a loop`)
  return [t(`Длина ${minutes(end)}`, `Length ${minutes(end)}`), a > INTRO ? intro : 'по кругу целиком']
}

/** The bar with the start of the loop, and the times under it. */
function drawTime(ui: UI, c: Context, state: DebugState, x: number, y: number): void {
  const { e, variant } = selected(state)
  const play = playsNow(state, e) ? state.mu?.play : null
  const live = play ? livePos(ui, play) : null
  const span = live ?? lengthOf(ui, e, variant)
  ui.bar(x, y, WIDTH, 6, live?.end ? live.t / live.end : 0, live ? C.cyan : C.brass)
  if (span && span.a > INTRO) rect(c, C.brassHi, Math.round(x + (WIDTH * span.a) / span.end), y - 3, 1, 12)
  const [left, right] = live ? liveTexts(live) : lengthTexts(e, span)
  ui.text(left, x, y + 11, { size: 10, col: live ? C.cyan : C.sub })
  ui.text(right, x + WIDTH, y + 11, { size: 10, align: 'right', col: C.dim })
}

export function debugMusicPreview(ui: UI, c: Context, state: DebugState, x: number, y: number): void {
  const game = ui.game!
  const { e } = selected(state)
  const plays = playsNow(state, e)
  const { name, col } = groupOf(e.album)
  const title = ui.wrap(e.name, TITLE_WIDTH, 13, true, true).slice(0, 2)
  for (const [i, text] of title.entries()) {
    ui.text(text, x + 110, y + 14 + 16 * i, { size: 13, bold: true, serif: true, col: C.gold })
  }
  const about = [
    [`${inLang(name)} · ${inLang(PART_NAMES[e.part])}`, col],
    [sourceLine(e), C.sub],
    [t('Ключ: ', 'Key: ') + keysOf(e).join(', '), C.dim],
    [spareLine(e), C.dim],
  ]
  for (const [i, [text, col]] of about.entries()) {
    ui.text(text, x + 110, y + 20 + 16 * title.length + 14 * i, { size: 10, col, within: TITLE_WIDTH })
  }

  const left = x + 14
  const [record, recordCol] = recordLine(game, e)
  ui.text(record, left, y + 108, { size: 11, bold: true, col: recordCol, within: WIDTH })

  const drawLive = (): void => {
    drawDisc(c, x + 56, y + 56, 42, col, plays ? SPIN * ui.t : REST)
    drawTime(ui, c, state, left, y + 130)
  }
  if (plays) moving(drawLive)
  else drawLive()

  const own = musicText(ownMusic(ui, state))
  const [found, all] = [foundRecords(game).length, RECORDS.length]
  const put = RECORDS.find(({ id = null }) => id === game.state.record)
  const inGame = [
    state.mu?.play
      ? [t('После «Стоп» вернётся: ', 'After “Stop” comes back: ') + own, C.cyan]
      : [t('Сейчас в игре: ', 'Now in the game: ') + own, C.sub],
    [t(`Пластинок в фонографе: ${found} из ${all}`, `Records in the phonograph: ${found} of ${all}`), C.gold],
    [t('В Экспрессе стоит: ', 'The train plays: ') + quoted(put ? titleOf(put) : ''), C.gold],
  ]
  for (const [i, [text, col]] of inGame.entries()) {
    ui.text(text, left, y + 158 + 14 * i, { size: 10, col, within: WIDTH })
  }
}

export function debugMusicNotes(ui: UI, state: DebugState, x: number, y: number, w: number): void {
  const uses = usesOf(selected(state).e)
  const lines = (uses.length ? uses : ['Нигде, кроме этого меню и фонографа.']).flatMap((use) => ui.wrap(use, w, 10))
  const room = Math.max(2, Math.floor((HGT - 50 - y) / 13))
  const shown = lines.length < room ? lines : [...lines.slice(0, room - 2), ui.clip(`${lines[room - 2]}…`, w, 10)]
  ui.text('Где звучит', x, y, { size: 10, bold: true, col: C.sub })
  for (const [i, text] of shown.entries()) ui.text(text, x, y + 13 + 13 * i, { size: 10, col: C.dim })
}
