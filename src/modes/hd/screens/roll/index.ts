import './roll.en.ts'
import './roll.ts'
