// What the player sees of the rhythm game: the lane, points, chain, combo, and a word about each note.
#pragma once
#include <string>
#include <vector>

#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

namespace platform {
class Label;
class ProgressBar;
}  // namespace platform
class NoteLane;
class RhythmScore;
class RhythmTrack;
struct Judgement;

class RhythmPanel : public platform::Component {
public:
    void Awake() override;

    void ShowTutorial(int dificultad);
    void HideTutorial();
    void Announce(const std::string& text);  // in the middle, for a moment
    void Begin(const std::string& song, std::int64_t scoreToBeat);
    void ShowTime(const RhythmTrack& track, float songTime, float length);
    void ShowJudgement(const Judgement& judgement, const RhythmTrack& track, const RhythmScore& score);
    void End();

    Node canvasTutorial, uiTopObject, uiBottomObject, touchButtons;
    std::vector<Node> signsFromMedium, signsFromHigh;  // on the tutorial's card
    std::vector<Node> estadoCombo;
    platform::Ref<NoteLane> lane;
    platform::Ref<platform::ProgressBar> barraDeTiempo;
    platform::Ref<platform::Label> songName, puntosTxt, toBeat, aciertosSeguidosTxt, feedbackText,
        announcement;
};
