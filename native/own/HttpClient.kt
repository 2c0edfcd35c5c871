package com.korvelle.tavoro.own

import com.facebook.react.modules.network.OkHttpClientProvider
import java.net.Inet6Address
import java.util.concurrent.TimeUnit.MINUTES
import java.util.concurrent.TimeUnit.SECONDS
import okhttp3.Dns
import okhttp3.Interceptor
import okhttp3.OkHttpClient
import okhttp3.RequestBody
import okhttp3.RequestBody.Companion.toRequestBody
import okhttp3.Response
import okhttp3.ResponseBody.Companion.toResponseBody
import okio.BufferedSink

/** What a person did once is sent once: when the line breaks, OkHttp would send it again, order, payment or message. */
private class SentOnce(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()

  override fun contentLength() = body.contentLength()

  override fun isOneShot() = true

  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
}

private val writeOnce = Interceptor { chain ->
  val request = chain.request()
  val isRead = request.method == "GET" || request.method == "HEAD"
  val body = request.body ?: ByteArray(0).toRequestBody()
  chain.proceed(if (isRead) request else request.newBuilder().method(request.method, SentOnce(body)).build())
}

/** `fetch` ends an answer that breaks off as if it were whole. So an answer is handed on when all of it is there. */
private val answerWhole = Interceptor { chain ->
  val response = chain.proceed(chain.request())
  val body = response.body
  if (body == null || isLive(response)) response
  else response.newBuilder().body(body.bytes().toResponseBody(body.contentType())).build()
}

/** Comes piece by piece, and its reader knows its end, whatever the service calls it; or begins a conversation. */
private fun isLive(response: Response) =
  response.code == 101 || response.request.header("accept") == "text/event-stream"

/** A ping waits behind all that lies in the socket: no more than a slow line carries in a few seconds. */
private val sendLittle = Interceptor { chain ->
  chain.connection()?.socket()?.sendBufferSize = 64 * 1024
  chain.proceed(chain.request())
}

/**
 * Where a network's IPv6 is broken nobody says so, and OkHttp waits for it before it tries the other way. Browsers try both at
 * once. A network that has nothing but IPv6 refuses the older way at once.
 */
private val olderWayFirst =
  object : Dns {
    override fun lookup(hostname: String) = Dns.SYSTEM.lookup(hostname).sortedBy { it is Inet6Address }
  }

/**
 * For all that the app asks for: waits as a browser does, and not for ever. A line that no longer echoes is given up, or the
 * next try would go out on it, too.
 */
internal fun createClient(): OkHttpClient =
  OkHttpClientProvider.createClientBuilder()
    .dns(olderWayFirst)
    .connectTimeout(10, SECONDS)
    .readTimeout(5, MINUTES)
    .writeTimeout(5, MINUTES)
    .pingInterval(15, SECONDS)
    .addInterceptor(writeOnce)
    .addInterceptor(answerWhole)
    .addNetworkInterceptor(sendLittle)
    .build()
