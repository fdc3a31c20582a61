package com.vombrelle.app

import android.app.Application
import com.facebook.react.PackageList
import com.facebook.react.ReactApplication
import com.facebook.react.ReactHost
import com.facebook.react.ReactNativeApplicationEntryPoint.loadReactNative
import com.facebook.react.defaults.DefaultReactHost.getDefaultReactHost
import com.facebook.react.modules.network.OkHttpClientProvider
import kotlin.concurrent.thread

class MainApplication : Application(), ReactApplication {

  override val reactHost: ReactHost by lazy {
    getDefaultReactHost(
        context = applicationContext,
        packageList = PackageList(this).packages.apply { add(AppPackage()) },
    )
  }

  override fun onCreate() {
    super.onCreate()
    deleteFormerPictures()
    // React Native's own client can store an outfit twice, hangs on broken IPv6 and keeps answers after sign-out.
    OkHttpClientProvider.setOkHttpClientFactory(HttpClientFactory())
    loadReactNative(this)
  }

  /**
   * What was picked, taken or made before this start lies directly in the cache folder, and nothing refers to it any
   * more. The system itself deletes it only when the phone is nearly full.
   */
  private fun deleteFormerPictures() {
    // Listed before React Native can make new ones.
    val former = cacheDir.listFiles { file -> file.isFile } ?: return
    thread(name = "delete-pictures") { former.forEach { it.delete() } }
  }
}
