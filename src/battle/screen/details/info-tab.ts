// The first tab of the details: a unit's bars and stats, and all that it bears.
import { Gfx } from '../../../art/gfx.ts'
import { ELEMENTS } from '../../../core/elements.ts'
import { inLang } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { richText, richWrap, type Segment } from '../../../shell/widgets/text.ts'
import { weakIcons } from '../hud/enemy-hud.ts'
import { ownOf } from '../on-screen.ts'
import type { DetailsScreen } from './details-screen.ts'
import { EDGE, gap, type PaneRow, VIEW } from './layout.ts'
import type { AllyDetails, FoeDetails, SummonDetails, UnitDetails } from './model.ts'
import type { StatRow } from './stat-rows.ts'
import type { StatusGroups, StatusRow } from './status-row.ts'

const GROUPS: readonly (readonly [keyof StatusGroups, label: string, col: string, mark: string])[] = [
  ['buff', 'Положительные эффекты', C.ok, '▲'],
  ['debuff', 'Отрицательные эффекты', C.bad, '▼'],
  ['other', 'Другие эффекты', C.brassHi, '◆'],
]

const { x: X, w: WIDE } = VIEW
/** Two columns of stats. */
const COLUMN = Math.floor((WIDE - 14) / 2)
const SECOND = X + COLUMN + 14
const BAR_X = 328

const NUMBER = /[+−]?\d(?:\d|[.,\u00a0](?=\d))*%?/g

function detailsStatusRow(ui: UI, { name, text, right, on, elem, icon }: StatusRow, groupCol: string, mark: string): PaneRow {
  const c = ui.ctx
  const off = on === false
  const lines = text ? richWrap(ui, detailsSegs(text), 330, 10).slice(0, 3) : []
  const room = 328 - (right ? ui.measure(right, 10) + 10 : 0)
  const title = ui.clip(off ? `${name} (не действует)` : name, room, 11, true)
  const col = off ? C.dim : groupCol
  return {
    h: 16 + 12 * lines.length + 4,
    draw: (y) => {
      if (elem) Gfx.elemIcon(c, elem, 261, y + 7, 5)
      else if (icon) Gfx.statIcon(c, icon, 255, y + 1, 12, col)
      else ui.text(mark, 261, y + 1, { size: 10, align: 'center', col })
      ui.text(title, 272, y + 1, { size: 11, bold: true, col: off ? C.dim : C.cream })
      if (right) ui.text(right, EDGE, y + 2, { size: 10, align: 'right', col: C.sub })
      lines.forEach((line, i) => {
        richText(ui, line, 272, y + 16 + 12 * i, { size: 10, col: off ? C.dim : C.sub, hot: off ? C.dim : C.gold })
      })
    },
  }
}

/** A short line of text. */
function detailsLine(ui: UI, text: string, h: number, col: string = C.sub): PaneRow {
  return { h, draw: (y) => ui.text(text, X, y + 2, { size: 10, col }) }
}

function detailsNameRow(ui: UI, { name }: UnitDetails, inset: number, tail: string): PaneRow & { lines: number } {
  const room = WIDE - inset - (ui.measure(tail, 11, true) + 12)
  const lines = ui.wrap(name, room, 14, true, true).slice(0, 2)
  return {
    lines: lines.length,
    h: 17 * lines.length + 6,
    draw: (y) => {
      lines.forEach((line, i) => {
        ui.text(line, X + inset, y + 17 * i, { size: 14, bold: true, serif: true, col: C.gold })
      })
      ui.text(tail, EDGE, y + 3, { size: 11, bold: true, align: 'right' })
    },
  }
}

function detailsBarRow(ui: UI, label: string, share: number, col: string, value: string, shield = 0): PaneRow {
  const c = ui.ctx
  // A long value makes the bar shorter.
  const w = Math.min(180, Math.floor(EDGE - ui.measure(value, 10, true) - 8 - BAR_X))
  return {
    h: 18,
    draw: (y) => {
      ui.text(label, X, y + 2, { size: 10, col: C.sub })
      ui.bar(BAR_X, y + 5, w, 6, share, col)
      if (shield > 0) {
        c.fillStyle = 'rgba(140, 200, 255, 0.9)'
        c.fillRect(BAR_X, y + 5, Math.round(w * Math.min(1, shield)), 2)
      }
      ui.text(value, EDGE, y + 2, { size: 10, bold: true, align: 'right' })
    },
  }
}

function detailsStatCell(ui: UI, { label, text, plus, delta }: StatRow, x: number, y: number, w: number): void {
  ui.text(label, x, y + 1, { size: 10, col: C.sub })
  let right = x + w
  if (plus) {
    ui.text(plus, right, y + 1, { size: 10, bold: true, align: 'right', col: delta > 0 ? C.cyan : C.bad })
    right -= ui.measure(plus, 10, true) + 4
  }
  ui.text(text, right, y, { size: 11, bold: true, align: 'right' })
}

