// What the guide knows: chapters, places and the way to them, the build target, the daily training.
import './rules/rules.en.ts'
import './rules/record.ts'
import './rules/chapters.ts'
import './rules/sites.ts'
import './rules/sources.ts'
import './rules/target.ts'
import './rules/daily.ts'
import './rules/counters.ts'
