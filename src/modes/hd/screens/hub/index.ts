import './hub.en.ts'
import './cabinet.ts'
import './hub.ts'
