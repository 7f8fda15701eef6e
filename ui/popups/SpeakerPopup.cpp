#include "ui/popups/SpeakerPopup.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "simulation/video/studio/RealtimeCharacterGenerator.h"
#include "ui/framework/UIController.h"

using namespace platform;

COMPONENT_FROM(SpeakerPopup, UIGenericPopup, textTitle, textDes, imagePerson, buttonClose)

void SpeakerPopup::Awake() {
    Listen(buttonClose->clicked, [this] { OnButtonClose(); });
}

void SpeakerPopup::Speak(VidstarController* speaker, std::string title, std::string text,
                         delegate_Result result) {
    Show(textTitle, !title.empty());
    textTitle->text = std::move(title);
    textDes->text = std::move(text);
    imagePerson->texture = std::shared_ptr<Texture>();
    Show(imagePerson, speaker);  // keeps the place free until the picture is ready
    In({}, std::move(result));
    if (!speaker) return;
    UIController::instance->GetPersonRender(speaker,
                                            [self = Ref(this)](std::shared_ptr<Texture> texture, int id) {
                                                // The popup was closed while the picture was made.
                                                if (!self || !self->isVisible)
                                                    return UIController::instance->ReleasePersonRender(id);
                                                self->renderTextureId = id;
                                                self->imagePerson->texture = std::move(texture);
                                                self->imagePerson->part = RealtimeCharacterGenerator::bust;
                                            });
}

void SpeakerPopup::OnButtonClose() {
    if (HasINAnimationEnded) Out({});
}

void SpeakerPopup::OnClosed() {
    if (UIController::instance)
        UIController::instance->ReleasePersonRender(std::exchange(renderTextureId, 0));
    if (const delegate_Result result = std::exchange(callbackResult, {}))
        result(true);  // there is no question, so the answer is yes
}
