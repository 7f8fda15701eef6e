// What a served dish is worth.
#include "data/tables/Cocina_desafio_data.h"
#include "minigames/restaurant/DesafioCocina.h"
#include "minigames/restaurant/UIMiniGameController.h"
#include "minigames/restaurant/clients/ClientController.h"
#include "platform/core/Random.h"
#include "platform/render/Picture.h"
#include "simulation/video/cards/RandomVideoCreator.h"
#include "simulation/video/studio/VideoClipsCameras.h"

using namespace platform;

// Each good dish in a row raises the bonus of the next one, up to m_ScorePlus.
void DesafioCocina::OnOrderCompleted(ClientController& client, float points, bool, ClientMood& mood) {
    constexpr float good = .9f;
    constexpr int percentForEach = 20;
    for (auto& place : m_barSpots)
        if (place.get() == &client) place.reset();
    if (mood.PointsModifier < good) m_chainCombo = 0;

    Random& chance = Random::Shared();
    m_rivalPoints += int(float(m_rivalScoreBase) * chance.Range(65.f, 70.f) / 100);
    m_rivalChainCombo = chance.Range(0, 2) == 0 ? m_rivalChainCombo + 1 : 0;

    mood.PointsModifier = std::max(mood.PointsModifier, 0.f);
    const float worth = mood.PointsModifier, before = m_playerPoints;
    const int chainPercent = std::min(m_chainCombo * percentForEach, 100);
    m_playerPoints += worth * (float(chainPercent * m_ScorePlus) * .01f + points);
    m_playerPoints = std::ceil(m_playerPoints - .001f);
    if (worth >= good) maxChainCombo = std::max(maxChainCombo, ++m_chainCombo);

    const auto grade =
        std::ranges::find_if(ClientMood::BaseScoreMulti, [worth](float least) { return worth >= least; });
    if (grade != ClientMood::BaseScoreMulti.end()) {
        const auto number = std::size_t(grade - ClientMood::BaseScoreMulti.begin());
        ++m_scoreStates[number];
        ShowFeedBackForPoints(client, int(number));
        m_UIController->ShowGrade(client.m_indexForUI, int(number), int(m_playerPoints - before));
    }
    UpdatevideoMakerClips(client.orderResult);
}

void DesafioCocina::ShowFeedBackForPoints(ClientController& client, int scoreState) {
    using enum ClientOrderResult;
    client.orderResult = std::array{Perfect, Perfect, WrongToppings, WrongMain}.at(std::size_t(scoreState));
}

// If the night is filmed, makes a clip of the video for every second guest.
void DesafioCocina::UpdatevideoMakerClips(ClientOrderResult orderResult) {
    if (desafioData->Grabar_video != 1 || !randomVideoCreator || clientCounterClips++ % 2 != 0) return;
    _videoClipsCameras->MakeNewClip(
        [creator = randomVideoCreator, orderResult, combo = m_chainCombo](std::shared_ptr<Picture> picture) {
            if (orderResult == ClientOrderResult::WrongMain)
                creator->addNewWrongClip(std::move(picture));
            else
                creator->addNewRandomClipCocina(combo, std::move(picture));
        });
}
