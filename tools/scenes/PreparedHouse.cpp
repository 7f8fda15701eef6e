// What a prepared game can set about its house:
//     game Music house=3 furnished=1 hour=12 heading=30 turning=20 guests=8 moving=1 worn=1
#include "characters/camera/CameraMove.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Decoration_item.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Moda_shop_data.h"
#include "platform/core/Time.h"
#include "platform/scene/SceneObject.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/market/HouseData.h"
#include "simulation/scene/ActionPositions.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/GameHelper.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "tools/scenes/PreparedGame.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TComputer.h"

using DAO::DAOExcel;
using PreparedGame::Setting;

namespace {

void OwnConsoles() {
    for (const auto* row : DAOExcel::Gaming_platform->fill())
        if (GamingPlatformDAO::FreeConsolesSpace() > 0 && !GamingPlatformDAO::GetPlatformOwned(row->Id))
            GamingPlatformDAO::PurchaseConsoleImmeadiate(row->Id, 0);
}

// Gives the player instruments, as long as the house has room for their size.
void OwnInstruments(std::size_t house) {
    std::array room{HouseData::smallInstrumentSpace[house], HouseData::mediumInstrumentSpace[house],
                    HouseData::largeInstrumentSpace[house]};
    const auto takesRoom = [](const DAO::Instrument_data& row) { return !row.Name.starts_with("Micro"); };
    for (const auto* row : InstrumentDAO::GetPhysicalOwnedInstruments(PuchaseState::Purchased))
        room[std::size_t(row->Instrument_size)] -= takesRoom(*row);
    for (const auto* row : DAOExcel::Instrument_data->fill()) {
        int& left = room[std::size_t(row->Instrument_size)];
        const bool isFirstOfItsSize = row->Previous_instrument == 0 || row->Name == "Piano2";
        if (!takesRoom(*row) || !isFirstOfItsSize || left <= 0) continue;
        if (InstrumentDAO::IsInstrumentOwnedState(row->Id) == PuchaseState::Purchased) continue;
        InstrumentDAO::PurchaseInstrument(*row);
        InstrumentDAO::SetInstrumentOwnedState(row->Id, PuchaseState::Purchased);
        --left;
    }
}

void OwnKitchenTools(std::size_t house) {
    for (const auto* row : DAOExcel::Cocina_utensilio_data->fill()) {
        if (std::size_t(row->Min_house) > house) continue;
        UtensilioDAO::PurchaseUtensilio(*row);
        UtensilioDAO::SetUtensilioOwnedState(row->Id, PuchaseState::Purchased);
    }
}

void OwnWorkshops(std::size_t house) {
    for (const auto* row : DAOExcel::Moda_shop_data->fill()) {
        if (row->Type != "workshop" || std::size_t(row->House_req) > house) continue;
        const int place = ModaShopDAO::SearchFreeWorkshopPosition(*row);
        if (place == 0 && !row->Is_desk) continue;
        ModaShopDAO::PurchaseProduct(*row, place);
        ModaShopDAO::SetProductOwnedState(row->Id, PuchaseState::Purchased);
    }
}

// The player owns the furniture for this house, a computer at each desk, and things for the channel,
// such as instruments.
const Setting furnished("furnished", [](Engine& engine, double) {
    const auto house = std::size_t(engine.current_house);
    for (const auto* row : DecorationDAO::GetAllItemsFromHouse())
        DecorationDAO::AddOwned(row->Id, PuchaseState::Purchased);
    for (int group = 1; group < HouseData::puestos[house]; ++group) engine.PurchaseBasicPC(group, 0);
    const ChannelType channel = Engine::GetChannelType();
    if (channel == ChannelType::Gaming) OwnConsoles();
    if (channel == ChannelType::Music) OwnInstruments(house);
    if (channel == ChannelType::Cocina) OwnKitchenTools(house);
    if (channel == ChannelType::Moda) OwnWorkshops(house);
});

platform::Routine HurryTo(float day) {
    Game& game = *Game::instance;  // stays valid, because the routine ends together with the game
    while (!game.loaded) co_await platform::NextFrame();
    while (game.engine->current_day < day) {
        game.engine->SetSpeedFactor(60);
        co_await platform::NextFrame();
    }
    game.engine->SetSpeedFactor(1);
}

// Lets the clock run fast until this hour of the first day.
const Setting hour("hour",
                   [](Engine&, double value) { Game::instance->StartRoutine(HurryTo(float(value) / 24)); });

// The computer is so worn out that it begins to smoke.
const Setting worn(
    "worn",
    [](Engine&, double) {
        PreparedGame::OnceTheHouseIsReady([](Game&) {
            TComputer& computer = *FindThing<TComputer>();
            computer.SetRemainingLifetime(computer.GetLifeTimeRepair() - 1);
        });
    },
    Setting::BeforeManagers);

// `near`: the star fills at least this part of the picture's height at first. `heading`: the direction in
// which the camera looks, in degrees.
const Setting nearStar("near", [](Engine&, double value) { CameraMove::instance->starFills = float(value); });
const Setting heading("heading", [](Engine&, double value) { CameraMove::instance->x = float(value); });

platform::Routine TurnCamera(float degreesASecond) {
    for (;; co_await platform::NextFrame())
        CameraMove::instance->x += degreesASecond * platform::Time::RealDelta();
}

const Setting turning("turning",
                      [](Engine&, double speed) { Game::instance->StartRoutine(TurnCamera(float(speed))); });

platform::Routine MoveOut() {
    Game& game = *Game::instance;  // stays valid, because the routine ends together with the game
    while (!game.loaded) co_await platform::NextFrame();
    co_await platform::Seconds(.5f);
    game.ChangeHouse(-1);
}

// The star moves to the next house.
const Setting moving("moving", [](Engine&, double) { Game::instance->StartRoutine(MoveOut()); });

platform::Routine LetIn(std::size_t count) {
    Game& game = *Game::instance;  // stays valid, because the routine ends together with the game
    while (!game.loaded) co_await platform::NextFrame();
    const auto others = VidstarDAO::GetOtherVidstars();
    const auto& places = game.actionPositions->trDanceFloor->GetChildren();
    for (std::size_t i = 0; i < std::min({count, others.size(), places.size()}); ++i) {
        Game::Character guest;
        co_await game.SpawnPlayer(others[i], "AI_Party", -1, -1,
                                  [&guest](Game::Character one) { guest = one; });
        if (!guest) continue;
        GameHelper::PutAt(*guest, *places[i]);
        guest->ChangeState(EPlayerStates::PS_Idle);
    }
}

// This many party guests stand in the house, but not more than the dance floor has places.
const Setting guests("guests",
                     [](Engine&, double value) { Game::instance->StartRoutine(LetIn(std::size_t(value))); });

}  // namespace
