#include <doctest/doctest.h>

#include <atomic>
#include <chrono>

#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/scene/World.h"
#include "platform/system/Http.h"
#include "services/online/ServerAddresses.h"
#include "services/online/UIReportLog.h"
#include "services/seasons/GetSeasonDates.h"
#include "services/seasons/SeasonCustomizer.h"
#include "services/settings/PlayerPrefsCustom.h"
#include "tests/platform/LocalServer.h"
#include "tests/services/DataFolder.h"

using namespace platform;

namespace {

struct Reporter {
    Reporter() {
        World::Get().Clear();
        PlayerPrefsCustom::Initialize();
    }
    ~Reporter() {
        Http::Stop();
        World::Get().Clear();
        PlayerPrefsCustom::SetString(ServerAddresses::server, "");
        UIReportLog::SetMaySend(false);
    }
    void Wait(float seconds) {
        const auto end = std::chrono::steady_clock::now() + std::chrono::duration<float>(seconds);
        while (std::chrono::steady_clock::now() < end && asked == 0) {
            Time::Advance(1 / 60.f);
            World::Get().Update();
            std::this_thread::sleep_for(std::chrono::milliseconds(5));
        }
    }
    void Start() { World::Get().GetScene().AddChild("Reports").AddComponent<UIReportLog>(); }

    DataFolder folder;
    std::atomic<int> asked = 0;
    std::string request;
    LocalServer server{[this](const std::string& text) {
        request = text;
        ++asked;
        return Page("200 OK", answer);
    }};
    std::string answer = "ok";
};

}  // namespace

TEST_SUITE("online") {
    TEST_CASE_FIXTURE(Reporter, "nothing is sent before the player said yes, or without an address") {
        PlayerPrefsCustom::SetString(ServerAddresses::server, server.url + "/");
        Start();
        UIReportLog::instance->startTimeoutCheck(0);
        LogError("a test's error");
        Wait(.3f);
        CHECK(asked == 0);

        World::Get().Clear();
        PlayerPrefsCustom::SetString(ServerAddresses::server, "");
        UIReportLog::SetMaySend(true);
        Start();
        Wait(.3f);
        CHECK(asked == 0);
        ForgetErrors();
    }

    TEST_CASE_FIXTURE(Reporter, "with a yes, a short report says that the game was started") {
        PlayerPrefsCustom::SetString(ServerAddresses::server, server.url + "/");
        UIReportLog::SetMaySend(true);
        Start();
        Wait(5);
        CHECK(asked == 1);
        CHECK(request.find("multipart/form-data") != request.npos);
        CHECK(request.find("StatsStart") != request.npos);
        CHECK(request.find("logs.txt") == request.npos);

        asked = 0;
        UIReportLog::instance->SendReport(UIReportLog::Reason::Crashed);
        Wait(5);
        CHECK(request.find("No crash report num reports=0") != request.npos);
        // Before each file comes a field with the value "file".
        CHECK(request.find("\r\n\r\nfile\r\n") < request.find("logs.txt"));
    }

    TEST_CASE_FIXTURE(Reporter, "season dates come from the server, and a bad answer changes nothing") {
        constexpr std::int64_t tenthOfJuly2026 = 1783684800;
        Time::StartCalendarAt(tenthOfJuly2026);
        SeasonCustomizer::ForgetSeason();
        PlayerPrefsCustom::SetString(ServerAddresses::server, server.url + "/");
        const auto seasonAfter = [this](std::string_view text) {
            answer = text;
            auto& dates = World::Get().GetScene().AddChild("Dates").AddComponent<GetSeasonDates>();
            for (int i = 0; i < 500 && !dates.IsCompleted; ++i) {
                Http::Update();
                Time::Advance(1 / 60.f);
                World::Get().Update();
                std::this_thread::sleep_for(std::chrono::milliseconds(5));
            }
            CHECK(dates.IsCompleted);
            return SeasonCustomizer::GetCurrentSeason();
        };
        const auto summer = [](int start, int end) {
            return Join(R"([{"season":"Summer","start_month":)", start, R"(,"start_day":1,"end_month":)", end,
                        R"(,"end_day":20}])");
        };
        CHECK(seasonAfter("<html>Sorry</html>") == SeasonName::None);
        CHECK(seasonAfter(R"({"season":"Summer"})") == SeasonName::None);
        CHECK(seasonAfter(summer(7, 13)) == SeasonName::None);
        CHECK(seasonAfter(summer(7, 7)) == SeasonName::Summer);
        CHECK(seasonAfter("") == SeasonName::Summer);
        ForgetErrors();
    }
}