/** The light stripe under every other row of stats. */
function detailsStripe(ui: UI, y: number): void {
  ui.ctx.fillStyle = 'rgba(255, 255, 255, 0.04)'
  ui.ctx.fillRect(254, y, 352, 18)
}

function detailsRing(ui: UI, { u, energy, maxEnergy, elem }: AllyDetails, x: number, y: number): void {
  const c = ui.ctx
  const share = maxEnergy ? Math.min(1, energy / maxEnergy) : 0
  const circle = (r: number, part = 1) => {
    c.beginPath()
    c.arc(x, y, r, -Math.PI / 2, (2 * part - 0.5) * Math.PI)
  }
  circle(16)
  c.fillStyle = 'rgba(0, 0, 0, 0.6)'
  c.fill()
  c.lineWidth = 4
  c.strokeStyle = '#1a1c2c'
  circle(14)
  c.stroke()
  if (share > 0) {
    c.strokeStyle = share === 1 ? `hsl(${Math.round(200 * ui.t) % 360}, 90%, 65%)` : ELEMENTS[elem].col
    circle(14, share)
    c.stroke()
  }
  Gfx.elemIcon(c, u.elem, x, y, 8)
}

/** Hit points of the party's side, which are written in full. */
function detailsHpRow(ui: UI, { hp, maxHp, shield }: UnitDetails, col: string): PaneRow {
  const value = `${hp} / ${maxHp}${shield ? `  Щит ${shield}` : ''}`
  return detailsBarRow(ui, 'HP', hp / maxHp, col, value, shield / maxHp)
}

function detailsAllyHead(ui: UI, screen: DetailsScreen, model: AllyDetails): PaneRow[] {
  const { lvl, eid, energy, maxEnergy, hp, maxHp, stats } = model
  const name = detailsNameRow(ui, model, 40, `ур. ${lvl} · Э${eid}`)
  const rows: PaneRow[] = [
    {
      h: Math.max(42, name.h + 14),
      draw: (y) => {
        detailsRing(ui, model, 272, y + 18)
        name.draw(y)
        if (!maxEnergy) return
        const full = energy >= maxEnergy
        ui.text(`Энергия ${energy} / ${maxEnergy}`, 296, y + 17 * name.lines + 1, { size: 10, col: full ? C.gold : C.sub })
      },
    },
    detailsHpRow(ui, model, hp / maxHp < 0.3 ? '#ff4040' : '#52d67a'),
  ]
  const toggle = (y: number, label: string) => ui.button(SECOND, y, COLUMN, 16, label, () => screen.toggleStats(), { size: 9 })
  if (ui.bt?.details?.ext) {
    stats.all.forEach((stat, i) => {
      rows.push({
        h: 17,
        draw: (y) => {
          if (i % 2 === 0) detailsStripe(ui, y - 1)
          detailsStatCell(ui, stat, X, y, WIDE)
        },
      })
    })
    return [...rows, { h: 20, draw: (y) => toggle(y + 2, '▲ Пять характеристик') }]
  }
  const [atk, def, critR, critD, spd] = stats.main
  for (const [i, [first, second]] of [[atk, def], [critR, critD], [spd]].entries()) {
    rows.push({
      h: 18,
      draw: (y) => {
        if (i % 2 === 0) detailsStripe(ui, y - 1)
        detailsStatCell(ui, first, X, y, COLUMN)
        if (second) detailsStatCell(ui, second, SECOND, y, COLUMN)
        else toggle(y, '▼ Все характеристики')
      },
    })
  }
  return rows
}

function detailsSummonHead(ui: UI, model: SummonDetails): PaneRow[] {
  const { u, lvl, owner, maxHp } = model
  const rows: PaneRow[] = [detailsNameRow(ui, model, 0, `ур. ${lvl}`)]
  if (owner) rows.push(detailsLine(ui, `Призыв героя: ${owner}`, 16))
  if (maxHp > 1) rows.push(detailsHpRow(ui, model, '#52d67a'))
  const state = ownOf(u).summary?.(u)
  if (state) rows.push(detailsLine(ui, state, 16, C.cream))
  return rows
}

