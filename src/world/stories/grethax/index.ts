// The ship-city: what its people say when nothing is the matter, and what there is to look at.
import { addScripts } from '../../tables.ts'
import { answers } from './answers.ts'
import { commissions } from './commissions.ts'
import { harbour } from './harbour.ts'
import { shore } from './shore.ts'
import './answers.en.ts'
import './commissions.en.ts'
import './harbour.en.ts'
import './shore.en.ts'

addScripts(harbour, answers, commissions, shore)
