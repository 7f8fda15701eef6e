/*
 * Sends one request for the season dates when the component awakes, and hands a good answer to
 * SeasonCustomizer. Ask() is a routine, so the wait doesn't hold up the game, and it sets
 * IsCompleted last, when new dates are already in place.
 */
#include "services/seasons/GetSeasonDates.h"

#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/system/Http.h"
#include "services/online/ServerAddresses.h"
#include "services/seasons/SeasonCustomizer.h"

using namespace platform;

COMPONENT(GetSeasonDates)

void GetSeasonDates::Awake() {
    IsCompleted = false;
    StartRoutine(Ask());
}

Routine GetSeasonDates::Ask() {
    // Without an address nothing is sent, and the routine completes at once.
    if (const std::string address = ServerAddresses::Page("getseasondates.php"); !address.empty()) {
        HttpRequest request{.url = address, .form = {{"platform", "PC"}}, .timeLimit = timeLimit};
        const std::shared_ptr<HttpAnswer> answer = Http::Send(std::move(request));
        co_await Until(
            [answer, end = Time::RealNow() + timeLimit] { return answer->isDone || Time::RealNow() >= end; });
        // The wait also ends when the time is up, so isDone has to be asked again.
        if (!answer->isDone)
            LogWarning(address, " :: no answer in time");
        else if (answer->IsGood())
            Guarded([&] { SeasonCustomizer::LoadSeasonDates(answer->body); }, [&] { return address; });
        else
            LogWarning(address,
                       " :: ", answer->error.empty() ? Join("it answered ", answer->status) : answer->error);
    }
    IsCompleted = true;
}
