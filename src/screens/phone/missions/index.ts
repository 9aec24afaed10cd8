// The screen of the mission log.
import './log.en.ts'
import './header.ts'
import './list.ts'
import './card.ts'
