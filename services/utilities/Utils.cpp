#include "services/utilities/Utils.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/SceneObject.h"

platform::Routine Utils::DelayedFunction(std::function<void()> callback, float delay) {
    return UNBUILT;
}
platform::Routine Utils::DelayedFunction(std::function<void(float)> callback, float callbackParam,
                                         float delay) {
    return UNBUILT;
}
platform::Routine Utils::DelayedFunctionForNotificacions(std::function<void(float)> callback,
                                                         float callbackParam, float delay) {
    return UNBUILT;
}
std::string Utils::Md5Sum(std::string_view strToEncrypt) {
    return UNBUILT;
}
void Utils::DeleteDirectory(const std::filesystem::path& target_dir) {
    UNBUILT;
}
EAspectRatio Utils::CheckAspectRatio() {
    return UNBUILT;
}
void Utils::reshuffleArray(std::vector<int>& values) {
    UNBUILT;
}
void Utils::ItemEnter(platform::SceneObject* go) {
    UNBUILT;
}
void Utils::ItemExit(platform::SceneObject* go) {
    UNBUILT;
}
void Utils::ItemClick(platform::SceneObject* go) {
    UNBUILT;
}
float Utils::GetMaxForNum(float num, float& min) {
    return UNBUILT;
}
std::string Utils::cleanJsonString(std::string_view raw) {
    return UNBUILT;
}
std::string Utils::DecodeHtmlChars(std::string_view source) {
    return UNBUILT;
}
