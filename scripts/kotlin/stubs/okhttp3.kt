package okhttp3

import java.net.InetAddress
import java.net.Socket
import java.util.concurrent.TimeUnit
import okio.BufferedSink

class MediaType

abstract class RequestBody {
  abstract fun contentType(): MediaType?

  open fun contentLength() = -1L

  open fun isOneShot() = false

  abstract fun writeTo(sink: BufferedSink)

  companion object {
    fun ByteArray.toRequestBody(): RequestBody = TODO()
  }
}

class Request(val method: String, val body: RequestBody?) {
  fun header(name: String): String? = null

  fun newBuilder() = Builder()

  class Builder {
    fun method(method: String, body: RequestBody?) = this

    fun build(): Request = TODO()
  }
}

abstract class ResponseBody {
  abstract fun contentType(): MediaType?

  fun bytes() = ByteArray(0)

  companion object {
    fun ByteArray.toResponseBody(type: MediaType?): ResponseBody = TODO()
  }
}

class Response(val code: Int, val request: Request, val body: ResponseBody?) {
  fun newBuilder() = Builder()

  class Builder {
    fun body(body: ResponseBody?) = this

    fun build(): Response = TODO()
  }
}

interface Connection {
  fun socket(): Socket
}

fun interface Interceptor {
  fun intercept(chain: Chain): Response

  interface Chain {
    fun request(): Request

    fun proceed(request: Request): Response

    fun connection(): Connection?
  }
}

interface Dns {
  fun lookup(hostname: String): List<InetAddress>

  companion object {
    val SYSTEM: Dns = TODO()
  }
}

class OkHttpClient {
  class Builder {
    fun dns(dns: Dns) = this

    fun connectTimeout(timeout: Long, unit: TimeUnit) = this

    fun readTimeout(timeout: Long, unit: TimeUnit) = this

    fun writeTimeout(timeout: Long, unit: TimeUnit) = this

    fun pingInterval(interval: Long, unit: TimeUnit) = this

    fun addInterceptor(interceptor: Interceptor) = this

    fun addNetworkInterceptor(interceptor: Interceptor) = this

    fun build(): OkHttpClient = TODO()
  }
}
