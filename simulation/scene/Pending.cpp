#include "simulation/scene/Pending.h"

#include "characters/people/relations/FriendCall.h"
#include "characters/people/visitors/AI_Mom.h"
#include "data/tables/Player_dataQueries.h"
#include "services/interface/OpenWords.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/music/Composing.h"
#include "simulation/stories/MiniHistorias.h"
#include "simulation/stories/MissionDAO.h"
#include "simulation/stories/Story.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/video/makers/VideoMaker.h"

void Pending::TakeUp() {
    const Engine& engine = *Engine::Get();
    MissionDAO::ClaimUnpaid();
    engine.narrativa->OnLoadSceneEvent();  // brings back the story's visitor
    if (!Loader::IsInHouse()) return;
    if (DAO::SavedNumber("film_to_come") == 1) {  // the game was left before the star was out of the door
        Game::instance->loading = true;
        Game::currentEngine = Game::instance->engine;
        return Loader::LoadScene("Final Cinematic");
    }
    Ui::TellUnreadAgain();
    OpenWords::SayAgain();
    using enum VideoMaker::EState;
    for (const auto& video : std::vector(engine.videoMaker))  // it may have ended while the star was out
        if (video && (video->status == Ended || video->status == Reward))
            engine.storyFactory->CheckStories(Story::StoryEvent::VideoHourlyUpdate, video.get(), false);
    engine.storyFactory->AskAgain();
    engine.miniHistorias->AskAgain();
    FriendCall::AskAgain();
    AI_Mom::ComeAgain();
    Composing::AskAgain();
}
