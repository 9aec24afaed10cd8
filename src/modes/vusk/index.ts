// The screens of the memory challenge.
import './cone-art.ts'
import './stories/still.ts'
import './screens/index.ts'
