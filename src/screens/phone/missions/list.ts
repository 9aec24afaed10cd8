// The list of the mission log: headings of types and chapters, and a row for each mission.

import { type Context, clipped } from '../../../art/canvas.ts'
import { dark } from '../../../art/colours.ts'
import { Gfx } from '../../../art/gfx.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { hgrad, rect, vgrad } from '../../../art/shapes.ts'
import { MISSION_CHAPTERS, MISSION_TYPES } from '../../../core/content/missions.ts'
import { clamp } from '../../../core/math.ts'
import { C } from '../../../shell/constants.ts'
import { trackedMission } from '../../../shell/field/reminders.ts'
import { moving } from '../../../shell/kept-page.ts'
import type { UI } from '../../../shell/ui.ts'
import { paragraph } from '../../../shell/widgets/paragraph.ts'
import { dotted } from '../../../shell/widgets/text.ts'
import type { MissionRow } from '../../../world/missions/missions.ts'
import { LOG_TABS, type LogRowView, type LogTab, type MissionLog, missionBox } from './view.ts'

const EMPTY: Readonly<Record<LogTab, string>> = {
  all: 'Активных миссий нет. Новые миссии приходят в сообщениях и от жителей.',
  grobrax: 'Путь Rarorezo на этой планете пройден. Следующая глава впереди.',
  comp: 'Спутники пока ни о чём не просят. Загляните к ним, они напишут сами.',
  adv: 'Приключений пока нет. Жители иногда просят о помощи, стоит заглядывать к ним.',
}
const GLYPH_INK = '#10142a'
const WATERMARK = '#34364e'
const SELECTED = { back: 'rgba(241, 234, 216, 0.9)', title: '#16120c' }
const UNSELECTED = { back: 'rgba(10, 12, 30, 0.72)', title: C.cream }

interface Place {
  x: number
  y: number
  w: number
  h: number
}

function drawHeading(ui: UI, c: Context, type: string, { x, y, w, h }: Place): void {
  const { name, col, icon } = MISSION_TYPES[type]
  rect(c, 'rgba(120, 128, 160, 0.35)', x, y, w, h)
  rect(c, col, x + 2, y + 2, 18, 18)
  Gfx.menuIcon(c, icon, x + 3, y + 3, 16, GLYPH_INK)
  ui.text(name, x + 26, y + 4, { bold: true })
}

function drawChapter(ui: UI, c: Context, type: string, ch: string, { x, y, w, h }: Place): void {
  const { col, dim, icon } = MISSION_TYPES[type]
  const { label, name } = MISSION_CHAPTERS[ch]
  hgrad(c, x, x + w, y, y + h, [
    [0, dark(dim, 0.2)],
    [1, 'rgba(20, 22, 40, 0.85)'],
  ])
  ui.frameLine(x, y, w, h, 'rgba(255, 255, 255, 0.1)')
  rect(c, col, x, y, 4, h)
  // The glyph has colours of its own, which a long label could not be read on.
  c.globalAlpha = 0.25
  Gfx.menuIcon(c, icon, x + w - 36, y + 4, 32, WATERMARK)
  // Must go back to 1 before the texts, or they would be as faint as the glyph.
  c.globalAlpha = 1
  dotted(ui, label, x + 11, y + 5, w - 16, { size: 10, col })
  // Stops 3 pixels short of the glyph, while the label above may run across it.
  dotted(ui, name, x + 11, y + 21, w - 50, { bold: true, serif: true })
}

function drawMission(ui: UI, c: Context, m: MissionRow, selected: boolean, place: Place): void {
  const { col, dim, icon } = MISSION_TYPES[m.type]
  const { y, h } = place
  // Missions are set in by 8 pixels under their headings, and keep the same right edge.
  const [x, w] = [place.x + 8, place.w - 8]
  const { back, title } = selected ? SELECTED : UNSELECTED
  // The text starts 36 pixels into the place. Taking off 82 ends it 6 pixels before the portrait;
  // without a face, 42 ends it 6 pixels before the edge.
  const room = place.w - (m.face ? 82 : 42)
  // A name too wide at size 12 is set at 11 first; dotted still gets the same room for one that is
  // too long even then.
  const size = ui.measure(m.name, 12, true) > room ? 11 : 12
  const shadow = !selected
  rect(c, back, x, y, w, h)
  rect(c, selected ? col : dim, x, y, 3, h)
  if (selected) ui.frameLine(x, y, w, h, C.brassHi)
  Gfx.menuIcon(c, icon, x + 8, y + 6, 16, selected ? dim : col)
  dotted(ui, m.name, x + 28, y + 7, room, { size, bold: true, col: title, shadow })
  Gfx.mapIcon(c, 'pin', x + 11, y + 28, 10)
  dotted(ui, m.place || '???', x + 28, y + 27, room, { size: 10, col: selected ? dark(dim, 0.3) : col, shadow })
  if (m.face) ui.portraitCard(c, lookOf(m.face, ui.game), x + w - 40, y + 6, 34, { border: selected ? dim : col, soon: true })
  if (m.isNew) missionNewTag(ui, c, x + w - 42, y - 2)
}

