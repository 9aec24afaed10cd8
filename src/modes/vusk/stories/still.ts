// The hall of memories behind a scene.
import { Gfx } from '../../../art/gfx.ts'
import { LH, LW } from '../../../cine/kit/numbers.ts'
import { STILLS } from '../../../cine/stills.ts'

STILLS.delot = ({ g }) => g.drawImage(Gfx.bgCanvas('memory', LW, LH), 0, 0)
