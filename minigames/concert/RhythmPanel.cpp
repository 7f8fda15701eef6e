#include "minigames/concert/RhythmPanel.h"

#include "minigames/concert/NoteLane.h"
#include "minigames/concert/RhythmScore.h"
#include "minigames/concert/RhythmTrack.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/texts/LocaleManager.h"
#include "ui/widgets/PopUpWord.h"

using namespace platform;

COMPONENT(RhythmPanel, canvasTutorial, uiTopObject, uiBottomObject, touchButtons, signsFromMedium,
          signsFromHigh, estadoCombo, lane, barraDeTiempo, songName, puntosTxt, toBeat, aciertosSeguidosTxt,
          feedbackText, announcement)

void RhythmPanel::Awake() {
    for (const Node& part : {canvasTutorial, uiTopObject, uiBottomObject, touchButtons}) Show(part, false);
}

void RhythmPanel::ShowTutorial(int dificultad) {
    for (const Node& sign : signsFromMedium) Show(sign, dificultad >= 1);
    for (const Node& sign : signsFromHigh) Show(sign, dificultad >= 2);
    Show(canvasTutorial, true);
}

void RhythmPanel::HideTutorial() {
    Show(canvasTutorial, false);
}

void RhythmPanel::Announce(const std::string& text) {
    PopUpWord(*announcement, text, .6f);
}

void RhythmPanel::Begin(const std::string& song, std::int64_t scoreToBeat) {
    songName->text = song;
    Show(toBeat, scoreToBeat > 0);
    toBeat->text =
        LocaleManager::getLiteral("rhythm_to_beat", "points", LocaleManager::formatNumber(scoreToBeat));
    for (const Node& part : {uiTopObject, uiBottomObject}) {
        Show(part, true);
        part->NeedComponent<Widget>().Appear();
    }
}

void RhythmPanel::ShowTime(const RhythmTrack& track, float songTime, float length) {
    lane->Show(track, songTime);
    barraDeTiempo->value = length > 0 ? songTime / length : 0;
}

void RhythmPanel::ShowJudgement(const Judgement& judgement, const RhythmTrack& track,
                                const RhythmScore& score) {
    struct Word {
        std::string_view key;
        Tone tone;
    };
    static constexpr Word words[] = {{"rhythm_miss", Tone(0xFF9A9A)},
                                     {"rhythm_bad", Tone(0xFFB877)},
                                     {"rhythm_regular", Style::white},
                                     {"rhythm_good", Tone(0x8FE8B0)},
                                     {"rhythm_perfect", Style::sun}};
    const Word& word = words[int(judgement.grade)];
    const std::string_view key = judgement.cause == Judgement::Cause::TooEarly      ? "rhythm_early"
                                 : judgement.cause == Judgement::Cause::WrongButton ? "rhythm_wrong"
                                                                                    : word.key;
    feedbackText->tone = word.tone;
    PopUpWord(*feedbackText, LocaleManager::getLiteral(key), .5f);
    if (judgement.cause != Judgement::Cause::Lost) lane->Flash(word.tone);
    puntosTxt->text = LocaleManager::formatNumber(std::int64_t(score.puntosTotales));
    aciertosSeguidosTxt->text = std::to_string(score.chainMax);
    for (std::size_t i = 0; i < estadoCombo.size(); ++i)
        estadoCombo[i]->NeedComponent<Widget>().alpha = int(i) < track.estadoDelCombo ? 1 : .2f;
}

void RhythmPanel::End() {
    for (const Node& part : {uiTopObject, uiBottomObject, touchButtons}) Show(part, false);
}
