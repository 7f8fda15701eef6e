#include "ui/music/UIConcertResult.h"

#include "data/tables/Concert_data.h"
#include "data/tables/Event.h"
#include "data/tables/Music_song.h"
#include "minigames/concert/MiniJuego.h"
#include "platform/input/Pointer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "services/texts/LocaleManager.h"
#include "simulation/market/ConcertDAO.h"
#include "simulation/market/ConcertTakings.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/stories/EventDAO.h"
#include "ui/music/HallPicture.h"
#include "ui/widgets/CountedScore.h"
#include "world/places/Concierto.h"

using namespace platform;

COMPONENT_FROM(UIConcertResult, UIWindowScreen, stepSkillsBox, stepEconomicBox, teloneroBox, gananciasBox,
               nextStepButton, concertImage, medal, titleConcert, nameConcertHall, resultRank, verdict,
               totalScoreText, mostText, chainText, scoreMiniGameText, subsResultText, resultTaquillaText,
               preOrderResultText, totalSellResultText, expenseResultText, ticketOfficeResultText,
               merchandisingResultText, totalResultText, shareText)

static std::string AsNumber(double number) {
    return LocaleManager::formatNumber(std::int64_t(number));
}

void UIConcertResult::Awake() {
    Listen(nextStepButton->clicked, [this] { Next(); });
}

void UIConcertResult::FillData() {
    Show(stepSkillsBox, true);
    Show(stepEconomicBox, false);
    ShowPerformance();
    const DAO::Concert_data* const concert = Concierto::musicBand->data;
    const bool isGuest = concert && concert->Id_organizer != ConcertDAO::byThePlayer;
    Show(teloneroBox, isGuest);
    Show(gananciasBox, !isGuest);
    BeginAt(*nextStepButton);
    ShowTakings();
}

void UIConcertResult::ShowPerformance() {
    using Mark = ConcertDAO::ConcertMark;
    const Concierto::MusicBand& band = *Concierto::musicBand;
    concertImage->picture = HallPicture(band.evento ? ConcertDAO::GetHall(*band.evento) : 2);
    const MiniJuego& game = *MiniJuego::instance;
    if (band.song && band.evento) {
        const std::string genre =
            game.PlaysFirstSong() ? "" : MusicLibraryDAO::getGenreName(band.song->Id_genre) + " · ";
        titleConcert->text = game.SongName();
        nameConcertHall->text = genre + EventDAO::GetName(*band.evento);
    }
    const RhythmTrack& track = game.track;
    const std::array hits{track.perfect, track.good, track.regular, track.bad, track.miss};
    for (std::size_t i = 0; i < hits.size(); ++i) scoreMiniGameText.at(i)->text = Join(hits[i]);
    chainText->text = Join(game.score.chain);
    const int points = game.score.puntosTotales;
    const Mark mark = ConcertDAO::GetMarkOf(float(points));
    resultRank->text = ShownMark(NameOf(mark));
    const bool isEasiest = game.dificultad == 0;
    verdict->text =
        LocaleManager::getLiteral(points <= 0                    ? "concert_silent"
                                  : mark == Mark::F && isEasiest ? "concert_mark_F_easiest"
                                                                 : Join("concert_mark_", NameOf(mark)));
    mostText->text = LocaleManager::getLiteral("concert_most", "points", AsNumber(RhythmScore::maxScore));
    medal->fill = mark <= Mark::D ? Style::badTint : mark <= Mark::A ? Style::infoTint : Style::sun;
    ShowCountedScore(*totalScoreText, points, AsNumber, *medal, *verdict);
}

void UIConcertResult::ShowTakings() {
    const auto& takings = Given<ConcertTakings>();
    subsResultText->text = "+" + AsNumber(takings.subscribers);
    resultTaquillaText->text = AsNumber(takings.atDoor);
    preOrderResultText->text = AsNumber(takings.ahead);
    totalSellResultText->text = AsNumber(takings.atDoor + takings.ahead);
    expenseResultText->text = LocaleManager::Dollars(-takings.spent);
    ticketOfficeResultText->text = LocaleManager::Dollars(takings.tickets);
    merchandisingResultText->text = LocaleManager::Dollars(takings.merchandising);
    const float total = takings.tickets + takings.merchandising - takings.spent;
    totalResultText->text = LocaleManager::Dollars(total);
    totalResultText->tone = total < 0 ? Style::bad : Style::good;
    shareText->text = "+" + LocaleManager::Dollars(total);
    Show(shareText, total > 0);  // nothing for an opening act, who is paid at home
}

void UIConcertResult::Next() {
    Pointer::EndClicks();  // else a double click on "Next" would also press "Go home"
    Show(stepSkillsBox, false);
    Show(stepEconomicBox, true);
    stepEconomicBox->NeedComponent<Widget>().Appear();
    BeginAt(*closeButton);
}

void UIConcertResult::Out(delegate_OutFinished callback) {
    UIWindowScreen::Out(std::move(callback));
    if (!std::exchange(isLeaving_, true)) Concierto::GoHome();
}
