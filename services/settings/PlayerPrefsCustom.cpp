#include "services/settings/PlayerPrefsCustom.h"

#include "platform/core/Unbuilt.h"

bool PlayerPrefsCustom::has_changes{};

std::string PlayerPrefsCustom::GetString(std::string_view key, std::string_view default_value) {
    return UNBUILT;
}
int PlayerPrefsCustom::GetInt(std::string_view key, int default_value) {
    return UNBUILT;
}
float PlayerPrefsCustom::GetFloat(std::string_view key, float default_value) {
    return UNBUILT;
}
bool PlayerPrefsCustom::GetBool(std::string_view key, bool default_value) {
    return UNBUILT;
}
void PlayerPrefsCustom::SetString(std::string_view key, std::string_view value) {
    UNBUILT;
}
void PlayerPrefsCustom::SetInt(std::string_view key, int value) {
    UNBUILT;
}
void PlayerPrefsCustom::SetFloat(std::string_view key, float value) {
    UNBUILT;
}
void PlayerPrefsCustom::SetBool(std::string_view key, bool value) {
    UNBUILT;
}
void PlayerPrefsCustom::DeleteKey(std::string_view key) {
    UNBUILT;
}
void PlayerPrefsCustom::DeleteAll() {
    UNBUILT;
}
void PlayerPrefsCustom::Save() {
    UNBUILT;
}
bool PlayerPrefsCustom::Initialize(const std::function<void()>& OnPlayerPrefsLoaded) {
    return UNBUILT;
}
std::string PlayerPrefsCustom::dump() {
    return UNBUILT;
}
void PlayerPrefsCustom::parse(std::string_view data) {
    UNBUILT;
}
