#include "tests/simulation/LivingHouse.h"

#include <doctest/doctest.h>

#include "data/DAOExcel.h"
#include "data/tables/Savegame.h"
#include "platform/animation/Animator.h"
#include "platform/core/Random.h"
#include "platform/core/Time.h"
#include "platform/input/Input.h"
#include "platform/scene/World.h"
#include "platform/ui/Focus.h"
#include "platform/ui/Interface.h"
#include "services/saving/SaveThread.h"
#include "services/startup/Loader.h"
#include "services/startup/Services.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/menu/UIMain.h"
#include "ui/tutorial/TutorialManager.h"

using namespace platform;
using DAO::DAOExcel;

LivingHouse::LivingHouse(ChannelType type, std::uint64_t seed) {
    World::Get().Clear();
    World::Get().loadAtOnce = true;
    Random::Shared().Seed(seed);
    MakeServices();
    DAOExcel::loadGame({});
    UIMain::Test_CameThroughMainMenu = true;
    Engine::InitialChannelType = type;
    Game::slotToLoad = -1;
    Game::createdVidstar = std::make_unique<VidstarController>();
    Game::createdVidstar->Init("Pip", Game::createdVidstar->avatar, 1);
    Game::newChannelName = "Pip Plays";
    Game::currentEngine = nullptr;
    Open();
}

LivingHouse::~LivingHouse() {
    SaveThread::Finish();
    World::Get().Clear();
    World::Get().loadAtOnce = false;
    Game::instance = nullptr;
    VidstarDAO::Reset();
    Focus::SetAutomatic(true);  // the house had the arrow keys
}

void LivingHouse::Open() {
    Loader::UpdateActualScene("habitacio_tavo_house0");
    World::Get().LoadScene("habitacio_tavo_house0");
    Frame();
    REQUIRE(LiveUntil([] { return Game::instance && Game::instance->loaded; }, 60));
    LiveSeconds(settling);
}

void LivingHouse::Frame(float seconds) {
    Time::Advance(seconds);
    Input::BeginFrame();
    World::Get().Update();
    Interface::Update();
    Animator::UpdateAll();
    World::Get().LateUpdate();
}

void LivingHouse::Live(float days) {
    const double end = double(engine().current_day) + days;
    REQUIRE(LiveUntil([&] { return engine().current_day >= end; }, days * 400 + 60));
}

void LivingHouse::LiveSeconds(float seconds) {
    LiveUntil([] { return false; }, seconds);
}

bool LivingHouse::LiveUntil(const std::function<bool()>& isSo, float seconds) {
    for (float passed = 0; passed < seconds; passed += step) {
        if (isSo()) return true;
        Frame();
    }
    return isSo();
}

bool LivingHouse::Order(EOrderActions what, TObject* where) {
    return player().EnqueueAction({what, player(), Ref<TObject>(where)});
}

std::string LivingHouse::Save() {
    std::string text;
    REQUIRE(engine().save([&] { text = DAOExcel::getSaveGameData(); }));
    return text;
}

void LivingHouse::GoOnFrom(const std::string& saved) {
    SaveThread::Finish();
    World::Get().Clear();
    Game::instance = nullptr;
    MakeServices();
    DAOExcel::loadGame(saved);
    REQUIRE(DAOExcel::Savegame->size() > 0);
    Game::currentEngine = nullptr;
    Game::slotToLoad = Game::slotToSave = 1;
    Open();
}
