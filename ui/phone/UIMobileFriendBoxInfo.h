// A friend's page on the phone: who they are, and what one can do from afar.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class Button;
class Image;
class Label;
class Portrait;
}  // namespace platform
class SkillBars;
class UIMyInfoPerk;
class UIMyInfoRelation;
class VidstarController;

class UIMobileFriendBoxInfo : public platform::Component {
public:
    void Awake() override;
    void OnEnable() override;
    void FillData(VidstarController& vidstar);
    void OnButtonChatPressed();
    void OnButtonInvitePressed();

    // ---- Set by its template.
    platform::Ref<platform::Portrait> imageAvatar;
    platform::Ref<platform::Label> labelName, labelLevel, channelName, whyNot, knownFrom;
    platform::Ref<platform::Image> imageChannelIcon;
    platform::Ref<UIMyInfoPerk> personalidad;
    platform::Ref<UIMyInfoRelation> relation;
    platform::Ref<SkillBars> skills;
    platform::Ref<platform::Button> _buttonChat, _buttonInvite;

private:
    void FriendShipButtons();
    void PutPhoneAway() const;

    platform::Ref<VidstarController> vidstar;
};
