#include "ui/video/results/UICompleteEventFriendBox.h"

#include "data/tables/Friend_data.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Control.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Portrait.h"
#include "services/texts/LocaleManager.h"
#include "simulation/people/FriendData.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/UIController.h"
#include "ui/info/profile/UIMyInfoRelation.h"
#include "ui/widgets/Faces.h"

COMPONENT(UICompleteEventFriendBox, imageAvatar, labelName, labelLevel)

void UICompleteEventFriendBox::Awake() {
    Listen(GetObject().NeedComponent<platform::Control>().clicked, [this] { ButtonClick(); });
}

static std::string WhatGrew(const EventController::Company& one, const VidstarController& other) {
    const DAO::Friend_data* const row = FriendData::GetByVidstar(one.vidstar);
    if (one.hasCloserRelation && row) return UIMyInfoRelation::NameOf(EFriendRelation(row->Relation), other);
    if (one.closer > 0)
        return LocaleManager::getLiteral("event_summary_closer", "n", std::to_string(one.closer));
    return one.isNew ? LocaleManager::getLiteral("level_n", "n", std::to_string(other.mainLevel))
                     : LocaleManager::getLiteral("event_summary_along");
}

void UICompleteEventFriendBox::Fill(const EventController::Company& one) {
    vidstar = VidstarDAO::GetVidstarController(one.vidstar);
    if (!vidstar) return;
    labelName->text = vidstar->name();
    labelLevel->text = WhatGrew(one, *vidstar);
    labelLevel->tone = one.hasCloserRelation ? platform::Style::good : platform::Style::dim;
    ShowFace(*imageAvatar, vidstar.Get());
}

void UICompleteEventFriendBox::ButtonClick() {
    if (vidstar) UIController::instance->ShowProfile(vidstar.Get(), false, EPopup::EventComplete, true);
}
