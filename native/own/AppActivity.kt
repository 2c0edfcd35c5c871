package com.korvelle.tavoro.own

import android.content.Intent
import android.content.res.Configuration
import android.os.Bundle
import com.facebook.react.ReactActivity
import expo.modules.notifications.service.delegates.ExpoNotificationLifecycleListener
import java.util.TimeZone

/** The app's only activity. */
abstract class AppActivity : ReactActivity() {
  private var wasInFront = false
  private var density = 0
  private var zone = TimeZone.getDefault().rawOffset

  /** Android reopens an ended app with its last intent, whose link or notification must not open a second time. */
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
   * Before the first `onResume`, a new intent would crash the Branch SDK, which doesn't know the activity yet. The app reads
   * the intent's link itself, so only a pressed notification has to be passed on.
   */
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    if (wasInFront) super.onNewIntent(intent) else ExpoNotificationLifecycleListener().onNewIntent(intent)
  }

  /** The app reads its window size only once, at the start: after a change of the display size it has to reload. */
  override fun onConfigurationChanged(newConfig: Configuration) {
    super.onConfigurationChanged(newConfig)
    if (newConfig.densityDpi == density) return
    density = newConfig.densityDpi
    startAnew()
  }

  /** The JavaScript engine keeps the time zone in which it started: if the phone's has changed, the app has to reload. */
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

  /** Keeps the activity. Android would finish one that a link or notification opened, perhaps after the next has started. */
  override fun invokeDefaultOnBackPressed() {
    moveTaskToBack(true)
  }

  /** Expo reports this late, when the next activity may exist already, which then couldn't open the camera or the gallery. */
  override fun onDestroy() {
    reactDelegate?.onHostDestroy()
    super.onDestroy()
  }
}
