// Databank, bookshelf and tutorial.
import './databank.en.ts'
import './doors.ts'
