// The player's profile.
import '../../../world/profile/log.ts'
import './profile.en.ts'
import './summaries.ts'
