#include "platform/render/Picture.h"

#include <jpeglib.h>  // needs <cstdio>, which Picture.h brings along
#include <png.h>

#include <csetjmp>
#include <cstdio>
#include <cstring>

#include "platform/render/PixelMath.h"

namespace platform {

namespace {

constexpr int largest = 16384;

std::uint8_t ToByte(float part) {
    return std::uint8_t(std::clamp(part, 0.f, 1.f) * 255 + .5f);
}

// Holds what `LeaveJpeg` needs for longjmp. The function that libjpeg calls for an error must not return.
struct JpegTrouble {
    jpeg_error_mgr manager;
    std::jmp_buf back;
    char reason[JMSG_LENGTH_MAX] = "";
};
void LeaveJpeg(j_common_ptr info) {
    auto* trouble = reinterpret_cast<JpegTrouble*>(info->err);
    info->err->format_message(info, trouble->reason);
    std::longjmp(trouble->back, 1);
}

bool DecodeJpeg(std::string_view bytes, std::vector<std::uint8_t>& pixels, ivec2& size, std::string& reason) {
    jpeg_decompress_struct info;
    JpegTrouble trouble;
    info.err = jpeg_std_error(&trouble.manager);
    trouble.manager.error_exit = LeaveJpeg;
    trouble.manager.output_message = [](j_common_ptr) {};
    if (setjmp(trouble.back)) {
        jpeg_destroy_decompress(&info);
        reason = trouble.reason;
        return false;
    }
    jpeg_create_decompress(&info);
    jpeg_mem_src(&info, reinterpret_cast<const unsigned char*>(bytes.data()), bytes.size());
    jpeg_read_header(&info, TRUE);
    info.out_color_space = JCS_EXT_RGBA;
    jpeg_start_decompress(&info);
    size = {int(info.output_width), int(info.output_height)};
    if (size.x <= largest && size.y <= largest) {
        pixels.resize(std::size_t(size.x) * size.y * 4);
        while (info.output_scanline < info.output_height) {
            JSAMPROW row = &pixels[std::size_t(info.output_scanline) * size.x * 4];
            jpeg_read_scanlines(&info, &row, 1);
        }
        jpeg_finish_decompress(&info);
    } else {
        reason = "it is too large";
    }
    jpeg_destroy_decompress(&info);
    return !pixels.empty();
}

bool DecodePng(std::string_view bytes, std::vector<std::uint8_t>& pixels, ivec2& size, std::string& reason) {
    png_image image{};
    image.version = PNG_IMAGE_VERSION;
    if (png_image_begin_read_from_memory(&image, bytes.data(), bytes.size())) {
        image.format = PNG_FORMAT_RGBA;
        size = {int(image.width), int(image.height)};
        if (size.x > largest || size.y > largest) {
            png_image_free(&image);
            reason = "it is too large";
            return false;
        }
        pixels.resize(PNG_IMAGE_SIZE(image));
        if (png_image_finish_read(&image, nullptr, pixels.data(), 0, nullptr)) return true;
    }
    reason = image.message;
    return false;
}

}  // namespace

Picture::Picture(ivec2 size, Colour fill) : size_(size), pixels_(std::size_t(size.x) * size.y * 4) {
    if (fill == Colour{0, 0, 0, 0}) return;  // all bytes are 0 already
    const std::uint8_t bytes[] = {ToByte(fill.r), ToByte(fill.g), ToByte(fill.b), ToByte(fill.a)};
    for (std::size_t i = 0; i < pixels_.size(); ++i) pixels_[i] = bytes[i % 4];
}

static Picture Read(const Resources::File& file) {
    std::string reason;
    std::optional<Picture> picture = Picture::Decode(file.content, &reason);
    if (!picture) file.Refuse(reason);
    return std::move(*picture);
}

std::shared_ptr<Picture> Picture::Load(std::string_view path) {
    return Resources::Get<Picture>(
        path, {".png", ".jpg"},
        [](const Resources::File& file) { return std::make_shared<Picture>(Read(file)); }, StandIn);
}

std::optional<Picture> Picture::Decode(std::string_view bytes, std::string* reason) {
    Picture picture;
    std::string problem;
    const bool good = bytes.starts_with("\x89PNG") ? DecodePng(bytes, picture.pixels_, picture.size_, problem)
                      : bytes.starts_with("\xFF\xD8")
                          ? DecodeJpeg(bytes, picture.pixels_, picture.size_, problem)
                          : (problem = "it is neither PNG nor JPEG", false);
    if (reason) *reason = problem;
    return good ? std::optional(std::move(picture)) : std::nullopt;
}

std::shared_ptr<Picture> Picture::StandIn() {
    auto check = std::make_shared<Picture>(ivec2(64));
    for (int y = 0; y < 64; ++y)
        for (int x = 0; x < 64; ++x)
            check->Set({x, y}, (x / 8 + y / 8) % 2 ? Colour{1, 0, 1} : Colour{.15f, .1f, .2f});
    return check;
}

std::string Picture::ToPng() const {
    png_image image{};
    image.version = PNG_IMAGE_VERSION;
    image.width = png_uint_32(size_.x), image.height = png_uint_32(size_.y);
    image.format = PNG_FORMAT_RGBA;
    image.flags = PNG_IMAGE_FLAG_FAST;
    png_alloc_size_t size = 0;
    if (!png_image_write_get_memory_size(image, size, 0, pixels_.data(), 0, nullptr)) return {};
    std::string bytes(size, '\0');
    if (!png_image_write_to_memory(&image, bytes.data(), &size, 0, pixels_.data(), 0, nullptr)) return {};
    bytes.resize(size);
    return bytes;
}

std::string Picture::ToJpeg(int quality) const {
    if (IsEmpty()) return {};
    jpeg_compress_struct info;
    JpegTrouble trouble;
    unsigned char* made = nullptr;
    unsigned long size = 0;
    info.err = jpeg_std_error(&trouble.manager);
    trouble.manager.error_exit = LeaveJpeg;
    if (setjmp(trouble.back)) {
        jpeg_destroy_compress(&info);
        std::free(made);
        return {};
    }
    jpeg_create_compress(&info);
    jpeg_mem_dest(&info, &made, &size);
    info.image_width = JDIMENSION(size_.x), info.image_height = JDIMENSION(size_.y);
    info.input_components = 4, info.in_color_space = JCS_EXT_RGBA;
    jpeg_set_defaults(&info);
    jpeg_set_quality(&info, quality, TRUE);
    jpeg_start_compress(&info, TRUE);
    while (info.next_scanline < info.image_height) {
        JSAMPROW row = const_cast<JSAMPROW>(&pixels_[std::size_t(info.next_scanline) * size_.x * 4]);
        jpeg_write_scanlines(&info, &row, 1);
    }
    jpeg_finish_compress(&info);
    jpeg_destroy_compress(&info);
    std::string bytes(reinterpret_cast<char*>(made), size);
    std::free(made);
    return bytes;
}

Colour Picture::Get(ivec2 at) const {
    const std::uint8_t* p = &pixels_.at((std::size_t(at.y) * size_.x + at.x) * 4);
    return {p[0] / 255.f, p[1] / 255.f, p[2] / 255.f, p[3] / 255.f};
}

void Picture::Set(ivec2 at, Colour colour) {
    std::uint8_t* p = &pixels_.at((std::size_t(at.y) * size_.x + at.x) * 4);
    p[0] = ToByte(colour.r), p[1] = ToByte(colour.g), p[2] = ToByte(colour.b), p[3] = ToByte(colour.a);
}

Picture Picture::Cut(ivec2 from, ivec2 size) const {
    from = glm::clamp(from, ivec2(0), size_);
    size = glm::clamp(size, ivec2(0), size_ - from);
    Picture part(size);
    for (int y = 0; y < size.y; ++y)
        std::memcpy(&part.pixels_[std::size_t(y) * size.x * 4],
                    &pixels_[(std::size_t(from.y + y) * size_.x + from.x) * 4], std::size_t(size.x) * 4);
    return part;
}

Picture Picture::Framed(ivec2 size, float part) const {
    ivec2 low = size_, high(-1);
    for (int y = 0; y < size_.y; ++y)
        for (int x = 0; x < size_.x; ++x)
            if (pixels_[4 * (std::size_t(y) * size_.x + x) + 3] > 0)
                low = glm::min(low, {x, y}), high = glm::max(high, {x, y});
    Picture framed(size);
    if (high.x < 0) return framed;
    const ivec2 whole = high - low + 1;
    const vec2 fits = vec2(size) * part / vec2(whole);
    const Picture thing = Cut(low, whole).Scaled(glm::max(ivec2(vec2(whole) * std::min(fits.x, fits.y)), 1));
    const ivec2 corner = (size - thing.size_) / 2;
    for (int y = 0; y < thing.size_.y; ++y)
        std::copy_n(thing.pixels_.begin() + std::ptrdiff_t(4) * y * thing.size_.x, 4 * thing.size_.x,
                    framed.pixels_.begin() + std::ptrdiff_t(4) * ((corner.y + y) * size.x + corner.x));
    return framed;
}

// Each new pixel is a weighted mean of the old ones around it, so that small copies don't look jagged.
Picture Picture::Scaled(ivec2 size) const {
    Picture scaled(size);
    if (IsEmpty()) return scaled;
    struct Share {
        int from;
        std::vector<float> weights;
    };
    const auto shares = [](int before, int after) {
        std::vector<Share> all{std::size_t(after)};
        const float step = float(before) / float(after), reach = std::max(step, 1.f);
        for (int i = 0; i < after; ++i) {
            const float middle = (float(i) + .5f) * step - .5f;
            const int from = std::clamp(int(std::ceil(middle - reach)), 0, before - 1);
            const int to = std::clamp(int(std::floor(middle + reach)), from, before - 1);
            Share& share = all[std::size_t(i)];
            share.from = from;
            float sum = 0;
            for (int k = from; k <= to; ++k) {
                share.weights.push_back(std::max(1 - std::abs(float(k) - middle) / reach, 1e-4f));
                sum += share.weights.back();
            }
            for (float& weight : share.weights) weight /= sum;
        }
        return all;
    };
    const std::vector<Share> columns = shares(size_.x, size.x), rows = shares(size_.y, size.y);
    std::vector<Four> mixed{std::size_t(size_.x)};  // a column's part of the new row, multiplied by its alpha
    const std::size_t below = std::size_t(size_.x) * 4;
    std::uint8_t* to = scaled.pixels_.data();
    for (const Share& row : rows) {
        const std::uint8_t* top = &pixels_[row.from * below];
        for (Four& sum : mixed) {
            sum = {};
            const std::uint8_t* from = top;
            for (const float weight : row.weights) {
                const Four pixel = ReadPixel(from);
                const float covers = pixel[3] * (weight / 255);
                sum += pixel * Four{covers, covers, covers, weight};
                from += below;
            }
            top += 4;
        }
        for (const Share& column : columns) {
            Four sum{};
            for (std::size_t k = 0; k < column.weights.size(); ++k)
                sum += column.weights[k] * mixed[column.from + k];
            const float undone = sum[3] > 0 ? 255 / sum[3] : 0;
            WritePixel(sum * Four{undone, undone, undone, 1} + .5f, to);
            to += 4;
        }
    }
    return scaled;
}

}  // namespace platform
