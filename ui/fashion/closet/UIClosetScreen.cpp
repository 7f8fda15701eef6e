#include "ui/fashion/closet/UIClosetScreen.h"

#include "characters/avatar/AvatarData.h"
#include "characters/avatar/PlayerCustomizer.h"
#include "characters/machine/Appointments.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Event.h"
#include "platform/animation/Animator.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ScrollView.h"
#include "services/interface/Tutorial.h"
#include "services/online/Logros.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/EventBooking.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/Tonight.h"
#include "simulation/video/studio/GenerateVidstars.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/creation/UICCEditorBox.h"
#include "ui/fashion/closet/PlaceTabs.h"
#include "ui/fashion/closet/UIDresscodeInfoPanel.h"
#include "ui/framework/Hud.h"
#include "ui/framework/UIController.h"
#include "ui/hud/UIGame.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/shops/UIWebShopScreen.h"
#include "world/objects/HouseRules.h"

using namespace platform;
using enum ClothType;
using enum EOrderActions;
using HouseRules::GetPlayer;

COMPONENT_FROM(UIClosetScreen, UIGenericScreen, sections, trContent, titleText, sectionTitle, buttonStore,
               buttonAccept, buttonParty, buttonCancelParty, closeButton, descodeInfoPanel)

namespace {

// Returns the animation trigger for putting on a garment at this place; empty if there is none.
std::string_view GestureFor(ClothType place) {
    return place == torso   ? "changed_torso"
           : place == legs  ? "changed_legs"
           : place == shoes ? "changed_shoes"
           : place == hat   ? "changed_hair"
                            : "";
}

VidstarController& Me() {
    return *Engine::Get()->vidstar;
}

// Returns the clothes that the player owns for this place. The first entry stands for wearing nothing there.
ClothDAO::Clothes OwnedFor(ClothType place) {
    ClothDAO::Clothes owned = ClothDAO::GetClothPurchased(place, int(Me().avatar->sex));
    std::ranges::stable_partition(owned,
                                  [](const DAO::Cloth_item* one) { return ClothDAO::IsBasicCloth(*one); });
    return owned;
}

void ShowHud(bool shown) {
    if (const Ref<UIGame>& hud = UIController::instance->uiGame) hud->EnableHUD(shown);
}

bool LooksLikeFutureSelf() {
    const Ref<VidstarController> future = Narrativa::GetOldMeController();
    return future &&
           std::ranges::all_of(std::array{jacket, torso, legs, glasses, shoes}, [&](ClothType place) {
               return Me().avatar->GetPiece(place)->Id_cloth == future->avatar->GetPiece(place)->Id_cloth;
           });
}

std::string QuestionBeforeStaying(const DAO::Event& event) {
    std::string question = LocaleManager::getLiteral(
        EventDAO::IsAtHome(EventDAO::GetType(event)) ? "_CancelParty_host" : "_CancelParty");
    const float lost =
        event.Assisted ? 0 : EventBooking::WhatWasPaid(event) - EventBooking::PaidBackFor(event);
    if (lost >= 1)
        LocaleManager::AddSentence(question, LocaleManager::getLiteral("_CancelParty_no_refund", "money",
                                                                       LocaleManager::formatMoney(lost, 0)));
    return question;
}

}  // namespace

// ---- Opening and closing

void UIClosetScreen::Awake() {
    Listen(sections->picked, [this](ClothType) { FillData(); });
    Listen(closeButton->clicked, [this] { OnButtonClose(); });
    Listen(buttonStore->clicked, [this] { OnButtonStore(); });
    Listen(buttonAccept->clicked, [this] { OnButtonAccept(); });
    Listen(buttonParty->clicked, [this] { OnButtonAccept(); });
    Listen(buttonCancelParty->clicked, [this] { OnButtonCancelParty(); });
}

void UIClosetScreen::In(delegate_InFinished callback) {
    UIGenericScreen::In({});
    Engine::Get()->SelectVidstarAt(0);
    if (Game::instance->loading) return;
    ClothDAO::addEmptyIfNeed(int(Me().avatar->sex));
    outfit_.emplace(Me());
    isAccepted_ = false;
    isParty_ = GetPlayer().currentOrder == OA_ClothingPreparty;
    ShowOccasion();
    sections->Fill({jacket, dress, torso, legs, shoes, hat, glasses, piercing, neck}, int(Me().avatar->sex),
                   [](ClothType place) {
                       return OwnedFor(place).size() < 2 ? LocaleManager::getLiteral("_closet_none_yet") : "";
                   });
    FillData();

    ListenToKey(InputEventManager::OnAlt1, [this] { OnButtonAccept(); });
    ListenToKey(InputEventManager::OnAlt2, [this] { OnButtonStore(); });
    ListenToKey(InputEventManager::OnTabLeft, [this] { sections->Step(-1); });
    ListenToKey(InputEventManager::OnTabRight, [this] { sections->Step(1); });
    if (callback) callback();
    ShowHud(false);
}

