#include "characters/machine/StateTable.h"

#include "characters/machine/BasePlayerState.h"
#include "characters/machine/PlayerStateManager.h"

namespace {

std::map<EPlayerStates, StateRegistration::Maker>& Makers() {
    static std::map<EPlayerStates, StateRegistration::Maker> all;
    return all;
}

}  // namespace

StateRegistration::StateRegistration(EPlayerStates state, Maker make) {
    if (!Makers().emplace(state, make).second)
        throw std::logic_error("two classes serve the state " + std::string(platform::NameOf(state)));
}

std::unique_ptr<BasePlayerState> MakeState(EPlayerStates state, PlayerStateManager& manager) {
    const auto maker = Makers().find(state);
    return std::unique_ptr<BasePlayerState>(maker == Makers().end() ? nullptr : maker->second(manager));
}
