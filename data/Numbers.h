// Numbers as the table texts write them: "." for the point, whatever the locale.
#pragma once
#include <cstdint>
#include <string>
#include <string_view>

namespace DAO {

// What can't be read gives 0. `reading` tells why; an empty text is a fine 0.
enum class Reading { Fine, Fraction, NoNumber };  // Fraction: where a whole number belongs
std::int64_t parselong(std::string_view data, Reading* reading = nullptr);
float parsefloat(std::string_view data, Reading* reading = nullptr);

void AppendNumber(std::string& to, std::int64_t value);
void AppendNumber(std::string& to, float value);  // seven digits; 1E+07 from there on, 1E-05 below 0.0001

}  // namespace DAO
