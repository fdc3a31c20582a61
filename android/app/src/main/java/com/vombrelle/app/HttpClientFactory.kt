package com.vombrelle.app

import com.facebook.react.modules.network.OkHttpClientFactory
import com.facebook.react.modules.network.OkHttpClientProvider
import java.net.InetAddress
import java.net.InetSocketAddress
import java.net.Proxy
import java.util.concurrent.TimeUnit
import okhttp3.Call
import okhttp3.ConnectionPool
import okhttp3.Dns
import okhttp3.EventListener
import okhttp3.OkHttpClient
import okhttp3.Protocol
import okhttp3.RequestBody
import okio.BufferedSink

/** Calls that have a body and change nothing, by the end of their address. */
private val READING_CALLS = setOf("page", "count", "favorites")

/** How often a call tries to connect, for 5 s each time: without a network it fails within half a minute. */
private const val MOST_TRIES = 6

/** Makes the clients for calls and for pictures. They keep no cache: it would hold a person's data after sign-out. */
class HttpClientFactory : OkHttpClientFactory {

  override fun createNewNetworkModuleClient(): OkHttpClient {
    val connections = ConnectionPool()
    val addresses = WorkingAddressesFirst()
    return OkHttpClientProvider.createClientBuilder()
        .connectionPool(connections)
        // For each address of a host: where the network's IPv6 is broken, the next one is tried in time.
        .connectTimeout(5, TimeUnit.SECONDS)
        .dns(addresses)
        .eventListener(addresses)
        .addInterceptor { chain ->
          val request = chain.request()
          val body = request.body
          if (body == null || request.url.pathSegments.last() in READING_CALLS) {
            return@addInterceptor chain.proceed(request)
          }
          // The service may just have closed a kept connection, and a body that is sent once would fail on it.
          connections.evictAll()
          chain.proceed(request.newBuilder().method(request.method, SentOnce(body)).build())
        }
        .build()
  }
}

/** Begins with IPv4 or IPv6, as the last connection did, so that a broken one isn't waited for each time. */
private class WorkingAddressesFirst : EventListener(), Dns {
  @Volatile private var working: Class<InetAddress>? = null

  /**
   * Names the first address three times, or a gap in the network of a few seconds would fail a call. The others only
   * once: after a broken call the client puts its address off behind them, and they may be the ones that are broken.
   */
  override fun lookup(hostname: String): List<InetAddress> {
    val addresses = Dns.SYSTEM.lookup(hostname).sortedByDescending { it.javaClass == working }
    val oneOfEachKind = addresses.distinctBy { it.javaClass }
    return ((oneOfEachKind + addresses).distinct() + addresses.first() + addresses.first()).take(MOST_TRIES)
  }

  override fun connectEnd(call: Call, inetSocketAddress: InetSocketAddress, proxy: Proxy, protocol: Protocol?) {
    working = inetSocketAddress.address?.javaClass
  }
}

/** When a connection breaks before the answer, the client would send the body again: one press, two outfits. */
private class SentOnce(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()

  override fun contentLength() = body.contentLength()

  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)

  override fun isOneShot() = true
}
