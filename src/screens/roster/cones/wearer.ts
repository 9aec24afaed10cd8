// The list of heroes from which a cone gets its wearer.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { CONES } from '../../../core/content/cones.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { PATHS } from '../../../core/elements.ts'
import { inLang } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import { shortName } from '../../../shell/field/hud-cards.ts'
import type { UI } from '../../../shell/ui.ts'
import type { ConeItem } from '../../../world/goods.ts'
import { coneOf } from '../../../world/growth/cone-levels.ts'
import { equipCone } from '../../../world/roster/cones.ts'
import { levelText } from '../../growth/widgets/parts.ts'
import { ChoiceWindow } from '../choice-list.ts'
import { drawEffect } from './parts.ts'

/** The cone that looks for its wearer. */
function drawOffered(ui: UI, c: Context, { id, lvl = 1, sup }: ConeItem, x: number, y: number, w: number): void {
  Gfx.drawConeCard(c, id, x, y, 42, 58, { info: false })
  Gfx.pathIcon(c, CONES[id].path, x + 52, y, 14, C.gold)
  ui.text(`${inLang(PATHS[CONES[id].path].name)} · ${levelText(lvl)} · S${sup}`, x + 70, y + 1, {
    size: 11,
    bold: true,
    col: C.gold,
  })
  drawEffect(ui, id, sup, x + 52, y + 18, w - 52, 10, 3)
}

export function openConeTarget(ui: UI, uid: number): void {
  const { game } = ui
  const cone = game && coneOf(game, uid)
  if (!game || !cone) return
  const { name, path } = CONES[cone.id]
  const suits = (key: string): boolean => CHARS[game.kitOf(key)].path === path
  const heroes = ui.rosterKeys().sort((a, b) => Number(suits(b)) - Number(suits(a)))
  const screen = new ChoiceWindow<string>(ui, {
    name: 'cone wearer',
    title: `Надеть: ${name}`,
    verb: 'Надеть',
    size: { y: 44, w: 380, frame: 60, rowH: 36, visible: 7 },
    head: { h: 66, draw: (c, x, y, w) => drawOffered(ui, c, cone, x, y, w) },
    items: () => heroes,
    row: (key) => {
      const kit = game.kitOf(key)
      const worn = coneOf(game, game.state.roster[key].cone)
      return {
        label: shortName(ui, key),
        note: worn ? `${inLang(CONES[worn.id].name)} · ${levelText(worn.lvl ?? 1)}` : 'Без конуса',
        right: PATHS[CHARS[kit].path].name + (suits(key) ? ' ✓' : ''),
        rcol: suits(key) ? C.ok : C.sub,
        icon: (c, x, y) => {
          ui.portraitCard(c, lookOf(kit, game), x, y - 16, 32, { soon: true })
          if (worn) Gfx.drawConeCard(c, worn.id, x + 38, y - 16, 24, 33, { info: false })
        },
        iconW: 70,
      }
    },
    take: (hero) => {
      equipCone(game, hero, uid)
      ui.sfx('confirm')
      ui.drop(screen)
      ui.toast(`Конус надет: ${shortName(ui, hero)}`)
    },
  })
  ui.push(screen)
}
