#include "ui/phone/UIMobileAgendaBox.h"

#include "data/DAOExcel.h"
#include "data/tables/Agenda.h"
#include "data/tables/Concert_data.h"
#include "data/tables/Event.h"
#include "data/tables/Event_data.h"
#include "data/tables/Exam.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Portrait.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "platform/ui/widgets/Tag.h"
#include "services/interface/Tutorial.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/channel/EventBooking.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/market/ConcertDAO.h"
#include "simulation/people/FriendData.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/ExamDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/fashion/closet/UIDresscodeInfoPanel.h"
#include "ui/hud/HudRules.h"
#include "ui/info/profile/UIMyInfoRelation.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/phone/UIMobileAgenda.h"
#include "ui/phone/UIMobileAgendaBoxList.h"
#include "ui/widgets/Faces.h"
#include "ui/widgets/TooDear.h"

using namespace platform;
using DAO::DAOExcel;

COMPONENT(UIMobileAgendaBox, header, eventDetails, examDetails, eventConcertPlay, friendsBox, friendsLater,
          costText, aboutPrice, duration, durationText, notAvaible, taquillaPrice, entradasSold, examMark,
          examMonth, buyButton, promoteButton, examSlider, minRelation, friendButtons, drescodeInfo)

void UIMobileAgendaBox::Awake() {
    Listen(buyButton->clicked, [this] { toggleAssistEvent(); });
    Listen(promoteButton->clicked, [this] { buttonPromoteClicked(); });
    for (int slot = 0; slot < std::ssize(friendButtons); ++slot)
        Listen(friendButtons[std::size_t(slot)]->clicked, [this, slot] { buttonFriendClicked(slot); });
}

// Refreshes the page each second while it is open.
void UIMobileAgendaBox::OnEnable() {
    CancelCalls();
    CallRepeatedly(1, 1, [this] {
        if (IsActive() && HudRules::RunningGame()) Refresh();
    });
}

DAO::Agenda* UIMobileAgendaBox::GetEntry() const {
    return DAOExcel::Agenda->getByid(entryId_);
}

DAO::Event* UIMobileAgendaBox::GetEvent() const {
    return GetEntry() ? Engine::Get()->agendaDAO->EventOf(*GetEntry()) : nullptr;
}

void UIMobileAgendaBox::Init(const DAO::Agenda& entry) {
    entryId_ = entry.Id;
    DAO::Event* event = GetEvent();
    if (event) event->Read = 1;
    Refresh();
    const bool isToCome = event && !event->Canceled && !event->Assisted;
    drescodeInfo->Init(event,
                       isToCome ? ClothDAO::GetClothEquipped(*Engine::Get()->vidstar) : ClothDAO::Clothes());
    if (buyButton->IsActive()) GamepadGUIController::instance->SetFirstItem(buyButton.Get());
    if (!event) return;
    Tutorial::CompleteObjective(EObjective::AbreEvento);
    EventBooking::OpenPlanning(*event);
}

void UIMobileAgendaBox::Refresh() {
    const DAO::Agenda* entry = GetEntry();
    const DAO::Event* event = GetEvent();
    const bool isExam = entry && AgendaDAORowType(entry->Type) == AgendaDAORowType::exam && ExamDAO::nextExam;
    // If the entry has no event or exam any more, go back to the list.
    if (!event && !isExam) return GetObject().FindComponentAbove<UIMobileAgenda>()->ShowList();
    const DAO::Concert_data* concert = event ? EventBooking::OwnConcert(*event) : nullptr;
    header->Init(*entry);
    Show(examDetails, isExam);
    Show(eventConcertPlay, concert);
    Show(eventDetails, event && !concert);
    Show(buyButton, event && !concert && !event->Payed);
    if (isExam)
        FillExam();
    else if (concert)
        FillConcert(*event, *concert);
    else
        FillTicket(*event);
    GamepadGUIController::instance->ResetPanel();
}

static std::string AboutPrice(const DAO::Event& event) {
    const std::int64_t rent = EventBooking::RentAfterwards(event);
    return rent > 0
               ? LocaleManager::getLiteral("agenda_rent", "money", LocaleManager::formatMoney(float(rent), 0))
               : "";
}

