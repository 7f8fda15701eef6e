/*
 * Shows one member of the team in a list row and reports when that member is picked. Fill sets the
 * texts and stores the callback; a click on the row, or focus reaching it by keys or gamepad, then
 * calls it. The row's isChosen is set from outside, by UIMyInfoMenuVidstar.
 */
#include "ui/info/profile/UIMyInfoMenuVidstarItem.h"

#include "data/tables/Channel.h"
#include "data/tables/Collaborator_contract.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ListRow.h"
#include "platform/ui/widgets/Portrait.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/widgets/Faces.h"

using namespace platform;

COMPONENT(UIMyInfoMenuVidstarItem, imageAvatar, labelName, labelLevel, VacationsText, imageChannelIcon)

void UIMyInfoMenuVidstarItem::Awake() {
    // Looks OnSelect up at the time of the click, so a later Fill can replace it without
    // connecting again.
    Listen(GetObject().NeedComponent<ListRow>().clicked, [this] { OnSelect(); });
}

// With keys or gamepad, moving to a person selects them.
void UIMyInfoMenuVidstarItem::Update() {
    if (!Focus::IsRingShown()) return;
    const ListRow& row = GetObject().NeedComponent<ListRow>();
    // Once the selection has marked this row as chosen, the test fails; without it, a focused row
    // would select its person again on each Update.
    if (row.IsFocused() && !row.isChosen) OnSelect();
}

void UIMyInfoMenuVidstarItem::Fill(VidstarController& member, std::function<void()> selected) {
    const Engine& engine = *Engine::Get();
    vidstar = &member;
    OnSelect = std::move(selected);
    ShowFace(*imageAvatar, &member);
    labelName->text = member.name();
    labelLevel->text = LocaleManager::getLiteral("level_n", "n", Join(member.mainLevel));
    // A member may have no channel, and then the icon is hidden.
    const auto channel = ChannelDAO::getVidstarChannel(member.GetID());
    Show(imageChannelIcon, channel != nullptr);
    if (channel) imageChannelIcon->picture = ChannelDAO::GetChannelTypeSprite(ChannelType(channel->Type));
    const auto contract = engine.collaborators->GetContract(member.GetID());
    const bool isAway = contract && contract->Is_on_vacation == 1;
    Show(VacationsText, isAway);
    if (isAway)
        VacationsText->text = LocaleManager::getLiteral(
            "_manage_collab_days_left", "n",
            LocaleManager::formatTimeLeft(contract->End_vacation - engine.current_day));
}
