#include <doctest/doctest.h>

#include <map>
#include <set>

#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "platform/sound/SoundOutput.h"
#include "platform/sound/SoundSource.h"
#include "services/sound/SceneMusicLinkScriptable.h"
#include "services/sound/SoundManager.h"
#include "tests/simulation/LivingHouse.h"
#include "ui/framework/UIController.h"
#include "ui/input/InputEventManager.h"
#include "world/atmosphere/DayToNight.h"

using namespace platform;

TEST_CASE("a house that is opened in the evening begins with its evening music, a new game doesn't") {
    const auto plays = [](const std::vector<std::string> SceneMusicLinkScriptable::SceneMusicLink::* part) {
        const auto* const house =
            SceneMusicLinkScriptable::Load("sounds/scene_music")->Find("habitacio_tavo_house0");
        return std::ranges::count(house->*part, SoundManager::currentMusic) == 1;
    };
    using Link = SceneMusicLinkScriptable::SceneMusicLink;
    LivingHouse house(ChannelType::Gaming, 5, {"day=.95", "quiet=1"});
    house.GoOnFrom(house.Save());
    CHECK(plays(&Link::evening));
    Game::instance->engine = nullptr;
    Game::slotToLoad = -1;
    CHECK_FALSE(DayToNight::AreLampsOn());
}

TEST_CASE("a house plays all its music in turns, and goes on with a piece that was interrupted") {
    SoundOutput::Open(true);
    {
        LivingHouse life(ChannelType::Gaming, 5, {"house=1"});
        std::set<std::string> heard;
        std::map<const Sound*, float> places;  // the second that each piece has reached
        std::string before;
        for (float seconds = 0; seconds < 1500; seconds += LivingHouse::step) {
            life.Frame();
            SoundOutput::Update(LivingHouse::step);
            heard.insert(SoundManager::currentMusic);
            for (const SoundSource* channel :
                 SoundManager::instance()->GetObject().FindComponents<SoundSource>()) {
                if (!channel->IsPlaying()) continue;
                float& place = places[channel->sound.get()];
                if (SoundManager::currentMusic == before && channel->GetSeconds() < place - 1)
                    FAIL(before, " begins again instead of ending");
                place = channel->GetSeconds();
            }
            before = SoundManager::currentMusic;
            if (UIController::instance->IsTherePopupVisible())
                InputEventManager::OnCancel.Raise();  // close it, because popups hold up the evening
        }
        const auto* const house =
            SceneMusicLinkScriptable::Load("sounds/scene_music")->Find("habitacio_tavo_house1");
        REQUIRE(house);
        std::set<std::string> all(house->music.begin(), house->music.end());
        all.insert(house->evening.begin(), house->evening.end());
        CHECK(heard == all);

        const auto play = [&](std::string_view music, float seconds) {
            if (!music.empty()) SoundManager::setCurrentMusic(music);
            for (; seconds > 0; seconds -= LivingHouse::step) {
                life.Frame();
                SoundOutput::Update(LivingHouse::step);
            }
            return SoundManager::currentMusic;
        };
        play("fishbone_stairs", 10);
        play("cards_game", 30);
        // The piece goes on at 10 seconds. That the other one was already at 30 must not end it.
        CHECK(play("fishbone_stairs", 1) == "fishbone_stairs");

        SoundManager::stopMusic();  // as a concert does
        for (const float volume : {0.f, 1.f}) SoundManager::setMusicVolume(volume);
        CHECK_FALSE(SoundManager::isMusicPlaying());
        SoundManager::playMusic();
        CHECK(SoundManager::isMusicPlaying());

        for (int loads = 0; loads < 20; ++loads) {  // some draw the piece that was hushed
            SoundManager::stopMusic();
            World::Get().sceneLoaded.Raise(World::Get().GetSceneName());
            CHECK(SoundManager::isMusicPlaying());
        }
    }
    SoundOutput::Close();
}
