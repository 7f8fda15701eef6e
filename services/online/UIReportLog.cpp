#include "services/online/UIReportLog.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIReportLog)

platform::Ref<UIReportLog> UIReportLog::instance;

void UIReportLog::SendReport(Reason reason) {
    UNBUILT;
}
void UIReportLog::EnableLogSenderButton(Reason r) {
    UNBUILT;
}
void UIReportLog::StartUpload() {
    UNBUILT;
}
void UIReportLog::startTimeoutCheck(float timeout) {
    UNBUILT;
}
void UIReportLog::stopTimeoutCheck() {
    UNBUILT;
}
void UIReportLog::updateTimeout() {
    UNBUILT;
}
void UIReportLog::SendAnalytics(std::string_view data) {
    UNBUILT;
}
void UIReportLog::Awake() {
    UNBUILT;
}
void UIReportLog::Update() {
    UNBUILT;
}
platform::Routine UIReportLog::UploadLevel(Reason reason) {
    return UNBUILT;
}
