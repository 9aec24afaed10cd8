import './events.ts'
import './kind.ts'
