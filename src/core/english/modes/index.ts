// English of the side modes.
import './common.ts'
import './phrases.ts'
