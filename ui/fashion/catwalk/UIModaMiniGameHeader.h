// Over a fashion show: which one and for whom, the model, the time that is left, and the points.
#pragma once
#include "minigames/catwalk/ModaMinigameData.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

namespace platform {
class Image;
class Label;
}  // namespace platform

class UIModaMiniGameHeader : public platform::Component {
public:
    void StartCountDown(float time);  // seconds
    void Init(const ModaMinigameData::RoundData* round);
    void UpdateScore(int newScore);
    void setScore();  // counts up to the show's points
    void setTimer(int tiempo);

    // ---- Set by its template.
    using Text = platform::Ref<platform::Label>;
    platform::Ref<platform::Image> placeImage, trademarkImage;
    Text placeText, trademarkText, roundsText, modelText, timerText, totalPoints, toBeatText, countDownText;
    Node countDownPanel, modelBox;

private:
    platform::Routine CountDown(float left);
    platform::Routine AnimateScore(int target);

    int currentScoreShowing = 0;
    platform::Routines::Id counting_ = 0;
};
