#include "services/startup/DownloadObb.h"

#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"

COMPONENT(DownloadObb)

// Logs whether the assets are there, and goes on at once: on PC they come with the game.
void DownloadObb::Update() {
    if (std::exchange(loadNextScene, true)) return;
    const platform::Path assets = platform::Files::Assets();
    platform::LogInfo("DownloadObb::Main = ",
                      platform::Files::Exists(assets) ? assets.string() : " NOT AVAILABLE");
    platform::World::Get().LoadScene("quality_changer");
}
