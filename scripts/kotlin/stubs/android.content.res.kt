package android.content.res

class Configuration {
  val densityDpi = 0
}

class Resources {
  val configuration = Configuration()
}
