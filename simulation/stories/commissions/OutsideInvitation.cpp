#include "simulation/stories/commissions/OutsideInvitation.h"

#include <algorithm>
#include <cmath>

#include "characters/machine/EOrderActions.h"
#include "characters/machine/OrderQueue.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/relations/CastigDAO.h"
#include "data/tables/Channel.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "platform/core/Text.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/Extensions.h"
#include "services/utilities/MathFuncs.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/PlannedDay.h"
#include "simulation/stories/Story.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/vidstar/TalentTree.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "simulation/vidstar/TalentType.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "world/objects/FindThing.h"
#include "world/objects/ways/TDoor.h"

using platform::Join;

static constexpr PlannedDay nextInvitation{"next_video_elsewhere"};

static bool Has(TalentTree::TalentType talent) {
    return Engine::Get()->talentController->talentTree->GetUnlockedValue(talent);
}

void OutsideInvitation::OfferWhenDue(const Traits& traits, StoryEvent trigger, float currentDay) {
    if (!Loader::IsInHouse() || (trigger != StoryEvent::VideoPublish && trigger != StoryEvent::VideoEnd) ||
        !Has(traits.talent))
        return;
    const Engine& engine = *Engine::Get();
    if (!nextInvitation.IsPlanned()) {
        const float fame = std::clamp(float(engine.vidstar->mainLevel) / 30, 0.f, 1.f);
        return nextInvitation.Plan(currentDay + MathFuncs::RandomRange(10.f, 15.f) + 3 * fame);
    }
    const Game::Character player = PlayersBody();
    if (!player || !player->GetObject().IsActive() || !nextInvitation.HasCome(currentDay)) return;
    nextInvitation.Forget();
    if (const auto* design =
            Extensions::PickRandom(engine.storyFactory->GetAllStoriesOfType({&traits.kind, 1})))
        engine.storyFactory->createStory(*design, -1, nullptr, false);
}

void OutsideInvitation::CreateStory(const DAO::Story_data& storyType, float duration, VidstarController*,
                                    bool) {
    const Engine& engine = *Engine::Get();
    if (!Has(traits_.talent) || !engine.narrativa->CanAccessEncargos()) return;
    GenerateFirstTime(storyType, duration);
    if (data->Id_vidstar < 1) {
        ChannelDAO::Channels hosts = ChannelDAO::getOthersChannelsList();
        std::erase_if(hosts, [this](const DAO::Channel* host) {
            return host->Type != int(traits_.channel) || IsAtHomeHere(host->Id_vidstar);
        });
        if (hosts.empty()) return CancelStory();
        data->Creation_date = engine.current_day;
        data->Id_vidstar = Extensions::PickRandom(hosts)->Id_vidstar;
        data->Experience = std::int64_t(GetReward());
        data->Money = engine.vidstar->mainLevel * 25;
    }
    data->Finish_date = std::floor(engine.current_day) + 1 + (duration < 0 ? storyType.Duration : duration);
    PutToPlayer();
}

void OutsideInvitation::Ask() {
    const std::string& player = Engine::Get()->vidstar->name();
    Ui::Say({.title = LocaleManager::getLiteral(Join(traits_.key, "_title")),
             .text = LocaleManager::getLiteral(traits_.key, "name", player, "player_name", player),
             .face = VidstarDAO::GetVidstarController(data->Id_vidstar).Get(),
             .yes = LocaleManager::getLiteral("request_hear_more"),
             .no = LocaleManager::getLiteral("request_not_now"),
             .answered = [me = platform::Ref(this)](bool agreed) {
                 if (me) me->OpenBriefOrCancel(agreed);
             }});
}

void OutsideInvitation::AcceptStory() {
    Story::AcceptStory();
    SendPlayer(false);
    Engine::Get()->storyFactory->AcceptStory(*this);
}

void OutsideInvitation::SendPlayer(bool isReminder) {
    const Game::Character player = PlayersBody();
    if (!player || player->IsOrderEnqueued(EOrderActions::OA_VideoOutside)) return;
    OrderQueue visit(EOrderActions::OA_VideoOutside, player, FindThing<TDoor>());
    // During an evening or before it, the visit waits, because a host would leave the own party for it.
    visit.waitsForEvent = Engine::Get()->eventController->HasPlans();
    visit.isActive = !visit.waitsForEvent;
    // A reminder that doesn't fit in says nothing, because the next one comes within the hour.
    if (isReminder && player->WhyNot(visit)) return;
    player->EnqueueAction(std::move(visit));
}

// Sets `Param1` of the invitation to 1, which means that the player has filmed with the host.
void OutsideInvitation::OnFilmed() {
    for (Story* story : Engine::Get()->storyFactory->activeStories)
        if (dynamic_cast<OutsideInvitation*>(story) && !story->data->Param1) {
            story->data->Param1 = 1;
            return;
        }
}

// The player gains about a tenth of the host's lead in subscribers. A player who leads loses about a tenth
// of the lead instead, but at most 10,000 subscribers.
std::int64_t OutsideInvitation::ShareSubscribers() const {
    const auto host = ChannelDAO::getChannel(traits_.channel, data->Id_vidstar),
               own = ChannelDAO::getChannel(traits_.channel);
    if (!host || !own) return 0;
    const float tenth = std::trunc(.1f * float(host->Subscribers - own->Subscribers));
    const auto change =
        std::max<std::int64_t>(-10000, std::int64_t(MathFuncs::RandomRange(.6f, 1.4f) * tenth));
    ChannelDAO::IncreaseChannelSubscribers(*own, change);
    return change;
}

bool OutsideInvitation::CheckCompleteStory(StoryEvent trigger, const Reference& reference) {
    // Repeat the order to visit the host until the player has been there. While Mom has the monitor, the star
    // has to wait for it, and each order would only be called off again.
    if (!data->Param1) {
        if (trigger == StoryEvent::HourlyUpdate && !Tutorial::IsRunning() && !Game::instance->IsPartyOn() &&
            !CastigDAO::GetIsCastigActive(CastigDAO::monitorTaken))
            SendPlayer(true);
        return false;
    }
    Engine& engine = *Engine::Get();
    PlayerStateManager* const* who = std::get_if<PlayerStateManager*>(&reference);
    if (trigger != StoryEvent::EnterHouse || !Loader::IsInHouse() || !who || !*who ||
        (*who)->vidstarID != engine.vidstar->GetID())
        return false;
    data->Complete = 1;
    const std::int64_t subscribers = ShareSubscribers();
    engine.AddMoney(float(data->Money));
    Ui::Say({.title = LocaleManager::getLiteral(Join(traits_.key, "_title")),
             .text = LocaleManager::getLiteral(
                 Join(traits_.key, "_complete"), "money", LocaleManager::formatMoney(float(data->Money), 0),
                 "subs", Join(subscribers > 0 ? "+" : "", LocaleManager::formatNumber(subscribers))),
             .face = VidstarDAO::GetVidstarController(data->Id_vidstar).Get()});
    // Give the experience at once, because the player may leave before reading the thanks.
    engine.vidstar->AddMainExp(float(data->Experience));
    return _finished = _success = true;
}

std::string OutsideInvitation::GetBrief() const {
    return LocaleManager::getLiteral("story_video_outside_agenda_brief");
}

std::string OutsideInvitation::GetAgendaTitle() const {
    return LocaleManager::getLiteral("story_video_outside_agenda");
}
