// The details of an event or exam: what it costs, going there, whom to take along. The rules are
// EventBooking's.
#pragma once
#include <cstdint>
#include <vector>

#include "platform/scene/Component.h"

namespace platform {
class Button;
class Control;
class Label;
class ProgressBar;
class Tag;
}  // namespace platform
namespace DAO {
struct Agenda;
struct Concert_data;
struct Event;
}  // namespace DAO
class UIDresscodeInfoPanel;
class UIMobileAgendaBoxList;

class UIMobileAgendaBox : public platform::Component {
public:
    void Awake() override;
    void OnEnable() override;
    void Init(const DAO::Agenda& entry);
    void Refresh();
    void toggleAssistEvent();  // the buy button
    void buttonFriendClicked(int slot);
    void buttonPromoteClicked();

    // ---- Set by its template.
    platform::Ref<UIMobileAgendaBoxList> header;
    platform::Ref<platform::SceneObject> eventDetails, examDetails, eventConcertPlay, friendsBox,
        friendsLater, duration;
    platform::Ref<platform::Label> costText, aboutPrice, durationText, notAvaible, taquillaPrice,
        entradasSold, examMark, examMonth;
    platform::Ref<platform::Button> buyButton, promoteButton;
    platform::Ref<platform::ProgressBar> examSlider;
    platform::Ref<platform::Tag> minRelation;
    std::vector<platform::Ref<platform::Control>> friendButtons;  // each with a Portrait
    platform::Ref<UIDresscodeInfoPanel> drescodeInfo;

private:
    DAO::Agenda* GetEntry() const;
    DAO::Event* GetEvent() const;
    void FillTicket(const DAO::Event& event);
    void FillFriends(const DAO::Event& event);
    void FillConcert(const DAO::Event& event, const DAO::Concert_data& concert);
    void FillExam();

    std::int64_t entryId_ = 0;
};
