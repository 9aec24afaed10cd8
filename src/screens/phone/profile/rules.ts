// The player's profile.
import './card.ts'
import '../../../world/profile/log.ts'
import './profile.en.ts'
import './summaries.ts'
