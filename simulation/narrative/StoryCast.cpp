// The people of the story: who they are, how they come to the house, and the popups in which they speak.
#include <utility>

#include "characters/avatar/AvatarData.h"
#include "characters/camera/OutlineObject.h"
#include "characters/machine/EPlayerStates.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/behaviours/AI_Talk.h"
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Collaborator_contract.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Game_balance_narrativa.h"
#include "data/tables/Savegame.h"
#include "data/tables/Vidstar.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/PostTutorial.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "simulation/channel/AvataDataDAO.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/channel/SocialNetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/people/EFriendRelation.h"
#include "simulation/people/FriendData.h"
#include "simulation/people/Visits.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "world/objects/FindThing.h"
#include "world/objects/ways/TDoor.h"

using platform::Ref;
using platform::Until;

// ---- Choosing the people

static Ref<VidstarController> OwnerOf(const DAO::Channel* channel) {
    // A channel leads to its owner. Without one, any person other than the player will do, so the
    // result is null if there is nobody else, or if no controller is found.
    if (channel) return VidstarDAO::GetVidstarController(channel->Id_vidstar);
    const auto anybody = VidstarDAO::GetRandomOtherVidstar(Engine::Get()->vidstar->GetID());
    return anybody ? VidstarDAO::GetVidstarController(anybody->Id) : nullptr;
}

// Changes and saves the avatar in the cooking game alone, and leaves people in the other games as
// they are.
static void Dress(VidstarController& other) {
    if (Engine::GetChannelType() != ChannelType::Cocina) return;
    other.avatar->SetRopaDeCocina();
    AvataDataDAO::SaveAvatar(other.avatar.get(), other.GetID());
}

// Makes this person a friend, unless they work for the star or are closer already.
static void MakeFriend(const VidstarController& other) {
    using enum EFriendRelation;
    const auto relation = EFriendRelation(Narrativa::GetFriend(other.GetID())->Relation);
    // Hater is excepted by name, because a mere comparison could take it for a closer tie than
    // Friend. Haters and strangers therefore become friends, and somebody who is exactly a Friend
    // goes through the steps below again.
    if (relation > Friend && relation != Hater) return;
    const Engine& engine = *Engine::Get();
    engine.narrativa->ChangeFriendRelation(other.GetID(), EFriendRelation::Friend, true);
    engine.socialNetworkDAO->CreateNewFollower(other.GetID());
}

// Sets the sex in the data and on the avatar, so that the two agree, and saves the avatar last,
// when the clothes are changed as well.
static void TurnIntoZelvi(VidstarController& other) {
    other.SetName("Zelvi");
    other.data->Sex = int(AvatarData::ESex::Female);
    other.avatar->ChangeSex(AvatarData::ESex::Female);
    other.avatar->SetRopaNarrativaModa();
    AvataDataDAO::SaveAvatar(other.avatar.get(), other.GetID());
}

// Returns the person who accompanies the whole story, and chooses them on the first call. Null is
// possible without an engine or when nobody can be found, but many callers here use the result
// unchecked.
Ref<VidstarController> Narrativa::GetVidstarController() {
    const Ref<Engine> engine = Engine::Get();
    if (!engine) return nullptr;
    // A reference, so the assignment further down writes the choice into the savegame data. An id
    // below 1 means that nobody is chosen yet, and an id whose person can't be found leads to a
    // new choice.
    std::int64_t& id = engine->savegameData->Id_archienemigo;
    if (const auto known = id >= 1 ? VidstarDAO::GetVidstarController(id) : nullptr) return known;
    const ChannelType type = Engine::GetChannelType();
    DAO::Link<DAO::Channel> channel;
    // In fashion, the chosen person gets another name and face, so choose a stranger as long as there is one.
    if (type == ChannelType::Moda)
        channel = ChannelDAO::GetChannelFromRelation(type, EFriendRelation::Unknown, 0, 0);
    if (!channel) channel = ChannelDAO::GetRandomOtherChannel(type, 0);
    const Ref<VidstarController> chosen = OwnerOf(channel);
    if (!chosen) return nullptr;
    // Set before the person is changed and befriended, so that a call of this method from within
    // those steps finds the chosen person and doesn't choose another.
    id = chosen->GetID();
    if (type == ChannelType::Moda) TurnIntoZelvi(*chosen);
    Dress(*chosen);
    MakeFriend(*chosen);
    return chosen;
}

