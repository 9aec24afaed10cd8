// The debug menu.
import './debug.en.ts'
import './grants/set-chooser.ts'
import './scenes/viewer.ts'
import './scenes/eidolon-viewer.ts'
import './menu.ts'
