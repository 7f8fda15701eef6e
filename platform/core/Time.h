// The game's clock. It comes from the platform, so that a run can be repeated exactly.
#pragma once
#include <cstdint>

namespace platform::Time {

// Seconds since the last frame: Delta() follows the scale and is 0 while the game stands still.
float Delta();
float RealDelta();
double Now();      // scaled seconds since the start
double RealNow();  // seconds since the start, also while the game stands still
double SinceSceneLoaded();
std::int64_t Frame();

float Scale();
void SetScale(float scale);  // 0 stops everything that uses Delta()
constexpr float fixedStep = 0.02f;

// What an outside clock shows: seconds since 1970. A scripted run starts at the same moment each time.
std::int64_t CalendarSeconds();

// Called by the main loop.
void Advance(float realSeconds);
void SceneLoaded();
void StartCalendarAt(std::int64_t secondsSince1970);

}  // namespace platform::Time
