// One order for a character. It stays in the character's queue while it is carried out.
//     player.EnqueueAction({EOrderActions::OA_Rest, &player, bed});
#pragma once
#include <cstdint>
#include <memory>
#include <string>

#include "characters/machine/EOrderActions.h"
#include "characters/machine/EPlayerStates.h"
#include "characters/machine/ETalkSubject.h"
#include "characters/machine/StateData.h"
#include "platform/core/Math.h"
#include "platform/core/Ref.h"

class PlayerStateManager;
class TChefDesk;
class TObject;
enum class StoreType : int;
enum class VidstarAction : int;
namespace DAO {
struct Food_data;
struct Friend_data;
struct Jobs_data;
}  // namespace DAO

class OrderQueue {
public:
    using Character = const platform::Ref<PlayerStateManager>&;
    using Thing = const platform::Ref<TObject>&;

    struct JobData {
        const DAO::Jobs_data* work = nullptr;
        float remaining = 0;  // game days
    };

    OrderQueue() = default;
    OrderQueue(EOrderActions order, Character target);
    OrderQueue(EOrderActions order, Character target, std::int64_t video);
    OrderQueue(EOrderActions order, Character target, Thing object);
    OrderQueue(EOrderActions order, Character target, Thing object, platform::vec3 position);
    OrderQueue(EOrderActions order, Character target, Thing object, std::int64_t video);
    OrderQueue(EOrderActions order, Character target, Thing object, VidstarAction exitDoorAction);
    OrderQueue(EOrderActions order, Character target, Thing object, const DAO::Food_data* foodToEat);
    OrderQueue(EOrderActions order, Character target, Thing object, DAO::Friend_data* friendData);
    OrderQueue(EOrderActions order, Character target, Thing object, bool playerIsActive,
               ETalkSubject talkSubject, int talkAdequation);
    OrderQueue(EOrderActions order, Character target, const CocinaStateData& cocina, TChefDesk& desk);
    OrderQueue(EOrderActions order, Character target, std::string tweet, std::int64_t motivacion);

    EOrderActions order = EOrderActions::OA_None;
    int id = 0;                  // its number, once it is in a queue
    std::string uniqueID;        // of the player's Vidstar, the day and the kind of order
    bool isActive = true;        // false while it is paused
    bool waitsForEvent = false;  // paused for an event or an exam, and goes on by itself afterwards
    EPlayerStates wantedState = EPlayerStates::PS_None;  // what begins on arrival

    platform::Ref<PlayerStateManager> targetPlayer;
    bool playerIsActive = false;  // of two: whether this one leads
    platform::Ref<TObject> targetObject, targetObjectExtra;
    platform::vec3 targetPosition{0};

    DAO::Friend_data* friendData = nullptr;  // whom one chats with
    std::shared_ptr<JobData> jobData;        // none unless it is a job
    ETalkSubject talkSubject = ETalkSubject::None;
    int talkAdequation = 0;          // how much the partner likes the subject
    float secondsTogether = 0;       // both had agreed and were at it when the game was left
    bool isPaid = false;             // a gift that is brought again isn't bought again
    VidstarAction exitDoorAction{};  // what one leaves the house for
    const DAO::Food_data* foodToEat = nullptr;
    bool eatsOwnFood = false;           // even where Mom would cook
    StoreType store{-1};                // where one shops; -1: the browser's first page
    std::int64_t wantedInStore = 0;     // stands first there
    std::int64_t id_vidstar_video = 0;  // whose video it is about, or the video whose comments are answered

    CocinaStateData cocinaStatedata;
    ModaStateData modaStatedata;
    TweetStateData tweetStatedata;
};
