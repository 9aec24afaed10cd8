// What the skill screens show.
import './rows.ts'
