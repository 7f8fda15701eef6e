#include "ui/video/results/UICompleteEventFriendBox.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/Control.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Portrait.h"
#include "services/texts/LocaleManager.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/UIController.h"
#include "ui/widgets/Faces.h"

COMPONENT(UICompleteEventFriendBox, imageAvatar, labelName, labelLevel)

void UICompleteEventFriendBox::Awake() {
    Listen(GetObject().NeedComponent<platform::Control>().clicked, [this] { ButtonClick(); });
}

void UICompleteEventFriendBox::Fill(std::int64_t vidstar_id) {
    const auto met = VidstarDAO::GetVidstarController(vidstar_id);
    if (!met) return;
    vidstar = met;
    labelName->text = met->name();
    labelLevel->text = LocaleManager::getLiteral("level_n", "n", std::to_string(met->mainLevel));
    ShowFace(*imageAvatar, met.Get());
}

void UICompleteEventFriendBox::ButtonClick() {
    if (vidstar) UIController::instance->ShowProfile(vidstar.Get(), false, EPopup::EventComplete, true);
}
