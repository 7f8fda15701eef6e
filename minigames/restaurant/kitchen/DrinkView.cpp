/*
 * Turns a held press on the drink machine into a start and a stop of its effects, and passes the
 * release on to its owner. Update decides in each frame between Click and the release side.
 * m_working remembers which side is showing, so repeated calls don't restart the animation or
 * sound.
 */
#include "minigames/restaurant/kitchen/DrinkView.h"

#include "minigames/restaurant/DesafioCocina.h"
#include "minigames/restaurant/kitchen/UIToppingView.h"
#include "platform/animation/Animator.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/sound/PlayerSoundManager.h"

using namespace platform;

COMPONENT_FROM(DrinkView, BaseView, OnOver)

void DrinkView::Init(const std::string& model3D, Node position, Callback clicked, Callback unclick,
                     Callback onOver) {
    InteractableView::Init(model3D, position, std::move(clicked), std::move(onOver));
    // Kept here and not passed to the base Init, because Update is what notices the release.
    UnClickedCallback = std::move(unclick);
}

void DrinkView::Init3D() {
    SceneObject& machine = World::Get().Instantiate(PathOfModel(), &PlaceOfModel());
    m_3DInstance = machine;
    m_FXParent = machine.Need("FX_Util");
    Show(m_FXParent, false);
    m_animator = machine.GetComponent<Animator>();
    m_sound = machine.GetComponent<PlayerSoundManager>();
}

void DrinkView::InitUI() {
    BaseView::InitUI();
    m_castedUIView = dynamic_cast<UIDrinkView*>(m_UIView.Get());
    UIDisable();
}

// The machine fills the glass only while the player keeps pressing on it.
void DrinkView::Update() {
    // Leaving PLAYING counts as letting go, so a held press can't go on filling during a pause.
    if (ClickedOnMe() && DesafioCocina::Instance->m_gameState == DesafioCocina::GameState::PLAYING)
        return Click();
    UnClickedAction();
    // Runs in every frame without a press, not just at the release, so the callback must bear
    // repeats. It is empty until Init has set it.
    if (UnClickedCallback) UnClickedCallback();
}

void DrinkView::ClickedAction() {
    // The exchange sets the flag and returns its old value, so only the first call of a press goes
    // on to the effects.
    if (std::exchange(m_working, true)) return;
    Show(m_FXParent, true);
    m_animator->SetFlag("Working", true);
    m_sound->playSound("working");
}
void DrinkView::UnClickedAction() {
    if (!std::exchange(m_working, false)) return;
    Show(m_FXParent, false);
    m_animator->SetFlag("Working", false);
    m_sound->stopSound("working");
}

void DrinkView::UIEnable() {
    Show(m_castedUIView->GetObject(), true);
}
void DrinkView::UIDisable() {
    Show(m_castedUIView->GetObject(), false);
}
void DrinkView::SetProgress(float ammount) {
    m_castedUIView->progressBar->value = ammount;
}
