// The screens of the hero-defence arena and its tables.
import './art/index.ts'
import './net/index.ts'
import './screens/index.ts'
