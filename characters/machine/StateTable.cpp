#include "characters/machine/StateTable.h"

#include "characters/machine/BasePlayerState.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Unbuilt.h"
#include "services/interface/Ui.h"

namespace {

std::map<EPlayerStates, StateRegistration::Maker>& Makers() {
    static std::map<EPlayerStates, StateRegistration::Maker> all;
    return all;
}

// Holds the place of a state that isn't built yet: whoever comes here gives the order up and goes on.
class Later : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;
    void OnUpdate() override {
        UNBUILT;
        if (manager.IsMainPlayer() && manager.currentOrder != EOrderActions::OA_None) Ui::TellNotYet();
        manager.CancelCurrentAction();
        manager.ChangeState(EPlayerStates::PS_Idle);
    }
};

}  // namespace

StateRegistration::StateRegistration(EPlayerStates state, Maker make) {
    if (!Makers().emplace(state, make).second)
        throw std::logic_error("two classes serve the state " + std::string(platform::NameOf(state)));
}

std::unique_ptr<BasePlayerState> MakeState(EPlayerStates state, PlayerStateManager& manager) {
    using enum EPlayerStates;
    if (const auto maker = Makers().find(state); maker != Makers().end())
        return std::unique_ptr<BasePlayerState>(maker->second(manager));
    if (state == PS_None || state == PS_ArrowRun || state == PS_ResponseComents) return nullptr;
    return std::make_unique<Later>(manager);
}
