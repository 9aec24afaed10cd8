// What the cabinet shows while nobody plays: foes that run down three lanes, and turrets that end it.

import type { Context } from '../../../../art/canvas.ts'
import { ell, line, rect } from '../../../../art/shapes.ts'
import { fmt } from '../../../../core/format.ts'
import { inLang, t } from '../../../../core/language.ts'
import { moving } from '../../../../shell/kept-page.ts'
import { keyNamed } from '../../../../shell/touch/names.ts'
import type { Point, UI } from '../../../../shell/ui.ts'
import type { Game } from '../../../../world/game.ts'
import { perronFloor } from '../../art/floor.ts'
import { hdAscLvl } from '../../run/progress.ts'
import { hd } from '../../run/record.ts'
import { hdRun } from '../../run/solo.ts'
import { META } from '../../tables/progress.ts'
import { WAVES } from '../../tables/waves.ts'
import type { HdRun } from '../../types.ts'
import { diffName, heroName } from '../kit/names.ts'
import { CRT } from '../kit/palette.ts'

const FOES = 18
/** Where on its lane a foe meets the turret. */
const TURRET = 0.55
const FIELD_H = 158

/** The lanes in tiles, from the rift to the train, and the turret at each. */
const LANES = [
  {
    way: [
      [7.5, 9.5],
      [7.5, 19.5],
      [20.5, 19.5],
      [23, 31],
    ],
    turret: 1,
  },
  {
    way: [
      [29.5, 5.5],
      [29.5, 31],
    ],
    turret: 0,
  },
  {
    way: [
      [51.5, 9.5],
      [51.5, 19.5],
      [38.5, 19.5],
      [36, 31],
    ],
    turret: 2,
  },
] as const

/** The part of the map that is shown, in tiles. */
const SEEN = { x: 2, y: 3, w: 55, h: 32 } as const

/** The point of a lane after a part of its length. */
function along(way: readonly (readonly [number, number])[], part: number): readonly [x: number, y: number] {
  const legs = way.slice(1).map(([x, y], i) => Math.hypot(x - way[i][0], y - way[i][1]))
  let left = part * legs.reduce((sum, leg) => sum + leg, 0)
  let i = 0
  while (i < legs.length - 1 && left > legs[i]) left -= legs[i++]
  const [[x0, y0], [x1, y1]] = [way[i], way[i + 1]]
  const k = left / legs[i]
  return [x0 + (x1 - x0) * k, y0 + (y1 - y0) * k]
}

/** The game as it plays itself, on the arena's own map. */
export function drawBattle(ui: UI, c: Context, x: number, y: number, w: number, h: number): void {
  const { tiles, base, turrets } = perronFloor()
  const k = Math.min((w - 6) / SEEN.w, (h - 4) / SEEN.h)
  const left = x + (w - k * SEEN.w) / 2 - k * SEEN.x
  const top = y + (h - k * SEEN.h) / 2 - k * SEEN.y
  const at = ([tx, ty]: readonly [number, number]): Point => ({ x: Math.round(left + k * tx), y: Math.round(top + k * ty) })
  const block = (col: string, tx: number, ty: number, wide: number, high: number): void => {
    const [from, to] = [at([tx, ty]), at([tx + wide, ty + high])]
    rect(c, col, from.x, from.y, to.x - from.x, to.y - from.y)
  }
  rect(c, '#020c10', x, y, w, h)
  ui.frameLine(x, y, w, h, CRT.dim)
  // The floor stands out by its lower edge; ways and plaza are brighter.
  const open = (tile: string | undefined): boolean => !!tile && !'#W~'.includes(tile)
  for (const [edge, floor, way] of [
    ['#06261c', '#06261c', '#06261c'],
    ['', '#12503a', '#2a8a5a'],
  ]) {
    tiles.forEach((row, ty) => {
      for (const [tx, tile] of [...row].entries()) {
        if (open(tile)) block(':,'.includes(tile) ? way : floor, tx, ty + (edge ? 0.6 : 0), 1, 1)
      }
    })
  }
  const { x0, y0, x1, y1 } = base
  block('#2a1c0c', x0 - 0.3, y0 - 0.3, x1 - x0 + 0.6, y1 - y0 + 0.3)
  block('#c9a45c', x0, y0, x1 - x0, y1 - y0 - 0.4)
  block('#f2dc9a', x0, y0, x1 - x0, 0.4)
  for (let car = x0 + 1; car < x1 - 1; car += 2) block('#a8343a', car, y0 + 1, 1.2, 0.9)
  const guns = LANES.map(({ turret }) => at([turrets[turret].x + 0.5, turrets[turret].y + 0.5]))
  for (const gun of guns) {
    rect(c, '#04100a', gun.x - 4, gun.y - 5, 9, 10)
    rect(c, '#8aa0c0', gun.x - 3, gun.y - 1, 7, 5)
    rect(c, '#56d4ff', gun.x - 1, gun.y - 4, 3, 4)
  }
  moving(() => {
    const alpha = c.globalAlpha
    c.globalAlpha = alpha * (0.7 + 0.3 * Math.sin(3 * ui.t))
    for (const { way } of LANES) {
      const rift = at(way[0])
      ell(c, '#b050ff', rift.x, rift.y, 7, 5)
      rect(c, '#ffd8ff', rift.x - 2, rift.y - 1, 4, 2)
    }
    for (let i = 0; i < FOES; i++) {
      const lane = i % LANES.length
      const part = (0.22 * ui.t + 0.137 * i) % 1
      const foe = at(along(LANES[lane].way, Math.min(part, TURRET)))
      const late = Math.max(0, part - TURRET)
      c.globalAlpha = alpha * Math.max(0, 1 - 8 * late)
      if (c.globalAlpha > 0) rect(c, '#ff6a5a', foe.x - 1 - (i % 2) * 3, foe.y - 1, 3, 3)
      c.globalAlpha = alpha
      if (late > 0 && late < 0.05) line(c, '#80f0ff', 1, guns[lane].x, guns[lane].y - 4, foe.x - (i % 2) * 3, foe.y)
    }
    c.globalAlpha = alpha
  })
}

function gameLine(run: HdRun, game: Game): string {
  const [{ hero }] = run.players
  const what =
    run.phase === 'draft'
      ? inLang('выбор героя')
      : `${inLang(heroName(hero, game))}, ${t(`волна ${run.wave} из ${WAVES.length}`, `wave ${run.wave} of ${WAVES.length}`)}`
  return `${t('ПАРТИЯ', 'GAME')}: ${what} · ${inLang(diffName(run.diff))}`
}

export function drawAttract(ui: UI, game: Game, c: Context, x: number, y: number, w: number): void {
  drawBattle(ui, c, x, y, w, FIELD_H)
  const style = { size: 10, shadow: false } as const
  const put = (text: string, row: number, col: string): void =>
    ui.text(ui.clip(text, w, 10), x, y + FIELD_H + 8 + 15 * row, { ...style, col })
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
  const end = last.win
    ? t('рубеж удержан', 'line held')
    : last.left
      ? t(`оставлена на волне ${last.wave}`, `left on wave ${last.wave}`)
      : t(`пал на волне ${last.wave}`, `fell on wave ${last.wave}`)
  put(`${t('ПОСЛЕДНЯЯ', 'LAST')}: ${end} · ${inLang(heroName(last.hero, game))}`, 2, CRT.mid)
}
