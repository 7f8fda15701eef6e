// After the concert: how it was played, then what it earned (ConcertTakings). Closing it leads home.
#pragma once
#include <vector>

#include "ui/framework/UIWindowScreen.h"
#include "world/SceneRefs.h"

namespace platform {
class Image;
class Label;
class Panel;
}  // namespace platform

class UIConcertResult : public UIWindowScreen {
public:
    using Text = platform::Ref<platform::Label>;

    void Awake() override;
    void FillData() override;
    void Out(delegate_OutFinished callback) override;

    Node stepSkillsBox, stepEconomicBox, teloneroBox, gananciasBox;
    platform::Ref<platform::Button> nextStepButton;
    platform::Ref<platform::Image> concertImage;
    platform::Ref<platform::Panel> medal;
    Text titleConcert, nameConcertHall, resultRank, verdict, totalScoreText, mostText, chainText;
    std::vector<Text> scoreMiniGameText;  // perfect to missed
    Text subsResultText, resultTaquillaText, preOrderResultText, totalSellResultText;
    Text expenseResultText, ticketOfficeResultText, merchandisingResultText, totalResultText, shareText;

private:
    void ShowPerformance();
    void ShowTakings();
    void Next();

    bool isLeaving_ = false;
};
