/*
 * Packs pictures onto shelves, rows across the texture whose height the first picture sets. Add
 * makes no OpenGL calls: it reserves a place and keeps the pixels in waiting_, and the next Bind
 * makes the texture if need be and uploads them. If Add finds no place it sets isFull_, and the
 * next Clear may enlarge the atlas. Clear voids the places given out before, so pictures must be
 * added again.
 */
#include "platform/ui/draw/Atlas.h"

#include <epoxy/gl.h>

namespace platform {
namespace {

constexpr int rim = 1;

}  // namespace

// Adds a picture with a transparent rim, so that the colours of neighbours don't mix at the edges.
std::optional<ivec2> Atlas::Add(ivec2 size, std::vector<std::uint8_t> pixels) {
    // With its rim a picture of 30 by 20 takes 32 by 22, and shelves from 22 to 37 high are fit
    // for it.
    const ivec2 taken = size + 2 * rim;
    Shelf* best = nullptr;
    // Skip shelves that are much higher than the picture, because that would waste room.
    for (Shelf& shelf : shelves_)
        if (shelf.height >= taken.y && shelf.height <= taken.y * 3 / 2 + 4 && shelf.used + taken.x <= size_ &&
            (!best || shelf.height < best->height))
            best = &shelf;
    if (!best) {
        const int top = shelves_.empty() ? 0 : shelves_.back().top + shelves_.back().height;
        if (top + taken.y > size_ || taken.x > size_) {
            isFull_ = true;
            return std::nullopt;
        }
        best = &shelves_.emplace_back(Shelf{top, taken.y, 0});
    }
    const ivec2 at(best->used, best->top);
    best->used += taken.x;

    // Starts as zeros, and these are uploaded as well, so the rim also wipes what stood there
    // before a Clear.
    std::vector<std::uint8_t> rimmed(std::size_t(taken.x) * taken.y * channels_);
    const std::size_t row = std::size_t(size.x) * channels_;
    for (int y = 0; y < size.y; ++y)
        std::copy_n(pixels.begin() + std::ptrdiff_t(row) * y, row,
                    rimmed.begin() + (std::ptrdiff_t(taken.x) * (y + rim) + rim) * channels_);
    waiting_.push_back({at, taken, std::move(rimmed)});
    return at + rim;
}

void Atlas::Clear(bool again) {
    constexpr int large = 4096, largest = 8192;
    // Grows from 1024 to 4096 and later, if again is set, to 8192. The old texture has the wrong
    // size then; Bind makes the new one.
    if (std::exchange(isFull_, false) && (size_ < large || (again && size_ < largest))) {
        size_ = std::max(size_ * 2, large);  // at once, because all is drawn anew each time
        Free();
    }
    shelves_.clear();
    waiting_.clear();
}

void Atlas::Bind(int unit) {
    glActiveTexture(GL_TEXTURE0 + unit);
    const GLenum format = channels_ == 1 ? GL_RED : GL_RGBA;
    if (!texture_) {
        glGenTextures(1, &texture_);
        glBindTexture(GL_TEXTURE_2D, texture_);
        glPixelStorei(GL_UNPACK_ALIGNMENT, 1);
        glTexImage2D(GL_TEXTURE_2D, 0, channels_ == 1 ? GL_R8 : GL_RGBA8, size_, size_, 0, format,
                     GL_UNSIGNED_BYTE, nullptr);
        glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR);
        glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_LINEAR);
        glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, GL_CLAMP_TO_EDGE);
        glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, GL_CLAMP_TO_EDGE);
    }
    glBindTexture(GL_TEXTURE_2D, texture_);
    if (waiting_.empty()) return;
    // Rows are packed without gaps, but by default OpenGL takes each to start at a multiple of
    // four bytes.
    glPixelStorei(GL_UNPACK_ALIGNMENT, 1);
    for (const Waiting& one : waiting_)
        glTexSubImage2D(GL_TEXTURE_2D, 0, one.at.x, one.at.y, one.size.x, one.size.y, format,
                        GL_UNSIGNED_BYTE, one.pixels.data());
    glPixelStorei(GL_UNPACK_ALIGNMENT, 4);
    waiting_.clear();
}

void Atlas::Free() {
    if (texture_) glDeleteTextures(1, &texture_);
    texture_ = 0;
}

}  // namespace platform
