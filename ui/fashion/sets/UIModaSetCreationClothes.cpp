/*
 * Shows the garments the player can choose for an outfit, one place at a time, with a separate
 * panel for make-up. Picking a tab leads to PopulateList, which rebuilds the boxes; pointing at a
 * box previews its garment, and clicking it changes the selection. The selection itself belongs to
 * the UIModaSetCreation screen, so after a change ShowSet reads it back and updates boxes, tabs,
 * wearing information and the next button. Init must run before the other methods, because they
 * rely on the screen it stores.
 */
#include "ui/fashion/sets/UIModaSetCreationClothes.h"

#include "characters/avatar/AvatarData.h"
#include "data/DAOExcel.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Game_balance_narrativa.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Vidstar.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/scene/World.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ScrollView.h"
#include "services/interface/Tutorial.h"
#include "services/texts/Clock.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/creation/UICCEditorBox.h"
#include "ui/fashion/closet/PlaceTabs.h"
#include "ui/fashion/sets/OutfitAdvice.h"
#include "ui/fashion/sets/UIModaSetCreation.h"
#include "ui/fashion/sets/UIModaSetCreationMakeup.h"
#include "ui/fashion/sets/UIModaSetCreationWearingInfo.h"
#include "ui/widgets/AllowUnless.h"

using namespace platform;
using enum ClothType;

COMPONENT(UIModaSetCreationClothes, places, clothListPanel, makeupPanel, wearingInfoPanel, nextButton,
          nextText)

namespace {

constexpr ClothType makeup = head;  // stands for make-up among the tabs of clothes

int Sex() {
    return int(Engine::Get()->vidstar->data->Sex);
}
const auto& FirstOutfit() {
    return *DAO::DAOExcel::Game_balance_narrativa;
}

// Returns whether this garment is one of those that the main tutorial offers for the first outfit.
bool IsLaidOut(const DAO::Cloth_item& cloth) {
    const auto& values = FirstOutfit();
    const std::int64_t pieces[] = {
        values.Casa1_IdConjuntoTutorial_1->Value,       values.Casa1_IdConjuntoTutorial_2->Value,
        values.Casa1_IdConjuntoTutorial_3->Value,       values.Casa1_IdConjuntoTutorial_1_woman->Value,
        values.Casa1_IdConjuntoTutorial_2_woman->Value, values.Casa1_IdConjuntoTutorial_3_woman->Value};
    return std::ranges::count(pieces, std::int64_t(cloth.Id)) > 0;
}

// The main tutorial asks only for the first outfit, so it offers nothing else.
bool IsOffered(const DAO::Cloth_item* cloth) {
    return !Tutorial::IsMainRunning() || IsLaidOut(*cloth);
}

// Returns whether the star has this haircut or beard now.
bool IsOwnHaircut(const DAO::Cloth_item& cloth) {
    const auto place = ClothType(cloth.Type);
    return (place == hair || place == beard) &&
           Engine::Get()->vidstar->avatar->GetPiece(place)->Id_cloth == std::int64_t(cloth.Id);
}

// Gives the reason why a tab can't be used, or an empty text if it can. The workshop is checked
// before the garments, so a missing hairdresser's chair is reported even if the player also has no
// haircut.
std::string WhyLocked(ClothType place) {
    using Workshop = ModaShopDAO::WorkshopType;
    if (place == makeup)
        return ModaShopDAO::GetWorkshopOwned(Workshop::makeup)
                   ? ""
                   : LocaleManager::getLiteral("outfit_needs_mirror");
    if ((place == hair || place == beard) && !ModaShopDAO::GetPhysicalWorkshopOwned(Workshop::hairdress))
        return LocaleManager::getLiteral("outfit_needs_hairdresser");
    ClothDAO::Clothes owned = ClothDAO::GetClothPurchased(place, Sex());
    // Basic garments don't open a tab; there must be something real to put on.
    std::erase_if(owned, [](auto* cloth) { return ClothDAO::IsBasicCloth(*cloth); });
    if (std::ranges::any_of(owned, IsOffered)) return "";
    // Garments that are owned but not offered can occur only in the main tutorial, so they get its
    // own message. Otherwise the text tells that nothing is owned for this place.
    return LocaleManager::getLiteral(!owned.empty()                    ? "refused_lesson_title"
                                     : place == hair || place == beard ? "outfit_no_haircut"
                                                                       : "_closet_none_yet");
}

std::string TellWhenReady() {
    // Turns the creation time from seconds into game days: 600 seconds with days of 1200 seconds
    // are 0.5, which is added to the current day.
    const float days = float(DAO::DAOExcel::Game_balance->moda_player_time_creation->Value) /
                       Engine::seconds_per_day_default();
    return LocaleManager::getLiteral("outfit_ready", "when",
                                     Clock::WeekdayAndTime(Engine::Get()->current_day + days));
}

}  // namespace

