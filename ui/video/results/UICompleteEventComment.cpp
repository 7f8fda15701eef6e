#include "ui/video/results/UICompleteEventComment.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/Control.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Portrait.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/UIController.h"
#include "ui/widgets/Faces.h"

COMPONENT(UICompleteEventComment, comment, user, photo, button)

void UICompleteEventComment::Awake() {
    Listen(button->clicked, [this] { ButtonClick(); });
}

void UICompleteEventComment::Fill(const EventController::MessageData& heard) {
    vidstar = VidstarDAO::GetVidstarController(heard.vidstar_id);
    comment->text = heard.text;
    user->text = vidstar ? vidstar->name() : "";
    ShowFace(*photo, vidstar.Get());
}

void UICompleteEventComment::ButtonClick() {
    if (vidstar) UIController::instance->ShowProfile(vidstar.Get(), false, EPopup::EventComplete, true);
}
