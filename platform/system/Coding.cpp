/*
 * Turns whole texts into Base64, gzip or MD5 digits and reads the first two back, with input and
 * output held in memory at once. Each function stands alone and shares nothing but two constant
 * tables. What can't be read comes back as none, or as an empty remark.
 */
#include "platform/system/Coding.h"

#include <md5.h>
#include <sys/types.h>  // md5.h needs it first
#include <zlib.h>

#include <array>

namespace platform {
namespace {

constexpr std::string_view letters = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/";

// Indexed by the byte itself: 'A' gives 0, '/' gives 63, and -1 marks what is no Base64 letter.
// The casts to unsigned char keep bytes above 127 from becoming negative indexes.
constexpr std::array<signed char, 256> letterValues = [] {
    std::array<signed char, 256> values{};
    values.fill(-1);
    for (std::size_t i = 0; i < letters.size(); ++i) values[(unsigned char)letters[i]] = (signed char)i;
    return values;
}();

}  // namespace

std::string ToBase64(std::string_view bytes) {
    std::string text;
    text.reserve((bytes.size() + 2) / 3 * 4);
    for (std::size_t i = 0; i < bytes.size(); i += 3) {
        std::uint32_t three = 0;
        for (std::size_t k = 0; k < 3; ++k)
            three = three << 8 | (i + k < bytes.size() ? (unsigned char)bytes[i + k] : 0);
        const std::size_t given = std::min<std::size_t>(3, bytes.size() - i);
        // n given bytes fill n + 1 letters, and '=' fills the rest of the four. "Ma" makes three =
        // 0x4D6100, which is cut into 19, 22 and 4, so the text is "TWE=".
        for (std::size_t k = 0; k < 4; ++k) text += k <= given ? letters[three >> (18 - 6 * k) & 63] : '=';
    }
    return text;
}

std::optional<std::string> FromBase64(std::string_view text) {
    std::string bytes;
    bytes.reserve(text.size() / 4 * 3);
    std::uint32_t bits = 0;
    int count = 0, padding = 0, read = 0;
    for (const char c : text) {
        if (c == ' ' || c == '\n' || c == '\r' || c == '\t') continue;
        ++read;
        if (c == '=') {
            ++padding;
            continue;
        }
        const int value = letterValues[(unsigned char)c];
        if (value < 0 || padding) return {};
        bits = bits << 6 | std::uint32_t(value);
        // A byte leaves as soon as 8 bits are waiting. For "TWE=" count goes 6, 12 and down to 4,
        // 10 and down to 2; the last 2 bits are only filling and are dropped.
        if ((count += 6) >= 8) bytes += char(bits >> (count -= 8) & 255);
    }
    // `read` counts letters and '=' but no blanks. An empty text passes and gives empty bytes, not
    // none.
    if (read % 4 != 0 || padding > 2) return {};
    return bytes;
}

std::string Gzip(std::string_view bytes, int level, const std::string& remark) {
    z_stream stream{};
    if (deflateInit2(&stream, level, Z_DEFLATED, 15 + 16, 8, Z_DEFAULT_STRATEGY) != Z_OK)
        throw std::bad_alloc();
    gz_header head{};
    head.os = 3;  // the value that zlib writes if there is no remark
    head.comment = reinterpret_cast<Bytef*>(const_cast<char*>(remark.c_str()));
    if (!remark.empty()) deflateSetHeader(&stream, &head);
    // The bound is asked for after the head is set, because the remark takes room too.
    std::string packed(deflateBound(&stream, bytes.size()), '\0');
    // One call is enough, because zlib can pack up to 4 GB at once, far more than any save.
    stream.next_in = reinterpret_cast<Bytef*>(const_cast<char*>(bytes.data()));
    stream.avail_in = uInt(bytes.size());
    stream.next_out = reinterpret_cast<Bytef*>(packed.data());
    stream.avail_out = uInt(packed.size());
    deflate(&stream, Z_FINISH);
    packed.resize(stream.total_out);
    deflateEnd(&stream);
    return packed;
}

std::optional<std::string> Gunzip(std::string_view bytes, std::size_t sizeLimit) {
    z_stream stream{};
    if (inflateInit2(&stream, 15 + 16) != Z_OK) return {};
    stream.next_in = reinterpret_cast<Bytef*>(const_cast<char*>(bytes.data()));
    stream.avail_in = uInt(bytes.size());
    std::string text;
    int result = Z_OK;
    // Each round adds 4 KB to 16 MB of room and then trims what stayed unused. A cut-off input
    // ends the loop, because inflate reports an error once it can't get further.
    while (result == Z_OK && text.size() <= sizeLimit) {
        const std::size_t filled = text.size();
        text.resize(filled + std::clamp<std::size_t>(bytes.size() * 4, 4096, 16 << 20));
        stream.next_out = reinterpret_cast<Bytef*>(text.data() + filled);
        stream.avail_out = uInt(text.size() - filled);
        result = inflate(&stream, Z_NO_FLUSH);
        text.resize(text.size() - stream.avail_out);
    }
    inflateEnd(&stream);
    if (result != Z_STREAM_END || text.size() > sizeLimit) return {};
    return text;
}

std::string GzipRemark(std::string_view bytes) {
    z_stream stream{};
    if (inflateInit2(&stream, 15 + 16) != Z_OK) return {};
    std::string remark(std::min<std::size_t>(bytes.size(), 64 << 10) + 1, '\0');
    gz_header head{};
    head.comment = reinterpret_cast<Bytef*>(remark.data());
    // The last byte is never offered to zlib, so even a shortened remark ends with a zero.
    head.comm_max = uInt(remark.size() - 1);
    inflateGetHeader(&stream, &head);
    stream.next_in = reinterpret_cast<Bytef*>(const_cast<char*>(bytes.data()));
    stream.avail_in = uInt(bytes.size());
    // zlib refuses a null output pointer, even though avail_out is 0 and nothing is written here.
    Bytef nothing;
    stream.next_out = &nothing;
    inflate(&stream, Z_BLOCK);  // stops behind the head
    inflateEnd(&stream);
    return head.done == 1 ? remark.c_str() : "";
}

std::string Md5(std::string_view bytes) {
    char digits[MD5_DIGEST_STRING_LENGTH];
    MD5Data(reinterpret_cast<const std::uint8_t*>(bytes.data()), bytes.size(), digits);
    return digits;
}

}  // namespace platform
