#include "tests/simulation/LivingHouse.h"

#include <doctest/doctest.h>

#include "data/DAOExcel.h"
#include "data/tables/Savegame.h"
#include "platform/animation/Animator.h"
#include "platform/core/Files.h"
#include "platform/core/Random.h"
#include "platform/core/Time.h"
#include "platform/input/Input.h"
#include "platform/input/Pointer.h"
#include "platform/scene/World.h"
#include "platform/ui/Focus.h"
#include "platform/ui/Interface.h"
#include "services/saving/GameSaver.h"
#include "services/saving/SaveGameDataManager.h"
#include "services/saving/SaveHistory.h"
#include "services/saving/SaveThread.h"
#include "services/startup/Loader.h"
#include "services/startup/Services.h"
#include "simulation/vidstar/VidstarController.h"
#include "tools/scenes/PreparedGame.h"
#include "ui/tutorial/TutorialManager.h"

using namespace platform;
using DAO::DAOExcel;

LivingHouse::LivingHouse(ChannelType type, std::uint64_t seed, std::vector<std::string> settings) {
    World::Get().Clear();
    World::Get().loadAtOnce = true;
    Time::SetScale(1);  // the house before may have been closed during a pause
    Random::Shared().Seed(seed);
    MakeServices();
    settings.insert(settings.begin(), std::string(NameOf(type)));
    scene_ = PreparedGame::Prepare(settings);
    Open();
}

LivingHouse::~LivingHouse() {
    SaveThread::Finish();
    World::Get().Clear();
    World::Get().loadAtOnce = false;
    Game::instance = nullptr;
    VidstarDAO::Reset();
    Focus::SetAutomatic(true);  // the house had switched it off, to use the arrow keys itself
    Focus::ShowRing(false);
    Input::ReleaseAll();
    Input::FeedPointer({-1, -1});  // nowhere
    Input::BeginFrame();
    Pointer::Reset();
}

void LivingHouse::Open() {
    Loader::UpdateActualScene(scene_);
    World::Get().LoadScene(scene_);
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
    const std::string& slot = GameSaver::loadedSaveFilename;
    SaveHistory history;
    history.AddSave();
    REQUIRE(Files::Write(SaveGameDataManagerPC::getFullFilename(slot),
                         SaveGameDataManager::CompressSaveGame(saved, history)));
    SaveGameDataManager::Instance().LoadSlot(slot, [](bool isLoaded) { REQUIRE(isLoaded); });
    scene_ = Join("habitacio_tavo_house", DAOExcel::Savegame->fill().front()->House);
    Game::currentEngine = nullptr;
    Game::slotToLoad = Game::slotToSave = 1;
    Open();
}
