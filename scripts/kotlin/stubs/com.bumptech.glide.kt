package com.bumptech.glide

import android.content.Context
import com.bumptech.glide.request.RequestOptions

class GlideBuilder {
  fun setDefaultRequestOptions(options: RequestOptions) = this
}

object Glide {
  fun init(context: Context, builder: GlideBuilder) = Unit
}
