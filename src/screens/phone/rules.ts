// Missions, messages, events and letters.
import '../../world/missions/index.ts'
import '../../world/chats/index.ts'
import './decor/rules.ts'
import './profile/rules.ts'
import './promo/rules.ts'
