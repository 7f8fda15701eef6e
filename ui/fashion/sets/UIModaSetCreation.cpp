/*
 * Lets the player put together an outfit on a model of the star and sends the star off to make it.
 * FillData prepares the model and the starting selection, then hands over to the clothes panel,
 * which calls back for selections and previews. The selection lives in selectedCloths and
 * selectedMakeup; With works out which garments go together, and Wear puts a list of them on the
 * model. Previews change only the model, so wearing the selection again undoes them.
 * OpenCreationResult ends the work, either with a new design or by offering one that is already
 * known.
 */
#include "ui/fashion/sets/UIModaSetCreation.h"

#include "characters/avatar/AvatarData.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Moda_makeup_data.h"
#include "data/tables/Moda_set.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Image.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/messages/Messages.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaSetCreatorDAO.h"
#include "simulation/shops/fashion/ModaSetOwnedDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/fashion/sets/UIModaSetCreationClothes.h"
#include "ui/input/InputEventManager.h"
#include "world/objects/HouseRules.h"

using namespace platform;

COMPONENT_FROM(UIModaSetCreation, UIWindowScreen, playerImageCopy, clothesPanel)

namespace {

// Haircuts and beards take no room in the outfit: a haircut, a jacket and shoes count as 2.
bool IsCounted(const DAO::Cloth_item* cloth) {
    return cloth->Type != int(ClothType::hair) && cloth->Type != int(ClothType::beard);
}
auto IsFor(ClothType type) {
    return [type](const DAO::Cloth_item* cloth) { return cloth->Type == int(type); };
}

}  // namespace

// ---- Opening and closing

void UIModaSetCreation::In(delegate_InFinished callback) {
    Engine::Get()->SelectVidstarAt(0);
    UIWindowScreen::In(std::move(callback));
    // While the game is loading, the screen opens without its keys and leaves the HUD as it is.
    if (Game::instance->loading) return;
    ListenToKey(InputEventManager::OnTabLeft, [this] { clothesPanel->OnLeftTab(); });
    ListenToKey(InputEventManager::OnTabRight, [this] { clothesPanel->OnRightTab(); });
    ListenToKey(InputEventManager::OnAlt1, [this] { clothesPanel->NextStep(); });
    Ui::ShowHud(false);
}

// The model has to be shown before InitCloth, which reads the haircut from its avatar. BeginWork
// runs before TakeUpInterrupted, so at that moment Work() describes only the starting outfit,
// without anything taken over from an interrupted one. The panel comes last because it reads the
// finished selection.
void UIModaSetCreation::FillData() {
    model_.Show(*playerImageCopy, LivePlayer::InMirror());
    model_.GetAvatar().Undress();
    InitCloth();
    BeginWork();
    TakeUpInterrupted();
    Wear(selectedCloths);
    clothesPanel->Init(*this);
}

// If the player owns a hairdresser's chair, the star's haircut and beard belong to the
// outfit from the beginning.
void UIModaSetCreation::InitCloth() {
    MaxCreationCloths = ModaShopDAO::GetMaxClothCreateModaSet();
    selectedCloths.clear();
    selectedMakeup = nullptr;
    // Without the workshop this stays false, and Wear then leaves hair and beard on the model
    // alone.
    cutsHair_ = ModaShopDAO::GetWorkshopLevel(ModaShopDAO::WorkshopType::hairdress) >= 1;
    if (!cutsHair_) return;
    // Basic pieces are left out because an empty place already stands for them.
    for (const ClothType type : {ClothType::hair, ClothType::beard})
        if (const auto cloth = ClothDAO::GetCloth(model_.GetAvatar().GetPiece(type)->Id_cloth);
            cloth && !ClothDAO::IsBasicCloth(*cloth))
            selectedCloths.push_back(cloth);
}

// If the player has begun an outfit but not finished it, the new one starts with its make-up, and with
// those of its clothes that the player still owns.
void UIModaSetCreation::TakeUpInterrupted() {
    VidstarController& me = *Engine::Get()->vidstar;
    if (const auto left = me.createModaSetInfo) {
        // This replaces what InitCloth selected, the haircut included, instead of adding to it.
        selectedCloths = ModaLibraryDAO::GetUsedClothsFromSet(left);
        std::erase_if(selectedCloths, [](const auto* cloth) { return !ClothDAO::GetOwned(cloth->Id); });
        selectedMakeup = ModaLibraryDAO::GetModaMakeupForId(left->Id_makeup);
    }
    // The old design is dropped only after its clothes and make-up have been read, and also when
    // there was nothing to take up.
    ModaSetCreatorDAO::DropModaSet(me);
}

