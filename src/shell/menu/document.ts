// The reader of notes, books and terminal pages.
import { DOCS, type DocDef } from '../../core/content/documents.ts'
import { clamp } from '../../core/math.ts'
import { HGT, W } from '../constants.ts'
import { shadeStage } from '../stage.ts'
import type { UI } from '../ui.ts'
import type { Hint } from '../widgets/marks.ts'

export interface DocOptions {
  /** The volumes that Q and E leaf through. */
  vols?: readonly { id: string }[]
}

export interface DocLine {
  t: string
  align: 'left' | 'center' | 'right'
}

interface Look {
  sheet: string
  edge: string
  text: string
  heading: string
  rule: string
}

const LOOKS: Readonly<Record<NonNullable<DocDef['kind']>, Look>> = {
  paper: { sheet: '#efe6cf', edge: '#c8b48a', text: '#2a2018', heading: '#6a2a1a', rule: 'rgba(90, 70, 40, 0.18)' },
  book: { sheet: '#e8dcc0', edge: '#8a5a3a', text: '#2a1e14', heading: '#5a2a5a', rule: 'rgba(90, 60, 40, 0.12)' },
  screen: { sheet: '#081a30', edge: '#2a6aa8', text: '#a8e0ff', heading: '#ffd890', rule: 'rgba(86, 212, 255, 0.08)' },
}
const UNKNOWN: DocDef = { title: '...', text: '' }

const SHEET = { x: (W - 470) / 2, y: 40, w: 470, h: 380 }
const MARGIN = 26
const LINE = 17
const VIEW = Math.floor((SHEET.h - 90) / LINE)
const SIZE = 12

/** The sheet with its headings and the lines from `top` on. */
function drawDocument(ui: UI, c: CanvasRenderingContext2D, doc: DocDef, lines: readonly DocLine[], top: number): void {
  const { kind = 'paper' } = doc
  const look = LOOKS[kind]
  const { x, y, w, h } = SHEET
  const print = { shadow: false, serif: kind !== 'screen' }
  c.fillStyle = 'rgba(0, 0, 0, 0.5)'
  c.fillRect(x + 4, y + 6, w, h)
  c.fillStyle = look.edge
  c.fillRect(x - 3, y - 3, w + 6, h + 6)
  c.fillStyle = look.sheet
  c.fillRect(x, y, w, h)
  c.fillStyle = look.rule
  if (kind === 'screen') {
    for (let line = y; line < y + h; line += 3) c.fillRect(x, line, w, 1)
    c.fillStyle = '#174a80'
    c.fillRect(x, y, w, 14)
    ui.text('ТЕРМИНАЛ КОСМИЧЕСКОЙ СТАНЦИИ «КАЙСКИН»', x + 8, y + 2, { size: 9, bold: true, shadow: false, col: '#bfe6ff' })
  } else {
    for (let row = 1; row <= VIEW; row++) c.fillRect(x + 12, y + 68 + LINE * row, w - 24, 1)
    if (kind === 'book') {
      c.fillStyle = 'rgba(70, 36, 20, 0.8)'
      c.fillRect(x, y, 10, h)
    }
  }
  const heading = { ...print, align: 'center', col: look.heading } as const
  ui.text(ui.clip(doc.title, w - 2 * MARGIN, 15, true, print.serif), W / 2, y + 20, { ...heading, size: 15, bold: true })
  if (doc.sub) ui.text(doc.sub, W / 2, y + 41, { ...heading, size: 11 })
  c.save()
  c.globalAlpha *= 0.5
  c.fillStyle = look.heading
  c.fillRect(x + MARGIN, y + 60, w - 2 * MARGIN, 1)
  c.restore()
  const at = { left: x + MARGIN, center: W / 2, right: x + w - MARGIN }
  lines.slice(top, top + VIEW).forEach(({ t, align }, i) => {
    if (t) ui.text(t, at[align], y + 70 + LINE * i, { ...print, size: SIZE, align, col: look.text })
  })
  if (lines.length <= VIEW) return
  const track = LINE * VIEW
  const knob = Math.max(16, Math.round((track * VIEW) / lines.length))
  c.fillStyle = look.rule
  c.fillRect(x + w - 10, y + 70, 4, track)
  c.fillStyle = look.edge
  c.fillRect(x + w - 10, y + 70 + Math.round(((track - knob) * top) / (lines.length - VIEW)), 4, knob)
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
  const last = (): number => Math.max(0, lines.length - VIEW)
  const load = (wanted: string): void => {
    doc = DOCS[wanted] ?? UNKNOWN
    top = 0
    if (DOCS[wanted]) game?.bookSeen(wanted)
    lines = docLines(ui, game?.fill(doc.text) ?? doc.text, SHEET.w - 2 * MARGIN, SIZE, doc.kind !== 'screen')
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
      shadeStage(ui, c, 0.6)
      ui.hit(ui.left, 0, ui.vw, HGT, () => (top < last() ? scroll(3) : leave()))
      ui.wheelZone(SHEET.x, SHEET.y, SHEET.w, SHEET.h, (step) => scroll(3 * step))
      drawDocument(ui, c, doc, lines, top)
      ui.closeBtn(SHEET.x + SHEET.w + 8, SHEET.y, leave)
      const foot = SHEET.y + SHEET.h + 14
      const hints: Hint[] = []
      if (last()) hints.push(['↑↓', 'Листать'])
      if (volumes.length) {
        hints.push(['Q/E', `Том ${volume + 1}/${volumes.length}`])
        ui.button(SHEET.x, foot - 4, 40, 22, '◀', () => turn(-1))
        ui.button(SHEET.x + SHEET.w - 40, foot - 4, 40, 22, '▶', () => turn(1))
      }
      ui.hints([...hints, ['Esc', 'Закрыть']], W / 2, foot, { align: 'center' })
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
