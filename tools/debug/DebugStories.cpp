// What the buttons of the developers' menu do to the story, and to the people around the player.
#include <algorithm>

#include "characters/people/relations/FriendCall.h"
#include "characters/people/relations/NPCController.h"
#include "data/DAOExcel.h"
#include "data/tables/Collaborator_keys.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Npc_proactive_actions.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/messages/Messages.h"
#include "services/startup/Loader.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/market/Collaborators.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/Game.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/LifeObjectivesDAO.h"
#include "simulation/stories/MiniHistorias.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarSkillDAO.h"
#include "tools/debug/OnScreenLog.h"
#include "tools/debug/UIDebugMenu.h"
#include "world/objects/people/UnexpectedIntruders.h"

using namespace platform;

// ---- Stories

void UIDebugMenu::OnCasa() {
    // Moves one house on: from house 2, house 2 is completed and the room is loaded with
    // current_house at 3. In house 5 nothing is completed or counted up, and the closing cinematic
    // is loaded instead.
    constexpr int lastHouse = 5;
    Game& game = *Game::instance;
    Engine& engine = *game.engine;
    if (engine.current_house < lastHouse) engine.narrativa->CompleteHouse(engine.current_house);
    // Set before either of the loads below. TestObjetivos, too, waits for this flag to be cleared
    // before it uses the engine.
    game.loading = true;
    Game::currentEngine = game.engine;
    if (engine.current_house == lastHouse) return Loader::LoadScene("Final Cinematic");
    ++engine.current_house;
    Loader::LoadRoom();
    // True on the move from house 0 to house 1; later moves don't save here.
    if (engine.current_house == 1) game.AutoSave();
}

void UIDebugMenu::OnMiniHistoria() {
    Engine::Get()->miniHistorias->DEBUG_GenerateNextMiniHistoria();
}

// Creates a request for a video that suits this channel.
void UIDebugMenu::OnStory() {
    const ChannelType channel = Engine::GetChannelType();
    // Each branch below sets this or leaves the method, so the filter never reads it without a
    // value.
    EStoryType wanted;
    if (channel == ChannelType::Gaming)
        wanted = EStoryType::MakeVideoGaming;
    else if (channel == ChannelType::Music)
        wanted = EStoryType::MakeVideoMusic;
    else if (channel == ChannelType::Cocina)
        wanted = EStoryType::MakeVideoCocina;
    else if (channel == ChannelType::Moda)
        wanted = EStoryType::MakeVideoModa;
    else
        return;
    // Takes the rows named after the wanted type, leaving out those that can't be repeated and
    // already have a story.
    const auto kinds = DAO::DAOExcel::Story_data->FillData([wanted](const DAO::Story_data& kind) {
        return kind.Name == NameOf(wanted) && (kind.Can_repeat || !DAO::DAOExcel::Story->getByType(kind.Id));
    });
    // With no suitable row there is nothing to choose from: no story is created, and no message
    // tells of it.
    if (!kinds.empty())
        Engine::Get()->storyFactory->createStory(*kinds[Random::Shared().Index(kinds.size())], -1, nullptr,
                                                 true);
}

void UIDebugMenu::OnLifeObjective() {
    LifeObjectivesDAO& dreams = *Engine::Get()->lifeObjectives;
    // Init runs first, so the loop walks the map as Init leaves it. All the dreams get the same
    // value, and the refresh is triggered last, when the values are in place.
    dreams.Init();
    for (const auto& [dream, row] : dreams.myObjectives) dreams.SetValueObjective(dream, 1234567936);
    EventMessagingManager::TriggerEvent(EventMissionRefresh(false));
}

void UIDebugMenu::OnTutoDeco() {
    Tutorial::StartPostTutorial(PostTutorial::Decoracion);
}

// ---- People

void UIDebugMenu::OnInvParty() {
    // An invitation needs both a good friend and a row for InviteParty among the proactive
    // actions. A missing friend is reported; a missing row ends the method silently.
    DAO::Friend_data* const known = FriendData::GetRandomGoodFriend();
    if (!known) return OnScreenLog::Add("No good friend is there to invite you.");
    const auto& ideas = Engine::Get()->npc->proactivesALL;
    // The entries are pointers, and std::ranges::find applies the member pointer through them to
    // compare the names.
    const auto party = std::ranges::find(ideas, NameOf(EFriendActions::InviteParty),
                                         &DAO::Npc_proactive_actions::Npc_action);
    if (party != ideas.end()) FriendCall::Ask({*known, **party});
}

// Takes the person with the number 2, whoever else is known. The relation is saved before the
// wedding is booked, so it stays Engaged even when AddWeddingEvent returns nothing and the method
// stops.
void UIDebugMenu::OnEngageSomeone() {
    constexpr std::int64_t partner = 2;
    Engine& engine = *Engine::Get();
    DAO::Friend_data* const known = FriendData::GetByVidstar(partner);
    if (!known) return OnScreenLog::Add("Nobody with the number 2 is there to marry.");
    known->Relation = int(EFriendRelation::Engaged);
    known->Save();
    const auto wedding = EventDAO::AddWeddingEvent(partner);
    if (!wedding) return OnScreenLog::Add("That wedding is booked already.");
    // Reached only when AddWeddingEvent gave a wedding, so a refused one leaves no row in the
    // agenda. On day 4.7 the row gets floor(14.7) = 14 and int(4.7) = 4.
    engine.agendaDAO->InsertNewRow(std::floor(engine.current_day + 10), int(engine.current_day),
                                   "event_name_wedding", AgendaDAORowType::wedding, "");
    engine.events->AddIncomingEvent(wedding);
}

// Finds a candidate, fills up hunger and energy, turns the friend's relation into that of a
// collaborator and then makes the contract. Without a candidate nothing is changed.
void UIDebugMenu::OnColaborator() {
    constexpr float days = 30, salary = 100;
    Engine& engine = *Engine::Get();
    const auto hired = Narrativa::GetVidstar_CollaboratorCandidate(1);
    if (!hired) return OnScreenLog::Add("No other channel is there to hire somebody from.");
    hired->SetHunger(100);
    hired->SetEnergy(100);
    DAO::Friend_data& known = *FriendData::GetByVidstar(hired->GetID());
    known.Relation = int(EFriendRelation::Colaborator);
    known.Level = float(DAO::DAOExcel::Collaborator_keys->collaborator_initial_mood_points->Value);
    known.Save();
    engine.collaborators->NewContract(hired->GetID(), days, salary);
    // Runs after NewContract, so that Init meets the contract already made.
    engine.collaborators->Init();
    const ChannelType channel = Engine::GetChannelType();
    // On a gaming channel no skills are generated. On the others only somebody who has none gets
    // them, so a set that exists isn't generated a second time.
    if (channel != ChannelType::Gaming && VidstarSkillDAO::getAllVidstarSkills(hired->GetID()).empty())
        VidstarSkillDAO::generatePlayerInitialSkills(*hired->data, channel);
}

void UIDebugMenu::OnArrow() {
    Engine::Get()->unexpectedIntruders->MakeArrowAppearence();
}
