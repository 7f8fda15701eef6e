// Punishments: after a failed exam the mother keeps the monitor for some days.
#pragma once
#include <cstdint>
#include <vector>

class TMonitor;
namespace DAO {
struct Castig;
}  // namespace DAO

class CastigDAO {
public:
    static constexpr std::int64_t monitorTaken = 1, noAllowance = 7;  // kinds of punishments

    static void Init();
    static void SyncCastigs();
    static void AddCastig(std::int64_t type_castig, float time_release);  // until that day
    static void RemoveCastig(std::int64_t id);                            // at the next hour
    static bool GetIsCastigActive(std::int64_t type);
    // True while the star waits for the monitor, and for a day after that, to go to what has waited, too.
    static bool DelaysEvenings();
    static void Update(float currentDay);  // every hour
    static void TimelapseWaitingForPC();
    static TMonitor* FindTakenMonitor();
    static void HideMonitor();
    static void GiveMonitorUrgent();  // it is back without her

    static inline std::vector<DAO::Castig*> activeCastigs;
    static inline std::int64_t idCastigMonitorActive = 0;  // whose monitor she is bringing back
    static inline std::vector<std::int64_t> queueCastigsToRemove;
};
