// One piece of news in the panel.
#pragma once

#include "platform/core/Ref.h"
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"
#include "ui/notifications/UINotification.h"

namespace platform {
class Icon;
class Image;
class Notification;
}  // namespace platform

class UINotificationBox : public platform::Component, public ShownNews {
public:
    platform::Ref<platform::Notification> subjectDescription;  // its own widget, with the `text`
    platform::Ref<platform::Image> subjectImage;
    platform::Ref<platform::Icon> badge;  // a pin on what stays on top; beside a face, what it is to one
    UINotification::Data data{UINotification::EType::EVENT};
    bool waitingfordestruction = false;
    bool allwaysTop = false;

    void Init(const UINotification::Data& data);
    void HideNotification(float destroyTime) override;
    void SetDescription(std::string text) override;
    void StandWhole(float seconds);
    bool WasRead() const;                   // it has been whole for its time
    void Fold(bool folded, float seconds);  // out of sight, but it goes on
    bool IsFolded() const { return isFolded_; }
    void OnButtonClick();
    void Awake() override;
    void OnEnable() override;
    void OnDisable() override;
    void Update() override;

private:
    void StartRoutines();
    platform::Routine WaitAndHide();
    platform::Routine ShowRelation();
    float timeToHide = 0, wholeFor_ = 0;  // seconds
    bool isFolded_ = false;
};
