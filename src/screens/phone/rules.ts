// Missions, messages, events and letters.
import './missions/rules.ts'
import './messenger/rules.ts'
import './decor/rules.ts'
import './profile/rules.ts'
import './promo/rules.ts'
