#include "ui/shops/UIWebShopScreen.h"

#include "characters/content/video/VideoOrder.h"
#include "characters/machine/PlayerStateManager.h"
#include "minigames/concert/AudioCore2.h"
#include "platform/core/Letters.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Counter.h"
#include "platform/ui/widgets/Field.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "services/interface/Errands.h"
#include "services/interface/Tutorial.h"
#include "services/messages/Messages.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/engine/Engine.h"
#include "simulation/stories/MiniHistorias.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/Hud.h"
#include "ui/framework/UIController.h"
#include "ui/hud/UIGame.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/shops/Stores.h"
#include "ui/shops/UIButtonMainShop.h"
#include "ui/shops/UIGenericShop.h"
#include "ui/tutorial/UITutorial.h"
#include "ui/widgets/ShowPurse.h"
#include "world/objects/HouseRules.h"
#include "world/objects/computer/TComputer.h"

using namespace platform;

COMPONENT_FROM(UIWebShopScreen, UIGenericScreen, pages, uiMain, tiles, uiPanelTextResults, textResults,
               imageResults, searchBar, money, back, forward, home, close)

namespace {

// Stops a song that plays in the song shop, and starts the game's own music again.
void EndSongPreview() {
    if (Engine::GetChannelType() != ChannelType::Music) return;
    for (AudioCore2* player : World::Get().FindComponents<AudioCore2>()) player->StopMusic(false);
    if (!SoundManager::isMusicPlaying()) SoundManager::playMusic();
}

}  // namespace

// ---- Opening and closing

void UIWebShopScreen::Awake() {
    Listen(back->clicked, [this] { OnButtonBack(); });
    Listen(forward->clicked, [this] { OnButtonForward(); });
    Listen(home->clicked, [this] { OnButtonHome(); });
    Listen(close->clicked, [this] { OnButtonClose(); });
    Listen(searchBar->entered, [this](std::string text) { SearchBarEndEdit(text); });
    searchBar->hint = LocaleManager::getLiteral("_shop_search_hint");
}

void UIWebShopScreen::In(delegate_InFinished callback) {
    UIGenericScreen::In({});
    if (tiles->GetChildren().empty()) MakeTiles();
    ShowPurse(*money);
    CustomFillData();
    if (callback) callback();

    ListenWhileEnabled(Message<EventMoneyChange>(), [this](const EventMoneyChange&) { ShowPurse(*money); });
    UIController& screens = *UIController::instance;
    if (screens.uiGame && screens.uiGame->uiControlsInfo) screens.uiGame->uiControlsInfo->SetActive(false);
    screens.HideSupCanvasHUD();
    if (current_screen == StoreType::Technology) WarnOfBusyComputer();
}

void UIWebShopScreen::WarnOfBusyComputer() {
    const auto& order = HouseRules::GetPlayer().currentOrderQueue;
    auto* const computer =
        order ? dynamic_cast<TComputer*>(HouseRules::ComputerToImprove(*order).Get()) : nullptr;
    if (!computer || !Game::instance->IsComputerRenderingOrUploading(*computer)) return;
    UIController::instance->ShowAlertPopup(LocaleManager::getLiteral("_computer_working_desc"),
                                           [self = Ref(this)](bool) {
                                               if (self) self->OnButtonHome();
                                           });
}

// Closes the screen, and ends the star's order to shop.
void UIWebShopScreen::Out(delegate_OutFinished callback) {
    if (IsShown()) {
        EndSongPreview();
        UIGenericScreen::Out({});
        PlayerStateManager& player = HouseRules::GetPlayer();
        if (Errands::Get().openStore && player.currentOrder == EOrderActions::OA_Shop)
            player.CancelCurrentAction();
    }
    if (callback) callback();
}

// Shows the HUD again, also if the player leaves the game while the shop is open.
void UIWebShopScreen::OnDisable() {
    if (const auto& screens = UIController::instance) screens->ShowSupCanvasHUD();
}

void UIWebShopScreen::OnButtonClose() {
    UIController& screens = *UIController::instance;
    if (uiShopsScript.empty()) {  // the player hasn't opened any shop yet
        if (screens.tutorial && screens.tutorial->popup && screens.tutorial->popup->IsActive())
            screens.tutorial->ButtonPopupOK();
        EndVisit();
        if (screens.uiGame) screens.uiGame->EnableHUD(true);
        return VideoOrder::LetTeamGoOn();
    }
    if (screens.IsTherePopupVisible()) return;
    if (Tutorial::IsRunning()) return Out({});
    EndVisit();
}

// Closes the shop. A second later, a small story may begin.
void UIWebShopScreen::EndVisit() {
    Out({});
    Game::instance->CallLater(
        1, [] { Engine::Get()->miniHistorias->CheckKeyPoint(MiniHistorias::KeyPoint::AfterTienda); });
}

// ---- The first page

bool UIWebShopScreen::ShopEnabled(StoreType shop) {
    const Store* const store = Store::Find(shop);
    return !store || !store->opens || Engine::Get()->progress->CheckProgressElement(*store->opens);
}

bool UIWebShopScreen::ShopActive(StoreType shop) {
    const Store* const store = Store::Find(shop);
    return !store || !store->channel || store->channel == Engine::GetChannelType();
}

