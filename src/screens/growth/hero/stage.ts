// The left side of the level-up screen: the hero's picture, Path and name.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { RARITY } from '../../../art/icons/rarity.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { drawSplash } from '../../../art/splash.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { PATHS } from '../../../core/elements.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { band } from '../widgets/parts.ts'

export const HERO_X = 186
/** The top of the band with the name. */
export const NAME_Y = 376

const BUST = { scale: 5, size: 320 }
const NAME_W = 250

export function drawHeroStage(ui: UI, c: Context, key: string, turn: (step: number) => void): void {
  const game = ui.game!
  const kit = game.kitOf(key)
  const { path, rarity } = CHARS[kit]
  const name = key === 'grobrax' ? game.heroName() : CHARS[kit].name
  ui.fullBg(c, 400)
  if (!drawSplash(c, kit, game.state.gender, HERO_X, 0, NAME_Y + 20, 1)) {
    ui.platform(c, HERO_X, NAME_Y + 4, 128)
    Gfx.drawBust(c, lookOf(kit, game), HERO_X - BUST.size / 2, NAME_Y - BUST.size, BUST.scale)
  }
  Gfx.pathIcon(c, path, 11, 35, 16, C.brassHi)
  ui.text(`${PATHS[path].name} / ${name}`, 32, 37, { bold: true })

  band(c, HERO_X, NAME_Y, 372, 44)
  const size = ui.measure(name, 18, true, true) > NAME_W ? 14 : 18
  ui.text(name, HERO_X, NAME_Y + 15 - size / 2, { size, bold: true, serif: true, align: 'center', col: C.gold })
  ui.text('★'.repeat(rarity), HERO_X, NAME_Y + 27, { align: 'center', col: RARITY[rarity] })
  for (const step of [-1, 1]) {
    const x = HERO_X + step * 146
    ui.keycap(x - 7, NAME_Y + 15, step < 0 ? 'Q' : 'E')
    ui.hit(x - 22, NAME_Y, 44, 44, () => turn(step))
  }
}
