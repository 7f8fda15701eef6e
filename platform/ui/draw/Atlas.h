// One texture that holds many small pictures, so that nearly all shapes are drawn at once. It may be filled
// before there is a window: its pixels go to the graphics card when it is bound.
#pragma once
#include <cstdint>
#include <optional>
#include <vector>

#include "platform/core/Math.h"

namespace platform {

class Atlas {
public:
    explicit Atlas(int channels) : channels_(channels) {}  // 1 or 4
    Atlas(const Atlas&) = delete;
    Atlas& operator=(const Atlas&) = delete;

    // Where the picture stands; none if the atlas is full.
    std::optional<ivec2> Add(ivec2 size, std::vector<std::uint8_t> pixels);
    // All places are forgotten. If it was full it grows, once it is large only when `again`, within a moment.
    void Clear(bool again);

    int GetSize() const { return size_; }
    void Bind(int unit);
    void Free();  // the texture, before the window closes

private:
    struct Shelf {
        int top, height, used;
    };
    struct Waiting {
        ivec2 at, size;
        std::vector<std::uint8_t> pixels;
    };
    int channels_, size_ = 1024;
    bool isFull_ = false;
    std::vector<Shelf> shelves_;
    std::vector<Waiting> waiting_;
    unsigned texture_ = 0;
};

}  // namespace platform
