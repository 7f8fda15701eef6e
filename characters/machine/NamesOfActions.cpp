#include "characters/machine/EPlayerActions.h"
#include "characters/machine/EPlayerStates.h"

namespace {

// For each value of the enumeration: whether its name contains the word.
template <class E>
std::vector<bool> NamesWith(std::string_view word) {
    std::vector<bool> with;
    for (const platform::EnumMember& member : platform::AllOf<E>())
        with.push_back(member.name.find(word) != std::string_view::npos);
    return with;
}

}  // namespace

bool IsDuo(EPlayerActions action) {
    static const auto duo = NamesWith<EPlayerActions>("Duo");
    return duo.at(std::size_t(action));
}

bool IsInteraction(EPlayerActions action) {
    static const auto interactions = NamesWith<EPlayerActions>("Interaction");
    return interactions.at(std::size_t(action));
}

bool IsDuo(EPlayerStates state) {
    static const auto duo = NamesWith<EPlayerStates>("Duo");
    return duo.at(std::size_t(state));
}

bool IsAuto(EPlayerStates state) {
    static const auto automatic = NamesWith<EPlayerStates>("Auto");
    return automatic.at(std::size_t(state));
}
