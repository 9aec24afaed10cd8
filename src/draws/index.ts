// The draw screen, its banner pages and the films of the draws.
import './screen/index.ts'
import './pages/index.ts'
import './film/index.ts'
import './night/index.ts'
import './convention/index.ts'
import './lab/index.ts'
