#include "services/online/UIReportLog.h"

#include <mutex>

#include "data/SaveGameDataManagerHelper.h"
#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/render/Drawing.h"
#include "platform/render/Picture.h"
#include "platform/render/Screen.h"
#include "platform/scene/ComponentType.h"
#include "platform/system/CrashReports.h"
#include "platform/system/Http.h"
#include "platform/system/System.h"
#include "services/online/ServerAddresses.h"
#include "services/saving/SaveGameDataManagerInterface.h"
#include "services/settings/PlayerPrefsCustom.h"
#include "services/texts/LocaleManager.h"

using namespace platform;

COMPONENT(UIReportLog)

Ref<UIReportLog> UIReportLog::instance;

namespace {

constexpr std::string_view consent = "SendReportsAutomatically";

// The latest lines of the log, from any thread. After the first error, no more lines are added, so that the
// report shows what led to the error.
struct Lines {
    std::mutex mutex;
    std::deque<std::string> kept;
    bool isFrozen = false, hasNewError = false;
} lines;

void Listen(LogLevel level, const std::string& text) {
    const std::lock_guard lock(lines.mutex);
    if (lines.isFrozen) return;
    lines.kept.push_back(Join(level == LogLevel::Error     ? "Error "
                              : level == LogLevel::Warning ? "Warning "
                                                           : "Log ",
                              text));
    if (lines.kept.size() > UIReportLog::keptLines) lines.kept.pop_front();
    if (level == LogLevel::Error) lines.isFrozen = lines.hasNewError = true;
}

std::string KeptText() {
    const std::lock_guard lock(lines.mutex);
    std::string text;
    for (const std::string& line : lines.kept) text += line + "\n";
    return text;
}

std::string SystemText() {
    return Join("PC ", System::DeviceName(), "\n", Drawing::CardName(), "\n", System::OperatingSystem(), "\n",
                System::Processor(), "/ RAM=", float(System::MemoryInMegabytes()) / 1024, "Gb");
}

std::string SaveText() {
    std::optional<std::string> imported;
    if (SaveGameDataManagerHelper::lastSlotWasSQLite)
        imported = Files::Read(SaveGameDataManagerInterface::lastSlotPathLoaded);
    return imported.value_or(SaveGameDataManagerInterface::lastSlotDataLoaded);
}

std::string CrashText() {
    const std::string last = CrashReports::Last();
    return last.empty() ? Join("No crash report num reports=", CrashReports::All().size()) : last;
}

void Attach(HttpRequest& request, std::string field, std::string fileName, std::string content) {
    if (content.empty()) return;
    request.files.push_back({field, "", "file"});
    request.files.push_back({std::move(field), std::move(fileName), std::move(content), "application/vsg"});
}

}  // namespace

void UIReportLog::Awake() {
    if (instance) return GetObject().Destroy();
    instance = this;
    AddLogListener(::Listen);
    if (MaySend()) SendReport(Reason::StatsStart);
}

// Says if the player allows the game to send reports. This one answer counts for every kind of report.
bool UIReportLog::MaySend() {
    return PlayerPrefsCustom::GetInt(consent) == 1;
}
void UIReportLog::SetMaySend(bool yes) {
    PlayerPrefsCustom::SetInt(consent, yes);
    PlayerPrefsCustom::Save();
}

void UIReportLog::Update() {
    const bool hasError = [] {
        const std::lock_guard lock(lines.mutex);
        return std::exchange(lines.hasNewError, false);
    }();
    if (hasError) {
        currentReason = Reason::Exception;
        if (MaySend()) StartUpload();
    }
    if (!checkingTimeout || Time::RealNow() - lastActionTime < timeoutLimit) return;
    checkingTimeout = false;
    if (MaySend())
        SendReport(Reason::Timeout);
    else
        EnableLogSenderButton(Reason::Timeout);
}

void UIReportLog::SendReport(Reason reason) {
    currentReason = reason;
    StartUpload();
}
void UIReportLog::EnableLogSenderButton(Reason r) {
    currentReason = r;
    const std::lock_guard lock(lines.mutex);
    lines.isFrozen = true;
}
void UIReportLog::StartUpload() {
    if (!ServerAddresses::Page("levelupload.php").empty()) StartRoutine(UploadLevel(currentReason));
}

void UIReportLog::startTimeoutCheck(float timeout) {
    timeoutLimit = timeout;
    checkingTimeout = true;
    updateTimeout();
}
void UIReportLog::stopTimeoutCheck() {
    checkingTimeout = false;
}
void UIReportLog::updateTimeout() {
    lastActionTime = Time::RealNow();
}

Routine UIReportLog::UploadLevel(Reason reason) {
    HttpRequest request{.url = ServerAddresses::Page("levelupload.php"), .isMultipart = true};
    request.form = {{"action", "level upload"},
                    {"user", "-"},
                    {"email", "autoreport"},
                    {"description", "autoreport"},
                    {"lang", LocaleManager::currentLanguage},
                    {"system", SystemText()},
                    {"version", System::Version()},
                    {"game", System::ProductName()},
                    {"reason", std::string(NameOf(reason))}};
    Attach(request, "file", "-.vsg", SaveText());
    if (reason == Reason::Crashed)
        Attach(request, "logs", "logs.txt", CrashText());
    else if (reason != Reason::StatsStart)
        Attach(request, "logs", "logs.txt", KeptText());
    if (reason != Reason::StatsStart && Screen::IsOpen())
        Attach(request, "screen", "temp_screen.png", Screen::Shot().ToPng());
    const std::shared_ptr<HttpAnswer> answer = Http::Send(std::move(request));
    co_await Until([answer] { return answer->isDone; });
    LogInfo("Problem report: ", answer->IsGood() ? "upload ok" : answer->error);
}
