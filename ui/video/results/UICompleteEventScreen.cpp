#include "ui/video/results/UICompleteEventScreen.h"

#include "data/tables/Event.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Tag.h"
#include "services/texts/LocaleManager.h"
#include "services/texts/ShortNumber.h"
#include "simulation/engine/Engine.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/EventDAO.h"
#include "ui/video/results/UICompleteEventComment.h"
#include "ui/video/results/UICompleteEventFriendBox.h"

using namespace platform;

COMPONENT_FROM(UICompleteEventScreen, UIWindowScreen, labelNameEvent, numberComment, imageIcon, experience,
               dressCode, BoxComments, nobodyMet, commentBox, friendBoxes, friendArrowLeft, friendArrowRight,
               commentsArrowLeft, commentsArrowRight)

static const EventController::Outing& Outing() {
    return Engine::Get()->eventController->GetOuting();
}

void UICompleteEventScreen::Awake() {
    UIWindowScreen::Awake();
    Listen(commentsArrowLeft->clicked, [this] { TurnComment(-1); });
    Listen(commentsArrowRight->clicked, [this] { TurnComment(1); });
    Listen(friendArrowLeft->clicked, [this] { TurnFriends(-1); });
    Listen(friendArrowRight->clicked, [this] { TurnFriends(1); });
}

void UICompleteEventScreen::FillData() {
    current_comment = current_friend_index = 0;
    const DAO::Event* event = Outing().event;
    Show(experience, Outing().experience > 0);
    Show(dressCode, event && event->Drescode_number > 0);
    if (event) {
        labelNameEvent->text = EventDAO::GetName(*event);
        imageIcon->picture = EventDAO::GetPicture(*event);
        experience->text =
            LocaleManager::getLiteral("event_summary_experience", "n", ShortNumber(Outing().experience));
        dressCode->text = LocaleManager::getLiteral(event->Dress_score ? "event_summary_dressed"
                                                                       : "event_summary_underdressed");
        dressCode->kind = event->Dress_score ? TagKind::Good : TagKind::Warn;
    }
    Show(BoxComments, !Outing().comments.empty());
    if (!Outing().comments.empty()) ShowComment();
    nobodyMet->text =
        LocaleManager::getLiteral(event && EventDAO::IsPlayersShow(*event) ? "event_summary_on_stage"
                                  : Outing().hasTalked                     ? "event_summary_known"
                                                                           : "event_summary_nobody");
    company_ = Engine::Get()->eventController->GetCompany();
    UpdateFriendBox();
    BeginAt(*closeButton);
}

void UICompleteEventScreen::ShowComment() {
    const int count = int(Outing().comments.size());
    commentBox->Fill(Outing().comments[std::size_t(current_comment)]);
    numberComment->text = Join(current_comment + 1, "/", count);
    Show(commentsArrowLeft, count > 1);
    Show(commentsArrowRight, count > 1);
}

void UICompleteEventScreen::TurnComment(int step) {
    const int next = current_comment + step;
    if (next < 0 || next >= int(Outing().comments.size())) return;
    current_comment = next;
    ShowComment();
    Widget& box = commentBox->GetObject().NeedComponent<Widget>();
    box.offset = vec2(float(step) * 40, 0);
    box.MoveTo(vec2(0), .2f);
}

// If there are more people than boxes, the arrows go round through all of them.
void UICompleteEventScreen::UpdateFriendBox() {
    const std::size_t count = company_.size();
    for (std::size_t i = 0; i < friendBoxes.size(); ++i) {
        Show(friendBoxes[i], i < count);
        if (i < count) friendBoxes[i]->Fill(company_[(std::size_t(current_friend_index) + i) % count]);
    }
    Show(nobodyMet, company_.empty());
    Show(friendArrowLeft, count > friendBoxes.size());
    Show(friendArrowRight, count > friendBoxes.size());
}

void UICompleteEventScreen::TurnFriends(int step) {
    const int count = int(company_.size());
    current_friend_index = (current_friend_index + step + count) % count;
    UpdateFriendBox();
}