void UIWebShopScreen::MakeTiles() {
    for (const Store& store : Store::All()) {
        if (!ShopActive(store.type)) continue;
        const bool isUnlocked = ShopEnabled(store.type);
        auto& tile =
            UIButtonMainShop::Add(*tiles, {.name = store.Text("name"),
                                           .line = store.Text(isUnlocked ? "sells" : "opens"),
                                           .picture = Join("New_GUI/UIShop/fronts/", NameOf(store.type)),
                                           .tint = store.tint,
                                           .isOpen = isUnlocked});
        tile.GetObject().name = NameOf(store.type);
        Listen(tile.clicked, [this, type = store.type] { ShowShop(type); });
    }
}

void UIWebShopScreen::CustomFillData() {
    const StoreType ordered = std::exchange(Errands::Get().directOpenStore, StoreType::None);
    ShowShop(ordered == StoreType::None ? StoreType::Main : ordered);
}

// Shows the page with all shops. The focus goes to the shop that was visited last, or else to the first
// one that can be chosen.
void UIWebShopScreen::ShowMainPage() {
    uiMain->SetActive(true);
    const SceneObject* const last = tiles->Find(NameOf(lastOpenStore));
    for (UIButtonMainShop* tile : (last ? *last : *tiles).FindComponents<UIButtonMainShop>())
        if (tile->canFocus) return Focus::Set(tile);
}

// ---- From page to page

void UIWebShopScreen::HideAll() {
    for (const auto& page : pages->GetChildren()) page->SetActive(false);
}

void UIWebShopScreen::ShowShop(StoreType shop) {
    if (shop == StoreType::None) return;
    HideAll();
    _storeDepth = 0;
    if (shop == StoreType::TextResults) {
        uiPanelTextResults->SetActive(true);
    } else {
        if (!OpenStore(shop)) ShowMainPage();
        const Store* const store = Store::Find(shop);
        searchBar->text = store ? store->Text("name") : "";
    }
    current_screen = shop;
    back->interactable = !uiMain->IsActiveSelf();
    forward->interactable = lastOpenStore != StoreType::Main && lastOpenStore != shop;
}

bool UIWebShopScreen::OpenStore(StoreType type) {
    if (!ShopEnabled(type)) return false;
    const auto known = uiShopsScript.find(type);
    UIGenericShop* const shop = known == uiShopsScript.end() ? InstantiateNewShop(type) : known->second.Get();
    if (!shop) return false;
    shop->GetObject().SetActive(true);
    shop->delivers = ShopActive(type);
    shop->InitShop(*this);
    shop->ResetFilter();
    shop->FillShop();
    lastOpenStore = type;
    return true;
}

UIGenericShop* UIWebShopScreen::InstantiateNewShop(StoreType type) {
    const Store* const store = Store::Find(type);
    if (!store) return nullptr;
    SceneObject& page = World::Get().Instantiate(store->TemplatePath(), pages.Get());
    Icon& sign = page.Need("ShopSign").NeedComponent<Icon>();
    sign.icon = store->Emoji();
    sign.backing = store->tint;
    Label& name = page.Need("ShopName").NeedComponent<Label>();
    name.text = store->Text("name");
    name.tone = store->headingTone;
    return (uiShopsScript[type] = &page.NeedComponent<UIGenericShop>()).Get();
}

UIGenericShop* UIWebShopScreen::getCurrentGenericShop() const {
    const auto found = uiShopsScript.find(current_screen);
    return found == uiShopsScript.end() ? nullptr : found->second.Get();
}

void UIWebShopScreen::OnButtonBack() {
    UIGenericShop* const shop = getCurrentGenericShop();
    if (_storeDepth == 0 || !shop) return OnButtonHome();
    shop->backClicked();
    SetStoreDepth(_storeDepth - 1);
}

void UIWebShopScreen::OnButtonHome() {
    EndSongPreview();
    if (UIGenericShop* const shop = getCurrentGenericShop(); shop && _storeDepth != 0) shop->backClicked();
    ShowShop(StoreType::Main);
}

void UIWebShopScreen::OnButtonForward() {
    ShowShop(lastOpenStore);
}

void UIWebShopScreen::OnCancel() {
    if (UIController::instance->IsTherePopupVisible()) return;
    const UIGenericShop* const shop = getCurrentGenericShop();
    if (!shop)
        OnButtonClose();
    else if (!shop->IsLoading())
        OnButtonBack();
}

// ---- Searching

void UIWebShopScreen::SearchBarEndEdit(const std::string& text) {
    const std::string words = Letters::Lower(Trim(text));
    if (words.empty() || words == Letters::Lower(LocaleManager::getLiteral("_shop_name_Main")))
        return ShowShop(StoreType::Main);
    for (const Store& store : Store::All())
        if (words == Letters::Lower(store.Text("name"))) return ShowShop(store.type);
    ShowShop(StoreType::TextResults);
    ShowResults(Letters::LowerInAnyLanguage(Trim(text)));  // it looks for files, too
}

void UIWebShopScreen::ShowResults(const std::string& words) {
    const Ref<VidstarController> vidstar = Engine::Get()->GetSelectedVidstar();
    const bool rests = words == "rest up", dines = words == "dine on";
    if (rests) vidstar->SetEnergy(vidstar->energy() + 100);
    if (dines) vidstar->SetHunger(vidstar->hunger() + 100);
    // Refuse dots and slashes, because such a path could lead out of the folder.
    const bool isFileName = words.find_first_of("./\\") == std::string::npos;
    auto picture = isFileName
                       ? AssetsLoader::Instance().GetImage("Store/Buscador", Replace(words, " ", "_")).sprite
                       : nullptr;
    textResults->text =
        picture ? ""
                : LocaleManager::getLiteral(rests || dines ? "_shop_search_done" : "_shop_search_nothing");
    imageResults->GetObject().SetActive(bool(picture));
    imageResults->picture = std::move(picture);
}
