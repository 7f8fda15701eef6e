/*
 * Parses the member list of an enumeration into names and values, in the order written, and
 * answers lookups by searching that list from the front.
 */
#include "platform/core/Enum.h"

#include "platform/core/Text.h"

namespace platform {

EnumNames::EnumNames(std::string_view members) {
    long long next = 0;
    for (const std::string_view member : Split(members, ',')) {
        const std::size_t equals = member.find('=');
        const std::string_view name = Trim(member.substr(0, equals));
        if (name.empty()) continue;  // the list ends with a comma
        if (equals != member.npos) {
            const std::string_view given = Trim(member.substr(equals + 1));
            const std::optional<std::int64_t> number = ToWhole(given);
            // What isn't a number has to be an earlier member: "A = 3, B = A" gives B the value 3,
            // and a member after it gets 4.
            const EnumMember* other = number ? nullptr : Find(given);
            if (!number && !other)
                throw std::logic_error(Join("enumeration member ", name, ": write a plain number"));
            next = number ? *number : other->value;
        }
        // The names are views and not copies, so the text given to the constructor has to outlive
        // this object.
        members_.push_back({name, next++});
    }
}

// If two members share a value, the first one gives the name.
std::string_view EnumNames::NameOf(long long value) const {
    for (const EnumMember& member : members_)
        if (member.value == value) return member.name;
    return {};
}

const EnumMember* EnumNames::Find(std::string_view name) const {
    for (const EnumMember& member : members_)
        if (member.name == name) return &member;
    return nullptr;
}

std::string EnumNames::List() const {
    std::string list;
    for (const EnumMember& member : members_) {
        if (!list.empty()) list += &member == &members_.back() ? " or " : ", ";
        list += member.name;
    }
    return list;
}

}  // namespace platform
