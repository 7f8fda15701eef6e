// The card of an offer: the player accepts it, declines it, or hands it to one of the team.
// Ui::ShowMissionBrief opens it.
#pragma once
#include "ui/framework/UIWindowScreen.h"

class Story;
class UIMissionDetails;

class UIMissionHover : public UIWindowScreen {
public:
    void FillData() override;
    void AcceptStory();
    void CancelStory();
    void AssignStory();
    void OnButtonClose() override { CancelStory(); }

    // ---- Set by its template. The close button declines.
    platform::Ref<UIMissionDetails> details;
    platform::Ref<platform::Button> boxAccept, boxAssign;

    void Awake() override;
    void In(delegate_InFinished callback) override;

private:
    platform::Ref<Story> storyShowing;
};