void UIModaSetCreation::OnButtonClose() {
    if (Tutorial::IsMainRunning()) return Tutorial::RemindOfTask();
    // The screen may be gone by the time this runs, so it is held by a Ref and checked. The
    // player's current action is cancelled in either case.
    LeaveWork([self = Ref(this)] {
        PlayerStateManager& player = HouseRules::GetPlayer();
        if (player.currentOrderQueue) player.CancelCurrentAction();
        if (self) self->Out({});
    });
}

// Sums up the selection as text: make-up 7 with clothes 12 and 30 gives "7 12 30", and an empty
// selection gives "0". The order of the clothes counts, so the same garments chosen in another
// order give another text.
std::string UIModaSetCreation::Work() const {
    std::string outfit = Join(selectedMakeup ? std::int64_t(selectedMakeup->Id) : 0);
    for (const DAO::Cloth_item* cloth : selectedCloths) outfit += Join(' ', cloth->Id);
    return outfit;
}

void UIModaSetCreation::Out(delegate_OutFinished callback) {
    // Read before the base class closes the screen, so that the HUD and the selected Vidstar are
    // restored only if the screen was really open. The base gets an empty callback, and the
    // caller's own runs last, after that restoring.
    const bool wasShown = IsShown();
    model_.Release();
    UIWindowScreen::Out({});
    if (wasShown) {
        Ui::ShowHud(true);
        Engine::Get()->SelectVidstar(Engine::Get()->vidstar->GetID());
        Ui::ClosePopupForced();
    }
    if (callback) callback();
}

// ---- The outfit

UIModaSetCreation::Design UIModaSetCreation::GetModaSet(const Clothes& cloths,
                                                        const DAO::Moda_makeup_data* makeup) const {
    return std::make_shared<DAO::Moda_set>(
        ModaSetCreatorDAO::Describe(Engine::Get()->vidstar->GetID(), cloths, makeup));
}
UIModaSetCreation::Design UIModaSetCreation::GetModaSet() const {
    return GetModaSet(selectedCloths, selectedMakeup);
}

int UIModaSetCreation::SelectedClothsCount() const {
    return int(std::ranges::count_if(selectedCloths, IsCounted));
}
// In a full outfit a garment may still replace one of its own type. With a limit of 3 and a
// jacket, trousers and shoes chosen, another jacket is allowed but a hat is not.
bool UIModaSetCreation::CanAddClothOfType(ClothType type) const {
    const int count = SelectedClothsCount();
    return count < MaxCreationCloths ||
           (count == MaxCreationCloths && std::ranges::any_of(selectedCloths, IsFor(type)));
}
void UIModaSetCreation::LookAt(ClothType place) {
    using enum ClothType;
    const bool isOfBody =
        place == jacket || place == dress || place == torso || place == legs || place == shoes;
    playerImageCopy->part = isOfBody ? LivePlayer::InMirror() : LivePlayer::InMirror(0, .7f);
}
// A basic garment stands for an empty place, so it counts as contained when nothing of its type is
// selected. Others are compared by address, so callers must pass the same record that was
// selected, not a copy.
bool UIModaSetCreation::DoesModaSetContainsCloth(const DAO::Cloth_item& cloth) const {
    if (ClothDAO::IsBasicCloth(cloth))
        return std::ranges::none_of(selectedCloths, IsFor(ClothType(cloth.Type)));
    return std::ranges::count(selectedCloths, &cloth) > 0;
}

UIModaSetCreation::Clothes UIModaSetCreation::With(const DAO::Cloth_item& cloth) const {
    using enum ClothType;
    const auto type = ClothType(cloth.Type);
    Clothes outfit = selectedCloths;
    std::erase_if(outfit, IsFor(type));
    // Returning here means that "nothing" for the torso clears only the torso and leaves a dress
    // on.
    if (ClothDAO::IsBasicCloth(cloth) || cloth.Path_prefab.empty()) return outfit;
    // A dress excludes torso and legs in both directions. Choosing a dress over a shirt and
    // trousers leaves only the dress; choosing trousers after that removes the dress and does not
    // bring the shirt back.
    if (type == torso || type == legs) std::erase_if(outfit, IsFor(dress));
    if (type == dress)
        for (const ClothType under : {torso, legs}) std::erase_if(outfit, IsFor(under));
    outfit.push_back(&cloth);
    return outfit;
}
void UIModaSetCreation::SelectNewCloth(const DAO::Cloth_item& cloth) {
    // Basic garments skip the limit because they only take something off.
    if (!ClothDAO::IsBasicCloth(cloth) && !CanAddClothOfType(ClothType(cloth.Type))) return;
    selectedCloths = With(cloth);
    Wear(selectedCloths);
}
void UIModaSetCreation::SelectMakeup(const DAO::Moda_makeup_data& makeup) {
    selectedMakeup = &makeup;
    Wear(selectedCloths);
}

