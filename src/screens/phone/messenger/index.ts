// The messenger as it is seen.
import './screen/notice.ts'
import './screen/screen.en.ts'
