// The talents screen: on one tab those of the channel, which cost points; on the other those that come with a
// level.
#pragma once

#include "platform/core/Ref.h"
#include "ui/framework/UIWindowScreen.h"

namespace platform {
class Control;
class Label;
class Tabs;
}  // namespace platform
class UITalentTree;
enum class HUDOptions : int;

class UITalents : public UIWindowScreen {
public:
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void ToActives();
    void ToPasives();
    void OnHUDOption(HUDOptions op);
    void OnButtonClose() override;

    platform::Ref<UITalentTree> activesTalent;  // those of the channel that is played; none if it has none

    // ---- Set by its template.
    platform::Ref<platform::Label> titleTalentsChannel;
    platform::Ref<UITalentTree> activesGaming, activesMusica, activesCocina, activesModa;
    platform::Ref<UITalentTree> pasivesTalent;  // the same for every channel
    platform::Ref<platform::Tabs> ButtonsTabs;
    platform::Ref<platform::Control> buttonClose;

private:
    void ShowPage(int tab);
};
