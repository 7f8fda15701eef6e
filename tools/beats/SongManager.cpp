#include "tools/beats/SongManager.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "tools/beats/ConfigPanel.h"
#include "tools/beats/FrequencyBall.h"

COMPONENT(SongManager, freqBalls, configPanel, distancePerSecond)

platform::Ref<SongManager> SongManager::instance;
SongManager::Mode SongManager::currentMode;

void SongManager::PlaySong() {
    UNBUILT;
}
void SongManager::TestSong() {
    UNBUILT;
}
void SongManager::StopSong() {
    UNBUILT;
}
void SongManager::Save() {
    UNBUILT;
}
void SongManager::OnConfig(int ball) {
    UNBUILT;
}
void SongManager::AddBeat(bool continous) {
    UNBUILT;
}
float SongManager::GetSongTime() const {
    return UNBUILT;
}
void SongManager::Awake() {
    UNBUILT;
}
void SongManager::Start() {
    UNBUILT;
}
void SongManager::Update() {
    UNBUILT;
}
