// The English of screen.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({})
