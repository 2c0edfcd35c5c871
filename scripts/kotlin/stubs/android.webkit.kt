package android.webkit

object CookieManager {
  @JvmStatic fun getInstance(): CookieManager = this
}

object WebStorage {
  @JvmStatic fun getInstance(): WebStorage = this

  fun deleteAllData() = Unit
}
