package android.provider;

public final class MediaStore {
  public interface MediaColumns {
    String DISPLAY_NAME = "_display_name";
    String IS_PENDING = "is_pending";
    String MIME_TYPE = "mime_type";
    String RELATIVE_PATH = "relative_path";
  }
  public static final class Images {
    public static final class Media {
      public static final android.net.Uri EXTERNAL_CONTENT_URI = null;
    }
  }
}
