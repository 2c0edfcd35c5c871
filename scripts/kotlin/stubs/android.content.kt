package android.content

open class Context

class Intent {
  val flags = 0

  companion object {
    const val FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY = 0
  }
}
