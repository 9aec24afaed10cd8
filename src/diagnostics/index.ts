// Bug reports and the debug menus.
import './report/start.ts'
import './shot/start.ts'
import './debug/index.ts'
import './music/index.ts'