// Returns the player's former self, made on first use and owned by the story.
Ref<VidstarController> Narrativa::GetOldMeController() {
    const Ref<Engine> engine = Engine::Get();
    if (!engine) return nullptr;
    Narrativa& story = *engine->narrativa;
    if (!story.oldMe_) story.oldMe_ = std::make_unique<VidstarController>();
    // exchange returns the old flag and sets it, so the copying runs once. Clearing the flag makes
    // the next call copy the player's name, sex and look again into the same object, and pointers
    // to it stay valid.
    if (!std::exchange(story.isOldMeDressed_, true)) {
        story.oldMe_->SetName(engine->vidstar->name());
        story.oldMe_->data->Sex = engine->vidstar->data->Sex;
        story.oldMe_->avatar = Game::instance->GetOldAvatar(*engine->vidstar->avatar);
    }
    return story.oldMe_.get();
}

Ref<VidstarController> Narrativa::GetVidstar_CollaboratorCandidate(int max_level) {
    const ChannelType type = Engine::GetChannelType();
    // If the story has no such person yet, this call chooses one, so that choice is made before
    // the search for a candidate.
    const std::int64_t oldestFriend = GetVidstarController()->GetID();
    using enum EFriendRelation;
    // Look for a candidate in this order: people with this relation to the player, up to this level.
    static constexpr std::pair<EFriendRelation, float> askedInTurn[] = {
        {Friend, 15}, {Someone, 15}, {Unknown, 50}, {Someone, 50}, {Friend, 50}};
    DAO::Link<DAO::Channel> channel;
    // After the first hit, the remaining searches are skipped. If there is no Friend up to level
    // 15 but a Someone up to 15, the last three entries aren't tried. If all five fail, OwnerOf
    // picks anybody.
    for (const auto& [relation, level] : askedInTurn)
        if (!channel) channel = ChannelDAO::GetChannelFromRelation(type, relation, level, oldestFriend);
    const Ref<VidstarController> candidate = OwnerOf(channel);
    if (!candidate) return nullptr;
    // The search accepts people up to level 50 whatever max_level is, so the limit is applied
    // here.
    candidate->ForceMaxLevel(max_level);
    Dress(*candidate);
    MakeFriend(*candidate);
    return candidate;
}

DAO::Link<DAO::Friend_data> Narrativa::GetFriend(std::int64_t vidstarId) {
    return FriendData::GetByVidstar(vidstarId);
}

// ---- Visits

void Narrativa::StartFriendComeHome(Callback spokenTo) {
    StartNPCComeHome(*GetVidstarController(), std::move(spokenTo));
}

// Starts the visit and doesn't wait for it. The callback runs later, when Receive has finished.
void Narrativa::StartNPCComeHome(VidstarController& vidstar, Callback spokenTo) {
    Game::instance->StartRoutine(Receive(&vidstar, std::move(spokenTo)));
}

static bool IsOnTheWayOut(std::int64_t vidstarId) {
    const Game::Character body = Game::instance->GetPlayerInSceneWithId(vidstarId);
    // Somebody who isn't in the scene, or whose body is inactive, has nothing left to finish and
    // can be sent for.
    if (!body || !body->GetObject().IsActive()) return false;
    const auto* const talk = dynamic_cast<const AI_Talk*>(body->currentAI.Get());
    // A person with `AI_Talk` is here to tell the player something else, which has to end first.
    return talk || body->currentStateEnum == EPlayerStates::PS_ExitHouse;
}

