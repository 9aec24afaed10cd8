// The music catalog, a tab of the debug menu.
import './music.en.ts'
import './playing.ts'
import './form.ts'
import './catalog.ts'
import './preview.ts'
