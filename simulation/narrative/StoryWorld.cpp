// Changes that a story line makes in the game, and questions about the state of the game.
#include <algorithm>
#include <cmath>

#include "characters/machine/ETalkSubject.h"
#include "characters/people/relations/NPCController.h"
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Game_balance_narrativa.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "data/tables/Technology_item.h"
#include "data/tables/Vidstar.h"
#include "services/startup/Loader.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/channel/SocialNetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/market/HouseData.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/people/EFriendActions.h"
#include "simulation/people/EFriendRelation.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/stories/Story.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/objects/FindThing.h"
#include "world/objects/TObject.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/work/TGenericInstrument.h"

using DAO::DAOExcel;
using platform::Ref;

// ---- Changes

// If the player hasn't answered the last request of this kind yet, the same one is asked again.
Ref<Story> Narrativa::Createstory(std::int64_t storyDataId, float duration) {
    StoryFactory& factory = *Engine::Get()->storyFactory;
    const auto asked = StoryDAO::GetLastStory(storyDataId);
    if (asked && asked->Asked && !asked->Started && !asked->Complete)
        if (Story* const same = factory.createNetworkStory(*asked, duration); same && same->data) {
            same->data->Creation_date = Engine::Get()->current_day;  // as the new deadline
            return same;
        }
    return factory.createStory(*DAOExcel::Story_data->getByid(storyDataId), duration, nullptr, false);
}

void Narrativa::AddMoney(float money) {
    Engine::Get()->AddMoney(std::trunc(money));
}

void Narrativa::ChangeFriendRelation(std::int64_t idFriend, EFriendRelation newRelation, bool isTop) {
    const auto friendship = GetFriend(idFriend);
    if (friendship->Relation == int(EFriendRelation::Engaged)) FriendData::CallOffWedding(*friendship);
    friendship->Relation = int(newRelation);
    friendship->Level = isTop ? 100 : 0;
    friendship->Save();
}

void Narrativa::DecrementRelationLevel(std::int64_t idFriend, float quant) {
    FriendData::DecrementRelationLevel(GetFriend(idFriend), quant);
}

void Narrativa::RemoveOneCollaborator() {
    const Engine& engine = *Engine::Get();
    if (GetNumberCollaborators() < 2) return;
    engine.npc->PerformAction(PlayersBody().Get(), nullptr, EFriendActions::StopColaboration, nullptr,
                              GetFriend(engine.collaborators->collaborators[1]->GetID()), ETalkSubject::None,
                              0);
}

static bool IsNeededForVideo(const TGenericInstrument& instrument) {
    return Engine::Get()->IsVideoInProgressWithInstrument(std::int64_t(instrument.instrument));
}

TGenericInstrument* Narrativa::GetOneRemovableInstrument() const {
    return FindThing<TGenericInstrument>([](const TGenericInstrument& one) {
        return !IsNeededForVideo(one) &&
               InstrumentDAO::HasRoomWithout(*InstrumentDAO::GetInstrument(int(one.instrument)));
    });
}

void Narrativa::RemoveOneInstrument(TGenericInstrument& instrument) {
    if (IsNeededForVideo(instrument)) return;  // a teammate has begun one during the speech
    InstrumentDAO::SellInstrument(int(instrument.instrument));
    Engine::Get()->objectsLoader->DeleteOldInstruments();
}

void Narrativa::ChangeVidstarHouse(int newHouseNum) {
    Game::instance->ChangeHouse(newHouseNum);
}

void Narrativa::SetZelviNumberOne() {
    const Ref<VidstarController> zelvi = GetVidstarController();
    const auto hers = ChannelDAO::getChannel(ChannelType::Moda, zelvi->GetID());
    const ChannelDAO::Channels best = ChannelDAO::GetBestChannelsList(0, 1);
    if (!hers || best.empty()) return;
    const DAO::Channel& first = *best.front();
    const std::int64_t lead = DAOExcel::Game_balance_narrativa->Casa5_ExtraSubscribersNumeroUno->Value;
    ChannelDAO::SetChannelSubscribers(*hers, first.Subscribers + lead);
    ChannelDAO::SetChannelViews(*hers, first.Views + lead);
    if (const auto star = VidstarDAO::GetVidstarController(first.Id_vidstar))
        zelvi->AddMainExp(star->GetCurrentMainExp());
}

// ---- Questions

bool Narrativa::ImInHouse(int houseType) const {
    return int(Loader::ActualScene) == houseType;
}

bool Narrativa::HaveMoneyToMoveFrom(int currentHouse) const {
    return Engine::Get()->Money() >= float(HouseData::moneyReq.at(std::size_t(currentHouse + 1)));
}

bool Narrativa::HaveMoreSubscribersThan(std::int64_t milestone) const {
    return ChannelDAO::total_subscribers >= milestone;
}

float Narrativa::GetCurrentDay() const {
    return Engine::Get()->current_day;
}

const std::string& Narrativa::GetVidstarName() const {
    return Engine::Get()->vidstar->name();
}

int Narrativa::GetNumberCollaborators() const {
    return Engine::Get()->collaborators->Number();
}

int Narrativa::GetNumberComputersActive() const {
    return int(std::ranges::count_if(Game::instance->tObjects, [](const Ref<TObject>& thing) {
        const auto* const computer = dynamic_cast<const TComputer*>(thing.Get());
        return computer && computer->IAmcomplete;
    }));
}

bool Narrativa::ImIntheBestNetwork() const {
    return NetworkDAO::ImInTheBestNetwork(ChannelDAO::getChannel()->Id);
}

bool Narrativa::ImInAnyNetwork() const {
    return NetworkDAO::ImInAnyNetwork(ChannelDAO::getChannel()->Id);
}

int Narrativa::GetRanking() const {
    return VidstarDAO::GetRanking(*Engine::Get()->vidstar->data);
}

std::int64_t Narrativa::GetPriceOfPhone(int mobile) const {
    const auto phone = TechnologyDAO::GetMobile(TechnologyDAO::EMobiles(mobile));
    return phone ? std::int64_t(TechnologyDAO::GetTechPrice(*phone)) : 0;
}

int Narrativa::GetVideosDoneFromCollaborators() const {
    return int(VideoMaker::GetVideosDoneFromCollaborators(ChannelDAO::getChannel()->Id,
                                                          Engine::Get()->vidstar->GetID())
                   .size());
}

int Narrativa::GetVideosDoneSinceDate(float date) const {
    return int(VideoMaker::GetVideosDoneSinceDate(ChannelDAO::getChannel()->Id, date).size());
}

int Narrativa::SocialMediaPublishCount() const {
    return Engine::Get()->socialNetworkDAO->GetMyMessagesCount();
}

int Narrativa::NumSelfiesMade() const {
    return Engine::Get()->socialNetworkDAO->GetMySelfiesCount();
}
