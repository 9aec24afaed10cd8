// The list of heroes from which a cone gets its wearer.
import { lookOf } from '../../../art/people/look-of.ts'
import { CONES } from '../../../core/content/cones.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { PATHS } from '../../../core/elements.ts'
import { C } from '../../../shell/constants.ts'
import { shortName } from '../../../shell/field/hud-cards.ts'
import type { UI } from '../../../shell/ui.ts'
import { coneOf } from '../../../world/growth/cone-levels.ts'
import { equipCone } from '../../../world/roster/cones.ts'
import { ChoiceWindow } from '../choice-list.ts'

/**
 * Opens a choice window over the roster and gives the cone named by `uid` to the hero taken. It
 * does nothing without a game or when the cone cannot be found. The rows read the current kit of
 * each hero to show its Path, and taking one equips the cone, closes the window and shows a toast.
 */
export function openConeTarget(ui: UI, uid: number): void {
  const { game } = ui
  const cone = game && coneOf(game, uid)
  if (!game || !cone) return
  const { name, path } = CONES[cone.id]
  const heroes = ui.rosterKeys()
  const screen = new ChoiceWindow<string>(ui, {
    name: 'cone wearer',
    title: `Надеть: ${name}`,
    verb: 'Надеть',
    size: { y: 60, w: 360, frame: 56, rowH: 26, visible: 10 },
    items: () => heroes,
    row: (key) => {
      const kit = game.kitOf(key)
      // A matching Path only adds the tick and the colour. Heroes of other Paths stay in the list
      // and can be taken.
      const suits = CHARS[kit].path === path
      return {
        label: shortName(ui, key),
        right: PATHS[CHARS[kit].path].name + (suits ? ' ✓' : ''),
        rcol: suits ? C.ok : C.sub,
        icon: (c, x, y) => ui.portraitCard(c, lookOf(kit, game), x, y - 11, 22),
        iconW: 30,
      }
    },
    take: (hero) => {
      equipCone(game, hero, uid)
      ui.sfx('confirm')
      // The window is dropped by reference, which works because `take` runs only after `screen`
      // has been assigned.
      ui.drop(screen)
      ui.toast(`Конус надет: ${shortName(ui, hero)}`)
    },
  })
  ui.push(screen)
}
