// Each family of screens has a folder of its own.
import './kit/index.ts'
import './hub/index.ts'
import './start/index.ts'
import './board/index.ts'
import './strats/index.ts'
import './nodes/index.ts'
import './battle/index.ts'