void UIMobileAgendaBox::FillTicket(const DAO::Event& event) {
    const float price = EventBooking::calculateEventCost(event);
    costText->text =
        price > 0 ? LocaleManager::formatMoney(price, 0) : LocaleManager::getLiteral("agenda_free");
    costText->tone = EventBooking::IsTooDear(event) ? Style::bad : Style::ink;
    aboutPrice->text = AboutPrice(event);
    Show(aboutPrice, !aboutPrice->text->empty());
    durationText->text = EventDAO::GetDuration(event);
    Show(duration, !durationText->text->empty());
    notAvaible->text = EventBooking::WhatIsMissing(event);
    Show(notAvaible, !notAvaible->text->empty());
    buyButton->kind = price > 0 ? ButtonKind::Buy : ButtonKind::Go;
    buyButton->interactable = EventBooking::CanBook(event);
    FillFriends(event);
}

void UIMobileAgendaBox::FillFriends(const DAO::Event& event) {
    Show(friendsBox, EventBooking::TakesFriends(event));
    if (!friendsBox->IsActiveSelf()) return;
    const DAO::Event_data& kind = *DAOExcel::Event_data->getByid(event.Id_event);
    const auto least = EFriendRelation(kind.Min_relation);
    minRelation->icon = UIMyInfoRelation::IconOf(least);
    minRelation->text = LocaleManager::getLiteral(NameOf(least));
    minRelation->tooltip =
        LocaleManager::getLiteral(FriendData::SFriendRelationDescriptions.at(std::size_t(least)));
    const EventBooking::Friends friends = EventBooking::FriendsOf(event);
    Show(friendsLater, !event.Payed);
    for (std::size_t slot = 0; slot < friends.size(); ++slot) {
        Control& button = *friendButtons[slot];
        const Ref<VidstarController> person = VidstarDAO::GetVidstarController(friends[slot]);
        button.GetObject().SetActive(person || (event.Payed && std::int64_t(slot) < kind.Num_friends));
        Portrait& face = *button.GetObject().FindComponent<Portrait>();
        face.GetObject().SetActive(bool(person));
        button.tooltip = person ? person->name() : LocaleManager::getLiteral("phone_take_along");
        if (person) ShowFace(face, person.Get());
    }
}

void UIMobileAgendaBox::FillConcert(const DAO::Event& event, const DAO::Concert_data& concert) {
    const float price = ConcertDAO::calculateMarketingPrice(concert);
    taquillaPrice->text = LocaleManager::formatMoney(float(event.Cost), 0);
    entradasSold->text =
        LocaleManager::formatNumber(std::int64_t(ConcertDAO::GetAmountAnticipatedTicketsSold(concert, -1)));
    promoteButton->text = concert.Marketing_type
                              ? LocaleManager::getLiteral("agenda_promoted")
                              : LocaleManager::Labelled(LocaleManager::getLiteral("video_promote"),
                                                        LocaleManager::formatMoney(price, 0));
    SetTooDear(*promoteButton, !concert.Marketing_type && Engine::Get()->Money() < std::trunc(price),
               !concert.Marketing_type);
}

void UIMobileAgendaBox::FillExam() {
    const float mark = std::floor(ExamDAO::GetMark(*ExamDAO::nextExam, true));
    examSlider->value = mark / 10;
    examMark->text = Join(int(mark), " / 10");
    examMonth->text = ExamDAO::LessonsSoFar(*ExamDAO::nextExam);
}

void UIMobileAgendaBox::toggleAssistEvent() {
    if (DAO::Event* event = GetEvent()) EventBooking::Book(*event);
    Refresh();
}

void UIMobileAgendaBox::buttonFriendClicked(int slot) {
    const DAO::Event* event = GetEvent();
    if (event && !EventBooking::FriendsOf(*event)[std::size_t(slot)])
        GetObject().FindComponentAbove<UIMobileAgenda>()->ChooseFriend(*GetEntry(), slot);
}

void UIMobileAgendaBox::buttonPromoteClicked() {
    if (DAO::Concert_data* concert = GetEvent() ? EventBooking::OwnConcert(*GetEvent()) : nullptr)
        EventBooking::PromoteConcert(*concert);
    Refresh();
}
