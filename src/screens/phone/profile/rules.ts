// The player's profile.
import './card.ts'
import './log.ts'
import './profile.en.ts'
import './summaries.ts'
