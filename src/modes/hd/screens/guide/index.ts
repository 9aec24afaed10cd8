import './guide.en.ts'
import './controls.ts'
import './rules.ts'
import './archive.ts'
