// What the player collects between the runs.
import './meta.en.ts'
import './ascension.ts'
import './week.ts'
import './ranks.ts'
import './history.ts'
