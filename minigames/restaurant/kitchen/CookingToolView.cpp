/*
 * Shows what a cooking tool is doing through its food model, effects, animation, sounds and
 * progress bar. Init3D and InitUI fetch the parts, and the controller then calls NotCooking,
 * Cooking, OverCooking and Burned as its state changes. The view keeps no time of its own:
 * SetProgress receives the fraction left. Its one piece of state, burned_played_once, lets Burned
 * be called on every update.
 */
#include "minigames/restaurant/kitchen/CookingToolView.h"

#include "minigames/restaurant/kitchen/MainDishController.h"
#include "minigames/restaurant/kitchen/UICookingToolView.h"
#include "platform/animation/Animator.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/sound/PlayerSoundManager.h"

using namespace platform;

COMPONENT_FROM(CookingToolView, BaseView, OnOver)

void CookingToolView::Init(const std::string& model3D, Node position, Callback clicked, Callback onOver) {
    InteractableView::Init(model3D, position, std::move(clicked), std::move(onOver));
    // Puts the tool in its resting look. It uses the nodes and widget fetched by Init3D and
    // InitUI, so those must be set by now.
    NotCooking();
}

void CookingToolView::Init3D() {
    SceneObject& tool = World::Get().Instantiate(PathOfModel(), &PlaceOfModel());
    m_3DInstance = tool;
    m_FXParent = tool.Need("FX_Util");
    m_FXOverCooked = tool.Need("Food_overcooked");
    food = tool.Need("Food");
    m_animator = tool.GetComponent<Animator>();
    m_sound = tool.GetComponent<PlayerSoundManager>();
}

void CookingToolView::InitUI() {
    BaseView::InitUI();
    // The cast gives null for another kind of UI view, and the methods below use the result
    // without a test.
    m_castedUIVIew = dynamic_cast<UICookingToolView*>(m_UIView.Get());
}

void CookingToolView::TakeOut() {
    for (const auto& piece : food->GetChildren()) {
        // Made inactive first, so that the old food is out of sight even if its removal takes
        // effect later.
        piece->SetActive(false);
        piece->Destroy();
    }
}

// The spawner is a pointer to a member, so one method serves the raw, cooked and burned looks.
// Emptying first keeps two models from lying in the tool together.
void CookingToolView::PutIn(Node (MainDishController::*spawn)(Node), MainDishController& dish) {
    TakeOut();
    (dish.*spawn)(food);
}

void CookingToolView::NotCooking() {
    TakeOut();
    Show(m_castedUIVIew->GetObject(), false);
    Show(m_FXParent, false);
    Show(m_FXOverCooked, false);
    m_animator->SetFlag("Working", false);
    m_sound->stopSound("working");
    burned_played_once = false;
}

void CookingToolView::Cooking() {
    burned_played_once = false;
    Show(m_castedUIVIew->GetObject(), true);
    Show(m_FXParent, true);
    Show(m_FXOverCooked, false);
    m_animator->SetFlag("Working", true);
    m_sound->playSound("working");
    m_castedUIVIew->Cooking();
}

void CookingToolView::SetProgress(float ammount, bool isOverCooking) {
    ProgressBar& bar = *m_castedUIVIew->progressBar;
    // The bar fills while cooking and drains while overcooking. With 0.25 of the time left it
    // stands at 0.75 in the first case and at 0.25 in the second.
    bar.value = isOverCooking ? ammount : 1 - ammount;
    if (isOverCooking) bar.fill = BaseUIView::ToneOfTimeLeft(ammount);
}

// Leaves the effects, animation and "working" sound from Cooking switched on; they end in Burned
// or NotCooking.
void CookingToolView::OverCooking() {
    m_castedUIVIew->OverCooking();
    m_sound->playSound("warning");
}

void CookingToolView::Burned() {
    // The controller calls this on each update in BURNED; without the flag the sound would start
    // anew every time. Cooking and NotCooking clear it for the next dish.
    if (std::exchange(burned_played_once, true)) return;
    Show(m_castedUIVIew->GetObject(), false);
    Show(m_FXParent, false);
    Show(m_FXOverCooked, true);
    m_animator->SetFlag("Working", false);
    m_sound->stopSound("working");
    m_sound->playSound("burned");
}
