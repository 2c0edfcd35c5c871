package com.korvelle.tavoro.own

import android.content.Context
import com.bumptech.glide.Glide
import com.bumptech.glide.GlideBuilder
import com.bumptech.glide.request.RequestOptions
import com.facebook.react.internal.featureflags.ReactNativeFeatureFlags
import com.facebook.react.internal.featureflags.ReactNativeNewArchitectureFeatureFlagsDefaults
import com.facebook.react.modules.network.OkHttpClientProvider

/** React Native 0.86 may crash when it changes a view that was just removed. This prevents one of the two causes. */
private val flags =
  object : ReactNativeNewArchitectureFeatureFlagsDefaults() {
    override fun fixDifferentiatorParentTagForUnflattenCase() = true
  }

/**
 * Runs once React Native is loaded, before the first request. Each package gets an HTTP client of its own, or a page's
 * requests would wait behind the pictures of the last one. Pictures don't use hardware bitmaps, which can't be drawn into
 * the picture of a shared screen.
 */
fun installOverrides(context: Context) {
  ReactNativeFeatureFlags.dangerouslyForceOverride(flags)
  OkHttpClientProvider.setOkHttpClientFactory(::createClient)
  Glide.init(context, GlideBuilder().setDefaultRequestOptions(RequestOptions().disallowHardwareConfig()))
}
