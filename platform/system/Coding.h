// Texts and bytes in other forms. What can't be read gives none, never an exception.
#pragma once
#include <optional>
#include <string>
#include <string_view>

namespace platform {

std::string ToBase64(std::string_view bytes);
std::optional<std::string> FromBase64(std::string_view text);  // blanks and line ends are skipped

// `remark`: a line in its head, which can be read without unpacking the rest.
std::string Gzip(std::string_view bytes, int level = 9, const std::string& remark = {});
std::string GzipRemark(std::string_view bytes);
// Refuses what is damaged, cut off, or grows past `sizeLimit`.
std::optional<std::string> Gunzip(std::string_view bytes, std::size_t sizeLimit = std::size_t(1) << 30);

std::string Md5(std::string_view bytes);  // 32 small hexadecimal digits; to compare, not to protect

}  // namespace platform
