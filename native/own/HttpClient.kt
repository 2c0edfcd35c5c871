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

/** A body that is sent only once: after a broken connection, OkHttp would repeat an order, a payment or a message. */
private class OneShotBody(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()

  override fun contentLength() = body.contentLength()

  override fun isOneShot() = true

  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
}

private val neverResend = Interceptor { chain ->
  val request = chain.request()
  val isRead = request.method == "GET" || request.method == "HEAD"
  val body = request.body ?: ByteArray(0).toRequestBody()
  chain.proceed(if (isRead) request else request.newBuilder().method(request.method, OneShotBody(body)).build())
}

/** `fetch` treats an interrupted response as complete. So the whole body is read before it is passed on. */
private val readWholeAnswer = Interceptor { chain ->
  val response = chain.proceed(chain.request())
  val body = response.body
  if (body == null || isLive(response)) response
  else response.newBuilder().body(body.bytes().toResponseBody(body.contentType())).build()
}

/** Event streams, whatever content type the service gives them, and web sockets can't be read to their end first. */
private fun isLive(response: Response) =
  response.code == 101 || response.request.header("accept") == "text/event-stream"

/** Pings wait behind unsent data. With a small buffer they get through in time, also during an upload on a slow line. */
private val limitSendBuffer = Interceptor { chain ->
  chain.connection()?.socket()?.sendBufferSize = 64 * 1024
  chain.proceed(chain.request())
}

/**
 * Tries IPv4 first. Where a network's IPv6 is broken, OkHttp would wait for its timeout before it tries IPv4, while browsers
 * try both at once. In an IPv6-only network, IPv4 fails at once.
 */
private val ipv4First =
  object : Dns {
    override fun lookup(hostname: String) = Dns.SYSTEM.lookup(hostname).sortedBy { it is Inet6Address }
  }

/**
 * The client for all of the app's requests, with the timeouts of a browser. Pings detect a dead connection, or a retry would
 * use it again.
 */
internal fun createClient(): OkHttpClient =
  OkHttpClientProvider.createClientBuilder()
    .dns(ipv4First)
    .connectTimeout(10, SECONDS)
    .readTimeout(5, MINUTES)
    .writeTimeout(5, MINUTES)
    .pingInterval(15, SECONDS)
    .addInterceptor(neverResend)
    .addInterceptor(readWholeAnswer)
    .addNetworkInterceptor(limitSendBuffer)
    .build()