// Whether the visitor was restored from a save: they are here, but don't know yet what to talk about.
static bool HasStayed(std::int64_t vidstarId) {
    // Receive adds a listener to the callback, so a visitor whom it has taken over no longer
    // counts as restored.
    const Game::Character body = Game::instance->GetPlayerInSceneWithId(vidstarId);
    const auto* const talk = body ? dynamic_cast<const AI_Talk*>(body->currentAI.Get()) : nullptr;
    return talk && !talk->once && !talk->callback.HasListeners();
}

// Whether a visitor may come now. The lesson about hiring needs a visitor, so it allows one at any time.
static bool MayRing() {
    return Visits::IsRightTime() || Tutorial::IsRunning(PostTutorial::ContratarColaborador);
}

// A teammate can speak while in the house, and during a holiday even from far away.
static bool MaySpeak(const DAO::Collaborator_contract& teammate) {
    const Game::Character body = Game::instance->GetPlayerInSceneWithId(teammate.Vidstar);
    return teammate.Is_on_vacation ||
           (body && body->GetObject().IsActive() && body->currentStateEnum != EPlayerStates::PS_EnterHouse &&
            body->currentStateEnum != EPlayerStates::PS_ExitHouse);
}

// Lets the visitor come again and again until the player has talked to them.
platform::Routine Narrativa::Receive(Ref<VidstarController> visitor, Callback spokenTo) {
    const std::int64_t id = visitor->GetID();
    while (isReceiving_ || (ai_ && !ai_->end)) co_await platform::NextFrame();
    // Visits take turns, as a second Receive waits above until this flag is cleared and the last
    // talk has ended. There is no wait between that test and this line, so two routines can't both
    // get through.
    isReceiving_ = true;
    bool wasSpokenTo = false;
    const Collaborators& team = *Engine::Get()->collaborators;
    while (!wasSpokenTo) {
        // Asked anew at each check, because the visitor may join the team while the routine waits.
        // A teammate has to be able to speak. Anybody else may come if they are here from a save,
        // or if they aren't leaving or with somebody and the hour is right.
        const auto mayCome = [&] {
            return team.IsCollaborator(id)
                       ? MaySpeak(*team.GetContract(id))
                       : HasStayed(id) || (!IsOnTheWayOut(id) && !Visits::IsWithSomebody(id) && MayRing());
        };
        // mayCome looks for bodies in the scene, so the scene has to be loaded before the first
        // question.
        co_await Until([] { return !Game::instance->loading; });
        // At a quiet time, the visitor is announced for the next morning, so the player sees a
        // goal and not just an empty wait. Teammates aren't announced, since they don't ring at
        // the door.
        if (!mayCome() && !team.IsCollaborator(id) && Visits::IsQuietTime()) {
            visitorOfTomorrow_ = visitor;
            UpdateObjetivos(true);
        }
        // Loading is tested again because the player may change the scene during this wait, which
        // can last a whole night.
        co_await Until([&] { return !Game::instance->loading && mayCome(); });
        // Cleared before the exit below, so that a visitor who became a teammate isn't still
        // announced.
        visitorOfTomorrow_ = nullptr;
        if (team.IsCollaborator(id)) break;  // a teammate is in the house every day and needs no visit
        co_await Game::instance->SpawnPlayer(visitor->data, "AI_Talk", -1, -1, {});
        // The spawn routine returns no body, so it is looked up by id once the spawn is complete.
        const Game::Character body = Game::instance->GetPlayerInSceneWithId(id);
        ai_ = dynamic_cast<AI_Talk*>(body->currentAI.Get());
        ai_->isNarrativa = true;
        // Keep this in a local variable until the wait below is over, because it is what reports
        // the talk. The flag that it sets belongs to the routine and lives longer than the
        // subscription.
        const platform::Subscription heard = ai_->callback.Subscribe([&wasSpokenTo] { wasSpokenTo = true; });
        waitingVisitor_ = visitor;
        UpdateObjetivos(true);
        if (Engine::GetChannelType() == ChannelType::Cocina)
            co_await Game::instance->VidstarApplyDisfraz(body, int(ClothDAO::Dresscode::Chef));
        // Besides the talk itself, three things end the wait: EndVisit or ReleaseNPCTalkAI has
        // cleared ai_, the talk has ended by itself, or the visitor's object has become inactive.
        co_await Until([&] { return wasSpokenTo || !ai_ || ai_->end || !ai_->GetObject().IsActive(); });
        waitingVisitor_ = nullptr;
        // A visit without a talk is closed, and the loop sends the visitor again as soon as they
        // may come. After a talk, ai_ is kept, so that the story can still let the visitor go
        // through ReleaseNPCTalkAI.
        if (!wasSpokenTo) EndVisit();
        UpdateObjetivos(true);
    }
    // The turn is given up before the callback, so a visit that the callback starts doesn't wait
    // for this one. A teammate gets here without a visit, and the callback still runs so that the
    // story goes on.
    isReceiving_ = false;
    spokenTo();
    UpdateObjetivos(true);
}

