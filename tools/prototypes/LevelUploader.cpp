#include "tools/prototypes/LevelUploader.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(LevelUploader, user, email, file, logs, server)

void LevelUploader::StartUpload() {
    UNBUILT;
}
platform::Routine LevelUploader::UploadLevel() {
    return UNBUILT;
}
void LevelUploader::Update() {
    UNBUILT;
}
