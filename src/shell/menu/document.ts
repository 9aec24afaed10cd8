// The reader of notes, books and terminal pages.
import { DOCS, type DocDef } from '../../core/content/documents.ts'
import { inLang } from '../../core/language.ts'
import { clamp, hash } from '../../core/math.ts'
import { C, HGT, W } from '../constants.ts'
import { shadeStage } from '../stage.ts'
import type { UI } from '../ui.ts'
import type { Hint } from '../widgets/marks.ts'
import type { TextStyle } from '../widgets/text.ts'
import { drawSheet, SHEETS, sketchRoom } from './sheets.ts'

export interface DocOptions {
  /** The volumes that Q and E leaf through. */
  vols?: readonly { id: string }[]
}

export interface DocLine {
  t: string
  align: 'left' | 'center' | 'right'
}

const UNKNOWN: DocDef = { title: '...', text: '' }

const SHEET = { x: (W - 470) / 2, w: 470 }
const MARGIN = 26
const LINE = 17
const VIEW = 17
const SIZE = 12
/** Above the text, under it, and the highest sheet. */
const HEAD = 70
const FOOT = 20
const HIGHEST = 394

interface Laid {
  y: number
  h: number
  /** From the sheet's top to the text, and to the drawings, where there is room for them. */
  text: number
  sketch?: number
}

/** A sheet is as high as its text and its drawings. */
function layOut(doc: DocDef, lines: number): Laid {
  const body = LINE * Math.min(lines, VIEW)
  const room = sketchRoom(doc)
  const drawn = room > 0 && lines <= VIEW && HEAD + body + room + FOOT <= HIGHEST
  const h = Math.max(170, HEAD + body + FOOT + (drawn ? room : 0))
  const above = drawn && doc.on === 'album'
  return {
    h,
    y: Math.round((HGT - 30 - h) / 2),
    text: HEAD + (above ? room : 0),
    sketch: drawn ? (above ? HEAD - 6 : HEAD + body + 6) : undefined,
  }
}

/** Twice, in a hurry, through a line in the middle. */
function strike(ui: UI, c: CanvasRenderingContext2D, text: string, x: number, y: number, col: string): void {
  const half = ui.measure(text, SIZE) / 2 + 4
  c.strokeStyle = col
  c.lineWidth = 1
  c.beginPath()
  for (const [from, to] of [
    [5, 6],
    [10, 8],
  ]) {
    c.moveTo(x - half, y + from)
    c.lineTo(x + half, y + to)
  }
  c.stroke()
}

/** The sheet with its headings and the lines from `top` on. */
function drawDocument(
  ui: UI,
  c: CanvasRenderingContext2D,
  doc: DocDef,
  lines: readonly DocLine[],
  top: number,
  laid: Laid,
): void {
  const { kind = 'paper', on } = doc
  const look = SHEETS[on ?? kind]
  const { x, w } = SHEET
  const { y, h, text: from, sketch } = laid
  const print = { shadow: false, serif: kind !== 'screen' }
  drawSheet(c, doc, { x, y, w, h }, sketch, [from + LINE - 2, LINE])
  if (kind === 'screen') {
    c.fillStyle = look.rule
    for (let line = y; line < y + h; line += 3) c.fillRect(x, line, w, 1)
    c.fillStyle = '#174a80'
    c.fillRect(x, y, w, 16)
    ui.text('ТЕРМИНАЛ КОСМИЧЕСКОЙ СТАНЦИИ «КАЙСКИН»', x + 8, y + 4, { size: 9, bold: true, shadow: false, col: '#bfe6ff' })
  }
  /** Letters that are carved catch the light on their lower edge. */
  const write = (text: string, left: number, at: number, style: TextStyle): void => {
    if (look.carved) ui.text(text, left + 1, at + 1, { ...style, col: look.carved })
    ui.text(text, left, at, style)
  }
  const heading = { ...print, align: 'center', col: look.heading } as const
  write(ui.clip(doc.title, w - 2 * MARGIN, 15, true, print.serif), W / 2, y + 20, { ...heading, size: 15, bold: true })
  if (doc.sub) write(doc.sub, W / 2, y + 41, { ...heading, size: 11 })
  c.save()
  c.globalAlpha *= 0.5
  c.fillStyle = look.heading
  c.fillRect(x + MARGIN, y + 60, w - 2 * MARGIN, 1)
  c.restore()
  const at = { left: x + MARGIN, center: W / 2, right: x + w - MARGIN }
  const { inks } = look
  lines.slice(top, top + VIEW).forEach(({ t, align }, i) => {
    if (!t) return
    const line = top + i
    // Who takes turns writes crookedly.
    const [dx, dy] = inks ? [3 * hash(line, 1), 4 * hash(line, 2) - 2] : [0, 0]
    const col = inks ? inks[line % inks.length] : look.text
    write(t, at[align] + dx, y + from + LINE * i + dy, { ...print, size: SIZE, align, col })
    if (doc.struck && t === inLang(doc.struck)) strike(ui, c, t, at[align], y + from + LINE * i, col)
  })
  if (lines.length <= VIEW) return
  const track = LINE * VIEW
  const knob = Math.max(16, Math.round((track * VIEW) / lines.length))
  c.fillStyle = look.rule
  c.fillRect(x + w - 10, y + from, 4, track)
  c.fillStyle = look.edge
  c.fillRect(x + w - 10, y + from + Math.round(((track - knob) * top) / (lines.length - VIEW)), 4, knob)
}

