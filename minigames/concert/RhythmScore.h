// What a concert's notes add up to: points, the chain, and what the crowd thinks.
#pragma once
#include <optional>
#include <string_view>

struct Judgement;

class RhythmScore {
public:
    static constexpr int puntuacionMaxNotas = 6750000, puntuacionMaxChain = 3249999;
    static constexpr int maxScore = puntuacionMaxNotas + puntuacionMaxChain;

    struct Crowd {
        std::string_view sound;   // empty: none
        std::optional<int> mood;  // when it makes up its mind anew: 1 to 3
    };

    void initScore(int totalCadena);  // the notes of the song
    Crowd CheckPuntuacion(const Judgement& judgement);
    float Share() const { return float(puntosTotales) / float(maxScore); }

    int puntosTotales = 0;
    int chainMax = 0, chain = 0;  // the chain now, and the longest

private:
    int AddAciertos(const Judgement& judgement) const;
    std::string_view CountRun(bool isHit);
    std::optional<int> RateConcert(int streak);

    int scoreBase = 0, scorePlus = 0;
    int contadorAciertosFallos = 0;  // hits in a row; failures below 0
    int contadorCalidadConcierto = 0, calidadDelConcierto = 2;
};
