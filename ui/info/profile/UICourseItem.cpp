/*
 * Shows one course on a card and keeps its start button in step with the player's money. SetData
 * fills the texts, settles whether a lesson allows the course, and only then calls UpdatePrice,
 * which needs both the price and that answer. From then on each EventMoneyChange calls UpdatePrice
 * again. CanStart reads the result back from the button, so the screen and the card can't
 * disagree.
 */
#include "ui/info/profile/UICourseItem.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Counter.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Stars.h"
#include "platform/ui/widgets/Tag.h"
#include "services/messages/Messages.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Purse.h"
#include "simulation/market/Courses.h"
#include "ui/info/profile/VideoSkills.h"
#include "ui/tutorial/TutorialManager.h"
#include "ui/tutorial/states/TeamLessons.h"
#include "ui/widgets/TooDear.h"

using namespace platform;

COMPONENT(UICourseItem, imageIcon, labelTitle, labelStars, stars, labelDuration, labelPPpoints,
          labelAttributes, buttonStartCourse)

static std::string Plus(std::int64_t gain) {
    return "+" + LocaleManager::formatNumber(gain);
}

void UICourseItem::SetData(const DAO::Course& course, OnButtonClick callback) {
    // A course with 0 stars in its data counts as level 1, for the stars as well as for the
    // level's name.
    const int level = std::max(int(course.Level_stars), 1);
    const auto days = std::int64_t(course.Days);
    imageIcon->icon = std::string(Courses::GetCourseIcon(int(course.Type)));
    labelTitle->text = Courses::GetLocalizedName(int(course.Type));
    stars->count = float(level);
    labelStars->text = Courses::GetLevelName(level);
    labelDuration->text = LocaleManager::getLiteral(days == 1 ? "courses_one_day" : "_duration_days_n", "n",
                                                    LocaleManager::formatNumber(days));
    labelPPpoints->text = Plus(course.Reward_personality);
    labelPPpoints->tooltip = LocaleManager::getLiteral("courses_ideas");
    ShowSkills(course);

    // While this lesson is active, the cards of all courses but the one with its id are marked as
    // not offered.
    const bool isTaught = Engine::Get()->tutorial->IsActive<TutorialStateModaCrearColaborador_Curso>();
    isOffered_ = !isTaught || course.Id == ID_CURSO_MODA_CREAR_COLABORADOR;
    realCoursePrice = course.Price;
    UpdatePrice();
    clicked_ = buttonStartCourse->clicked.Subscribe(std::move(callback));
    moneyChanged_ = EventMessagingManager::AddListener<EventMoneyChange>(
        [this](const EventMoneyChange&) { UpdatePrice(); });
}

// Hands the tags out in the order of videoSkills, passing over skills without gain. With three
// tags and gains 0, 2, 0, 5 the first two tags show +2 and +5 and the third is hidden. Skills that
// find no tag left are dropped.
void UICourseItem::ShowSkills(const DAO::Course& course) {
    auto place = labelAttributes.begin();
    for (const VideoSkill& skill : videoSkills) {
        if (course.*skill.gain == 0 || place == labelAttributes.end()) continue;
        Tag& tag = **place++;
        tag.icon = std::string(skill.icon);
        tag.text = Plus(std::int64_t(course.*skill.gain));
        tag.fill = skill.tint;
        tag.tooltip = LocaleManager::getLiteral(skill.name);
    }
    for (; place != labelAttributes.end(); ++place) Show(*place, false);
}

void UICourseItem::UpdatePrice() {
    buttonStartCourse->text = LocaleManager::formatMoney(realCoursePrice, 0);
    SetTooDear(*buttonStartCourse, !CanPay(realCoursePrice), isOffered_);
}

// Asks the button instead of checking price and lesson again, so the answer is as fresh as the
// last UpdatePrice.
bool UICourseItem::CanStart() const {
    return buttonStartCourse->interactable;
}
