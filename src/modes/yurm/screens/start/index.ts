import './start.en.ts'
import './rivals.ts'
import './dialogs.ts'
