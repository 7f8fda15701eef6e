// Enumerations whose names are data.
//     ENUM(Weather, int, Sunny, Windy = 5, Waffles)      // at namespace scope, in the header
//     NameOf(Weather::Windy) == "Windy";  FromName<Weather>("Waffles");  AllOf<Weather>()
// For an enumeration inside a class, write ENUM_IN_CLASS there.
#pragma once
#include <optional>
#include <span>
#include <string>
#include <string_view>
#include <vector>

namespace platform {

struct EnumMember {
    std::string_view name;
    long long value;
};

// Reads "A, B = 5, C" once, at the first question.
class EnumNames {
public:
    explicit EnumNames(std::string_view members);
    std::span<const EnumMember> All() const { return members_; }
    std::string_view NameOf(long long value) const;  // empty if no member has it
    const EnumMember* Find(std::string_view name) const;
    std::string List() const;  // "Sunny, Windy or Waffles"

private:
    std::vector<EnumMember> members_;
};

template <class E>
std::string_view NameOf(E value) {
    return NamesOf(value).NameOf((long long)value);
}
template <class E>
std::optional<E> FromName(std::string_view name) {
    const EnumMember* member = NamesOf(E()).Find(name);
    return member ? std::optional(E(member->value)) : std::nullopt;
}
template <class E>
std::span<const EnumMember> AllOf() {
    return NamesOf(E()).All();
}

}  // namespace platform

#define ENUM_WITH_NAMES(link, Name, Type, ...)                  \
    enum class Name : Type { __VA_ARGS__ };                     \
    link const ::platform::EnumNames& NamesOf(Name) {           \
        static const ::platform::EnumNames names(#__VA_ARGS__); \
        return names;                                           \
    }
#define ENUM(Name, Type, ...) ENUM_WITH_NAMES(inline, Name, Type, __VA_ARGS__)
#define ENUM_IN_CLASS(Name, Type, ...) ENUM_WITH_NAMES(friend, Name, Type, __VA_ARGS__)
