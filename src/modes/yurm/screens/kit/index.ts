import './kit.en.ts'
import './widgets.ts'
import './items.ts'
import './doors.ts'
