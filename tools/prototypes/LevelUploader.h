// Sends a file, the log and a picture of the screen to the makers. Everything that it needs is a setting;
// without the address SERVER_ADDRESS nothing is sent.
#pragma once
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

class LevelUploader : public platform::Component {
public:
    void StartUpload();
    platform::Routine UploadLevel();

    void Update() override;
};
