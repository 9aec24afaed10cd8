// The hand that Tresodrun sends into the arena: the one of his films.
import { FOE_ART } from '../../../art/foes/art.ts'
import { FOE_META } from '../../../art/foes/table.ts'
import { SS } from '../../../art/pen.ts'
import { tresodrunHand } from '../../../cine/cut-ins/art/props.ts'

const ID = 'tresodrun_hand'

FOE_META[ID] = { icon: [40, 60, 28], anim: true, aura: '255,60,160' }

/** The hand is painted at twice the foe's pixels, a quarter of what the pen could take. */
const FINE = 2

FOE_ART[ID] = ({ g, X, Y, u }, frame) => {
  g.save()
  g.imageSmoothingEnabled = false
  g.scale(SS / FINE, SS / FINE)
  tresodrunHand(g, X(36) * FINE, Y(frame ? 61 : 64) * FINE, 0.55 * u * FINE)
  g.restore()
}
