#include <doctest/doctest.h>

#include <atomic>
#include <chrono>

#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/scene/World.h"
#include "platform/system/Http.h"
#include "services/online/ServerAddresses.h"
#include "services/online/UIReportLog.h"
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
        return Page("200 OK", "ok");
    }};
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
    }

    TEST_CASE_FIXTURE(Reporter, "with a yes, a short report says that the game was started") {
        PlayerPrefsCustom::SetString(ServerAddresses::server, server.url + "/");
        UIReportLog::SetMaySend(true);
        Start();
        Wait(5);
        CHECK(asked == 1);
        CHECK(request.find("StatsStart") != request.npos);
        CHECK(request.find("logs.txt") == request.npos);
    }
}
