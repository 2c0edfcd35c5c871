package com.korvelle.tavoro.own

import android.content.Context
import com.bumptech.glide.Glide
import com.bumptech.glide.GlideBuilder
import com.bumptech.glide.request.RequestOptions
import com.facebook.react.modules.network.OkHttpClientProvider

/**
 * Before anything asks for anything, all requests get one client. Pictures stay in plain memory: those that the graphics
 * chip holds can't be drawn into the picture of a shared screen.
 */
fun prepare(context: Context) {
  OkHttpClientProvider.setOkHttpClientFactory { client }
  Glide.init(context, GlideBuilder().setDefaultRequestOptions(RequestOptions().disallowHardwareConfig()))
}
