package android.content;

public class ContextWrapper extends Context {
  public ContextWrapper(Context base) {}
  public int checkPermission(String permission, int pid, int uid) { return 0; }
  public int checkSelfPermission(String permission) { return 0; }
  public Context getApplicationContext() { return null; }
  public java.io.File getCacheDir() { return null; }
  public ContentResolver getContentResolver() { return null; }
}
