/*
 * Connects the widgets of the recipe screen with the RecipeBoard that decides what may lie where.
 * Awake makes the shelves and binds each click, drop and release to a place or shelf index. A move
 * by the player changes board_ first and then calls Refresh, which shows places, shelves, weight
 * and lines anew from it. Open and Lay change board_ alone, so something that refreshes, such as
 * SetGastronomia, must follow them.
 */
#include "ui/cooking/UIRecipeBoard.h"

#include "data/tables/Cocina_ingrediente_data.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Draggable.h"
#include "platform/ui/widgets/Image.h"
#include "services/sound/SoundManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/vidstar/TalentTree.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "ui/cooking/UIBonds.h"
#include "ui/cooking/UIPantryShelves.h"
#include "ui/cooking/UISelectedIngredientItem.h"
#include "ui/cooking/UIStoreOfFoodItem.h"
#include "ui/cooking/UIWeight.h"
#include "ui/input/GamepadGUIController.h"

using namespace platform;

COMPONENT(UIRecipeBoard, ingredientSetParent, ingredientSelectedList, pesos, lineas, gastronomyColorImage,
          gastronomyIconimage, readyButton)

int UIRecipeBoard::Talent() {
    using enum TalentTree::TalentType;
    // Counts from 1, so a star without progress in either talent still gets 1, and progress of 1
    // in both gives 3.
    const TalentTree& talents = *Engine::Get()->talentController->talentTree;
    return 1 + talents.getProgress(IngredienteMas) + talents.getProgress(IngredienteMas2);
}

template <class Box>
static int PlaceOf(const std::vector<Ref<Box>>& boxes, const Draggable& item) {
    // Looks for the box above the dragged item in the given list. The result -1 says that the item
    // belongs elsewhere, which is how Drop tells a place on the board from a shelf.
    const auto found = std::ranges::find(boxes, item.GetObject().FindComponentAbove<Box>());
    return found == boxes.end() ? -1 : int(found - boxes.begin());
}

void UIRecipeBoard::Awake() {
    for (int place = 0; place < RecipeBoard::places; ++place) {
        UISelectedIngredientItem& box = *ingredientSelectedList.at(std::size_t(place));
        Listen(box.clicked, [this, place] { TakeBack(place); });
        Listen(box.slotEndDragHandler->dropped, [this, place](Draggable& item) { Drop(item, place); });
        // A drag that ends where nothing takes the item removes the ingredient from the board.
        Listen(box.dragHandler->released, [this, place](bool isTaken) {
            if (!isTaken) TakeBack(place);
        });
        box.slotEndDragHandler->accepts = [this, place](Draggable&) { return board_.IsOpen(place); };
    }
    for (const auto& box : ingredientSelectedList) ListenToPick(*box->dragHandler);
    // The shelves must exist before anything can listen to them, so they are shown here, ahead of
    // Open. Listeners are bound only once, so later calls must not need more shelves than this
    // one.
    ingredientSetParent->Show(UIPantryShelves::WhatIsThere());
    const auto& shelves = ingredientSetParent->GetShelves();
    for (std::size_t i = 0; i < shelves.size(); ++i) {
        Listen(shelves[i]->clicked, [this, i] { AddByPress(int(i)); });
        ListenToPick(*shelves[i]->dragHandler);
    }
}
void UIRecipeBoard::ListenToPick(Draggable& item) {
    Listen(item.picked, [] { SoundManager::playSound("ingredient_pick"); });
}

