// The events screen, and the cells and stamps of reward pages.
import './events.en.ts'
import './comet.ts'
import './will.ts'
import './notice.ts'
