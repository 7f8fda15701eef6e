// What the show brought. Closing it leads home.
#pragma once
#include <functional>
#include <vector>

#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class UIModaMiniGameResultBrand;
namespace platform {
class Button;
class Image;
class Label;
class Panel;
class Tag;
}  // namespace platform

class UIModaMiniGameResult : public platform::Component {
public:
    void Awake() override;
    void OnDisable() override;
    void Init();

    // ---- Set by its template.
    using Text = platform::Ref<platform::Label>;
    platform::Ref<platform::Image> showImage;
    Text showNameText, numberOfEvents;
    Node networkBox, noNetwork;  // one of them: is the channel in a network?
    platform::Ref<platform::Tag> difficultyResultText;
    platform::Ref<UIModaMiniGameResultBrand> goodBrand, badBrand;
    Text totalOutfit, totalCorrectPoses, totalTime, totalScore, toBeatText;
    platform::Ref<platform::Panel> medal;
    Text rank, verdict, followers, income, expenses, total;
    platform::Ref<platform::Button> closeButton;

private:
    void ShowNetwork();
    void ShowBrands();
    void ShowScores();
    void ShowRank();
    void ShowRewards();
    std::int64_t GetPercentage() const;
};
