// What the player's video network offers: events, and videos made to order.
#pragma once
#include <string>
#include <vector>

#include "data/Link.h"
#include "platform/core/Ref.h"
#include "ui/channel/UIEncargosBox.h"
#include "ui/framework/UIGenericScreen.h"

class UIEncargos : public UIGenericScreen {
public:
    UIEncargosBox* CreateStoryBox(platform::SceneObject& parent, UIEncargosBox::StoryBoxType boxType,
                                  DAO::Story& story);
    void SelectEncargo(DAO::Story* story);
    void GetStoryInfo(const DAO::Story& storyDB, std::string& titletext, std::string& desc) const;
    void LBClick();
    void RBClick();
    void OnOk();
    void AssignStory();
    void OnButtonClose();
    void DestroyTheLists();

    DAO::Link<DAO::Story> selectedStory;
    bool eventdirect = false;  // open on the videos made to order

    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void OnDisable() override;

private:
    std::vector<DAO::Story*> allNetworkStories;
    std::vector<platform::Ref<UIEncargosBox>> eventosBoxes, encargosBoxes;
};
