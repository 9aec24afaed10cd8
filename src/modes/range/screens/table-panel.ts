// The panel under the table: the chosen row, the fight or the hacks, and the buttons that begin.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { rect } from '../../../art/shapes.ts'
import { ENEMIES } from '../../../core/content/foes.ts'
import { ELEMENTS } from '../../../core/elements.ts'
import { extend } from '../../../core/extend.ts'
import { inLang, t } from '../../../core/language.ts'
import { W } from '../../../shell/constants.ts'
import { UI } from '../../../shell/ui.ts'
import { linesOf } from '../../../shell/widgets/paragraph.ts'
import { actName, nameOf } from '../foes.ts'
import type { RangeElemState } from '../rows.ts'
import { COND } from '../tables.ts'
import { numOf } from '../values.ts'
import { RANGE } from './palette.ts'
import { box, cell, heroCard, neonButton } from './parts.ts'
import type { RangeTable } from './table.ts'
import type { RangeTab, RangeZone, RangeZoneOf } from './zones.ts'

const PANEL = { x: 0, y: 298, w: W, h: 158 }
const TABS: readonly (readonly [RangeTab, string])[] = [
  ['row', 'Строка'],
  ['fight', 'Бой'],
  ['hack', 'Хаки'],
]
const ELEM_STATE: Readonly<Record<RangeElemState, readonly [label: string, col: string]>> = {
  weak: ['слаб.', RANGE.weak],
  normal: ['норм.', RANGE.dim],
  resist: ['сопр.', RANGE.resist],
}
/** Zones whose value has two directions. */
const STEPPED: readonly RangeZone['kind'][] = ['lvl', 'mul', 'num', 'act', 'cond', 'seed']
const ARROW = { w: 21, h: 18 }
/** Of a line, the least that is left for its value. */
const VALUE = 58

const onOff = (on: boolean): string => (on ? 'Вкл' : 'Выкл')

/** What an element does to the foe of the chosen row. */
function drawElem(ui: UI, c: Context, screen: RangeTable, zone: RangeZoneOf<'elem'>): void {
  const { game, cur } = screen
  const { x, y, w, h, elem } = zone
  const state = game.rangeElem(game.rangeRows()[zone.row], elem)
  const [label, col] = ELEM_STATE[state]
  const lit = zone.id === cur.id
  cell(ui, zone, lit, lit ? RANGE.accent : state === 'normal' ? RANGE.edge : col)
  Gfx.elemIcon(c, elem, x + w / 2, y + 15, 9)
  ui.text(label, x + w / 2, y + 28, { size: 9, align: 'center', col })
  ui.iconTip(ELEMENTS[elem].name, x, y, w, h)
  ui.hit(x, y, w, h, () => screen.click(zone))
}

function drawTeam(ui: UI, c: Context, screen: RangeTable, zone: RangeZone): void {
  const { game, cur } = screen
  const { x, y, w, h } = zone
  const { team } = game.range()
  cell(ui, zone, zone.id === cur.id)
  const title = team.own ? 'Свой состав' : `${t('Отряд', 'Squad')} ${team.squad + 1}`
  ui.text(title, x + 8, y + 6, { size: 12, bold: true, col: RANGE.changed })
  game.rangeKeys().forEach((key, i) => {
    const [left, top] = [x + 8 + 72 * (i % 2), y + 26 + 46 * Math.floor(i / 2)]
    heroCard(ui, c, game.rangeKit(key), left, top, 40)
    ui.text(`${game.rangeHeroLvl(key)}`, left + 45, top + 13, { size: 12, bold: true, col: RANGE.number })
  })
  ui.hit(x, y, w, h, () => screen.click(zone))
}

