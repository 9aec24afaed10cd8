import './progress.en.ts'
import './ascension.ts'
import './week.ts'
import './trials.ts'