void UIModaSetCreationClothes::Awake() {
    Listen(places->picked, [this](ClothType place) { PopulateList(place); });
    Listen(nextButton->clicked, [this] { NextStep(); });
}

void UIModaSetCreationClothes::Init(UIModaSetCreation& screen) {
    screen_ = &screen;
    // Comes before the tabs and the list, which both ask for the purchased clothes.
    ClothDAO::addEmptyIfNeed(Sex());
    std::vector<ClothType> all{hair,  beard, jacket,  dress,    torso, legs,
                               shoes, hat,   glasses, piercing, neck,  makeup};
    // The beard tab exists only for sex 0.
    if (Sex() != 0) std::erase(all, beard);
    places->Fill(std::move(all), Sex(), WhyLocked);
    wearingInfoPanel->Init();
    // PopulateList returns before its own ShowSet when the make-up tab is chosen, so the button
    // and the ticks are brought up to date here first.
    ShowSet();
    PopulateList(places->GetChosen());
}

void UIModaSetCreationClothes::OnLeftTab() {
    places->Step(-1);
}
void UIModaSetCreationClothes::OnRightTab() {
    places->Step(1);
}

// ---- The list of clothes

void UIModaSetCreationClothes::PopulateList(ClothType type) {
    // The list is emptied first, so that a later ShowSet can't reach a box that is being
    // destroyed.
    for (const Box& old : std::exchange(_boxes, {})) {
        old.box->GetObject().SetActive(false);
        old.box->GetObject().Destroy();
    }
    // The pointer may have been over one of the old boxes, and its preview must not stay on the
    // model.
    ClearPreviewMakeup();
    screen_->LookAt(type);
    clothListPanel->GetObject().SetActive(type != makeup);
    makeupPanel->GetObject().SetActive(type == makeup);
    // Make-up has a panel of its own, and no boxes of clothes are built for it.
    if (type == makeup) return makeupPanel->Init(*this, screen_->GetMakeup());

    clothListPanel->ScrollTo(0);
    ClothDAO::Clothes owned = ClothDAO::GetClothPurchased(type, Sex());
    // Moves the basic garment to the front and keeps the order of the rest: shirt, basic, coat
    // becomes basic, shirt, coat.
    std::ranges::stable_partition(owned, [](auto* cloth) { return ClothDAO::IsBasicCloth(*cloth); });
    for (const DAO::Cloth_item* cloth : owned) ShowNewBox(*cloth);
    // Must follow the creation of the boxes, because it marks the selected ones and the loop below
    // moves the focus by that mark.
    ShowSet();
    EndPreview();
    for (const Box& one : _boxes)
        if (one.box->IsSelected()) Focus::Set(one.box->button.Get());
}

