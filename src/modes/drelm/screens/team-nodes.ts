// The right side of the team screen: a row for each node, with its foes, its heroes and its cacophony.
import type { Context } from '../../../art/canvas.ts'
import { paintSoon } from '../../../art/first-sight.ts'
import { Gfx } from '../../../art/gfx.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { rect } from '../../../art/shapes.ts'
import { ENEMIES, type EnemyDef } from '../../../core/content/foes.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { inLang } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import { linesOf } from '../../../shell/widgets/paragraph.ts'
import { drawFree, levelOf } from '../../../shell/widgets/team-places.ts'
import { PARTY } from '../../../world/levels.ts'
import { drelmCaco } from '../teams.ts'
import type { DrelmNode } from '../types.ts'
import { recOf, special } from '../waves.ts'
import { openDrelmCaco } from './cacophony.ts'
import { TALE } from './marks.ts'
import { openDrelmNode } from './node.ts'
import type { TaleTeam } from './team.ts'

/**
 * Draws the right part of the team screen, one row for each node of the stage, with its main foe,
 * its recommended elements, its hero places and its cacophony button. drawNodes walks the nodes
 * and leaves the foe side and the single places to two helpers. Clicks either change the edited
 * node on the screen object, take a hero out of a team or open another screen. The teams are
 * fetched once per drawing, and the click callbacks hold on to those arrays.
 */
const ROW = { x: 204, w: 430, h: 112, y: [166, 284] } as const
/**
 * The last of four places ends at 380 + 3 * 63 + 58 = 627, inside the row's right edge at 634. The
 * cacophony button's width of 247 is the same span.
 */
const PLACE = { x: ROW.x + 176, step: 63, size: 58 }

/** The foe that stands for a node: the strongest of its last wave. */
export function mainFoe({ waves }: DrelmNode): EnemyDef {
  // Takes the first special foe in the last wave's pool, or the pool's first entry if none is
  // special. The node needs at least one wave and that wave a filled pool, or the destructuring
  // throws.
  const { pool } = waves[waves.length - 1]
  const [id] = pool.find(([foe]) => special(foe)) ?? pool[0]
  return ENEMIES[id]
}

function drawFoes(screen: TaleTeam, c: Context, node: DrelmNode, i: number, y: number): void {
  const { ui, stage } = screen
  const foe = mainFoe(node)
  const x = ROW.x
  ui.text(String(i + 1), x + 17, y + 14, { size: 22, bold: true, serif: true, align: 'center', col: C.gold })
  paintSoon(() => Gfx.foeIcon(c, foe, x + 32, y + 9, 40))
  const name = linesOf(ui, foe.name, 92, 2, { size: 10 })
  name.forEach((line, k) => {
    ui.text(line, x + 78, y + 8 + 12 * k, { size: 10 })
  })
  // The level follows the name, wherever that ends: at y + 21 below a name of one line, at y + 33
  // below one of two.
  ui.text(levelOf(stage.lvl), x + 78, y + 9 + 12 * name.length, { size: 10, col: C.sub })
  // These are the same elements that the 'rec' filter of the hero list uses.
  recOf(node).forEach((e, k) => {
    Gfx.elemIcon(c, e, x + 80 + 20 * k, y + 66, 8)
  })
}

function drawPlace(screen: TaleTeam, c: Context, key: string | undefined, i: number, x: number, y: number): void {
  const { ui, game } = screen
  const { size } = PLACE
  if (!key) return drawFree(ui, x, y, size)
  const kit = game.kitOf(key)
  const lit = i === screen.node
  ui.portraitCard(c, lookOf(kit, game), x, y, size, {
    soon: true,
    elem: CHARS[kit].elem,
    border: lit ? C.brassHi : '#5a6a9a',
  })
  // Painted after the card, because the strip lies over the lower edge of the portrait.
  rect(c, 'rgba(2, 4, 14, 0.75)', x + 1, y + size - 12, size - 2, 11)
  ui.text(levelOf(game.state.roster[key].lvl), x + size / 2, y + size - 12, { size: 9, align: 'center' })
}

export function drawNodes(screen: TaleTeam, c: Context): void {
  const { ui, game, stage, teams } = screen
  const { x, w, h } = ROW
  stage.nodes.forEach((node, i) => {
    // There are two row positions, so a stage can have at most two nodes here.
    const y = ROW.y[i]
    const team = teams[i]
    const edited = i === screen.node
    // An empty team turns the border red even when its row is edited; the blue tint below still
    // shows which row that is.
    ui.barredBox(x, y, w, h, !team.length ? TALE.red : edited ? TALE.blue : TALE.dim)
    if (edited) rect(c, 'rgba(122, 200, 255, 0.08)', x + 2, y + 2, w - 4, h - 4)
    ui.hit(x, y, w, h, () => {
      if (!edited) screen.edit(i)
    })
    drawFoes(screen, c, node, i, y)
    ui.button(x + 10, y + 82, 154, 22, 'Подробнее ›', () => openDrelmNode(ui, stage.n, i), { size: 11 })
    for (let k = 0; k < PARTY; k++) {
      const [left, top] = [PLACE.x + PLACE.step * k, y + 9]
      drawPlace(screen, c, team[k], i, left, top)
      if (!team[k]) continue
      ui.hit(left, top, PLACE.size, PLACE.size, () => {
        // Changes the array itself, so removal relies on drelmTeams handing out the stored team
        // and not a copy. Later heroes move up: taking place 0 from a, b, c leaves b, c.
        team.splice(k, 1)
        // The row that lost a hero becomes the edited one, so the next pick from the list fills
        // it.
        screen.node = i
        ui.sfx('cancel')
      })
    }
    const { name } = drelmCaco(game, stage.n, i)
    const label = `${inLang('Какофония')}: ${name}`
    ui.button(PLACE.x, y + 82, 247, 22, label, () => openDrelmCaco(ui, stage.n, i), { size: 11, within: 208 })
  })
}
