// Buying things, and presents of companies. What comes in a parcel is on its way for a fifth of a day.
#include <cmath>

#include "data/DAOExcel.h"
#include "data/tables/Cloth_color.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Cocina_ingrediente_data.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Course.h"
#include "data/tables/Decoration_item.h"
#include "data/tables/Food_data.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Music_song.h"
#include "data/tables/Royalty_data.h"
#include "data/tables/Technology_item.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "services/interface/Tutorial.h"
#include "services/online/Logros.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/market/DeliveryDataDAO.h"
#include "simulation/market/DeliverySystem.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/shops/FoodDAO.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/cooking/CocinaRecetaOwnedDAO.h"
#include "simulation/shops/cooking/IngredienteDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ModaSetOwnedDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/shops/music/Instrument.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/shops/music/MusicSongsOwnedDAO.h"
#include "simulation/stories/Missions.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;

static constexpr PuchaseState onItsWay = PuchaseState::Delivering;

float Engine::ArrivalOfPurchase() const {
    return current_day + DeliverySystem::GetDeliveryTime();
}

// Notes in the agenda what arrives and when. The thing is written as "instrument_24", for example.
void Engine::NoteDelivery(std::string_view kind, std::int64_t id, std::string_view textKey) {
    agendaDAO->InsertNewRow(ArrivalOfPurchase(), int(std::floor(current_day)), std::string(textKey),
                            AgendaDAORowType::delivery, platform::Join(kind, id));
}

void Engine::purchaseConsole(int platf, int group) {
    const DAO::Gaming_platform& console = *DAOExcel::Gaming_platform->getByid(platf);
    if (!SpendMoney(GamingGameLibraryDAO::GetConsolePrice(console, current_day))) return;
    GamingPlatformDAO::PurchaseConsole(platf, group);
    DeliveryDataDAO::AddConsoleDelivery(platf, group, ArrivalOfPurchase());
    NoteDelivery("console_", platf);
    if (platf == int(GamingPlatformDAO::GamingPlatform::ConsoleB2G2))
        Logros::Unlock(LogroID::ACH_PLAYSTUDIOS);
}

// Buys a game. Only a game that has been released gets a delivery.
void Engine::purchaseGame(DAO::Gaming_game& game) {
    if (!SpendMoney(GamingGameLibraryDAO::GetEditionPrice(game))) return;
    GamingGamesOwnedDAO::AddPurchasedGame(game.Id, onItsWay, false);
    if (game.Launch_date <= current_day) {
        DeliveryDataDAO::AddGameDelivery(game, ArrivalOfPurchase());
        NoteDelivery("game_", game.Id);
    }
    missions->SetProgressByObjective("mis_buy_game", 1);
}

void Engine::purchaseSong(DAO::Music_song& song) {
    if (!SpendMoney(MusicLibraryDAO::GetShopPrice(song))) return;
    MusicSongsOwnedDAO::AddPurchasedSong(song.Id, onItsWay, false);
    if (song.Launch_date <= current_day) {
        DeliveryDataDAO::AddSongDelivery(song, ArrivalOfPurchase());
        NoteDelivery("song_", song.Id);
    }
    missions->SetProgressByObjective("mis_buy_song", 1);
}

void Engine::purchaseInstrument(const DAO::Instrument_data& instrument) {
    if (!SpendMoney(instrument.Price)) return;
    InstrumentDAO::PurchaseInstrument(instrument);
    narrativa->OnNewInstrumentPurchasedEvent(int(instrument.Id));
    DeliveryDataDAO::AddInstrumentDelivery(instrument, 1, ArrivalOfPurchase());
    NoteDelivery("instrument_", instrument.Id);
    if (instrument.Id == int(Instrument::Violin1)) Logros::Unlock(LogroID::ACH_VIOLIN);
    checkLogroFullInstrumentos();
}

void Engine::purchaseUtensilio(const DAO::Cocina_utensilio_data& utensilio, float price) {
    if (!SpendMoney(price)) return;
    UtensilioDAO::PurchaseUtensilio(utensilio);
    narrativa->OnNewUtensilioPurchasedEvent(int(utensilio.Id));
    DeliveryDataDAO::AddUtensilioDelivery(utensilio, 1, ArrivalOfPurchase());
    NoteDelivery("utensilio_", utensilio.Id);
    if (utensilio.Id == int(UtensilioDAO::Utensilio::ChefDesk4)) Logros::Unlock(LogroID::ACH_CHEFDESK);
    checkLogroFullUtensilios();
}

void Engine::purchaseLicenseUpgrade(const DAO::Royalty_data& royalty) {
    if (!SpendMoney(float(royalty.Price))) return;
    MusicLibraryDAO::setRoyaltyLevel(int(royalty.Id));
    MusicSongsOwnedDAO::updateSongLicences(int(royalty.Id));
    MusicLibraryDAO::recalculateSongPrices();
}

void Engine::purchaseIngredient(const DAO::Cocina_ingrediente_data& ingredient, int amount, float price) {
    if (amount > 0 && SpendMoney(float(amount) * price))
        IngredienteDAO::PurchaseIngredient(ingredient.Id, amount);
}

bool Engine::PurchaseModaWorkshop(const DAO::Moda_shop_data& item, bool applyTalentDiscount) {
    if (!SpendMoney(float(ModaShopDAO::GetProductPrice(item, applyTalentDiscount)))) return false;
    const int position = ModaShopDAO::SearchFreeWorkshopPosition(item);
    ModaShopDAO::PurchaseProduct(item, position);
    if (const auto workshop = platform::FromName<ModaShopDAO::WorkshopName>(item.Product))
        narrativa->OnNewTallerPurchasedEvent(int(*workshop));
    DeliveryDataDAO::AddModaToolDelivery(item, position, ArrivalOfPurchase());
    NoteDelivery("modatool_", item.Id);
    if (item.Sub_type == "desk") {
        Tutorial::CompleteObjective(EObjective::ModaComprarMesa);
        Tutorial::CancelPostTutorial(PostTutorial::ModaComprarMesa);
    }
    return true;
}

