import './kit.en.ts'
import './doors.ts'
