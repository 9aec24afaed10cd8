// The screens of the score attack.
import './art/index.ts'
import './screens/index.ts'