const panel = extend(UI, {
  rangePanel(c: Context, screen: RangeTable): void {
    const { game, tab, items, cur } = screen
    const ready = game.rangeReady()
    box(this, PANEL)
    TABS.forEach(([id, label], i) => {
      const place = { x: 8 + 74 * i, y: 302, w: 70, h: 18 }
      neonButton(this, place, label, () => screen.setTab(id), { active: id === tab, bold: id === tab })
    })
    if (tab === 'row') this.rangeRowTab(c, screen)
    else if (tab === 'fight') this.rangeFightTab(c, screen)
    else this.rangeHackTab(c, screen)
    this.text(this.clip('Прогон без анимации', 130, 10), 566, 313, { size: 10, align: 'center', col: RANGE.dim })
    for (const zone of items) {
      const active = zone.id === cur.id
      if (zone.kind === 'batch') {
        const run = (): void => {
          screen.setFocus(zone)
          screen.ok()
        }
        neonButton(this, zone, `×${zone.n}`, run, { active, disabled: !ready, bold: true })
      } else if (zone.kind === 'go') {
        neonButton(this, zone, 'ЗАПУСК', () => screen.go(), { active, disabled: !ready, bold: true, size: 16 })
      }
    }
    if (!ready) this.text('Добавь врага', 566, 426, { size: 11, align: 'center', col: RANGE.changed })
  },

  rangeFieldLine(_c: Context, screen: RangeTable, zone: RangeZone, label: string, value: string, changed: boolean): void {
    const { x, y, w, h } = zone
    const lit = zone.id === screen.cur.id
    const name = this.clip(label, w - VALUE, 11)
    cell(this, zone, lit)
    this.text(name, x + 6, y + 3, { size: 11, col: lit ? RANGE.light : RANGE.dim })
    const room = w - 18 - this.measure(name, 11)
    const text = this.fitText(value, 11, room, true)
    this.text(text, x + w - 6, y + 3, { size: 11, bold: true, align: 'right', col: changed ? RANGE.changed : RANGE.number })
    this.hit(x, y, w, h, () => screen.click(zone))
    this.wheelZone(x, y, w, h, (step) => screen.turn(zone, step))
  },

  rangeRowTab(c: Context, screen: RangeTable): void {
    const { game, items, cur } = screen
    const row = game.rangeRows()[screen.row]
    if (!row) return this.text('Выберите врага в таблице', 14, 330, { col: RANGE.dim })
    const foe = ENEMIES[row.id]
    this.text(this.fitText(nameOf(foe), 13, 250, true), 240, 303, { size: 13, bold: true, col: RANGE.light })
    for (const zone of items) {
      if (zone.kind === 'elem') drawElem(this, c, screen, zone)
      else if (zone.kind === 'act2') {
        const run = (): void => {
          screen.setFocus(zone)
          screen.act(zone.act, zone.row)
        }
        neonButton(this, zone, zone.label, run, { active: zone.id === cur.id })
      } else if (zone.kind === 'act') {
        this.rangeFieldLine(c, screen, zone, 'Поведение', actName(foe, row.act), row.act !== undefined)
      } else if (zone.kind === 'flag') {
        const { key, mech } = zone
        const set = !!row[key]
        const value = mech ? (set ? mech.on : mech.off) : set ? 'Да' : 'Нет'
        this.rangeFieldLine(c, screen, zone, mech?.label ?? 'Бессмертие', value, set)
      } else if (zone.id.startsWith('f_') && zone.kind === 'num') {
        const label = zone.key === 'hpStart' ? 'Старт HP' : 'Сопр. эффектам'
        this.rangeFieldLine(c, screen, zone, label, `${numOf(row, zone.key)}%`, row[zone.key] !== undefined)
      }
    }
  },

  rangeFightTab(c: Context, screen: RangeTable): void {
    const { game, items } = screen
    const { cond } = game.range()
    for (const zone of items) {
      if (zone.kind === 'extra') {
        const { field, allyBuff } = game.rangeExtra()!
        this.rangeFieldLine(c, screen, zone, 'Условие встречи', field?.name ?? allyBuff?.[0]?.name ?? '', true)
      } else if (zone.kind === 'team') drawTeam(this, c, screen, zone)
      else if (zone.kind === 'seed') {
        this.rangeFieldLine(c, screen, zone, 'Сид', cond.seed ? `${cond.seed}` : 'Случайный', !!cond.seed)
      } else if (zone.kind === 'cond') {
        const usual = COND.find(({ key }) => key === zone.key)!.usual
        this.rangeFieldLine(c, screen, zone, zone.label, game.rangeCondText(zone.key), cond[zone.key] !== usual)
      }
    }
  },

  rangeHackTab(c: Context, screen: RangeTable): void {
    const { hack } = screen.game.range()
    const on = Object.values(hack).some(Boolean)
    const word = on ? 'С хаками запуск не сравнивается. Ш.Ю.' : 'Запись с этими галочками я не засчитаю. Ш.Ю.'
    this.text(this.clip(word, 390, 11, on), 240, 305, { size: 11, bold: on, col: on ? RANGE.changed : RANGE.dim })
    for (const zone of screen.items) {
      if (zone.kind !== 'hack') continue
      this.rangeFieldLine(c, screen, zone, zone.label, onOff(hack[zone.key]), hack[zone.key])
      linesOf(this, zone.text, 270, 2, { size: 10 }).forEach((line, i) => {
        this.text(line, zone.x + zone.w + 10, zone.y - 2 + 12 * i, { size: 10, col: RANGE.dim })
      })
    }
  },

  /** Two arrows over the chosen number, for the mouse and the finger. */
  rangeStepper(c: Context, screen: RangeTable): void {
    const { cur } = screen
    if (!STEPPED.includes(cur.kind)) return
    const x = Math.min(592, cur.x + cur.w / 2 - 22)
    const y = cur.y - 19
    ;[-1, 1].forEach((d, i) => {
      const left = x + 22 * i
      rect(c, RANGE.accent, left, y, ARROW.w, ARROW.h)
      rect(c, '#3a0e2e', left + 1, y + 1, ARROW.w - 2, ARROW.h - 2)
      this.text(inLang(d < 0 ? '◄' : '►'), left + 10, y + 3, { size: 11, align: 'center', col: RANGE.accent })
      this.hit(left, y, ARROW.w, ARROW.h, () => screen.step(d))
    })
  },
})

type Panel = typeof panel
declare module '../../../shell/ui.ts' {
  interface UI extends Panel {}
}
