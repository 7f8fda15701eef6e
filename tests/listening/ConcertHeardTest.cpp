// Records a concert, and compares the notes that the player must hit with the beats in the sound.
#include <doctest/doctest.h>

#include <thread>

#include "minigames/concert/AudioCore2.h"
#include "minigames/concert/MiniJuego.h"
#include "platform/sound/SoundOutput.h"
#include "services/sound/SoundManager.h"
#include "tests/world/GoingOut.h"

using namespace platform;

namespace {

constexpr int hop = 128;  // samples, three milliseconds

// Gives for each hop how much louder it is than the one before. High notes count more.
std::vector<float> FindAttacks(const SoundData& sound) {
    std::vector<float> attacks;
    float before = 0;
    for (int from = 1; from + hop <= sound.Count(); from += hop) {
        double energy = 0;
        for (int i = from; i < from + hop; ++i) {
            const double step = sound.samples[std::size_t(2 * i)] - sound.samples[std::size_t(2 * i - 2)];
            energy += step * step;
        }
        const float now = float(std::log(100 + energy / hop));
        attacks.push_back(now - std::exchange(before, now));
    }
    return attacks;
}

float SecondsToNearestAttack(const std::vector<float>& attacks, float second) {
    constexpr int around = 25;  // hops
    const int middle = int(second * SoundData::usualRate / hop);
    const auto begin = attacks.begin() + middle - around;
    return float(std::max_element(begin, begin + 2 * around) - begin - around) * hop / SoundData::usualRate;
}

}  // namespace

TEST_CASE("the notes of a concert lie on the beats one hears") {
    LivingHouse life(ChannelType::Music, 5, {"house=1", "concert=0"});
    REQUIRE(LiveUntilScene(life, "Sala_Conciertos_00"));
    SoundManager::setSoundVolume(0);  // mutes the crowd
    SoundOutput::Open(true, true);
    std::vector<float> notes, due;  // when each note comes: seconds of the song, and of the recording
    float heard = 0, songBefore = 0;
    for (; heard < 90 && (notes.empty() || due.size() < notes.size()); heard += LivingHouse::step) {
        life.Frame();
        const Ref<AudioCore2> songs = life.engine().audioCore;
        while (songs && songs->isMusicLoaded && !songs->IsReady())  // making the music takes a few seconds
            std::this_thread::sleep_for(std::chrono::milliseconds(5));
        if (const Ref<MiniJuego> game = MiniJuego::instance) {
            game->SkipTutorial();
            if (game->IsRunning() && notes.empty())
                for (const bola& note : game->track.bolas)
                    if (notes.size() < 40) notes.push_back(note.data.time);
            const float song = game->IsRunning() ? game->GetSongTime() : 0;
            while (due.size() < notes.size() && song >= notes[due.size()])
                due.push_back(heard - LivingHouse::step * (song - notes[due.size()]) / (song - songBefore));
            songBefore = song;
        }
        SoundOutput::Update(LivingHouse::step);
    }
    const std::vector<float> attacks = FindAttacks(SoundOutput::TakeHeard());
    SoundOutput::Close();
    SoundManager::setSoundVolume(1);

    REQUIRE(due.size() == 40);
    std::vector<float> late;
    for (const float second : due) late.push_back(SecondsToNearestAttack(attacks, second));
    std::ranges::sort(late);
    CHECK(std::abs(late[20]) < .015);
    CHECK(late[4] > -.03);
    CHECK(late[35] < .03);
}
