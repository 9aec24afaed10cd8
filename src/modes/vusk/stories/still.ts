// The hall of memories behind a scene.
import { Gfx } from '../../../art/gfx.ts'
import { LH, LW, WIDE_SHIFT, WIDE_W } from '../../../art/numbers.ts'
import { STILLS } from '../../../cine/stills.ts'

STILLS.delot = ({ g }) => {
  const [x, w] = g._wide ? [-WIDE_SHIFT, WIDE_W] : [0, LW]
  g.drawImage(Gfx.bgCanvas('memory', w, LH), x, 0)
}
