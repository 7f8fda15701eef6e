#include "ui/collections/UICollectionGameInfo.h"

#include "data/tables/Gaming_game.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Stars.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/video/studio/CaratulaGenerator.h"
#include "simulation/vidstar/ProgressController.h"
#include "ui/info/UITime.h"
#include "ui/widgets/Heat.h"
#include "world/objects/HouseRules.h"

using Library = GamingGameLibraryDAO;

COMPONENT_FROM(UICollectionGameInfo, UICollectionItemBox, consola, genero, nombreConsola, textGenero,
               launchDate)

void UICollectionGameInfo::ShowItem() {
    const DAO::Gaming_game& game = *Library::GetGameForID(GetItemId());
    GetObject().name = game.Name;
    launchDate->text = LocaleManager::formatDate(game.Launch_date);
    stars->count = float(Library::getNumStarsRating(game.Rating));
    consola->picture = GamingPlatformDAO::GetConsoleLogo(game.Id_platform);
    nombreConsola->text =
        Library::getConsoleFullName(GamingPlatformDAO::GetConsoleEnumName(game.Id_platform));
    genero->picture = Library::GetGenereSprite(game.Id_genre);
    textGenero->text = Library::getGenreName(game.Id_genre);
}
void UICollectionGameInfo::InitializePhoto(CoverReceiver show) {
    CaratulaGenerator::Instance().GetCaratulaForGame(*Library::GetGameForID(GetItemId()), std::move(show));
}
void UICollectionGameInfo::Refresh() {
    const DAO::Gaming_game& game = *Library::GetGameForID(GetItemId());
    ShowHeat(*trend, Library::GetCurrentTrending(game, Engine::Get()->current_day), game.Trending_current);
    console_ = GamingPlatformDAO::isGamingPlatformOwned(game.Id_platform);
    const bool isThere = console_ == PuchaseState::Purchased, isMissing = console_ == PuchaseState::NotOwned;
    canBuyConsole_ = isMissing && Library::IsPlatformOnSale(game.Id_platform);
    caratula->grey = !isThere;
    botonCrear->text = LocaleManager::getLiteral(isThere          ? "_empezar_video"
                                                 : canBuyConsole_ ? "_comprar_consola"
                                                 : isMissing      ? "shelf_console_not_sold"
                                                                  : "shelf_console_in_parcel");
    botonCrear->tooltip = isThere ? ""
                                  : LocaleManager::getLiteral(canBuyConsole_ ? "_shelf_needs_console"
                                                              : isMissing    ? "shelf_console_not_sold_des"
                                                                             : "shelf_console_in_parcel_des",
                                                              "name", nombreConsola->text.Get());
}

void UICollectionGameInfo::OnOK() {
    if (console_ == PuchaseState::Purchased)
        UICollectionItemBox::OnOK();
    else if (canBuyConsole_)
        ButtonBuyConsole();
    else
        Ui::ShowAlertUnlessPopup(botonCrear->tooltip);
}
void UICollectionGameInfo::ButtonBuyConsole() {
    if (!Engine::Get()->progress->CheckProgressElement(ProgressController::ProgressElement::ConsolesShop))
        return;
    UITime::CallStar([wanted = Library::GetGameForID(GetItemId())->Id_platform] {
        HouseRules::OpenWebShop(StoreType::Consoles, {}, wanted);
    });
}
