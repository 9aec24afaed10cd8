// The hand that Tresodrun sends into the arena: the one of his films.
import { FOE_ART } from '../../../art/foes/art.ts'
import { FOE_META } from '../../../art/foes/table.ts'
import { SS } from '../../../art/pen.ts'
import { tresodrunHand } from '../../../cine/cut-ins/art/props.ts'

const ID = 'tresodrun_hand'

FOE_META[ID] = { icon: [40, 60, 28], anim: true, aura: '255,60,160' }
FOE_ART[ID] = (p, frame) => tresodrunHand(p.g, p.X(36) * SS, p.Y(frame ? 61 : 64) * SS, 0.55 * p.u * SS)
