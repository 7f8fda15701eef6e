#include "simulation/stories/EventController.h"

#include <algorithm>
#include <functional>
#include <utility>

#include "characters/avatar/AvatarData.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Channel.h"
#include "data/tables/Cocina_desafio_data.h"
#include "data/tables/Event.h"
#include "data/tables/EventQueries.h"
#include "data/tables/Event_data.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Player_dataQueries.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Log.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/EventBooking.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/people/EFriendActions.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/shops/cooking/DesafioDAO.h"
#include "simulation/stories/EveningPay.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/Events.h"
#include "simulation/vidstar/VidstarController.h"

namespace {

// The save holds the id of the event that has begun. The id is negative once the event is over but the
// player isn't home yet.
constexpr std::string_view outingKey = "outing";

int PointsOf(EFriendActions action) {
    using enum EFriendActions;
    using Score = EventController;
    static constexpr std::pair<EFriendActions, int> points[] = {
        {AskDate, Score::SCORE_RELATION_ASKDATE},
        {Talk, Score::SCORE_RELATION_TALK},
        {Dance, Score::SCORE_RELATION_DANCE},
        {Flirt, Score::SCORE_RELATION_FLIRT},
        {Kiss, Score::SCORE_RELATION_KISS},
        {Gift, Score::SCORE_RELATION_GIFT},
        {AskSeriousRelation, Score::SCORE_RELATION_ASKRELATION},
        {AskEngage, Score::SCORE_RELATION_ASKENGAGE},
        {PostPhoto, Score::SCORE_RELATION_POSTPHOTO},
        {SuperKiss, Score::SCORE_RELATION_SUPERKISS}};
    for (const auto& [known, worth] : points)
        if (known == action) return worth;
    return 0;
}

float Share(int score, std::int64_t goal) {
    if (score <= 0) return 0;
    return goal > 0 ? std::min(float(score) / float(goal), 1.f) : 1;
}

// The relations in the order of closeness: a grump is further away than a stranger.
std::int64_t StepOf(std::int64_t relation) {
    return relation == std::int64_t(EFriendRelation::Hater) ? -1 : relation;
}

template <class Value, class Key, class Of = std::identity>
bool Has(const std::vector<Value>& list, const Key& key, Of of = {}) {
    return std::ranges::find(list, key, of) != list.end();
}

}  // namespace

// ---- The evening

void EventController::Plan(DAO::Event& event) {
    VidstarController& star = *Engine::Get()->vidstar;
    star.currentFriendsParty.clear();
    for (DAO::Friend_data* row : FriendData::GetAll())
        if (DAO::ComesAlong(event, row->Vidstar) && EventBooking::StillComes(row->Vidstar))
            star.currentFriendsParty.push_back(row);
    star.SetPartyRemainingTime(EventDAO::GetEventData(event.Id_event)->Time / 24);
    state_ = State::Planned;
    event_ = &event;
}

void EventController::CallOff() {
    if (state_ == State::Planned) Forget();
}

bool EventController::IsAtHome() const {
    return event_ && EventDAO::IsAtHome(EventDAO::GetType(*event_));
}

void EventController::Forget() {
    state_ = State::None;
    event_ = nullptr;
}

void EventController::Init() {
    score_relation = score_promotion = score_desscode = 0;
    newFriends.clear();
    comments.clear();
}

void EventController::BeginOuting(DAO::Event& event) {
    outing_ = {.event = &event,
               .along = EventBooking::CompanyAt(event),
               .experience = int(event.Experience),
               .paidBefore = int(event.Experience)};
    for (const DAO::Friend_data* row : FriendData::GetAll())
        outing_.before[row->Vidstar] = {row->Relation, FriendData::GetPercent(*row)};
}