void UIModaSetCreationClothes::ShowNewBox(const DAO::Cloth_item& cloth) {
    // During the main tutorial, other garments are hidden, except for the basic one, which is
    // needed to take something off, and those already in the outfit.
    if (!IsOffered(&cloth) && !ClothDAO::IsBasicCloth(cloth) && !screen_->DoesModaSetContainsCloth(cloth))
        return;
    auto& box = World::Get()
                    .Instantiate("New_GUI/Moda/UIModaSetCreation/ClothBox", &clothListPanel->GetObject())
                    .NeedComponent<UICCEditorBox>();
    box.GetObject().name = LocaleManager::getLiteral(cloth.Title);
    AllowUnless(*box.button,
                RefuseIf(!screen_->CanAddClothOfType(ClothType(cloth.Type)), "refused_full_outfit",
                         Join(ModaShopDAO::GetMaxClothCreateModaSet())),
                cloth.Title);
    // The callbacks keep a reference to the garment, so its record must live as long as the box.
    box.Fill(&cloth, [this, &cloth] { SelectCloth(cloth); });
    box.ShowPicture(cloth, ClothDAO::GetColor1_Owned(cloth), ClothDAO::GetColor2_Owned(cloth));
    box.FillClothImages(cloth);
    box.SetPointerEnter([this, &cloth] { wearingInfoPanel->PreviewModaSet(screen_->PreviewCloth(cloth)); });
    box.SetPointerExit([this] { EndPreview(); });
    _boxes.push_back({&box, &cloth});
}

// Resets both the model and the wearing information; resetting one alone would leave them showing
// different outfits.
void UIModaSetCreationClothes::EndPreview() {
    screen_->ClearPreview();
    wearingInfoPanel->ClearPreview();
}

// ---- Choosing clothes

void UIModaSetCreationClothes::SelectCloth(const DAO::Cloth_item& cloth) {
    screen_->SelectNewCloth(cloth);
    ShowSet();
}

// Brings everything that depends on the selection up to date from one design, so that the parts
// can't disagree. Call it after each change of clothes or make-up.
void UIModaSetCreationClothes::ShowSet() {
    const auto set = screen_->GetModaSet();
    wearingInfoPanel->SetNewModaSet(set);
    for (const auto& [box, cloth] : _boxes) box->SetSelected(screen_->DoesModaSetContainsCloth(*cloth));
    const auto garments = ModaLibraryDAO::GetUsedClothsFromSet(set.get());
    for (const ClothType place :
         {jacket, dress, torso, legs, shoes, hat, glasses, piercing, neck, hair, beard})
        places->Tick(place, std::ranges::any_of(garments, [place](const DAO::Cloth_item* one) {
                         // The haircut or beard that the star already has is part of the outfit,
                         // but it gets no tick because it changes nothing.
                         return one->Type == int(place) && !IsOwnHaircut(*one);
                     }));
    places->Tick(makeup, set->Id_makeup != 0);

    // The tutorial sets its own minimum; otherwise one garment is enough.
    const int fewest =
        Tutorial::IsMainRunning() ? int(FirstOutfit().Casa1_TutorialConjunto_num_prendas->Value) : 1;
    AllowUnless(*nextButton, RefuseIf(ModaLibraryDAO::GetNumClothsFromSet(set.get()) < fewest,
                                      "refused_few_garments", Join(fewest)));
    // Reads the state that AllowUnless has just set, so it must come after it.
    Show(nextText, nextButton->interactable);
    const std::string warning = ManyStylesAdvice(*set);
    // A warning goes on a line above the time when the outfit is ready, and its tone then colours
    // the whole text.
    nextText->text = warning + (warning.empty() ? "" : "\n") + TellWhenReady();
    nextText->tone = warning.empty() ? Style::dim : Style::warn;
}

void UIModaSetCreationClothes::NextStep() {
    // This is also reached by a key, which doesn't pass through the button, so the button's state
    // has to be checked here.
    if (nextButton->interactable) screen_->OpenCreationResult();
}

// ---- Make-up

void UIModaSetCreationClothes::SelectMakeup(const DAO::Moda_makeup_data& chosen) {
    // The screen must take the make-up first, since ShowSet reads the design back from it.
    screen_->SelectMakeup(chosen);
    ShowSet();
}
void UIModaSetCreationClothes::PreviewMakeup(const DAO::Moda_makeup_data& tried) {
    // The screen puts the make-up on the model and returns the design that the information panel
    // then shows.
    wearingInfoPanel->PreviewModaSet(screen_->PreviewMakeup(tried));
}
void UIModaSetCreationClothes::ClearPreviewMakeup() {
    screen_->ClearPreview();
    wearingInfoPanel->ClearPreview();
}
