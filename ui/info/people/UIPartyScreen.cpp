#include "ui/info/people/UIPartyScreen.h"

#include <algorithm>

#include "characters/people/guests/PartyGuests.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Tag.h"
#include "platform/ui/widgets/VirtualList.h"
#include "services/texts/LocaleManager.h"
#include "ui/info/people/UIPartyGuest.h"

using namespace platform;

COMPONENT_FROM(UIPartyScreen, UIWindowScreen, trContent, goButtonGo, textLimit, goYoucant)

void UIPartyScreen::Awake() {
    UIWindowScreen::Awake();
    Listen(goButtonGo->clicked, [this] { OnButtonGoClicked(); });
}

void UIPartyScreen::FillData() {
    const auto& guests = Given<PartyGuests>();
    maxFriends = guests.room;
    chosen_.assign(guests.known.begin(),
                   guests.known.begin() + std::ptrdiff_t(std::min(guests.known.size(), maxFriends)));
    goYoucant->text = LocaleManager::getLiteral("party_guests_hint", "n", Join(maxFriends));
    trContent->Show(int(guests.known.size()), [this](int index, SceneObject& row) {
        const auto& [known, invited, room, answered] = Given<PartyGuests>();
        const std::int64_t vidstar = known[std::size_t(index)];
        row.NeedComponent<UIPartyGuest>().Fill(*this, vidstar, std::ranges::count(chosen_, vidstar) > 0,
                                               std::size_t(index) < invited, IsFull());
    });
    ShowCount();
    BeginAt(*goButtonGo);
}

bool UIPartyScreen::IsFull() const {
    return chosen_.size() >= maxFriends;
}

void UIPartyScreen::ShowCount() {
    textLimit->text = Join(chosen_.size(), " / ", maxFriends);
}

void UIPartyScreen::Choose(std::int64_t vidstar) {
    if (std::erase(chosen_, vidstar) == 0) {
        if (IsFull()) return;
        chosen_.push_back(vidstar);
    }
    ShowCount();
    trContent->Refresh();
}

void UIPartyScreen::OnButtonGoClicked() {
    OnButtonClose();
}

void UIPartyScreen::Out(delegate_OutFinished callback) {
    if (IsShown()) Given<PartyGuests>().answered(chosen_);
    UIWindowScreen::Out(std::move(callback));
}