void Narrativa::EndVisit() {
    // ai_ is emptied before the talk is cancelled, so a second call finds nothing to end, even if
    // it comes out of CancelTalk.
    const Ref<AI_Talk> talk = std::exchange(ai_, nullptr);
    if (!talk) return;
    talk->isNarrativa = false;
    talk->CancelTalk();
}

// Lets the visitor go after the talk, where EndVisit breaks the talk off.
void Narrativa::ReleaseNPCTalkAI() {
    const Ref<AI_Talk> talk = std::exchange(ai_, nullptr);
    if (!talk) return;
    talk->isNarrativa = false;
    // Spawns the same person with another behaviour in place of the talk.
    Game::instance->StartRoutine(
        Game::instance->SpawnPlayer(talk->manager->vidstar->data, "AI_WaitAndGo", -1, -1, {}));
}

// ---- Popups. They wait for the player's answer, and the clock stands still meanwhile

void Narrativa::ShowPopupNPCHomo(VidstarController& vidstar, std::string title, std::string text, bool goesOn,
                                 Callback closed) {
    // There is no choice to make, so the answer's value is dropped. The lambda holds its own copy
    // of the callback, because the answer comes after this method has returned.
    Ui::Say({.title = std::move(title),
             .text = std::move(text),
             .face = &vidstar,
             .answered = [closed](bool) { closed(); },
             .goesOn = goesOn});
}

void Narrativa::ShowPopupBi(std::string title, std::string text, std::string yes, std::string no,
                            Answer answered) {
    // Here the answer matters and goes to the caller unchanged. The face is that of the story's
    // companion.
    Ui::Say({.title = std::move(title),
             .text = std::move(text),
             .face = GetVidstarController().Get(),
             .yes = std::move(yes),
             .no = std::move(no),
             .answered = std::move(answered),
             .isForGood = true});
}

// The player's former self speaks here. The story keeps that object, so the pointer is still good
// while the popup waits.
void Narrativa::ShowPopupRival(std::string title, std::string text, bool goesOn, Callback closed) {
    Ui::Say({.title = std::move(title),
             .text = std::move(text),
             .speaker = GetOldMeController().Get(),
             .answered = [closed](bool) { closed(); },
             .goesOn = goesOn});
}

void Narrativa::ShowCPMScreen() {
    const std::int64_t milestone =
        DAO::DAOExcel::Game_balance_narrativa->RequisitoSubscriptores_PrimerEncargo->Value;
    // With a milestone of 1000 subscribers, the screen is shown up to and including 5000, and
    // skipped above that.
    if (!HaveMoreSubscribersThan(5 * milestone)) Ui::ShowPopupCPM();
}

void Narrativa::ShowDoorHighlight() {
    // In a scene without a door, nothing is highlighted.
    if (const TDoor* const door = FindThing<TDoor>()) OutlineObject::PointOut(door->GetObject());
}
