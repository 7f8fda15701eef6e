// Pixels in memory: read from and written to PNG and JPEG.
//     std::shared_ptr<Picture> cover = Picture::Load("covers/waffles");   // assets/covers/waffles.png or
//     .jpg Files::Write(file, picture.ToPng());
#pragma once
#include <cstdint>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Math.h"
#include "platform/resources/Resources.h"

namespace platform {

class Picture : public Resource {
public:
    Picture() = default;
    explicit Picture(ivec2 size, Colour fill = {0, 0, 0, 0});

    static std::shared_ptr<Picture> Load(std::string_view path);  // a magenta check if it can't
    // The bytes of a PNG or JPEG file; none with the reason if they are broken.
    static std::optional<Picture> Decode(std::string_view bytes, std::string* reason = nullptr);
    static std::shared_ptr<Picture> StandIn();
    std::string ToPng() const;
    std::string ToJpeg(int quality = 90) const;

    // A large one is quickly read again, and would take the room of many.
    bool IsWorthKeeping() const override { return pixels_.size() <= 512 * 1024; }

    ivec2 GetSize() const { return size_; }
    bool IsEmpty() const { return pixels_.empty(); }
    // Four bytes for each pixel, rows from top to bottom: sRGB and alpha, not multiplied.
    std::vector<std::uint8_t>& Pixels() { return pixels_; }
    const std::vector<std::uint8_t>& Pixels() const { return pixels_; }
    Colour Get(ivec2 at) const;
    void Set(ivec2 at, Colour colour);

    Picture Cut(ivec2 from, ivec2 size) const;
    Picture Scaled(ivec2 size) const;  // smooth both ways
    // What is on it, as large as it fits, in the middle of a picture of that size. `part`: of its sides.
    Picture Framed(ivec2 size, float part = .92f) const;

private:
    ivec2 size_{0};
    std::vector<std::uint8_t> pixels_;
};

}  // namespace platform
