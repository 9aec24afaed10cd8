// The combo attacks' films, in the order of their list.
import './express.ts'
import './express.en.ts'
import './photo.ts'
import './photo.en.ts'