bool Engine::PurchaseModaConsumable(const DAO::Moda_shop_data& item, bool applyTalentDiscount) {
    if (!SpendMoney(float(ModaShopDAO::GetProductPrice(item, applyTalentDiscount)))) return false;
    ModaShopDAO::PurchaseConsumable(item, 1);
    return true;
}

bool Engine::PurchaseCourse(const DAO::Course& course) {
    return SpendMoney(course.Price);
}

void Engine::PurchaseFood(int type, int n) {
    const DAO::Link<const DAO::Food_data> food = FoodDAO::GetFood(FoodData::TYPE(type));
    if (!food || n < 1 || !SpendMoney(food->Price * float(n))) return;
    foodStorage[type] += n;
    FoodDAO::AddPurchaseFood(*food, n);
    CheckLogroSeasons();
}

static void AfterBuyingClothes(Engine& engine, const DAO::Cloth_item& item) {
    ClothDAO::AddPurchaseCloth(item.Id);
    if (platform::Lower(item.Title).find("superheroe") != std::string::npos)
        Logros::Unlock(LogroID::ACH_SUPERHEROE);
    engine.CheckLogroSeasons();
    engine.checkLogroFullRopa();
}

bool Engine::PurchaseCloth(const DAO::Cloth_item& item) {
    if (!SpendMoney(ClothDAO::GetClothPrice(item))) return false;
    AfterBuyingClothes(*this, item);
    return true;
}

bool Engine::PurchaseHair(const DAO::Cloth_item& item, const DAO::Cloth_color* color) {
    const std::int64_t price =
        DAOExcel::Game_balance->moda_hair_ink_base_price->Value + (color ? color->Dye_price : 0);
    if (!SpendMoney(float(price))) return false;
    AfterBuyingClothes(*this, item);
    return true;
}

bool Engine::PurchaseDecoration(const DAO::Decoration_item& item, bool instant_delivery) {
    if (!SpendMoney(item.Price)) return false;
    DecorationDAO::AddOwned(item.Id, onItsWay);
    DeliveryDataDAO::AddDecoDelivery(item.Id, instant_delivery ? current_day : ArrivalOfPurchase());
    if (!instant_delivery) NoteDelivery("deco_", item.Id);
    CheckLogroSeasons();
    checkLogroFullDeco();
    return true;
}

bool Engine::PurchaseBasicPC(int group, float price) {
    if (!SpendMoney(price)) return false;
    platform::LogInfo("Add pc basic ", group);
    TechnologyDAO::AddPurchaseBasicPC(group);
    GamingPlatformDAO::PurchaseConsoleImmeadiate(int(GamingPlatformDAO::GamingPlatform::PC), group);
    return true;
}

void Engine::PurchaseTech(const DAO::Technology_item& item, int pcgroup) {
    if (!SpendMoney(TechnologyDAO::GetTechPrice(item))) return;
    using enum TechnologyDAO::PCParts;
    // A phone or a green screen belongs to the whole house, not to one computer.
    const int group = item.Model == int(Mobile) || item.Model == int(Croma) ? 0 : pcgroup;
    TechnologyDAO::AddPurchaseTech(item, group, false);
    DeliveryDataDAO::AddTechDelivery(item.Id, group, ArrivalOfPurchase());
    NoteDelivery("tech_", item.Id);
}

// ---- Presents from the star's spouse, paid with the player's money.

DAO::Link<const DAO::Cloth_item> Engine::PurchaseRandomCloth() {
    const auto item = ClothDAO::GetRandomClothItemNotOwned(int(vidstar->data->Sex));
    return item && PurchaseCloth(*item) ? item : nullptr;
}

DAO::Link<const DAO::Decoration_item> Engine::PurchaseRandomDecoration() {
    const auto item = DecorationDAO::GetRandomDecorationItemNotOwned();
    return item && PurchaseDecoration(*item, true) ? item : nullptr;
}

// ---- Presents of companies.

void Engine::CompanyGamePresent(DAO::Gaming_game& game) {
    DeliveryDataDAO::AddGameDelivery(game, ArrivalOfPurchase());
    NoteDelivery("game_", game.Id, "agenda_present_delivery");
    GamingGamesOwnedDAO::AddPurchasedGame(game.Id, onItsWay, false);
}

void Engine::CompanySongPresent(DAO::Music_song& song) {
    DeliveryDataDAO::AddSongDelivery(song, ArrivalOfPurchase());
    NoteDelivery("song_", song.Id, "_song_delivery_agenda");
    MusicSongsOwnedDAO::AddPurchasedSong(song.Id, onItsWay, false);
}

void Engine::CompanyRecetaPresent(DAO::Cocina_receta& receta) {
    DeliveryDataDAO::AddRecetaDelivery(receta, ArrivalOfPurchase());
    NoteDelivery("receta_", receta.Id, "cook_recipe_delivery_agenda");
    CocinaRecetaOwnedDAO::AddPurchasedReceta(receta.Id, onItsWay, false);
}

void Engine::CompanyModaPresent(DAO::Moda_set& conjunto) {
    DeliveryDataDAO::AddModaSetDelivery(conjunto, ArrivalOfPurchase());
    NoteDelivery("set_", conjunto.Id, "moda_set_delivery_agenda");
    ModaSetOwnedDAO::AddPurchasedSet(conjunto.Id, onItsWay, false);
}
