package okhttp3

import java.net.InetAddress
import java.net.InetSocketAddress
import java.net.Proxy
import java.util.concurrent.TimeUnit

abstract class Call

class ConnectionPool {
  fun evictAll() {}
}

abstract class CookieJar

interface Dns {
  fun lookup(hostname: String): List<InetAddress>

  companion object {
    lateinit var SYSTEM: Dns
  }
}

abstract class EventListener {
  open fun connectEnd(call: Call, inetSocketAddress: InetSocketAddress, proxy: Proxy, protocol: Protocol?) {}
}

abstract class HttpUrl {
  abstract val pathSegments: List<String>
}

abstract class MediaType

enum class Protocol

abstract class RequestBody {
  abstract fun contentType(): MediaType?
  open fun contentLength(): Long = -1
  abstract fun writeTo(sink: okio.BufferedSink)
  open fun isOneShot(): Boolean = false
}

abstract class Request {
  abstract val url: HttpUrl
  abstract val method: String
  abstract val body: RequestBody?
  abstract fun newBuilder(): Builder

  abstract class Builder {
    abstract fun method(method: String, body: RequestBody?): Builder
    abstract fun build(): Request
  }
}

abstract class Response

fun interface Interceptor {
  fun intercept(chain: Chain): Response

  interface Chain {
    fun request(): Request
    fun proceed(request: Request): Response
  }
}

abstract class OkHttpClient {
  abstract class Builder {
    abstract fun addInterceptor(interceptor: Interceptor): Builder
    abstract fun connectionPool(connectionPool: ConnectionPool): Builder
    abstract fun connectTimeout(timeout: Long, unit: TimeUnit): Builder
    abstract fun dns(dns: Dns): Builder
    abstract fun eventListener(eventListener: EventListener): Builder
    abstract fun build(): OkHttpClient
  }
}
