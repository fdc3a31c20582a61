package android.content;

public abstract class Context {
  public abstract int checkPermission(String permission, int pid, int uid);
  public abstract int checkSelfPermission(String permission);
  public abstract Context getApplicationContext();
  public abstract java.io.File getCacheDir();
  public abstract ContentResolver getContentResolver();
}