export function docLines(ui: UI, text: string, width: number, size: number, serif = false): DocLine[] {
  return text.split('\n').flatMap((paragraph): DocLine[] => {
    if (!paragraph.trim()) return [{ t: '', align: 'left' }]
    const align = paragraph[0] === '^' ? 'center' : paragraph[0] === '>' ? 'right' : 'left'
    const lines = ui.wrap(align === 'left' ? paragraph : paragraph.slice(1), width, size, false, serif)
    return (lines.length ? lines : ['']).map((t) => ({ t, align }))
  })
}

export function openDoc(ui: UI, id: string, close?: () => void, { vols = [] }: DocOptions = {}): void {
  const { game } = ui
  const volumes = vols.length > 1 ? vols : []
  let volume = Math.max(
    0,
    volumes.findIndex((one) => one.id === id),
  )
  let top = 0
  let doc = UNKNOWN
  let lines: DocLine[] = []
  let laid = layOut(doc, 0)
  const last = (): number => Math.max(0, lines.length - VIEW)
  const load = (wanted: string): void => {
    doc = DOCS[wanted] ?? UNKNOWN
    top = 0
    if (DOCS[wanted]) game?.bookSeen(wanted)
    lines = docLines(ui, game?.fill(doc.text) ?? doc.text, SHEET.w - 2 * MARGIN, SIZE, doc.kind !== 'screen')
    laid = layOut(doc, lines.length)
  }
  const scroll = (by: number): void => {
    top = clamp(top + by, 0, last())
  }
  const leave = (): void => {
    ui.drop(screen)
    ui.sfx('cancel')
    close?.()
  }
  const turn = (step: number): void => {
    volume = (volume + step + volumes.length) % volumes.length
    load(volumes[volume].id)
    ui.sfx('select')
  }
  load(id)
  ui.sfx('select')
  const screen = ui.push({
    name: 'document',
    draw: (c) => {
      shadeStage(ui, c, 0.68)
      ui.hit(ui.left, 0, ui.vw, HGT, () => (top < last() ? scroll(3) : leave()))
      ui.wheelZone(SHEET.x, laid.y, SHEET.w, laid.h, (step) => scroll(3 * step))
      drawDocument(ui, c, doc, lines, top, laid)
      ui.closeBtn(SHEET.x + SHEET.w - 14, laid.y - 8, leave)
      const foot = laid.y + laid.h + 14
      const hints: Hint[] = []
      if (last()) hints.push(['↑↓', 'Листать'])
      if (volumes.length) {
        hints.push(['Q/E', `Том ${volume + 1}/${volumes.length}`])
        ui.button(SHEET.x, foot - 4, 40, 22, '◀', () => turn(-1))
        ui.button(SHEET.x + SHEET.w - 40, foot - 4, 40, 22, '▶', () => turn(1))
      }
      ui.hints([...hints, ['Esc', 'Закрыть']], W / 2, foot, { align: 'center', col: C.cream })
    },
    key: (key, code) => {
      if (volumes.length && (code === 'KeyQ' || code === 'KeyE')) turn(code === 'KeyE' ? 1 : -1)
      else if (key === 'up') scroll(-3)
      else if (key === 'down') scroll(3)
      else if (key === 'left') scroll(-VIEW)
      else if (key === 'right' || (key === 'ok' && top < last())) scroll(VIEW)
      else if (key === 'ok' || key === 'back') leave()
    },
  })
}
