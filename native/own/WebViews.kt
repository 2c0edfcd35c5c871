package com.korvelle.tavoro.own

import android.webkit.CookieManager
import android.webkit.WebStorage
import com.facebook.react.ReactPackage
import com.facebook.react.bridge.BaseJavaModule
import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.bridge.ReactMethod

class WebViews : BaseJavaModule() {
  override fun getName() = "WebViews"

  /** Android's web view may be disabled or being updated: creating one would then crash the app. */
  @ReactMethod(isBlockingSynchronousMethod = true)
  fun isAvailable() = runCatching { CookieManager.getInstance() }.isSuccess

  /** Deletes what the pages have stored, except for their cookies. */
  @ReactMethod
  fun clearStorage() {
    runCatching { WebStorage.getInstance().deleteAllData() }
  }
}

/** The app's own native modules. */
class OwnModules : ReactPackage {
  override fun createNativeModules(reactContext: ReactApplicationContext) = listOf(WebViews())

  override fun createViewManagers(reactContext: ReactApplicationContext) = emptyList<Nothing>()
}
