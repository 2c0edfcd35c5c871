package androidx.appcompat.app;

import android.content.Context;
import android.content.Intent;
import android.content.res.Configuration;
import android.content.res.Resources;
import android.os.Bundle;

/** Written in Java, so that Kotlin can use `getIntent` as the property `intent`, as on a phone. */
public class AppCompatActivity extends Context {
  public Intent getIntent() {
    return new Intent();
  }

  public void setIntent(Intent intent) {}

  public Resources getResources() {
    return new Resources();
  }

  protected void onCreate(Bundle state) {}

  protected void onRestart() {}

  protected void onResume() {}

  protected void onNewIntent(Intent intent) {}

  public void onConfigurationChanged(Configuration configuration) {}

  protected void onDestroy() {}

  public boolean moveTaskToBack(boolean always) {
    return true;
  }
}
