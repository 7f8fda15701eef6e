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
#include "simulation/stories/StoryFactory.h"

void Pending::TakeUp() {
    const Engine& engine = *Engine::Get();
    MissionDAO::ClaimUnpaid();
    engine.narrativa->OnLoadSceneEvent();  // brings back the story's visitor
    if (!Loader::IsInHouse()) return;
    Ui::TellUnreadAgain();
    OpenWords::SayAgain();
    engine.storyFactory->AskAgain();
    engine.miniHistorias->AskAgain();
    FriendCall::AskAgain();
    AI_Mom::ComeAgain();
    Composing::AskAgain();
}
