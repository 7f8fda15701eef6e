#include "minigames/concert/RhythmScore.h"

#include "minigames/concert/RhythmTrack.h"

void RhythmScore::initScore(int totalCadena) {
    constexpr int runUp = 8;  // notes at the beginning of a chain, whose bonus is still small
    *this = {};
    scoreBase = totalCadena > 0 ? puntuacionMaxNotas / totalCadena : 0;
    scorePlus = totalCadena > runUp ? puntuacionMaxChain / (totalCadena - runUp) : 0;
}

RhythmScore::Crowd RhythmScore::CheckPuntuacion(const Judgement& judgement) {
    puntosTotales = std::min(puntosTotales + AddAciertos(judgement), maxScore);
    chainMax = judgement.grade == Grade::Miss ? 0 : chainMax + 1;
    chain = std::max(chain, chainMax);
    return {CountRun(judgement.IsHit()), RateConcert(judgement.streak)};
}

int RhythmScore::AddAciertos(const Judgement& judgement) const {
    if (!judgement.IsHit()) return 0;
    const std::int64_t percent = judgement.grade == Grade::Perfect ? 100
                                 : judgement.grade == Grade::Good  ? 60
                                                                   : 20;
    const std::int64_t bonusPercent = std::min(5 * judgement.streak - 5, 100);
    return int(scoreBase * percent / 100 + scorePlus * bonusPercent / 100);
}

std::string_view RhythmScore::CountRun(bool isHit) {
    static constexpr std::string_view cheers[] = {"aplauso_midsong_nivel1", "aplauso_midsong_nivel2",
                                                  "aplauso_midsong_nivel3"};
    static constexpr std::string_view boos[] = {"boo_midsong_nivel1", "boo_midsong_nivel2",
                                                "boo_midsong_nivel3"};
    int& run = contadorAciertosFallos;
    run = isHit ? std::max(run, 0) + 1 : std::min(run, 0) - 1;
    if (run % 4 != 0) return {};
    return (isHit ? cheers : boos)[std::min(std::abs(run) / 4, 3) - 1];
}

std::optional<int> RhythmScore::RateConcert(int streak) {
    if (streak >= 2 && streak <= 5) return {};
    if (streak < 2) calidadDelConcierto = std::max(0, calidadDelConcierto - 1);
    if (++contadorCalidadConcierto < 4) return {};
    contadorCalidadConcierto = 0;
    return calidadDelConcierto = std::min(calidadDelConcierto + 1, 3);
}
