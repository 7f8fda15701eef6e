// Sends a file, the log and a picture of the screen to the makers.
#pragma once
#include <string>

#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

class LevelUploader : public platform::Component {
public:
    void StartUpload();
    platform::Routine UploadLevel();

    // ---- Set by its template.
    std::string user, email, file, logs, server;

    void Update() override;
};
