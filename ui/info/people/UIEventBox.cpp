#include "ui/info/people/UIEventBox.h"

#include "data/tables/Cloth_color.h"
#include "data/tables/Event.h"
#include "data/tables/Event_data.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "platform/ui/widgets/Portrait.h"
#include "platform/ui/widgets/Tag.h"
#include "services/interface/Ui.h"
#include "services/texts/Clock.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/EventBooking.h"
#include "simulation/engine/Engine.h"
#include "simulation/people/FriendData.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/info/people/UIEventScreen.h"
#include "ui/widgets/Faces.h"

using namespace platform;

COMPONENT(UIEventBox, titleText, relationText, titleImage, dayText, durationText, styleText, colorText,
          booked, colorSample, payButton, friendButtons, avatarFriend)

void UIEventBox::Awake() {
    Listen(payButton->clicked, [this] { buttonPay(); });
    for (std::size_t i = 0; i < friendButtons.size(); ++i)
        Listen(friendButtons[i]->clicked, [this, i] { screen->openFriendsPopup(*this, int(i)); });
}

float UIEventBox::Price() const {
    return EventBooking::calculateEventCost(*eventReference);
}

bool UIEventBox::IsTicket() const {
    return Price() > 0 && !EventBooking::NeedsPlanning(*eventReference);
}

void UIEventBox::ShowWhetherPayable() {
    payButton->isTooDear = IsTicket() && EventBooking::IsTooDear(*eventReference);
}

void UIEventBox::FillData(DAO::Event& event) {
    eventReference = &event;
    titleText->text = EventDAO::GetName(event);
    titleImage->picture = EventDAO::GetPicture(event);
    dayText->text = Clock::DateAndTime(event.Day);
    durationText->text = EventDAO::GetDuration(event);
    Show(durationText, !durationText->text->empty());
    payButton->text =
        IsTicket() ? LocaleManager::formatMoney(Price(), 0) : LocaleManager::getLiteral("events_book");
    const bool wasThere = Engine::Get()->eventController->WasThere(event);
    booked->text = LocaleManager::getLiteral(wasThere ? "events_attended" : "events_booked");
    ShowWhetherPayable();
    Show(payButton, event.Payed != 1);
    Show(booked, event.Payed == 1);
    ShowCompanions();
    ShowDressCode();
}

void UIEventBox::ShowCompanions() {
    const DAO::Event_data& kind = *EventDAO::GetEventData(eventReference->Id_event);
    const EventBooking::Friends friends = EventBooking::FriendsOf(*eventReference);
    const std::size_t count = eventReference->Assisted ? 0 : std::size_t(kind.Num_friends);
    for (std::size_t i = 0; i < friendButtons.size(); ++i) {
        Show(friendButtons[i], i < count);
        Show(avatarFriend[i], friends[i] != 0);
        if (friends[i]) ShowFace(*avatarFriend[i], VidstarDAO::GetVidstarController(friends[i]).Get());
    }
    Show(relationText, count > 0);
    relationText->text =
        LocaleManager::getLiteral(Join("events_along_", kind.Min_relation > 1 ? "friends" : "anybody"));
}

void UIEventBox::ShowDressCode() {
    const DAO::Event& event = *eventReference;
    const bool hasStyle = event.Drescode_number > 0 && event.Drescode_id_style > 0;
    const bool hasColor = EventDAO::AsksForColor(event);
    const std::string pieces = Join("x", event.Drescode_number);
    Show(styleText, hasStyle);
    Show(colorText, hasColor);
    Show(colorSample, hasColor);
    if (hasStyle)
        styleText->text = Join(ModaLibraryDAO::GetStyleName(ModaStyle(event.Drescode_id_style)), " ", pieces);
    if (!hasColor) return;
    const std::string family = ClothDAO::GetColor(event.Drescode_id_color)->Color_family;
    colorText->text = Join(LocaleManager::getLiteral(family), " ", pieces);
    colorSample->fill = ClothDAO::GetColorEngine(event.Drescode_id_color);
}

void UIEventBox::buttonPay() {
    DAO::Event& event = *eventReference;
    if (EventBooking::LacksTool(event)) {
        screen->OnButtonClose();
        return EventBooking::ExplainMissingTool(event);
    }
    if (EventBooking::NeedsPlanning(event)) return EventBooking::OpenPlanning(event);
    if (const std::string missing = EventBooking::WhatIsMissing(event); !missing.empty())
        return Ui::ShowAlertPopup(missing);
    if (!EventBooking::Book(event)) return;
    FillData(event);
    screen->OnBooked();
}
