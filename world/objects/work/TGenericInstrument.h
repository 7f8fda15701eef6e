// A musical instrument. It has a queue of its own, and its loose pieces go into the player's hands.
#pragma once
#include <functional>
#include <optional>
#include <vector>

#include "characters/machine/Settling.h"
#include "services/utilities/TransformCopy.h"
#include "world/objects/TActionObject.h"
#include "world/objects/work/PieceHolder.h"

class ObjectsLoaderMusic_SeatDefinition;
enum class Instrument : int;

class TGenericInstrument : public TActionObject {
public:
    void Start() override;
    std::vector<MenuData> Offer() override;
    void OnActionClicked(int action) override;
    bool CheckOutline() const override;
    int GetUniqueID() const override;
    int GetGroup() const override { return group; }
    platform::Ref<CameraWebCamRealtimeRT> GetCameraWebcamController() const override;
    void AddToUseQueue(Character character) override;
    Character NextUser() override;
    bool IsNextUser(Character character) override;  // never, while the queue is empty
    void RemoveFromQueue(Character character) override;

    void OpenSellMenu();
    void PrepareMusicLesson(int technique);
    void PlaceAt(
        const platform::Ref<ObjectsLoaderMusic_SeatDefinition>& seat);  // who plays it next sits there
    // Where one takes it and puts it back: an arm's length away, or where one would play it.
    Spot FindReach() const;
    // The floor nearest to that, since it may stand close to a wall; from the side if somebody is before it.
    platform::vec3 FindWayTo(const PlayerStateManager& who) const;
    platform::vec3 FindRest() const;           // where it stands while nobody plays
    Node GetPlace() const;                     // in the room, also while somebody has it
    bool IsPlayedWhereItStands() const;        // one sits down behind it
    void StartAnimation(Character character);  // into the hands
    void StopAnimation(Character character);   // and back

    Instrument instrument{};
    int group = 0;
    bool isCopy = false;  // for a duet's partner: it has no place in the room
    Node trDuoPassive;
    platform::Ref<CameraWebCamRealtimeRT> cameraWebRT;
    platform::Ref<ObjectsLoaderMusic_SeatDefinition> assignedPlaySeat;
    std::vector<Character> useQueue;

private:
    void PutDown();
    void Pass(const std::function<void()>& move);  // at home one sees it go there

    struct Rest {
        Node parent;
        TransformCopy at;
    };
    PieceHolder pieces_;
    std::optional<Rest> rest_;  // where it stood, while somebody has it
    Node stool_;
};
