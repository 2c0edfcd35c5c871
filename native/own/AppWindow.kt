package com.korvelle.tavoro.own

import android.content.Intent
import android.content.res.Configuration
import android.os.Bundle
import com.facebook.react.ReactActivity
import expo.modules.notifications.service.delegates.ExpoNotificationLifecycleListener
import java.util.TimeZone

/** The app's one window, and what the system tells it. */
abstract class AppWindow : ReactActivity() {
  private var wasInFront = false
  private var density = 0
  private var zone = TimeZone.getDefault().rawOffset

  /** When the system has ended the app, whoever comes back gets the window with the link or notice that once opened it. */
  override fun onCreate(savedInstanceState: Bundle?) {
    val isComingBack = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (isComingBack || savedInstanceState != null) setIntent(Intent())
    density = resources.configuration.densityDpi
    super.onCreate(null)
  }

  override fun onResume() {
    super.onResume()
    wasInFront = true
  }

  /**
   * What opens an ended app anew comes before Branch knows the window, and would end the app. The app asks for the window's
   * link itself; only a pressed notice has to be passed on.
   */
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    if (wasInFront) super.onNewIntent(intent) else ExpoNotificationLifecycleListener().onNewIntent(intent)
  }

  /** The app measures its window once, at its start: another display size lets it start anew. */
  override fun onConfigurationChanged(newConfig: Configuration) {
    super.onConfigurationChanged(newConfig)
    if (newConfig.densityDpi == density) return
    density = newConfig.densityDpi
    startAnew()
  }

  /** The script keeps the time zone that it began in. Who has travelled comes back to an app that knows the new one. */
  override fun onRestart() {
    super.onRestart()
    if (TimeZone.getDefault().rawOffset == zone) return
    zone = TimeZone.getDefault().rawOffset
    startAnew()
  }

  private fun startAnew() {
    setIntent(Intent())
    reactDelegate?.reload()
  }

  /** It would end if a link or a notice had opened it, and perhaps only when the next one is there. */
  override fun invokeDefaultOnBackPressed() {
    moveTaskToBack(true)
  }

  /** Expo tells of it when the system may have made a new window already, which then opens neither camera nor gallery. */
  override fun onDestroy() {
    reactDelegate?.onHostDestroy()
    super.onDestroy()
  }
}
