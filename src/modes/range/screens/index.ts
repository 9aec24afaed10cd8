import './screens.en.ts'
import './table.ts'
import './battle/index.ts'
import './music.ts'
