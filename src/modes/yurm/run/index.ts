// The run itself. Everything else of the mode stands on it.
import './battle-fields.ts'
import './record.ts'
import './resolution.ts'
import './run.en.ts'