void UIClosetScreen::ShowOccasion() {
    const DAO::Event* const event = isParty_ ? Tonight::GetEvent() : nullptr;
    titleText->text = event && !event->Name.empty()
                          ? EventDAO::GetName(*event)
                          : LocaleManager::getLiteral(event ? "Event" : "_closet_title");
    descodeInfoPanel->Init(event, outfit_->Garments());
    closeButton->GetObject().SetActive(!isParty_);
    buttonAccept->GetObject().SetActive(!isParty_);
    buttonStore->GetObject().SetActive(!isParty_ &&
                                       UIWebShopScreen::ShopEnabled(HouseRules::Store::Clothing));
    buttonParty->GetObject().SetActive(isParty_);
    const bool isAtHome = event && EventDAO::IsAtHome(EventDAO::GetType(*event));
    buttonParty->text = LocaleManager::getLiteral(isAtHome ? "_closet_ready_host" : "_closet_ready");
    buttonCancelParty->text = LocaleManager::getLiteral(isAtHome ? "_closet_call_off" : "_closet_stay");
    buttonCancelParty->GetObject().SetActive(isParty_ &&
                                             !(event && EventDAO::GetType(*event) == EventDAO::EType::Boda));
}

// Takes off what the player tried on but did not accept, and ends the order to change clothes.
void UIClosetScreen::Out(delegate_OutFinished callback) {
    const bool wasTrying = IsShown() && outfit_ && !Game::instance->loading;
    UIGenericScreen::Out({});
    if (wasTrying) {
        PlayerStateManager& player = GetPlayer();
        if (!isAccepted_) Me().avatar->BackToOriginalPieces(Me().GetID());
        player.customizer->Customize(Me().avatar);
        player.SetUpColliders();
        player.UpdateRenderers();
        if (player.currentOrder == OA_ChangeAppearance || player.currentOrder == OA_ClothingPreparty)
            player.CancelCurrentAction();
        if (LooksLikeFutureSelf()) Logros::Unlock(LogroID::ACH_YO_FUTURO);
        ShowHud(true);
    }
    if (callback) callback();
}

void UIClosetScreen::OnButtonClose() {
    if (Tutorial::IsRunning()) return Tutorial::RemindOfTask();
    Out({});
}

void UIClosetScreen::OnButtonAccept() {
    isAccepted_ = true;
    Me().Save();
    Out({});
    if (Game::instance->vidstarGen) Game::instance->vidstarGen->UpdatePhoto(&Me(), {});
}

void UIClosetScreen::OnButtonStore() {
    if (buttonStore->IsActive()) HouseRules::OpenWebShop(HouseRules::Store::Clothing);
}

void UIClosetScreen::OnButtonCancelParty() {
    const DAO::Event* const planned = Tonight::GetEvent();
    UIController::instance->AskBeforeLoss(
        planned ? QuestionBeforeStaying(*planned) : LocaleManager::getLiteral("_CancelParty"),
        buttonCancelParty->text.Get(), LocaleManager::getLiteral("_still_go"),
        [self = Ref(this)](bool accepted) {
            if (!accepted || !self) return;
            const DAO::Event* const event = Tonight::GetEvent();
            for (const PlayerStateManager::Order& order : std::vector(GetPlayer().actionQueue))
                if (LeadsToEvening(order->order)) GetPlayer().CancelCurrentAction(order->id);
            if (self) self->Out({});
            if (event) EventBooking::StayAtHomeFrom(*event);
        });
}

// ---- Sections

void UIClosetScreen::FillData() {
    for (const Box& old : std::exchange(shownItems_, {})) {
        old.box->GetObject().SetActive(false);
        old.box->GetObject().Destroy();
    }
    const ClothType place = sections->GetChosen();
    sectionTitle->text = LocaleManager::getLiteral(Join("name_", NameOf(place)));
    trContent->ScrollTo(0);
    for (const DAO::Cloth_item* garment : OwnedFor(place)) FillBox(*garment);
    ShowWhatIsWorn();
    for (const auto& [box, garment] : shownItems_)
        if (box->IsSelected()) Focus::Set(box->button.Get());
}

void UIClosetScreen::FillBox(const DAO::Cloth_item& garment) {
    auto& box = World::Get()
                    .Instantiate("New_GUI/UICloset/GarmentBox", &trContent->GetObject())
                    .NeedComponent<UICCEditorBox>();
    box.GetObject().name = LocaleManager::getLiteral(garment.Title);
    box.Fill(&garment, [this, &garment] { PutOn(garment); });
    box.ShowPicture(garment, ClothDAO::GetColor1_Owned(garment), ClothDAO::GetColor2_Owned(garment));
    box.FillClothImages(garment);
    // The colors are named because a dress code asks for them by name.
    box.button->tooltip = Join(box.GetObject().name, box.colourNames.empty() ? "" : "\n", box.colourNames);
    box.SetPointerEnter([this, &garment] {
        Outfit tried = *outfit_;
        tried.PutOn(garment);
        descodeInfoPanel->PreviewCloths(tried.Garments());
    });
    box.SetPointerExit([this] { descodeInfoPanel->UpdateDisplay(); });
    shownItems_.push_back({&box, &garment});
}

// ---- Trying on

void UIClosetScreen::PutOn(const DAO::Cloth_item& garment) {
    outfit_->PutOn(garment);
    outfit_->Dress(*Me().avatar);
    PlayerStateManager& player = GetPlayer();
    player.customizer->Customize(Me().avatar);
    const std::string_view gesture = GestureFor(sections->GetChosen());
    if (!gesture.empty() && !player.root_animator_player()->GetState().IsTagged("changing"))
        player.AnimatorSetTrigger(gesture);
    ShowWhatIsWorn();
}

void UIClosetScreen::ShowWhatIsWorn() {
    for (const auto& [box, garment] : shownItems_) box->SetSelected(outfit_->Has(*garment));
    for (const ClothType place : {jacket, dress, torso, legs, shoes, hat, glasses, piercing, neck})
        sections->Tick(place, outfit_->IsSeenAt(place));
    descodeInfoPanel->UpdateCloths(outfit_->Garments());
}
