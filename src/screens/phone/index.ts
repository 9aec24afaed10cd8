// What the phone opens: missions, messenger, events, mail, profile.
import './events/index.ts'
import './missions/index.ts'
import './messenger/index.ts'
