package com.vombrelle.app

import com.facebook.react.BaseReactPackage
import com.facebook.react.bridge.NativeModule
import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.module.model.ReactModuleInfo
import com.facebook.react.module.model.ReactModuleInfoProvider
import com.vombrelle.app.specs.NativeNabroscaPhotoLibrarySpec
import com.vombrelle.app.specs.NativeNabroscaRecorderSpec

/** The app's own native modules. */
class AppPackage : BaseReactPackage() {

  override fun getModule(name: String, reactContext: ReactApplicationContext): NativeModule? =
      when (name) {
        NativeNabroscaPhotoLibrarySpec.NAME -> PhotoLibraryModule(reactContext)
        NativeNabroscaRecorderSpec.NAME -> RecorderModule(reactContext)
        else -> null
      }

  override fun getReactModuleInfoProvider() = ReactModuleInfoProvider {
    listOf(NativeNabroscaPhotoLibrarySpec.NAME, NativeNabroscaRecorderSpec.NAME).associateWith {
      ReactModuleInfo(
          name = it,
          className = it,
          canOverrideExistingModule = false,
          needsEagerInit = false,
          isCxxModule = false,
          isTurboModule = true,
      )
    }
  }
}
