// Databank, bookshelf and tutorial.
import './databank.en.ts'
import './doors.ts'
import './tutorial/index.ts'
