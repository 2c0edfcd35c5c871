package com.korvelle.tavoro.own

import android.content.Context
import com.bumptech.glide.Glide
import com.bumptech.glide.GlideBuilder
import com.bumptech.glide.request.RequestOptions
import com.facebook.react.internal.featureflags.ReactNativeFeatureFlags
import com.facebook.react.internal.featureflags.ReactNativeNewArchitectureFeatureFlagsDefaults
import com.facebook.react.modules.network.OkHttpClientProvider

/** Without it, what React Native 0.86 does to a view that has just gone may end the app. Later versions have it on. */
private val flags =
  object : ReactNativeNewArchitectureFeatureFlagsDefaults() {
    override fun fixDifferentiatorParentTagForUnflattenCase() = true
  }

/**
 * Once React Native is loaded, and before anything asks for anything. Pictures get a client of their own, as each package
 * does: a page's requests would wait behind all pictures of the last one. Pictures stay in plain memory: those that the
 * graphics chip holds can't be drawn into the picture of a shared screen.
 */
fun prepare(context: Context) {
  ReactNativeFeatureFlags.dangerouslyForceOverride(flags)
  OkHttpClientProvider.setOkHttpClientFactory(::createClient)
  Glide.init(context, GlideBuilder().setDefaultRequestOptions(RequestOptions().disallowHardwareConfig()))
}