void UIRecipeBoard::Open() {
    board_ = RecipeBoard(UIPantryShelves::WhatIsThere(), Talent());
}
void UIRecipeBoard::Lay(const std::vector<std::int64_t>& ingredients) {
    // For each place the shelves are tried in turn until one holds the wanted ingredient and Put
    // accepts it; a refusal lets the search go on. An id that no shelf holds leaves its place
    // empty.
    for (int place = 0; place < int(ingredients.size()); ++place)
        for (int shelf = 0; shelf < int(board_.Shelves().size()); ++shelf)
            if (const auto* there = board_.On(shelf);
                there && there->Id == ingredients[std::size_t(place)] && board_.Put(shelf, place))
                break;
}
std::vector<std::int64_t> UIRecipeBoard::Laid() const {
    std::vector<std::int64_t> ingredients;
    // Gaps are written too, so that the index in the list stays the number of the place, as Lay
    // expects.
    for (int place = 0; place < RecipeBoard::places; ++place) {
        const auto* here = board_.At(place);
        ingredients.push_back(here ? std::int64_t(here->Id) : -1);
    }
    return ingredients;
}
void UIRecipeBoard::SetGastronomia(std::int64_t gastronomia) {
    // Must be set before Refresh, because DrawLines rates the ingredients against it.
    gastronomia_select = gastronomia;
    gastronomyColorImage->fill = Mix(Style::white, CocinaLibraryDAO::GetColorGastronomia(gastronomia), .3f);
    gastronomyIconimage->picture = CocinaLibraryDAO::GetGastronomiaPicture(gastronomia);
    Refresh();
}
void UIRecipeBoard::ResetIngredientsStep() {
    Open();
    Refresh();
    FocusFirst();
}
void UIRecipeBoard::FocusFirst() {
    // front() needs at least one shelf, so Awake must have run.
    if (GamepadGUIController::instance)
        GamepadGUIController::instance->SetFirstItem(ingredientSetParent->GetShelves().front().Get());
}

// ---- Moving ingredients.

void UIRecipeBoard::AddByPress(int shelf) {
    const std::optional<int> place = board_.FirstFree();
    // Put may refuse even when a place is free; then nothing has changed and nothing is redrawn.
    if (!place || !board_.Put(shelf, *place)) return;
    Refresh();
    if (!board_.FirstFree() && GamepadGUIController::instance)
        GamepadGUIController::instance->SetFirstItem(readyButton.Get());
}

void UIRecipeBoard::TakeBack(int place) {
    board_.TakeBack(place);
    Refresh();
}

void UIRecipeBoard::Drop(Draggable& item, int place) {
    // An ingredient already on the board changes places, while one from a shelf is newly put
    // there. Refresh follows either way, so the widgets match board_ even after a refusal.
    if (const int from = PlaceOf(ingredientSelectedList, item); from >= 0)
        board_.Move(from, place);
    else if (const int shelf = PlaceOf(ingredientSetParent->GetShelves(), item); shelf >= 0)
        board_.Put(shelf, place);
    SoundManager::playSound("ingredient_drop");
    Refresh();
}

// ---- Showing the ingredients.

void UIRecipeBoard::Refresh() {
    for (int place = 0; place < RecipeBoard::places; ++place)
        ingredientSelectedList[std::size_t(place)]->Init(board_.At(place), board_.IsOpen(place));
    // Runs Init on each shelf, which resets its press, drag and weight state. CheckPesos must
    // therefore come afterwards.
    ingredientSetParent->Show(board_.Shelves());
    CheckPesos();
    DrawLines();
}

void UIRecipeBoard::CheckPesos() {
    const auto& shelves = ingredientSetParent->GetShelves();
    for (int i = 0; i < int(shelves.size()); ++i) {
        // A press needs a free place to go to. A drag names its own place, so it stays possible on
        // a full board.
        shelves[std::size_t(i)]->setActive(board_.MayTake(i) && board_.FirstFree(), board_.MayTake(i));
        shelves[std::size_t(i)]->ShowTooWeight(board_.IsTooHeavy(i));
    }
    pesos->most = board_.Room();
    pesos->count = board_.Weight();
}

void UIRecipeBoard::DrawLines() {
    UIBonds::Bonds cuisine, neighbours;
    for (int place = 0; place < RecipeBoard::places; ++place) {
        const auto* here = board_.At(place);
        // The places form a ring: after the last one, the remainder leads back to place 0. Each
        // line belongs to the place where it starts.
        const auto* next = board_.At((place + 1) % RecipeBoard::places);
        if (!here) continue;
        // Entries for empty places, and for neighbours that are missing, keep their default value.
        cuisine[std::size_t(place)] =
            CocinaLibraryDAO::GetGastronomiaIngredientAdecuation(here->Id, gastronomia_select).adecuation;
        if (next)
            neighbours[std::size_t(place)] =
                CocinaLibraryDAO::GetIngredientsAdecuation(here->Id, next->Id).adecuation;
    }
    lineas->Show(cuisine, neighbours);
}
