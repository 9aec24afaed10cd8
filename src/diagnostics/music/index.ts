// The music catalog, a tab of the debug menu.
import './music.en.ts'
