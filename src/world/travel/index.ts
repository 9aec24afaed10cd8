// Getting around: worlds, the navigation chart, fast travel.
import './visited.ts'
import './travel.ts'
import './travel.en.ts'
