// What outlives a run but belongs to no save: volumes, language, one-time flags.
//     Settings::SetFloat("musicVolume", .8f);
//     Settings::Save();      // writes only if something changed
// One line for each key in settings.txt, in the data folder. Two games on one folder keep each other's
// changes. If it can't be written, that is logged once and the game goes on with what it holds in memory.
#pragma once
#include <string>
#include <string_view>

namespace platform::Settings {

// The default comes back for a missing key, and for one that holds something else.
std::string GetText(std::string_view key, std::string_view otherwise = {});
int GetInt(std::string_view key, int otherwise = 0);
float GetFloat(std::string_view key, float otherwise = 0);

void SetText(std::string_view key, std::string_view value);
void SetInt(std::string_view key, int value);
void SetFloat(std::string_view key, float value);

bool Has(std::string_view key);
void Remove(std::string_view key);
void RemoveAll();

bool Save();    // false if the disk refused; the next Save tries again
void Forget();  // reads the file again at the next question; tests need it

}  // namespace platform::Settings
