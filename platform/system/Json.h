// JSON values without exceptions: what isn't there reads as an empty text, 0, false or an empty list.
//     const Json reply = Json::Parse(answer->body, "the season dates");
//     for (const Json& season : reply.Items()) Add(season["season"].Text(), season["start_day"].Int());
#pragma once
#include <cstdint>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

namespace platform {

class Json {
public:
    // A text that isn't JSON is logged (with line and column, and what it was for) and gives null.
    static Json Parse(std::string_view text, std::string_view nameForMessages);

    bool IsList() const;
    std::string Text(std::string_view otherwise = {}) const;  // numbers and flags as text too
    std::int64_t Int(std::int64_t otherwise = 0) const;       // a text that holds a number counts
    double Number(double otherwise = 0) const;

    Json operator[](std::string_view name) const;  // of an object
    std::vector<Json> Items() const;               // of a list

private:
    std::shared_ptr<void> value_;  // its parts share it
};

}  // namespace platform
