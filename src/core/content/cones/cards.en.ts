// Words that heroes say read differently as a title on a cone's card.
import { addEnOverlay } from '../../english/record.ts'
import { CONES } from '../cones.ts'

addEnOverlay((_, set) => {
  set(CONES.moment, 'name', 'One More Minute')
  set(CONES.zhizhenu, 'skill', 'So Is This One')
  set(CONES.lullaby, 'skill', 'Counting Not Advised')
})
