// The screens of the training range.
import './screens/index.ts'
