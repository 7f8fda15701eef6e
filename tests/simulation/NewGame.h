// A new game without a scene around it, for as long as this lives.
//     NewGame newGame(ChannelType::Music);
//     newGame.Run(2);  // days
#pragma once
#include "data/DAOExcel.h"
#include "platform/core/Random.h"
#include "platform/core/Time.h"
#include "platform/scene/World.h"
#include "services/saving/GameSaver.h"
#include "services/saving/SaveThread.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "tests/services/DataFolder.h"
#include "tools/scenes/PreparedTutorial.h"

struct NewGame {
    DataFolder folder;
    platform::SceneObject& object =
        platform::World::Get().Add(std::make_unique<platform::SceneObject>("game"));
    Game& game;

    explicit NewGame(ChannelType type) : game(object.AddComponent<Game>()) {
        platform::Random::Shared().Seed(5);
        DAO::DAOExcel::loadGame({});
        Game::instance = &game;
        game.loading = false;
        game.engine = std::make_shared<Engine>();
        Engine::InitialChannelType = type;
        platform::Routines routines;
        routines.Start(game.engine->createNewGame(type));
        while (!routines.AreIdle()) routines.Update();
        PutTutorialsBehind(*game.engine);
        game.engine->InitEngine();
    }
    ~NewGame() {
        game.StopAllRoutines();
        game.engine.reset();
        SaveThread::Finish();
        VidstarDAO::Reset();
        object.Destroy();
        platform::World::Get().Update();
    }
    Engine& engine() { return *game.engine; }

    void Frame(float seconds) {
        platform::Time::Advance(seconds);
        engine().Update();
        platform::World::Get().Update();
        SaveThread::Update();
    }
    void Run(float days, float step = 0.05f) {
        for (float left = days * engine().seconds_per_day_default(); left > 0; left -= step) Frame(step);
    }
    void RunUntil(float day, float step) {
        while (engine().current_day < day) Frame(step);
    }

    std::string Save() {  // as a slot holds it
        engine().save({});
        return DAO::DAOExcel::getSaveGameData();
    }
    void GoOnFrom(const std::string& saved) {
        game.StopAllRoutines();  // as when its scene is left
        DAO::DAOExcel::loadGame(saved);
        GameSaver::LoadGame(1);
    }
};
