// Sends a file, the log and a picture of the screen to the makers. Everything that it needs is a setting;
// without the address SERVER_ADDRESS nothing is sent.
#pragma once
#include "platform/core/Ref.h"
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

namespace platform {
class Button;
}

class LevelUploader : public platform::Component {
public:
    void StartUpload();
    platform::Routine UploadLevel();

    // ---- Set by its template.
    platform::Ref<platform::Button> send;

    void Awake() override;
};