void EventController::SetEvent(DAO::Event& event, const DAO::Vidstar& player) {
    if (outing_.event != &event) BeginOuting(event);
    state_ = State::On;
    event_ = &event;
    DAO::SaveNumber(outingKey, event.Id);
    Init();

    const AvatarData& look = *VidstarDAO::GetVidstarController(player.Id)->avatar;
    const int pieces = int(event.Drescode_number), style = int(event.Drescode_id_style);
    event.Dress_score = look.DoesPlayerSatisfiesDresscode(pieces, event.Drescode_id_color, style);
    // Half of the score is for the style and half for the colors, but not every event asks for both.
    score_desscode =
        event.Dress_score ? 100 : look.GetPlayerDresscodeScore(pieces, event.Drescode_id_color, style);
    platform::LogInfo("dc score=", score_desscode);
    expForDresscode = GetTotalExpGained();
    platform::LogInfo("dc exp=", expForDresscode);
}

// The table has no goal for the outfit, so `Goal_relation` counts for it, too.
int EventController::GetTotalExpGained() const {
    if (state_ < State::On) return 0;
    const DAO::Event_data& kind = *EventDAO::GetEventData(event_->Id_event);
    const float share = float(kind.Weight_dresscode) / 100 * Share(score_desscode, kind.Goal_relation) +
                        float(kind.Weight_relation) / 100 * Share(score_relation, kind.Goal_relation) +
                        float(kind.Weight_promotion) / 100 * Share(score_promotion, kind.Goal_promotion);
    return int(share * float(kind.Fame_max));
}

// Gives the experience for the outfit only once, because an event can have two scenes: the red carpet and
// the hall behind it.
void EventController::AddDresscodeScore() {
    if (!std::exchange(outing_.isDressCodePaid, true)) Pay(expForDresscode);
}

void EventController::AddRelationAction(EFriendActions action) {
    outing_.hasTalked = true;
    AddPoints(score_relation, PointsOf(action));
}

void EventController::AddPromotionScore(ETalkSubject subject) {
    outing_.hasTalked = true;
    if (subject == ETalkSubject::Game) AddPoints(score_promotion, SCORE_PROMOTION_TALKGAME);
    if (subject == ETalkSubject::Platform) AddPoints(score_promotion, SCORE_PROMOTION_TALKPLAT);
    if (subject == ETalkSubject::Channel) AddPoints(score_promotion, SCORE_PROMOTION_TALKCHANNEL);
}

void EventController::AddPoints(int& score, int points) {
    const int before = GetTotalExpGained();
    score += points;
    Pay(GetTotalExpGained() - before);
}

void EventController::Pay(int experience) {
    const int paid = std::clamp(experience, 0, outing_.paidBefore);
    outing_.paidBefore -= paid;
    experience -= paid;
    const Game::Character me = PlayersBody();
    if (experience <= 0 || !me) return;
    outing_.experience += experience;
    outing_.event->Experience = outing_.experience;
    // Give the experience at once, because the player may leave before the flying stars reach the HUD.
    Engine::Get()->vidstar->AddMainExp(float(experience));
    Ui::StartExpFX(me->GetObject().GetPosition() + platform::vec3(0, 1.3f, 0), [] {}, FXType::xp);
}

void EventController::AddComment(std::string_view text, std::int64_t vidstarId) {
    for (std::vector<MessageData>* heard : {&comments, &outing_.comments})
        if (!Has(*heard, text, &MessageData::text)) heard->push_back({std::string(text), int(vidstarId)});
}

void EventController::AddNewFriend(std::int64_t vidstarId) {
    if (Has(newFriends, vidstarId)) return;
    PlayerStateManager::OnEvent_MetWithSomeone(int(vidstarId));
    newFriends.push_back(vidstarId);
    if (!Has(outing_.newFriends, vidstarId)) outing_.newFriends.push_back(vidstarId);
}

