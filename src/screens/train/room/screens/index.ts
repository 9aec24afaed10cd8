// The screens of the own room, and its tab among the events.
import './doors.ts'
import './screens.en.ts'
import './tab/icon.ts'
import './tab/page.ts'
import './tab/tab.ts'
