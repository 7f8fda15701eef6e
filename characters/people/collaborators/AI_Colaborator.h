// A collaborator lives in the house and works for the channel: makes videos, studies, plays, and goes home to
// rest.
#pragma once
#include <string>
#include <vector>

#include "characters/people/behaviours/AI_Base.h"
#include "platform/core/Enum.h"

class Story;
class VideoMaker;
class VidstarController;
struct Event_CollaboratorContractChange;
struct EventOpenBox;
namespace DAO {
struct Cocina_utensilio_data;
struct Collaborator_contract;
}  // namespace DAO

class AI_Colaborator : public AI_Base {
public:
    ENUM_IN_CLASS(ECanDO, int, None, Console, Work, Eat, Sleep, PC, Dance, Read, Music, Cocina, Exit, Fashion)

    void Init() override;
    void Start() override;
    void OnEnable() override;
    void Update() override;
    void OnDisable() override;
    void OnDestroy() override;

    void NewAction(bool forceWalk);
    void ForceGoToSleep();
    void OnCollaboratorContractChange(const Event_CollaboratorContractChange& message);
    void OnOpenBoxItemPurchased(const EventOpenBox& message);

    void createAssignedStoryVideo(Story& story);  // a commission that the player handed on
    std::string GetNameAutoVideoEncargo(const VideoMaker& videMaker, const std::string& nameVidstar) const;
    const DAO::Cocina_utensilio_data* GetExtraUtensilio(const DAO::Cocina_utensilio_data& utensilio) const;

    bool IsThereAFreeConsole() const;
    bool IsThereAFreeComputer() const;
    bool IsThereAFreeMusicSeat() const;
    bool IsThereAfreeCocinaSeat() const;
    bool IsThereAFreeModaSpace() const;

    static constexpr float kMinTimeAction = 0.1f, kMaxTimeAction = 0.5f;  // game days
    static constexpr float minHungerOrSleepToWork = 20;
    VidstarController* colaborator = nullptr;  // set before Init
    DAO::Collaborator_contract* contract = nullptr;
    ECanDO informativeLastCanDo = ECanDO::None;
    std::vector<ECanDO> canDo;
};
