/*
 * Reads JSON through nlohmann's library and turns every mismatch of name or type into a fallback
 * value. Parse builds one tree, and each Json is a handle to a place in it. Handles from
 * operator[] and Items share ownership of the whole tree, so a part stays usable after the first
 * Json is gone.
 */
#include "platform/system/Json.h"

#include <nlohmann/json.hpp>

#include "platform/core/Log.h"

namespace platform {
namespace {

using Value = nlohmann::ordered_json;

// An empty handle reads as null, so lookups can be chained through names that don't exist.
const Value& Of(const std::shared_ptr<void>& held) {
    static const Value null;
    return held ? *static_cast<const Value*>(held.get()) : null;
}

}  // namespace

Json Json::Parse(std::string_view text, std::string_view nameForMessages) {
    Json json;
    try {
        json.value_ = std::make_shared<Value>(Value::parse(text));
    } catch (const Value::exception& error) {
        // Leave out the code at the beginning of "[json.exception.parse_error.101] parse error at line 1, …".
        std::string_view reason = error.what();
        reason.remove_prefix(std::min(reason.find("] ") + 2, reason.size()));
        LogError(nameForMessages, ": ", reason);
    }
    return json;
}

bool Json::IsList() const {
    return Of(value_).is_array();
}
std::string Json::Text(std::string_view otherwise) const {
    const Value& value = Of(value_);
    if (value.is_string()) return value.get<std::string>();
    return value.is_number() || value.is_boolean() ? value.dump() : std::string(otherwise);
}

std::int64_t Json::Int(std::int64_t otherwise) const {
    const Value& value = Of(value_);
    // Whole numbers skip the way through double, which is exact only up to 2^53. Others are cut
    // towards 0: 2.9 gives 2. The bound of 9e18 lies just below the largest int64, and NaN fails
    // the comparison too.
    if (value.is_number_integer()) return value.get<std::int64_t>();
    const double number = Number(double(otherwise));
    return std::abs(number) < 9e18 ? std::int64_t(number) : otherwise;
}

double Json::Number(double otherwise) const {
    const Value& value = Of(value_);
    if (value.is_number()) return value.get<double>();
    return value.is_string() ? ToNumber(value.get_ref<const std::string&>()).value_or(otherwise) : otherwise;
}

Json Json::operator[](std::string_view name) const {
    Json part;
    const Value& value = Of(value_);
    if (value.is_object())
        if (const auto at = value.find(std::string(name)); at != value.end())
            part.value_ = std::shared_ptr<void>(value_, const_cast<Value*>(&*at));
    return part;
}

// Copies handles, not values; anything but a list gives no items.
std::vector<Json> Json::Items() const {
    std::vector<Json> items;
    if (IsList())
        for (const Value& value : Of(value_))
            items.emplace_back().value_ = std::shared_ptr<void>(value_, const_cast<Value*>(&value));
    return items;
}

}  // namespace platform
