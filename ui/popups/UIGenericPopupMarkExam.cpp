/*
 * Reveals an exam mark from under an envelope. Show chooses the words and colour, opens the popup
 * and plans ShowMark, which moves the envelope away after a second. The narrative hears of the
 * result as soon as the popup opens, but the callback only when it closes.
 */
#include "ui/popups/UIGenericPopupMarkExam.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "services/interface/Tutorial.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "ui/framework/Hud.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"

using namespace platform;

COMPONENT_FROM(UIGenericPopupMarkExam, UIGenericPopup, labelMarktext, labelMarkNum, envelope, failColor,
               okColor, goodColor, excellentColor, buttonClose)

void UIGenericPopupMarkExam::Awake() {
    Listen(buttonClose->clicked, [this] { ButtonClose(); });
}

void UIGenericPopupMarkExam::Show(const Data& data) {
    constexpr float staysShut = 1;                     // seconds
    ignoresInputFor = staysShut + Style::screenComes;  // the mark can be seen before the popup closes
    mark = data.mark;
    // The limits belong to the better class: 4 fails, 5 and 6 are ok, 7 and 8 good, and 9 or more
    // excellent.
    const auto [word, colour] = mark < 5   ? std::pair("_mark_fail", failColor)
                                : mark < 7 ? std::pair("_mark_ok", okColor)
                                : mark < 9 ? std::pair("_mark_good", goodColor)
                                           : std::pair("_mark_excellent", excellentColor);
    labelMarkNum->text = LocaleManager::getLiteral(Join("nota_examen_", mark));
    labelMarktext->text = LocaleManager::getLiteral(word);
    labelMarkNum->tone = labelMarktext->tone = colour;
    In({}, data.callbackResult);
    CallLater(staysShut, [this] { ShowMark(); });
    TellNarrative();
}

// ShowMark leaves the envelope moved and transparent, so each opening must put it back, or the
// next mark would be visible from the start.
void UIGenericPopupMarkExam::In(delegate_InFinished callback, delegate_Result result) {
    UIGenericPopup::In(std::move(callback), std::move(result));
    envelope->GetObject().SetActive(true);
    envelope->alpha = 1;
    envelope->offset = vec2(0);
    ListenWhileEnabled(InputEventManager::OnOK, [this] { ButtonClose(); });
}

// Takes away the envelope, which covers the mark.
void UIGenericPopupMarkExam::ShowMark() {
    envelope->MoveTo(vec2(0, 90), Style::screenComes);
    envelope->FadeTo(0, Style::screenComes);
}

void UIGenericPopupMarkExam::ButtonClose() {
    // A press that comes too early, while something else has the say or during a tutorial is
    // dropped, not kept for later: the player must press again.
    if (!HasINAnimationEnded || !GamepadGUIController::HasTheSay(GetObject()) || Tutorial::IsRunning())
        return;
    const delegate_Result result = callbackResult;
    Out({});
    if (result) result(true);  // only now, because whoever leaves the game before may not have seen the mark
}

// Uses the same limit as the fail text in Show, so the two must change together. Without an engine
// or a narrative nobody is told.
void UIGenericPopupMarkExam::TellNarrative() {
    const Ref<Engine> engine = Engine::Get();
    if (engine && engine->narrativa) engine->narrativa->OnExamDoneEvent(mark >= 5, mark);
}
