/*
 * Holds a picture in main memory until OpenGL first needs it, then uploads it and lets that copy
 * go. The constructors make no OpenGL calls; GetHandle does the upload, Bind goes through it, and
 * Read takes the waiting picture if there still is one.
 */
#include "platform/render/Texture.h"

#include <epoxy/gl.h>

#include "platform/render/Gpu.h"
#include "platform/render/Picture.h"

namespace platform {

Texture::Texture(const Picture& picture, bool smooth)
    : size_(picture.GetSize()), waiting_(std::make_unique<Picture>(picture)), smooth_(smooth) {}

// `waiting_` stays empty, so GetHandle uploads nothing and returns `handle_` as a derived class
// has set it.
Texture::Texture(ivec2 size) : size_(size) {}

Texture::~Texture() {
    Gpu::Free(Gpu::Kind::Texture, handle_);
}

std::shared_ptr<Texture> Texture::Load(std::string_view path) {
    return Resources::Get<Texture>(
        path, {".png", ".jpg"},
        [](const Resources::File& file) {
            std::string reason;
            const std::optional<Picture> picture = Picture::Decode(file.content, &reason);
            if (!picture) file.Refuse(reason);
            return std::make_shared<Texture>(*picture);
        },
        [] { return std::make_shared<Texture>(*Picture::StandIn()); });
}

unsigned Texture::GetHandle() const {
    // Until the graphics card is ready, a waiting picture gives handle 0 and is kept for a later
    // call.
    if (!waiting_ || !Gpu::IsReady()) return handle_;
    if (!handle_) glGenTextures(1, &handle_);
    glBindTexture(GL_TEXTURE_2D, handle_);
    glPixelStorei(GL_UNPACK_ALIGNMENT, 4);
    glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA8, size_.x, size_.y, 0, GL_RGBA, GL_UNSIGNED_BYTE,
                 waiting_->Pixels().data());
    if (smooth_) glGenerateMipmap(GL_TEXTURE_2D);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, smooth_ ? GL_LINEAR_MIPMAP_LINEAR : GL_NEAREST);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, smooth_ ? GL_LINEAR : GL_NEAREST);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, GL_CLAMP_TO_EDGE);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, GL_CLAMP_TO_EDGE);
    waiting_.reset();
    return handle_;
}

Picture Texture::Read() const {
    if (waiting_) return *waiting_;
    Picture picture(size_);
    // Without a handle there is nothing to fetch, so only the size of the result is right.
    if (!handle_) return picture;
    glBindTexture(GL_TEXTURE_2D, handle_);
    glPixelStorei(GL_PACK_ALIGNMENT, 4);
    glGetTexImage(GL_TEXTURE_2D, 0, GL_RGBA, GL_UNSIGNED_BYTE, picture.Pixels().data());
    return picture;
}

void Texture::Bind(int unit) const {
    // A first use uploads here and binds at whichever unit is active, so the wanted unit is chosen
    // and bound afterwards.
    const unsigned handle = GetHandle();
    glActiveTexture(GLenum(GL_TEXTURE0 + unit));
    glBindTexture(GL_TEXTURE_2D, handle);
}

}  // namespace platform
