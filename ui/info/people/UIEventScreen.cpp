#include "ui/info/people/UIEventScreen.h"

#include "data/tables/Event.h"
#include "platform/input/Pointer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "services/interface/Tutorial.h"
#include "simulation/channel/EventBooking.h"
#include "simulation/engine/Engine.h"
#include "simulation/stories/EventDAO.h"
#include "ui/info/people/UIEventBox.h"
#include "ui/info/people/UIEventFriendBox.h"

using namespace platform;

COMPONENT_FROM(UIEventScreen, UIWindowScreen, boxTemplateFiesta, friendTemplate, contentScroll, textNoEvents,
               friendsBox, friendsParent, textNoFriends)

// During the lessons about the cinema and the disco, only events of that kind are listed.
static bool IsListed(const DAO::Event& event) {
    if (Tutorial::IsRunning(PostTutorial::Cine)) return EventDAO::GetType(event) == EventDAO::EType::Cine;
    if (Tutorial::IsRunning(PostTutorial::Fiesta)) return EventDAO::GetType(event) == EventDAO::EType::Disco;
    return true;
}

// An evening that has begun can't be booked any more, but a show can still be planned and given.
static bool IsTooLateToBook(const DAO::Event& event) {
    return !event.Payed && event.Day < Engine::Get()->current_day && !EventBooking::NeedsPlanning(event);
}

void UIEventScreen::FillData() {
    Clear(*contentScroll);
    Show(friendsBox, false);
    Button* first = nullptr;
    EventDAO::Events events = EventDAO::GetAllIncomingEvents();
    std::erase_if(events, [](const DAO::Event* event) {
        return event->Canceled || IsTooLateToBook(*event) || !IsListed(*event);
    });
    for (DAO::Event* event : events) {
        if (event->Payed > 0) Tutorial::CompleteObjective(EObjective::ComprarEvento);
        UIEventBox& box = AddBox<UIEventBox>(boxTemplateFiesta, *contentScroll);
        box.screen = this;
        box.FillData(*event);
        if (!first && !event->Payed) first = box.payButton.Get();
    }
    Show(textNoEvents, events.empty());
    BeginAt(first ? *first : *closeButton);
}

void UIEventScreen::OnCancel() {
    friendsBox->IsActiveSelf() ? CloseFriendsPopup() : OnButtonClose();
}

void UIEventScreen::OnBooked() {
    for (UIEventBox* box : contentScroll->FindComponents<UIEventBox>()) box->ShowWhetherPayable();
    BeginAt(*closeButton);  // the button that was pressed is gone
}

void UIEventScreen::openFriendsPopup(UIEventBox& box, int posButton) {
    // Else a double click on "+" would also pay for the ticket, because that button slides under the pointer.
    Pointer::EndClicks();
    if (friendsBox->IsActiveSelf() && choosingFor_.Get() == &box && buttonFriend_ == posButton)
        return CloseFriendsPopup();
    choosingFor_ = &box;
    buttonFriend_ = posButton;
    Clear(*friendsParent);
    Show(friendsBox, true);
    Button* first = nullptr;
    for (const DAO::Friend_data* row : EventBooking::CandidatesFor(*box.eventReference)) {
        UIEventFriendBox& one = AddBox<UIEventFriendBox>(friendTemplate, *friendsParent);
        one.uievent = this;
        one.Fill(*row);
        if (!first) first = one.add.Get();
    }
    Show(textNoFriends, !first);
    if (first) BeginAt(*first);
}

void UIEventScreen::buttonAddFriendClicked(std::int64_t vidstar) {
    EventBooking::Invite(*choosingFor_->eventReference, buttonFriend_, vidstar);
    choosingFor_->FillData(*choosingFor_->eventReference);
    CloseFriendsPopup();
}

void UIEventScreen::CloseFriendsPopup() {
    Show(friendsBox, false);
    BeginAt(*choosingFor_->friendButtons[std::size_t(buttonFriend_)]);
}
