// The three rivals of a run, in their files.
import type { Context } from '../../../../art/canvas.ts'
import { paintSoon } from '../../../../art/first-sight.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { rect, vgrad } from '../../../../art/shapes.ts'
import { ENEMIES } from '../../../../core/content/foes.ts'
import { inLang } from '../../../../core/language.ts'
import { C, HGT, W } from '../../../../shell/constants.ts'
import { keptPage, moving } from '../../../../shell/kept-page.ts'
import type { UI } from '../../../../shell/ui.ts'
import { yurmRank, yurmRun } from '../../run/record.ts'
import { OPPONENTS } from '../../tables/rivals.ts'
import { MODES } from '../../tables/tuning.ts'
import type { OpponentId, YurmRun } from '../../types.ts'
import { K } from '../kit/palette.ts'

const CARD = { y: 64, w: 192, h: 320 }
const LAST = 2

function drawFile(ui: UI, c: Context, id: OpponentId, i: number, hidden: boolean): void {
  const x = 22 + 206 * i
  const { y, w, h } = CARD
  const { name, boss = '' } = OPPONENTS[id]
  const foe = ENEMIES[boss]
  const flat = { shadow: false, col: K.ink }
  rect(c, 'rgba(0, 0, 0, 0.5)', x + 4, y + 4, w, h)
  rect(c, '#cdb98a', x, y - 10, 96, 12)
  rect(c, '#d9c79c', x, y, w, h)
  rect(c, K.paper, x + 6, y + 8, w - 12, h - 14)
  ui.text(`ИЗМЕРЕНИЕ ${i + 1}`, x + 10, y - 7, { ...flat, size: 9, bold: true })
  rect(c, '#10142c', x + 12, y + 24, 168, 180)
  ui.frameLine(x + 12, y + 24, 168, 180, '#4a3a1c')
  moving(() => {
    const frame = { t: ui.t + i, ...(hidden && { alpha: 0.18, aura: false }) }
    if (foe) paintSoon(() => Gfx.drawEnemy(c, foe, x + 96, y + 200, 150, frame))
    if (hidden) ui.text('?', x + 96, y + 76, { size: 64, bold: true, serif: true, align: 'center', col: K.gold })
  })
  ui.text('Фракция', x + 14, y + 212, { ...flat, size: 9, col: '#7a6644' })
  ui.wrap(name, 168, 12, true)
    .slice(0, 2)
    .forEach((line, n) => {
      ui.text(line, x + 14, y + 224 + 15 * n, { ...flat, bold: true })
    })
  const who = hidden || !foe ? inLang('неизвестен') : inLang(foe.name).split(',')[0]
  ui.wrap(`${inLang('Босс')}: ${who}`, 168, 11)
    .slice(0, 2)
    .forEach((line, n) => {
      ui.text(line, x + 14, y + 258 + 13 * n, { ...flat, size: 11 })
    })
  c.save()
  c.translate(x + w - 46, y + h - 24)
  c.rotate(-0.25)
  c.globalAlpha = 0.85
  c.strokeStyle = K.stamp
  c.lineWidth = 2
  c.strokeRect(-34, -10, 68, 20)
  ui.text('ДОСЬЕ', 0, -7, { size: 13, bold: true, align: 'center', col: K.stamp, shadow: false })
  c.restore()
}

function paint(ui: UI, c: Context, run: YurmRun, close: () => void): void {
  const red = [
    [0, '#3a0c14'],
    [1, '#0c0206'],
  ] as const
  vgrad(c, 0, HGT, red, ui.left, ui.vw)
  const grain = ui.dither()
  if (grain) {
    c.fillStyle = grain
    c.fillRect(0, 0, W, HGT)
  }
  ui.plate(22, 10, 'Конкуренты партии', { plateSize: 14 })
  const { code } = yurmRank(run.tier, run.sub)
  const about = [inLang(MODES[run.mode].name), code, `${inLang('сложность')} ${run.diff}`].join(' · ')
  ui.text(about, 22, 34, { size: 11, col: '#e8b8a8' })
  ui.hit(0, 0, W, 410, close)
  for (const [i, id] of run.opps.entries()) drawFile(ui, c, id, i, i === LAST && run.plane < LAST)
  const note = 'Битвы измерения ведут все три конкурента, босс измерения от своего.'
  ui.text(note, 320, 400, { size: 11, align: 'center', col: C.cream })
  ui.button(250, 424, 140, 28, 'Далее', close, { active: true, bold: true })
}

export function openYurmRivals(ui: UI): void {
  const { game } = ui
  const close = (): void => void ui.pop()
  const screen = ui.push({
    name: 'auto-chess rivals',
    asks: true,
    full: true,
    yurm: true,
    tick: () => {
      if (!(game && yurmRun(game))) ui.drop(screen)
    },
    draw: keptPage(ui, (c) => {
      const run = game && yurmRun(game)
      if (run) paint(ui, c, run, close)
    }),
    key(key) {
      if (key === 'ok' || key === 'back') close()
    },
  })
}
