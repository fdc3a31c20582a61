package android.content;

public abstract class ContentResolver {
  public final android.net.Uri insert(android.net.Uri table, ContentValues values) { return null; }
  public final int update(android.net.Uri row, ContentValues values, String where, String[] args) { return 0; }
  public final int delete(android.net.Uri row, String where, String[] args) { return 0; }
  public final java.io.OutputStream openOutputStream(android.net.Uri row) throws java.io.FileNotFoundException {
    return null;
  }
}
