package android.media;

public class AudioRecord {
  public static final int RECORDSTATE_RECORDING = 3;
  public AudioRecord(int source, int rate, int channels, int encoding, int bytes) {}
  public static int getMinBufferSize(int rate, int channels, int encoding) { return 0; }
  public int getRecordingState() { return 0; }
  public void startRecording() throws IllegalStateException {}
  public int read(byte[] target, int offset, int size) { return 0; }
  public void release() {}
}
