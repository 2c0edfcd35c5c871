package com.bumptech.glide.request

class RequestOptions {
  fun disallowHardwareConfig() = this
}
