#include "services/startup/DownloadObb.h"

#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"

COMPONENT(DownloadObb)

// On this platform everything comes with the game, so there is nothing to fetch: only to see that it is
// there.
void DownloadObb::Update() {
    if (std::exchange(loadNextScene, true)) return;
    const platform::Path assets = platform::Files::Assets();
    platform::LogInfo("DownloadObb::Main = ",
                      platform::Files::Exists(assets) ? assets.string() : " NOT AVAILABLE");
    platform::World::Get().LoadScene("quality_changer");
}
