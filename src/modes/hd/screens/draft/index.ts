import './draft.en.ts'
import './draft.ts'
