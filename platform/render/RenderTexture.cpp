#include "platform/render/RenderTexture.h"

#include <epoxy/gl.h>

#include <algorithm>

#include "platform/render/Gpu.h"
#include "platform/render/Picture.h"

namespace platform {

RenderTexture::RenderTexture(ivec2 size) : Texture(size) {
    if (Gpu::IsReady()) Make();
}

RenderTexture::~RenderTexture() {
    Free();
}

void RenderTexture::Make() {
    handle_ = Gpu::MakePicture(size_.x, size_.y);
    glGenFramebuffers(1, &framebuffer_);
    glBindFramebuffer(GL_FRAMEBUFFER, framebuffer_);
    glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, handle_, 0);
    Clear();
}

void RenderTexture::Free() {
    Gpu::Free(Gpu::Kind::Texture, handle_);
    Gpu::Free(Gpu::Kind::Framebuffer, framebuffer_);
    handle_ = framebuffer_ = 0;
}

void RenderTexture::Bind() {
    if (!framebuffer_ && Gpu::IsReady()) Make();
    Gpu::DrawInto(framebuffer_);
    glViewport(0, 0, size_.x, size_.y);
    ++changes_;
}

void RenderTexture::Clear(Colour colour) {
    Bind();
    glDisable(GL_SCISSOR_TEST);
    glColorMask(GL_TRUE, GL_TRUE, GL_TRUE, GL_TRUE);
    glClearColor(colour.r, colour.g, colour.b, colour.a);
    glClear(GL_COLOR_BUFFER_BIT);
}

void RenderTexture::Resize(ivec2 size) {
    if (size == size_) return;
    Free();
    size_ = size;
    ++changes_;
    if (Gpu::IsReady()) Make();
}

Picture RenderTexture::Read() const {
    Picture drawn(size_);
    ReadAsDrawn(drawn);
    return Upright(std::move(drawn));
}

void RenderTexture::ReadAsDrawn(Picture& into) const {
    if (!framebuffer_ || into.GetSize() != size_) return;
    glBindFramebuffer(GL_READ_FRAMEBUFFER, framebuffer_);
    glPixelStorei(GL_PACK_ALIGNMENT, 4);
    glReadPixels(0, 0, size_.x, size_.y, GL_RGBA, GL_UNSIGNED_BYTE, into.Pixels().data());
}

Picture RenderTexture::Upright(Picture drawn) {
    std::vector<std::uint8_t>& pixels = drawn.Pixels();
    const std::ptrdiff_t row = std::ptrdiff_t(drawn.GetSize().x) * 4;
    for (auto top = pixels.begin(), below = pixels.end(); below - top > row; top += row)
        std::swap_ranges(top, top + row, below -= row);
    // Divide the colours by their alpha, because drawing has multiplied them with it.
    for (std::size_t at = 0; at < pixels.size(); at += 4)
        if (const int alpha = pixels[at + 3]; alpha && alpha < 255)
            for (std::size_t i = at; i < at + 3; ++i)
                pixels[i] = std::uint8_t(std::min(pixels[i] * 255 / alpha, 255));
    return drawn;
}

}  // namespace platform
