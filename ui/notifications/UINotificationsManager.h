// Takes news from everywhere and shows it when the player is home and no screen is open.
#pragma once
#include <deque>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"
#include "ui/notifications/UINotification.h"

namespace DAO {
struct Notificaciones;
}
class VidstarController;

class UINotificationsManager : public platform::Component {
public:
    platform::Ref<UINotification> notification;
    void EnqueueNotification(UINotification::Data data);
    void EnqueueAndReplaceNotification(UINotification::Data data);
    // Shown or waiting; with a `vidstar` only those about that person.
    void DeleteNotificationByType(UINotification::EType type, std::int64_t vidstar = 0);
    void TakeAwaySame(const UINotification::Data& news);  // also from the phone
    void TellUnreadAgain();                               // after coming back
    static void NoteRead(const UINotification::Data& data);
    static void React(ShownNews& shown, const UINotification::Data& news);  // to a click
    // For its line on the phone: what a click there does is what it does on the note at the side.
    static bool LeadsOn(const DAO::Notificaciones& row);
    void Follow(std::int64_t row);
    void ShowNextNotification();
    bool IsQueued(UINotification::EType type) const;
    bool IsQueued(UINotification::EType type, std::int64_t vidstar) const;
    bool IsAside() const { return isAside_; }  // something else has the player's attention
    void Init();
    void ForgetAll();

    void Awake() override;
    void OnEnable() override;
    void Update() override;

private:
    bool IsWelcome(const UINotification::Data& data) const;
    bool IsTold(const DAO::Notificaciones& row) const;
    std::deque<UINotification::Data> queueNotifications;
    void MakeRoom(float seconds);
    double last_time_show = 0;
    bool isAside_ = false;
};
