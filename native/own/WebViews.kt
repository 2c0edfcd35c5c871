package com.korvelle.tavoro.own

import android.webkit.CookieManager
import com.facebook.react.ReactPackage
import com.facebook.react.bridge.BaseJavaModule
import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.bridge.ReactMethod

/** Android's web view may be disabled or being updated: creating one would then crash the app. */
class WebViews : BaseJavaModule() {
  override fun getName() = "WebViews"

  @ReactMethod(isBlockingSynchronousMethod = true)
  fun isAvailable() = runCatching { CookieManager.getInstance() }.isSuccess
}

/** The app's own native modules. */
class OwnModules : ReactPackage {
  override fun createNativeModules(reactContext: ReactApplicationContext) = listOf(WebViews())

  override fun createViewManagers(reactContext: ReactApplicationContext) = emptyList<Nothing>()
}
