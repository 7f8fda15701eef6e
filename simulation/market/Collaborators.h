// The team that works for the player, with its contracts, moods and holidays: `collaborators` of Engine.
#pragma once
#include <cstdint>
#include <memory>
#include <span>
#include <string>
#include <vector>

#include "data/Link.h"
#include "platform/core/Enum.h"
#include "platform/core/Ref.h"
#include "platform/core/Routine.h"

namespace platform {
class Picture;
}
namespace DAO {
struct Collaborator_contract;
struct Collaborator_performance_feedback;
}  // namespace DAO
class VidstarController;

class Collaborators {
public:
    ENUM_IN_CLASS(Mood, int, Angry, Demotivated, Happy, Motivated)
    using Picture = std::shared_ptr<platform::Picture>;

    void Init();                                 // gathers the team anew: newcomers come, others go
    platform::Routine InitCollaboratorsAsync();  // while a house is set up
    void UpdateDay(float current_day);
    void UpdateWeek();

    int Number() const { return int(collaborators.size()); }
    int Max() const;  // that the current house has room for
    bool CanHireMorecollaborators() const;
    bool IsCollaborator(std::int64_t vidstarID) const;
    platform::Ref<VidstarController> Get(std::int64_t vidstarID) const;

    // ---- Contracts.
    DAO::Link<DAO::Collaborator_contract> GetContract(std::int64_t vidstarID) const;  // the one that runs
    bool IsOnVacation(std::int64_t vidstarID) const;
    DAO::Link<DAO::Collaborator_contract> NewContract(std::int64_t vidstarID, float duration, float salary);
    void EndContract(std::int64_t vidstarID);
    void PartWith(VidstarController& teammate);  // ends the contract, and tells the player who has left
    // "The contract ends in 3 days."
    static std::string TimeLeft(const DAO::Collaborator_contract& contract);
    static float EndOfHoliday();  // of one that begins now
    void SendToVacation(VidstarController& vidstar);
    bool IsHaterBlocked(std::int64_t vidstarID) const;
    float GetCollaboratorSalary(std::int64_t vidstarID) const;
    float CalculateSalaryLevel(const VidstarController& vidstar) const;
    float CalculateSalaryLevel(const VidstarController& vidstar, Mood mood) const;
    float GetMoneyFirecollaborator(const VidstarController& vidstar) const;
    int GetMaxcontractDuration(Mood mood) const;  // months

    // ---- Moods.
    Mood GetCollaboratorMood(std::int64_t vidstarID) const;
    std::string GetMoodLiteral(const VidstarController& vidstar) const;
    int GetPercentageSkillChange(std::int64_t vidstarID) const;
    void UpgradeCollaboratorRelation(std::int64_t vidstarID);
    void DecreaseCollaboratorRelation(std::int64_t vidstarID);
    DAO::Link<const DAO::Collaborator_performance_feedback> GetPerformanceFeedback(int level) const;

    std::vector<platform::Ref<VidstarController>> collaborators;  // the player first

private:
    void GatherBodies();
};
