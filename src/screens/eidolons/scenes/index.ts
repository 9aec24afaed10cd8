// The pictures of the first cast.
import './express/dashas.ts'
import './express/dashas.en.ts'
