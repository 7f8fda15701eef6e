// Keeps the last lines of the log, and sends problem reports: a short one at the start, a full one after the
// first error or when a loading screen stays. Only if an address is set (ServerAddresses.h) and the player
// agreed (setting "SendReportsAutomatically"). Nothing ever waits for it.
#pragma once
#include <deque>
#include <string>
#include <string_view>

#include "platform/core/Enum.h"
#include "platform/core/Ref.h"
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

class UIReportLog : public platform::Component {
public:
    ENUM_IN_CLASS(Reason, int, None, Crashed, Exception, Timeout, StatsStart)
    static platform::Ref<UIReportLog> instance;
    static constexpr std::size_t keptLines = 80;

    static bool MaySend();  // the player said yes
    static void SetMaySend(bool yes);
    void SendReport(Reason reason);
    void EnableLogSenderButton(Reason r);  // keeps the lines as they are, for a report that is asked for
    void StartUpload();
    void startTimeoutCheck(float timeout);  // of a loading screen that stays
    void stopTimeoutCheck();
    void updateTimeout();

    void Awake() override;
    void Update() override;

private:
    platform::Routine UploadLevel(Reason reason);
    Reason currentReason = Reason::None;
    bool checkingTimeout = false;
    double lastActionTime = 0;
    float timeoutLimit = 0;
};
