/*
 * Shows the player's recipes as cards and filters them by cuisine. Awake names the tabs; FillData
 * then connects the tab keys, builds a card for each recipe and picks the first tab.
 * FilterCategory makes no cards but only switches them on and off, so InstantiateAll must run
 * before it.
 */
#include "ui/cooking/UIRecetario.h"

#include "data/tables/Cocina_receta.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/ScrollView.h"
#include "platform/ui/widgets/Tabs.h"
#include "services/interface/Tutorial.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/cooking/Cuisines.h"
#include "ui/cooking/UIRecetarioItem.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/widgets/TabKeys.h"

using namespace platform;

COMPONENT_FROM(UIRecetario, UIWindowScreen, recetaItem, recetaSelectedSetParent, places, filters,
               sinRecetasText, NecesarioCurso)

// The number just before the first cuisine. It stands for all recipes, which the first tab shows.
static constexpr int beforeFirst = int(CocinaLibraryDAO::Gastronomia::Carnivoros) - 1;

void UIRecetario::Awake() {
    Listen(filters->picked, [this](int tab) { FilterCategory(tab); });
    // Tab 0 gets the name for beforeFirst, tab 1 that of Carnivoros and so on, so the tabs must
    // stand in the order of the cuisine numbers.
    for (int tab = 0; const auto& object : filters->GetObject().GetChildren())
        object->NeedComponent<Tab>().text = CocinaLibraryDAO::getGastronomyName(beforeFirst + tab++);
}

void UIRecetario::FillData() {
    ListenToKey(InputEventManager::OnTabRight, [this] { StepTab(*filters, 1); });
    ListenToKey(InputEventManager::OnTabLeft, [this] { StepTab(*filters, -1); });
    InstantiateAll();
    filters->chosen = 0;
    FilterCategory(0);
}

void UIRecetario::InstantiateAll() {
    // Without this, a second FillData would add every recipe again.
    Clear(recetaSelectedSetParent->GetObject());
    for (DAO::Cocina_receta* receta : CocinaLibraryDAO::GetUserRecetas())
        AddBox<UIRecetarioItem>(recetaItem, recetaSelectedSetParent->GetObject()).Init(*receta);
}

void UIRecetario::FilterCategory(int tab) {
    recetaSelectedSetParent->ScrollTo(0);
    UIRecetarioItem* first = nullptr;
    std::size_t shown = 0;
    for (const auto& object : recetaSelectedSetParent->GetObject().GetChildren()) {
        UIRecetarioItem& card = object->NeedComponent<UIRecetarioItem>();
        // A card's Init raises its cuisine to Carnivoros or above, so none equals beforeFirst and
        // tab 0 needs a test of its own.
        const bool isShown = tab == 0 || card.gastronomia == beforeFirst + tab;
        object->SetActive(isShown);
        if (isShown && !first) first = &card;
        shown += isShown;
    }
    const auto course = Cuisines::CourseFor(beforeFirst + tab);
    const Engine& engine = *Engine::Get();
    // A cuisine without a course counts as taught. The two hints below need opposite values of
    // this, so they can't show together.
    const bool isTaught = !course || engine.courses->HasCourse(int(*course), engine.vidstar->GetID());
    Show(NecesarioCurso, !isTaught);
    Show(sinRecetasText, isTaught && !first);
    // The frames show only behind a list that has cards, but fewer than there are frames: with 8
    // frames, 3 cards show them, 0 or 8 hide them.
    Show(places, first && shown < places->GetChildren().size());
    if (first && GamepadGUIController::instance) GamepadGUIController::instance->SetFirstItem(first);
}

void UIRecetario::OnButtonClose() {
    if (Tutorial::IsRunning()) return Tutorial::RemindOfTask();
    Out({});
}
