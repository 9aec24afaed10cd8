// What the guide knows: chapters, places and the way to them, the build target, the daily training.
import '../../../world/guide/rules.en.ts'
import '../../../world/guide/record.ts'
import '../../../world/guide/chapters.ts'
import '../../../world/guide/daily.ts'
import '../../../world/guide/counters.ts'
