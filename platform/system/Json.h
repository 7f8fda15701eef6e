// JSON values without exceptions: what isn't there reads as an empty text, 0, false or an empty list.
//     const Json reply = Json::Parse(answer->body, "the season dates");
//     for (const Json& season : reply.Items()) Add(season["season"].Text(), season["start_day"].Int());
//     Json report;  report.Set("title", "Hello").Set("level", 3);  report.Write();
#pragma once
#include <cstdint>
#include <initializer_list>
#include <memory>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

namespace platform {

class Json {
public:
    Json();  // null
    Json(const char* text) : Json(std::string_view(text)) {}
    Json(std::string_view text);
    Json(const std::string& text) : Json(std::string_view(text)) {}
    Json(bool value);
    Json(int value) : Json(std::int64_t(value)) {}
    Json(std::int64_t value);
    Json(double value);
    static Json List();

    // A text that isn't JSON is logged (with line and column, and what it was for) and gives null.
    static Json Parse(std::string_view text, std::string_view nameForMessages);
    std::string Write(bool indented = false) const;

    bool IsNull() const;
    bool IsList() const;
    bool IsObject() const;
    std::string Text(std::string_view otherwise = {}) const;  // numbers and flags as text too
    std::int64_t Int(std::int64_t otherwise = 0) const;       // a text that holds a number counts
    double Number(double otherwise = 0) const;

    Json operator[](std::string_view name) const;  // of an object
    bool Has(std::string_view name) const;
    std::vector<Json> Items() const;  // of a list
    std::vector<std::pair<std::string, Json>> Fields() const;

    Json& Set(std::string_view name, const Json& value);
    Json& Add(const Json& value);

private:
    std::shared_ptr<void> value_;  // shared by copies until one of them is changed
};

}  // namespace platform
