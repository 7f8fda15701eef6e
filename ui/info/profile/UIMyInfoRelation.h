// How close the player and somebody are. It follows by itself. A template leaves out what it doesn't show.
#pragma once
#include <string>

#include "platform/scene/Component.h"

namespace platform {
class Icon;
class Label;
class ProgressBar;
}  // namespace platform
class VidstarController;
enum class EFriendRelation : int;

class UIMyInfoRelation : public platform::Component {
public:
    static std::string NameOf(EFriendRelation relation,
                              const VidstarController& other);  // of a couple, by sex
    static std::string IconOf(EFriendRelation relation);

    void SetRelation(VidstarController& vidstar);
    void Update() override;

    // ---- Set by its template.
    platform::Ref<platform::Icon> imgFriendStatus;
    platform::Ref<platform::Label> labelRelationType, imageBarLabel;
    platform::Ref<platform::ProgressBar> imageBarRelation;
    bool isEmptyForStrangers = false;  // the bar

private:
    struct Standing {
        int relation = -1, points = 0, next = 1;
        friend bool operator==(const Standing&, const Standing&) = default;
    };
    void Display(const Standing& standing);

    platform::Ref<VidstarController> vidstar;
    Standing shown_;
};
