#include "ui/phone/UIMobileFriendBox.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ListRow.h"
#include "platform/ui/widgets/Portrait.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/info/profile/UIMyInfoRelation.h"
#include "ui/widgets/Faces.h"

using namespace platform;

COMPONENT(UIMobileFriendBox, imageFace, textName, relation)

void UIMobileFriendBox::Awake() {
    Listen(GetObject().NeedComponent<ListRow>().clicked, [this] {
        if (const Chosen chosen = chosen_; vidstar) chosen(*vidstar);
    });
}

void UIMobileFriendBox::Fill(VidstarController& shown, Chosen chosen) {
    vidstar = &shown;
    chosen_ = std::move(chosen);
    textName->text = shown.name();
    ShowFace(*imageFace, &shown);
    relation->SetRelation(shown);
}
