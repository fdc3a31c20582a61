package com.vombrelle.app

import android.Manifest.permission.WRITE_EXTERNAL_STORAGE
import android.content.ContentValues
import android.content.pm.PackageManager.PERMISSION_GRANTED
import android.graphics.BitmapFactory
import android.media.MediaScannerConnection
import android.os.Build
import android.os.Environment
import android.provider.MediaStore
import com.facebook.react.bridge.Promise
import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.modules.core.PermissionAwareActivity
import com.vombrelle.app.specs.NativeNabroscaPhotoLibrarySpec
import java.io.File
import java.io.IOException
import java.net.URL
import kotlin.concurrent.thread

private const val STORAGE_REQUEST = 1
private val FORBIDDEN_IN_NAMES = Regex("""[\\/:*?"<>|\p{Cntrl}]""")

/** Saves pictures from the network into an album of the phone's photo library. */
class PhotoLibraryModule(private val context: ReactApplicationContext) :
    NativeNabroscaPhotoLibrarySpec(context) {

  override fun saveImageFromUrl(url: String, album: String, filename: String, promise: Promise) {
    askForStorage { allowed ->
      if (allowed) {
        thread(name = "save-picture") { save(url, album, filename, promise) }
      } else {
        promise.reject("permission_denied", "未获得存储权限，请在系统设置中开启后重试")
      }
    }
  }

  /** Since Android 10 an app may add pictures without being allowed to. */
  private fun askForStorage(answer: (Boolean) -> Unit) {
    if (
        Build.VERSION.SDK_INT >= Build.VERSION_CODES.Q ||
            context.checkSelfPermission(WRITE_EXTERNAL_STORAGE) == PERMISSION_GRANTED
    ) {
      return answer(true)
    }
    val activity = context.currentActivity as? PermissionAwareActivity ?: return answer(false)
    activity.requestPermissions(arrayOf(WRITE_EXTERNAL_STORAGE), STORAGE_REQUEST) { _, _, results ->
      answer(results.firstOrNull() == PERMISSION_GRANTED)
      true
    }
  }

  private fun save(url: String, album: String, filename: String, promise: Promise) {
    var download: File? = null
    try {
      download = File.createTempFile("album", null, context.cacheDir)
      try {
        fetch(url, download)
      } catch (e: IOException) {
        return promise.reject("download_failed", "图片下载失败，请检查网络后重试", e)
      }
      val type =
          pictureType(download) ?: return promise.reject("not_a_picture", "下载的内容不是图片，无法保存")
      val name = filename.substringBeforeLast('.').replace(FORBIDDEN_IN_NAMES, "_")
      val extension = type.substringAfter('/').replace("jpeg", "jpg")
      addToAlbum(download, type, album, "$name.$extension")
      promise.resolve(null)
    } catch (e: Exception) {
      promise.reject("save_failed", "图片保存失败，请检查手机存储空间后重试", e)
    } finally {
      download?.delete()
    }
  }

  private fun fetch(url: String, target: File) {
    val connection = URL(url).openConnection()
    connection.connectTimeout = 15_000
    connection.readTimeout = 30_000
    connection.getInputStream().use { input -> target.outputStream().use { input.copyTo(it) } }
  }

  /** Read from the content: addresses and servers are often wrong about it. Null when it's no picture. */
  private fun pictureType(file: File): String? {
    val about = BitmapFactory.Options().apply { inJustDecodeBounds = true }
    BitmapFactory.decodeFile(file.path, about)
    return about.outMimeType
  }

  private fun addToAlbum(picture: File, type: String, album: String, name: String) {
    if (Build.VERSION.SDK_INT < Build.VERSION_CODES.Q) {
      val pictures = Environment.getExternalStoragePublicDirectory(Environment.DIRECTORY_PICTURES)
      val target = File(File(pictures, album), name)
      try {
        picture.copyTo(target, overwrite = true)
      } catch (e: IOException) {
        target.delete()
        throw e
      }
      MediaScannerConnection.scanFile(context, arrayOf(target.path), arrayOf(type), null)
      return
    }

    val library = context.contentResolver
    val entry =
        library.insert(
            MediaStore.Images.Media.EXTERNAL_CONTENT_URI,
            ContentValues().apply {
              put(MediaStore.MediaColumns.DISPLAY_NAME, name)
              put(MediaStore.MediaColumns.MIME_TYPE, type)
              put(MediaStore.MediaColumns.RELATIVE_PATH, "${Environment.DIRECTORY_PICTURES}/$album")
              put(MediaStore.MediaColumns.IS_PENDING, 1)
            },
        ) ?: throw IOException("The photo library refused a new entry")
    try {
      val output = library.openOutputStream(entry) ?: throw IOException("The new entry can't be written")
      output.use { picture.inputStream().use { input -> input.copyTo(it) } }
      val complete = ContentValues().apply { put(MediaStore.MediaColumns.IS_PENDING, 0) }
      library.update(entry, complete, null, null)
    } catch (e: Exception) {
      library.delete(entry, null, null)
      throw e
    }
  }
}
