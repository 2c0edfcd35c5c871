package android.webkit

object CookieManager {
  @JvmStatic fun getInstance(): CookieManager = this
}