function detailsFoeHead(ui: UI, model: FoeDetails): PaneRow[] {
  const { u, lvl, tough, maxTough, broken, hp, maxHp, shield, resist, resistPct, others, otherPct, spd, effRes } = model
  const c = ui.ctx
  const share = (n: number): string => `сопр. ${Math.round(100 * n)}%`
  const resists = (label: string, n: number, h: number, icons?: (y: number) => void): PaneRow => ({
    h,
    draw: (y) => {
      const top = y + (icons ? 3 : 2)
      ui.text(label, X, top, { size: 10, col: C.sub })
      ui.text(share(n), EDGE, top, { size: 10, align: 'right', col: C.sub })
      icons?.(y + 9)
    },
  })
  const percent = `${Math.ceil((100 * hp) / maxHp)}%${shield ? `  Щит ${shield}` : ''}`
  const rows: PaneRow[] = [
    detailsNameRow(ui, model, 0, `ур. ${lvl}`),
    detailsBarRow(
      ui,
      'Стойкость',
      broken || !maxTough ? 0 : tough / maxTough,
      '#f4f4f8',
      broken ? 'Пробит' : `${Math.round(tough)} / ${maxTough}`,
    ),
    detailsBarRow(ui, 'HP', hp / maxHp, '#e04848', percent, shield / maxHp),
    resists('Уязвимости', 0, 20, (y) => weakIcons(ui, c, u, 342, y, 16, 6)),
  ]
  if (resist.length) {
    const icons = (y: number) => {
      for (const [i, e] of resist.entries()) Gfx.elemIcon(c, e, 342 + 16 * i, y, 6)
    }
    rows.push(resists('Сопротивления', resistPct, 20, icons))
  }
  if (others > 0) rows.push(resists('Остальные стихии', otherPct, 18))
  rows.push({
    h: 20,
    draw: (y) => {
      detailsStripe(ui, y)
      detailsStatCell(ui, spd, X, y + 2, COLUMN)
      detailsStatCell(ui, { ...effRes, label: 'Сопр. эффектам' }, SECOND, y + 2, COLUMN)
    },
  })
  return [...rows, detailsContactRow(ui, model)]
}

function detailsContactRow(ui: UI, { u, contact }: FoeDetails): PaneRow {
  const { off, can, family, mood, known, hint } = contact
  const texts: [text: string, col: string][] = []
  if (off) texts.push(['Контакт в этом бою недоступен.', C.dim])
  else if (!can) texts.push([u.data.boss ? 'Контакт: нельзя, босс не слушает.' : 'Контакт: нельзя.', C.dim])
  else {
    texts.push([`Контакт: можно${family ? ` · ${family}` : ''}`, C.cream])
    if (mood.length) texts.push([`Настроение: ${mood.join(', ')}`, C.gold])
    texts.push(known.length ? [`Изученные исходы: ${known.join(', ')}`, C.sub] : ['Исходы ещё не изучены.', C.dim])
    if (hint.length) texts.push([`Подсказка: ${hint.join(', ')}`, C.ok])
  }
  const lines = texts.flatMap(([text, col]) => ui.wrap(text, WIDE, 10).map((line) => ({ line, col })))
  return {
    h: 6 + 13 * lines.length,
    draw: (y) => {
      lines.forEach(({ line, col }, i) => {
        ui.text(line, X, y + 4 + 13 * i, { size: 10, col })
      })
    },
  }
}

export function detailsInfoRows(ui: UI, screen: DetailsScreen, model: UnitDetails): PaneRow[] {
  const head = model.foe
    ? detailsFoeHead(ui, model)
    : model.summon
      ? detailsSummonHead(ui, model)
      : detailsAllyHead(ui, screen, model)
  const rows = [...head, gap(6)]
  const c = ui.ctx
  for (const [group, label, col, mark] of GROUPS) {
    const list = model.statuses[group]
    if (!list.length) continue
    const title = `${label} ${list.length}`
    rows.push({
      h: 18,
      draw: (y) => {
        ui.text(title, X, y + 3, { size: 10, bold: true, col })
        const from = X + ui.measure(title, 10, true) + 8
        c.fillStyle = 'rgba(242, 220, 154, 0.22)'
        c.fillRect(from, y + 9, EDGE - from, 1)
      },
    })
    for (const status of list) rows.push(detailsStatusRow(ui, status, col, mark))
    rows.push(gap(4))
  }
  if (!GROUPS.some(([group]) => model.statuses[group].length)) {
    rows.push({
      h: 64,
      draw: (y) => {
        ui.diamond(430, y + 16, 9, 'rgba(154, 166, 208, 0.18)', 'rgba(154, 166, 208, 0.5)')
        ui.text('Нет статуса', 430, y + 32, { size: 11, align: 'center', col: C.dim })
      },
    })
  }
  return rows
}

/** A text with its numbers highlighted. */
export function detailsSegs(text: string): Segment[] {
  const shown = inLang(text)
  const segments: Segment[] = []
  let from = 0
  for (const { 0: number, index } of shown.matchAll(NUMBER)) {
    if (index > from) segments.push({ t: shown.slice(from, index) })
    segments.push({ t: number, hot: true })
    from = index + number.length
  }
  if (from < shown.length) segments.push({ t: shown.slice(from) })
  return segments
}
