// Missions, messages, events and letters.
import './missions/rules.ts'
import './messenger/rules.ts'
