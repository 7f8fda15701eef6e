#include "characters/people/relations/CastigDAO.h"

#include "platform/core/Unbuilt.h"

void CastigDAO::SyncCastigs() {
    UNBUILT;
}
void CastigDAO::AddCastig(std::int64_t, float) {
    UNBUILT;
}
void CastigDAO::RemoveCastig(std::int64_t) {
    UNBUILT;
}
bool CastigDAO::GetIsCastigActive(std::int64_t) {
    return UNBUILT;
}
void CastigDAO::Update(float) {
    UNBUILT;
}
void CastigDAO::TimelapseWaitingForPC() {
    UNBUILT;
}
void CastigDAO::HideMonitor() {
    UNBUILT;
}
void CastigDAO::GiveMonitorUrgent() {
    UNBUILT;
}