function drawTracked(ui: UI, type: string, x: number, y: number): void {
  // The outer diamond swells and shrinks between 6 and 8 pixels with the clock, which is why its
  // caller draws it through moving.
  ui.diamond(x, y, 7 + Math.sin(4 * ui.t), MISSION_TYPES[type].col, GLYPH_INK)
  ui.diamond(x, y, 3, GLYPH_INK)
}

/** The offset that keeps the selected row in sight. */
function scrolled(scr: MissionLog, rows: readonly LogRowView[], most: number, height: number): number {
  const selected = scr.cur()?.id
  const row = rows.find((row) => row.kind === 'm' && row.m.id === selected)
  if (!row) return 0
  // A row above the view is brought in with 26 pixels over it, so a heading there shows as well.
  // One below is moved up just until its bottom fits: in a height of 300, a row at 400 that is 46
  // high gives 146. A row in sight leaves the offset alone.
  const wanted = row.y < scr.scroll ? row.y - 26 : Math.max(scr.scroll, row.y + row.h - height)
  return clamp(wanted, 0, most)
}

/** 40 by 14. */
function missionNewTag(ui: UI, c: Context, x: number, y: number): void {
  rect(c, '#1a1208', x, y, 40, 14)
  vgrad(
    c,
    y + 1,
    y + 13,
    [
      [0, '#ffe08a'],
      [1, '#d89a2a'],
    ],
    x + 1,
    38,
  )
  ui.text('Новое', x + 20, y + 2, { size: 9, bold: true, align: 'center', col: '#3a2008', shadow: false })
}

/**
 * The order counts: the offset is settled from the selected row first, then the rows are placed by
 * it, and the arrows come last because they depend on the same offset.
 */
export function drawMissionList(ui: UI, c: Context, scr: MissionLog): void {
  const { x, y, w, h } = missionBox(ui).list
  const rows = scr.rows()
  const last = rows.at(-1)
  rect(c, 'rgba(201, 164, 92, 0.35)', x + w + 6, y, 1, h)
  if (!last) {
    paragraph(ui, EMPTY[LOG_TABS[scr.tab]], x + 4, y + 8, w - 16, 99, { size: 11, col: C.sub, step: 15 })
    return
  }
  // The rows carry their own y, so the end of the last one is the height of the whole list. A list
  // that fits gives 0 and has no arrows.
  const most = Math.max(0, last.y + last.h - h)
  scr.scroll = scrolled(scr, rows, most, h)
  const tracked = trackedMission(ui)?.id
  // Reaches 22 pixels further left than the rows, because the mark of the tracked mission is
  // centred 5 pixels outside them and would be cut in half.
  const box = { x: x - 22, y, w: w + 22, h }
  c.save()
  c.beginPath()
  c.rect(box.x, y, box.w, h)
  c.clip()
  for (const row of rows) {
    const place = { x, y: y + row.y - scr.scroll, w, h: row.h }
    // The part of the row inside the list. With the list's top at 70, a row from 50 to 96 counts
    // from 70 to 96. A row with no such part is skipped, and the click area is cut the same way,
    // so a hidden part of a row doesn't answer.
    const [top, bottom] = [Math.max(y, place.y), Math.min(y + h, place.y + row.h)]
    if (bottom <= top) continue
    if (row.kind === 'head') drawHeading(ui, c, row.type, place)
    if (row.kind === 'chap') drawChapter(ui, c, row.type, row.ch, place)
    if (row.kind !== 'm') continue
    const { id } = row.m
    drawMission(ui, c, row.m, id === scr.selId, place)
    // The mark gets a clip of its own, so it stays within the list even when moving draws it apart
    // from this loop.
    if (id === tracked) moving(() => clipped(c, box, () => drawTracked(ui, row.type, x - 5, place.y + 23)))
    ui.hit(x, top, w, bottom - top, () => {
      // The first click selects a row; a click on the row already selected passes to tracking.
      if (id === scr.selId) return scr.track()
      scr.selId = id
      ui.sfx('select')
    })
  }
  // The clip ends here, since the arrows are drawn just above and below the list and would be cut
  // away by it.
  c.restore()
  if (scr.scroll > 0) {
    ui.diamond(x + w / 2, y - 3, 3.5, C.brassHi)
    ui.hit(x, y - 12, w, 12, () => scr.move(-1))
  }
  if (scr.scroll < most) {
    ui.diamond(x + w / 2, y + h + 7, 3.5, C.brassHi)
    ui.hit(x, y + h, w, 26, () => scr.move(1))
  }
  // The wheel goes through scr.move and doesn't touch the offset, which the next paint would pull
  // back as soon as the selected row was out of sight.
  ui.wheelZone(x, y, w, h, (step) => scr.move(step))
}
