package com.korvelle.tavoro.own

import android.content.Context
import com.bumptech.glide.Glide
import com.bumptech.glide.GlideBuilder
import com.bumptech.glide.request.RequestOptions
import com.facebook.react.modules.network.OkHttpClientProvider
import okhttp3.Dispatcher

/**
 * Before anything asks for anything, all requests get one client, but pictures a queue of their own: five go at once to one
 * server, and a page would wait behind all pictures of the last one. Pictures stay in plain memory: those that the graphics
 * chip holds can't be drawn into the picture of a shared screen.
 */
fun prepare(context: Context) {
  OkHttpClientProvider.setOkHttpClientFactory { client.newBuilder().dispatcher(Dispatcher()).build() }
  Glide.init(context, GlideBuilder().setDefaultRequestOptions(RequestOptions().disallowHardwareConfig()))
}
