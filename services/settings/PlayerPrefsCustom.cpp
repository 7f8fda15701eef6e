/*
 * Passes reads and writes on to the platform's settings store under the same keys, and notes in
 * has_changes whether anything still has to be saved. Setting a value counts as a change even if
 * it equals the old one.
 */
#include "services/settings/PlayerPrefsCustom.h"

#include "platform/system/Settings.h"

namespace Store = platform::Settings;

bool PlayerPrefsCustom::has_changes = false;

std::string PlayerPrefsCustom::GetString(std::string_view key, std::string_view default_value) {
    return Store::GetText(key, default_value);
}
int PlayerPrefsCustom::GetInt(std::string_view key, int default_value) {
    return Store::GetInt(key, default_value);
}
float PlayerPrefsCustom::GetFloat(std::string_view key, float default_value) {
    return Store::GetFloat(key, default_value);
}
bool PlayerPrefsCustom::GetBool(std::string_view key, bool default_value) {
    // Only the first character counts: "1" and "10" are true, "0" and "true" are false.
    return GetString(key, default_value ? "1" : "0").starts_with('1');
}

void PlayerPrefsCustom::SetString(std::string_view key, std::string_view value) {
    Store::SetText(key, value);
    has_changes = true;
}
void PlayerPrefsCustom::SetInt(std::string_view key, int value) {
    Store::SetInt(key, value);
    has_changes = true;
}
void PlayerPrefsCustom::SetFloat(std::string_view key, float value) {
    Store::SetFloat(key, value);
    has_changes = true;
}
void PlayerPrefsCustom::SetBool(std::string_view key, bool value) {
    // SetString() also marks the change, so it isn't done here.
    SetString(key, value ? "1" : "0");
}

void PlayerPrefsCustom::DeleteKey(std::string_view key) {
    Store::Remove(key);
    has_changes = true;
}

void PlayerPrefsCustom::Save() {
    if (has_changes) has_changes = !Store::Save();  // after a failure, the next call tries again
}

// The callback runs before this returns, and the result is true in every case.
bool PlayerPrefsCustom::Initialize(const std::function<void()>& OnPlayerPrefsLoaded) {
    if (OnPlayerPrefsLoaded) OnPlayerPrefsLoaded();
    return true;
}
