#include "simulation/scene/Pending.h"

#include "characters/people/relations/FriendCall.h"
#include "characters/people/visitors/AI_Mom.h"
#include "services/interface/OpenWords.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/shops/music/Composing.h"
#include "simulation/stories/MiniHistorias.h"
#include "simulation/stories/MissionDAO.h"
#include "simulation/stories/Story.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/video/makers/VideoMaker.h"

// Shows the requests what ended while the star was out, because they only look at home.
static void ShowEndedVideos(const Engine& engine) {
    for (const Engine::Video& video :
         std::vector(engine.videoMaker))  // a copy, because a request may drop one
        if (video && video->AwaitsReward())
            engine.storyFactory->CheckStories(Story::StoryEvent::VideoHourlyUpdate, video.get(), false);
}

void Pending::TakeUp() {
    const Engine& engine = *Engine::Get();
    MissionDAO::ClaimUnpaid();
    engine.narrativa->OnLoadSceneEvent();  // brings back the story's visitor
    if (!Loader::IsInHouse()) return;
    ShowEndedVideos(engine);  // before the unread words, so that what is among them isn't said twice
    Composing::AskAgain();    // opens a page, which would cover words that are said at once
    Ui::TellUnreadAgain();
    OpenWords::SayAgain();
    engine.storyFactory->AskAgain();
    engine.miniHistorias->AskAgain();
    FriendCall::AskAgain();
    AI_Mom::ComeAgain();
}
