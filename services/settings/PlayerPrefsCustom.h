// What outlives a run but belongs to no save. Written to disk by Save(), and only after a change.
#pragma once
#include <functional>
#include <string>
#include <string_view>

struct PlayerPrefsCustom {
    static std::string GetString(std::string_view key, std::string_view default_value = {});
    static int GetInt(std::string_view key, int default_value = 0);
    static float GetFloat(std::string_view key, float default_value = 0);
    static bool GetBool(std::string_view key, bool default_value = false);
    static void SetString(std::string_view key, std::string_view value);
    static void SetInt(std::string_view key, int value);
    static void SetFloat(std::string_view key, float value);
    static void SetBool(std::string_view key, bool value);
    static void DeleteKey(std::string_view key);
    static void Save();
    static bool Initialize(const std::function<void()>& OnPlayerPrefsLoaded = {});

    static bool has_changes;  // since it was last written
};
