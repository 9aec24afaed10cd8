import './records.en.ts'
import './records.ts'
import './history.ts'
