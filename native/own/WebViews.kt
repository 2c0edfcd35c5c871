package com.korvelle.tavoro.own

import android.webkit.CookieManager
import com.facebook.react.ReactPackage
import com.facebook.react.bridge.BaseJavaModule
import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.bridge.ReactMethod

/** The system's part that shows web pages may be off, or being updated. Whoever draws one then ends the app. */
class WebViews : BaseJavaModule() {
  override fun getName() = "WebViews"

  @ReactMethod(isBlockingSynchronousMethod = true)
  fun areThere() = runCatching { CookieManager.getInstance() }.isSuccess
}

/** What the app asks the phone without a package. */
class OwnModules : ReactPackage {
  override fun createNativeModules(reactContext: ReactApplicationContext) = listOf(WebViews())

  override fun createViewManagers(reactContext: ReactApplicationContext) = emptyList<Nothing>()
}
