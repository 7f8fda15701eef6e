// Numbers as the table texts write them: "." for the point, whatever the locale.
#pragma once
#include <cstdint>
#include <string>
#include <string_view>

namespace DAO {

// What isn't a number gives 0 and, if asked for, says so. A fraction is no whole number, but a number.
std::int64_t parselong(std::string_view data, bool* isNumber = nullptr);
float parsefloat(std::string_view data, bool* isNumber = nullptr);

void AppendNumber(std::string& to, std::int64_t value);
void AppendNumber(std::string& to, float value);  // seven digits; 1E+07 from there on, 1E-05 below 0.0001

}  // namespace DAO
