// Missions, messages, events and letters.
import './missions/rules.ts'
