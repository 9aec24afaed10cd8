import './hub.en.ts'
import './hub.ts'
