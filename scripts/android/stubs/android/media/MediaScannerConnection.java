package android.media;

public class MediaScannerConnection {
  public interface OnScanCompletedListener {}
  public static void scanFile(
      android.content.Context context, String[] paths, String[] types, OnScanCompletedListener listener) {}
}