std::vector<EventController::Company> EventController::GetCompany() const {
    std::vector<Company> all;
    for (const DAO::Friend_data* row : FriendData::GetAll()) {
        const auto known = outing_.before.find(row->Vidstar);
        const Outing::Bond before = known == outing_.before.end() ? Outing::Bond{} : known->second;
        Company one{.vidstar = row->Vidstar, .isNew = Has(outing_.newFriends, row->Vidstar)};
        one.hasCloserRelation = StepOf(row->Relation) > StepOf(before.relation);
        const bool cameAlong = Has(outing_.along, row->Vidstar);
        // At midnight, teammates who stayed at home can come closer, too: if their videos were liked.
        const bool wasThere = cameAlong || row->Relation != std::int64_t(EFriendRelation::Colaborator);
        if (wasThere && row->Relation == before.relation)
            one.closer = int(FriendData::GetPercent(*row) - before.percent);
        if (one.isNew || one.hasCloserRelation || one.closer > 0 || cameAlong) all.push_back(one);
    }
    std::ranges::stable_sort(all, std::greater(),
                             [](const Company& one) { return std::pair(one.hasCloserRelation, one.closer); });
    return all;
}

static bool CanBegin(const DAO::Event& event) {
    return !event.Canceled && !EventDAO::IsTooLate(event);
}

DAO::Link<DAO::Event> EventController::LeftHalfway() const {
    if (state_ >= State::On) return nullptr;
    const auto left = EventDAO::GetEvent(DAO::SavedNumber(outingKey));
    return left && CanBegin(*left) ? left : nullptr;
}

bool EventController::HasBegun(const DAO::Event& event) const {
    return DAO::SavedNumber(outingKey) == event.Id;
}

// An event counts as attended from its first minute on.
bool EventController::WasThere(const DAO::Event& event) const {
    return event.Assisted && !(HasBegun(event) && CanBegin(event));
}

void EventController::GiveUp(const DAO::Event& event) {
    CallOff();
    if (HasBegun(event)) DAO::SaveNumber(outingKey, 0);
}

void EventController::End() {
    if (IsOver()) return;
    if (!IsOn()) return Forget();  // a ceremony, which the player only watches, isn't summed up at home
    DAO::SaveNumber(outingKey, IsAtHome() ? 0 : -event_->Id);
    if (IsAtHome()) return Forget();
    state_ = State::Over;
}

void EventController::End(const EveningPay& pay) {
    if (!IsOn()) return;  // it has ended before, and was paid then
    End();
    Engine::Get()->AddMoney(pay.money);
    DAO::Channel& channel = *ChannelDAO::getChannel();
    ChannelDAO::IncreaseChannelSubscribers(channel, pay.subscribers);
    if (pay.liftsMood) ChannelDAO::UpdateMoral(channel, MoralSystemDAO::Action::evento, 1);
}

// If the player left a restaurant night halfway, sets the star's energy to what it was before that night.
static void TakeBackRest(const DAO::Event& evening) {
    const bool isRestaurant = EventDAO::IsRestaurant(EventDAO::GetType(evening));
    const auto night = isRestaurant ? DesafioDAO::GetDesafioData(evening) : nullptr;
    if (!night || night->Energia_antes <= 0) return;
    Engine::Get()->vidstar->SetEnergy(std::exchange(night->Energia_antes, 0.f));
    night->Save();
}

void EventController::ComeHome() {
    const auto noted = EventDAO::GetEvent(std::abs(DAO::SavedNumber(outingKey)));
    if (noted) TakeBackRest(*noted);
    if (const auto left = LeftHalfway())
        return platform::LogInfo("An evening will begin again: ", left->Name);
    const bool wasOut = state_ >= State::On;
    Forget();  // from now on, nothing earns points for the event
    if (noted) DAO::SaveNumber(outingKey, 0);
    if (wasOut) {
        Ui::ShowScreen(EPopup::EventComplete);
    } else if (noted) {
        News news(News::EType::AGENDA);
        news.color = News::eventcolor::blue;  // red would say that something is lost
        const bool wasHere = EventDAO::IsAtHome(EventDAO::GetType(*noted));
        news.title = LocaleManager::getLiteral(wasHere ? "party_over_title" : "event_over_title");
        news.des = LocaleManager::getLiteral(wasHere ? "party_over" : "event_over", "name",
                                             EventDAO::GetName(*noted));
        Ui::Tell(std::move(news));
    }
}
