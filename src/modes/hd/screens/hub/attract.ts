// What the cabinet shows while nobody plays: foes that run down three lanes, and turrets that end it.

import type { Context } from '../../../../art/canvas.ts'
import { line, rect } from '../../../../art/shapes.ts'
import { fmt } from '../../../../core/format.ts'
import { inLang, t } from '../../../../core/language.ts'
import { moving } from '../../../../shell/kept-page.ts'
import { keyNamed } from '../../../../shell/touch/names.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { Game } from '../../../../world/game.ts'
import { hdAscLvl } from '../../run/progress.ts'
import { hd } from '../../run/record.ts'
import { hdRun } from '../../run/solo.ts'
import { META } from '../../tables/progress.ts'
import { WAVES } from '../../tables/waves.ts'
import type { HdRun } from '../../types.ts'
import { diffName, heroName } from '../kit/names.ts'
import { CRT } from '../kit/palette.ts'

const FOES = 18
/** Where on its lane a turret stands. */
const TURRET = 0.62
const FIELD_H = 158

function drawBattle(ui: UI, c: Context, x: number, y: number, w: number): void {
  const h = FIELD_H
  const base = { x: x + w / 2, y: y + h - 14 }
  const rifts = [x + 16, x + w / 2, x + w - 16].map((at) => ({ x: at, y: y + 14 }))
  const on = (lane: number, part: number): { x: number; y: number } => ({
    x: rifts[lane].x + (base.x - rifts[lane].x) * part,
    y: rifts[lane].y + (base.y - rifts[lane].y) * part,
  })
  rect(c, '#01090a', x, y, w, h)
  ui.frameLine(x, y, w, h, CRT.dim)
  for (const rift of rifts) line(c, '#0e3a1c', 7, rift.x, rift.y, base.x, base.y)
  for (const rift of rifts) line(c, '#062010', 5, rift.x, rift.y, base.x, base.y)
  rect(c, '#2a1c0c', base.x - 33, base.y - 6, 66, 14)
  rect(c, '#c9a45c', base.x - 32, base.y - 5, 64, 11)
  rect(c, '#f2dc9a', base.x - 32, base.y - 5, 64, 1)
  for (let i = 0; i < 6; i++) rect(c, '#fff6c8', base.x - 28 + 10 * i, base.y - 2, 6, 4)
  rifts.forEach((_, lane) => {
    const { x: tx, y: ty } = on(lane, TURRET)
    rect(c, '#04100a', tx - 5, ty - 6, 11, 12)
    rect(c, '#8aa0c0', tx - 4, ty - 1, 9, 6)
    rect(c, '#56d4ff', tx - 1, ty - 5, 3, 5)
  })
  moving(() => {
    const alpha = c.globalAlpha
    c.globalAlpha = alpha * (0.6 + 0.3 * Math.sin(3 * ui.t))
    for (const rift of rifts) {
      c.beginPath()
      c.ellipse(rift.x, rift.y, 9, 6, 0, 0, 2 * Math.PI)
      c.fillStyle = '#b050ff'
      c.fill()
      rect(c, '#ffd8ff', rift.x - 2, rift.y - 1, 4, 2)
    }
    for (let i = 0; i < FOES; i++) {
      const lane = i % 3
      const p = (0.22 * ui.t + 0.137 * i) % 1
      const foe = on(lane, Math.min(p, TURRET))
      const late = Math.max(0, p - TURRET)
      c.globalAlpha = alpha * Math.max(0, 1 - 8 * late)
      if (c.globalAlpha > 0) rect(c, '#ff5a4a', Math.round(foe.x) - 1, Math.round(foe.y) - 1, 3, 3)
      c.globalAlpha = alpha
      const turret = on(lane, TURRET)
      if (late > 0 && late < 0.05) line(c, '#80f0ff', 1, turret.x, turret.y - 5, foe.x, foe.y)
    }
    c.globalAlpha = alpha
  })
}

function gameLine(run: HdRun, game: Game): string {
  const [{ hero }] = run.players
  const what =
    run.phase === 'draft'
      ? inLang('выбор героя')
      : `${inLang(heroName(hero, game))}, ${inLang(`волна ${run.wave} из ${WAVES.length}`)}`
  return `${t('ПАРТИЯ', 'GAME')}: ${what} · ${inLang(diffName(run.diff))}`
}

export function drawAttract(ui: UI, game: Game, c: Context, x: number, y: number, w: number): void {
  drawBattle(ui, c, x, y, w)
  const style = { size: 10, shadow: false, within: w } as const
  const put = (text: string, row: number, col: string): void => ui.text(text, x, y + FIELD_H + 8 + 15 * row, { ...style, col })
  const run = hdRun(game)
  const { week, last } = hd(game)
  if (run) put(gameLine(run, game), 0, CRT.hi)
  else {
    const press = inLang('НАЖМИТЕ ENTER').replace('ENTER', keyNamed('Enter').toUpperCase())
    moving(() => put(Math.floor(2 * ui.t) % 2 ? 'ВСТАВЬТЕ ЖЕТОН' : press, 0, CRT.hi))
  }
  const level = `${t('ПРОДВИЖЕНИЕ', 'PROMOTION')} ${hdAscLvl(game)}/${META.ascMax}`
  put(`${level} · ${t('НЕДЕЛЯ', 'WEEK')} ${fmt(week.pts)}/${fmt(META.weekMax)}`, 1, CRT.fg)
  if (!last) return
  const end = last.win ? t('рубеж удержан', 'line held') : t(`пал на волне ${last.wave}`, `fell on wave ${last.wave}`)
  put(`${t('ПОСЛЕДНЯЯ', 'LAST')}: ${end} · ${inLang(heroName(last.hero, game))}`, 2, CRT.mid)
}
