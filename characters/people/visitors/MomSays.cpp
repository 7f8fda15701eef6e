#include "characters/people/visitors/MomSays.h"

#include <algorithm>
#include <cmath>

#include "data/tables/Player_dataQueries.h"
#include "platform/core/Text.h"
#include "services/interface/Ui.h"
#include "services/texts/AnyKey.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"

using namespace platform;

namespace {

constexpr std::string_view stern = "mama_face", calm = "mama_neutral", happy = "mama_happy";

Ui::Sprite Portrait(std::string_view face) {
    return AssetsLoader::Instance().GetImage("Store/Other", face).sprite;
}

void Say(std::string title, std::string text, std::string_view face) {
    Ui::Say({.title = std::move(title), .text = std::move(text), .picture = Portrait(face)});
}

// Shows mom's words with her stern face. The player's answer on the button is "Sorry, Mom".
void Scold(std::string title, std::string text) {
    Ui::Say({.title = std::move(title),
             .text = std::move(text),
             .picture = Portrait(stern),
             .yes = LocaleManager::getLiteral("mom_answer_sorry")});
}

// Chance picks one of the texts that begin so, but never the one that mom said last.
std::string OneOf(std::string_view textsBegin, int first, int last) {
    const std::string savedAs = Join("said", textsBegin);
    std::string key = AnyKey(textsBegin, first, last, {Join(textsBegin, DAO::SavedNumber(savedAs, -1))});
    DAO::SaveNumber(savedAs, ToWhole(std::string_view(key).substr(textsBegin.size())).value());
    return key;
}

// If the star couldn't go to work until now, mom also says that they can from now on.
void SayAboutSchool(std::string_view title, std::string_view words, std::string_view face) {
    const std::string heading = LocaleManager::getLiteral(title);
    const std::string text = LocaleManager::getLiteral(words);
    face == stern ? Scold(heading, text) : Say(heading, text, face);
    Narrativa& story = *Engine::Get()->narrativa;
    if (story.CanAccessTrabajo()) return;
    story.OnCanGoWorkEvent();
    Say(LocaleManager::getLiteral("narrativa_trabajar_title"),
        LocaleManager::getLiteral("narrativa_trabajar"), face);
}

}  // namespace

void MomSays::BeforeTheExam(bool isPleased) {
    SayAboutSchool("_title_mom_before_exam",
                   OneOf(isPleased ? "_des_mom_happy_before_exam_" : "_des_mom_angry_before_exam_", 0, 4),
                   isPleased ? happy : stern);
}

void MomSays::AboutTheWeek(bool isPleased, bool hasStudied) {
    SayAboutSchool("title_mom_monitoring",
                   OneOf(isPleased    ? "des_mom_monitoring_good_"
                         : hasStudied ? "des_mom_monitoring_some_"
                                      : "des_mom_monitoring_bad_",
                         0, 4),
                   isPleased ? happy : stern);
}

// After a failed exam, the text is chosen by the number of failed exams, not by the mark.
void MomSays::AboutTheMark(float mark, std::int64_t failedExams) {
    const auto whole = std::int64_t(std::nearbyint(mark));
    const std::int64_t words = whole > 4 ? whole : std::clamp<std::int64_t>(failedExams, 1, 3);
    const std::string title = LocaleManager::getLiteral("_exam_consec_title");
    // The texts `nota_examen_` are for a mark that stands alone: in some languages they say "3 of 10".
    const std::string text =
        LocaleManager::getLiteral(Join("_exam_consec_mark_", words), "mark", Join(whole));
    if (whole <= 4) return Scold(title, text);
    Say(title, text, mark > 6 ? happy : mark < 5 ? stern : calm);
}

void MomSays::HereIsYourAllowance(int amount, int usual) {
    const std::string_view kind = amount > usual ? "_more_" : amount < usual ? "_less_" : "_";
    Say(LocaleManager::formatMoney(float(amount), 0),
        LocaleManager::getLiteral(OneOf(Join("_noti_paga_description", kind), 1, 3)),
        amount > usual   ? happy
        : amount < usual ? stern
                         : calm);
}
