import './result.en.ts'
import './result.ts'