// Goes through the places in a fixed order instead of through the outfit, so that a place without
// a garment gets the basic one for the model's sex and nothing from an earlier preview stays on.
// It also puts the selected make-up back, which is why ClearPreview needs no more than this call.
void UIModaSetCreation::Wear(const Clothes& outfit) {
    using enum ClothType;
    AvatarData& look = model_.GetAvatar();
    for (const ClothType place :
         {jacket, dress, torso, legs, shoes, hat, glasses, piercing, neck, hair, beard}) {
        const bool grows = place == hair || place == beard;
        if (!cutsHair_ && grows) continue;
        const auto worn = std::ranges::find_if(outfit, IsFor(place));
        if (grows && worn == outfit.end()) {  // the outfit has no haircut, so keep the star's own
            *look.GetPiece(place) = *Engine::Get()->vidstar->avatar->GetPiece(place);
            continue;
        }
        const ClothDAO::Cloth cloth =
            worn != outfit.end() ? ClothDAO::Cloth(*worn) : ClothDAO::GetBasicCloth(place, int(look.sex));
        look.SetClothToPiece(place, cloth, cloth ? ClothDAO::GetOwned(cloth->Id) : nullptr);
    }
    look.makeup = selectedMakeup ? std::int64_t(selectedMakeup->Id) : 0;
    // The model is redressed once, after the pieces and the make-up are set.
    model_.Redress();
}

// ---- Previews

UIModaSetCreation::Design UIModaSetCreation::PreviewCloth(const DAO::Cloth_item& cloth) {
    // The selection itself is not touched, so the design returned here describes an outfit that is
    // only being tried on.
    const Clothes outfit = With(cloth);
    Wear(outfit);
    return GetModaSet(outfit, selectedMakeup);
}
UIModaSetCreation::Design UIModaSetCreation::PreviewMakeup(const DAO::Moda_makeup_data& makeup) {
    // Only the make-up changes; the clothes stay as the last Wear left them.
    model_.GetAvatar().makeup = makeup.Id;
    model_.Redress();
    return GetModaSet(selectedCloths, &makeup);
}
void UIModaSetCreation::ClearPreview() {
    Wear(selectedCloths);
}

// ---- Making the outfit

bool UIModaSetCreation::OpenCreationResult() {
    const int count = SelectedClothsCount();
    // A haircut alone counts as 0 garments and is refused. Nothing is paid yet at this point.
    if (count < 1 || count > MaxCreationCloths || !ModaShopDAO::CanPayMakeupConsumables(selectedMakeup))
        return false;
    // A design with the same identifier is offered again instead of being made twice. The result
    // is false because this path does not send the star off to think.
    if (const auto known = ModaLibraryDAO::GetModaSetByUniqueIdentifier(GetModaSet()->Identificador_unico)) {
        TakeOver(*known);
        return false;
    }
    StartThinking();
    Tutorial::CompleteObjective(EObjective::ModaCrearPaso1);
    return true;
}

// Called if the same outfit was designed before. If the player doesn't own it now, they can have it at once.
void UIModaSetCreation::TakeOver(DAO::Moda_set& known) {
    if (ModaSetOwnedDAO::isSetOwned(known.Id) != PuchaseState::NotOwned)
        return Ui::ShowAlertPopup(LocaleManager::getLiteral("_ui_moda_popup_alert_set_exist"));
    // The record is captured by reference and must outlive the popup, while the screen may close
    // before the answer and is checked.
    Ui::ShowConfirmPopup(LocaleManager::getLiteral("_ui_moda_popup_alert_set_repeat"),
                         LocaleManager::getLiteral("_aceptar"), LocaleManager::getLiteral("_cancelar"),
                         [self = Ref(this), &known](bool accepted) {
                             if (!accepted || !self) return;
                             ModaSetCreatorDAO::EndModaSetCreation(*Engine::Get()->vidstar, known);
                             self->EndModaSetAlreadyExisting();
                         });
}

void UIModaSetCreation::StartThinking() {
    ModaShopDAO::PayMakeupUseConsmeticCost(selectedMakeup);
    // The result of GetModaSet is gone after this statement, so the creation and the event are
    // given the table's copy, which must stay alive for them.
    DAO::Moda_set& design = *DAO::DAOExcel::Moda_set->Copy(*GetModaSet());
    ModaSetCreatorDAO::BeginModaSetCreation(*Engine::Get()->vidstar, design);
    EventMessagingManager::TriggerEvent(EventCreateModaSet_Think(&design));
    Out({});
}
// Nothing is paid or copied on this path, since the design already exists and its creation has
// been ended by the caller.
void UIModaSetCreation::EndModaSetAlreadyExisting() {
    EventMessagingManager::TriggerEvent(EventCreateModaSet_ThinkDirect());
    Out({});
}
