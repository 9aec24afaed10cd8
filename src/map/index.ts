// Maps as they are painted. Each family of maps names its painter here.
import './objects/objects.ts'
