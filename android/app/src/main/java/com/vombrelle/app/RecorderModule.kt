package com.vombrelle.app

import android.Manifest.permission.RECORD_AUDIO
import android.content.pm.PackageManager.PERMISSION_GRANTED
import android.media.AudioFormat.CHANNEL_IN_MONO
import android.media.AudioFormat.ENCODING_PCM_16BIT
import android.media.AudioRecord
import android.media.MediaRecorder
import android.util.Base64
import com.facebook.react.bridge.Promise
import com.facebook.react.bridge.ReactApplicationContext
import com.vombrelle.app.specs.NativeNabroscaRecorderSpec
import java.util.concurrent.LinkedBlockingQueue
import java.util.concurrent.ThreadPoolExecutor
import java.util.concurrent.TimeUnit
import java.util.concurrent.atomic.AtomicReference

private const val SAMPLE_RATE = 16_000
private const val CHUNK_BYTES = SAMPLE_RATE / 10 * 2

/** Records speech and hands it on piece by piece. */
class RecorderModule(private val context: ReactApplicationContext) :
    NativeNabroscaRecorderSpec(context) {

  /** A single thread, which ends when it has been idle for a second. */
  private val worker = ThreadPoolExecutor(0, 1, 1, TimeUnit.SECONDS, LinkedBlockingQueue())

  /** Stands for the running recording, so that a stopped one can't take the next one for itself. */
  private val current = AtomicReference<Any?>()
  private var invalidated = false

  override fun start(promise: Promise) {
    val recording = Any()
    if (current.compareAndSet(null, recording)) {
      worker.execute { record(recording, promise) }
    } else {
      promise.reject("already_recording", "正在录音，请先结束当前录音")
    }
  }

  override fun stop(promise: Promise) {
    current.set(null)
    // Its turn comes when the recording has handed on its last chunk.
    worker.execute { promise.resolve(null) }
  }

  @Synchronized
  override fun invalidate() {
    invalidated = true
    current.set(null)
    super.invalidate()
  }

  private fun record(recording: Any, promise: Promise) {
    var microphone: AudioRecord? = null
    try {
      if (context.checkSelfPermission(RECORD_AUDIO) != PERMISSION_GRANTED) {
        return promise.reject("permission_denied", "未获得麦克风权限，请在系统设置中开启后重试")
      }
      microphone = openMicrophone()
      promise.resolve(null)
      val chunk = ByteArray(CHUNK_BYTES)
      do {
        val size = microphone.read(chunk, 0, chunk.size)
        if (size > 0) send(Base64.encodeToString(chunk, 0, size, Base64.NO_WRAP))
      } while (size > 0 && current.get() === recording)
    } catch (e: Exception) {
      promise.reject("microphone_unavailable", "麦克风暂时无法使用，请稍后重试", e)
    } finally {
      microphone?.release()
      current.compareAndSet(recording, null)
    }
  }

  private fun openMicrophone(): AudioRecord {
    val least = AudioRecord.getMinBufferSize(SAMPLE_RATE, CHANNEL_IN_MONO, ENCODING_PCM_16BIT)
    val microphone =
        AudioRecord(
            MediaRecorder.AudioSource.VOICE_RECOGNITION,
            SAMPLE_RATE,
            CHANNEL_IN_MONO,
            ENCODING_PCM_16BIT,
            maxOf(least, CHUNK_BYTES * 4),
        )
    try {
      microphone.startRecording()
      check(microphone.recordingState == AudioRecord.RECORDSTATE_RECORDING) { "Used by another app" }
    } catch (e: IllegalStateException) {
      microphone.release()
      throw e
    }
    return microphone
  }

  /** Once the module is invalidated, the event's receiver is freed memory. */
  @Synchronized
  private fun send(chunk: String) {
    if (!invalidated) emitOnChunk(chunk)
  }
}
