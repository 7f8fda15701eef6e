#include "services/startup/DownloadObb.h"

#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"

COMPONENT(DownloadObb)

// Logs if the assets are there, and loads the next scene at once. On PC, the assets come with the game.
void DownloadObb::Update() {
    if (std::exchange(loadNextScene, true)) return;
    const platform::Path assets = platform::Files::Assets();
    platform::LogInfo("DownloadObb::Main = ",
                      platform::Files::Exists(assets) ? assets.string() : " NOT AVAILABLE");
    platform::World::Get().LoadScene("quality_changer");
}
