// Quests, training domains, and the marks that call for the player.
import './quests.ts'
import './domains.ts'
import './alerts.ts'
import './quests.en.ts'
