// The widgets that screens are built of.
import './text.ts'
import './frames.ts'
import './marks.ts'
import './lists.ts'
import './rows.ts'
import './results.ts'
import './switches.ts'
