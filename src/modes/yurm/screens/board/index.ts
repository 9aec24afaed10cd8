import './board.en.ts'
import './doors.ts'
