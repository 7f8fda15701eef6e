// The studios that take portraits and film people live.
#include <doctest/doctest.h>

#include "characters/avatar/AvatarData.h"
#include "characters/avatar/PlayerCustomizer.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Vidstar.h"
#include "platform/render/Camera.h"
#include "platform/render/Drawing.h"
#include "platform/render/Picture.h"
#include "platform/render/RenderTexture.h"
#include "platform/render/Screen.h"
#include "services/messages/EventMessagingManager.h"
#include "services/messages/Messages.h"
#include "services/utilities/FileCacheManager.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/video/studio/GenerateVidstars.h"
#include "simulation/video/studio/RealtimeCharacterGenerator.h"
#include "simulation/video/studio/RealtimeCharacterInstance.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/NewGame.h"

using namespace platform;
using Photo = std::shared_ptr<Picture>;

namespace {

// Fixture for every test here: a new game, one vidstar with a random look, and the studio room
// named by the path. As the look is random, the tests compare pictures with each other and not
// with a stored image.
struct Studio {
    NewGame game{ChannelType::Gaming};
    // Bound from game, and members are initialised in the order they are declared, so game has to
    // stay above it.
    VidstarController& me = *game.engine().vidstar;

    SceneObject& room;

    explicit Studio(const char* path) : room(World::Get().Instantiate(path)) {
        REQUIRE(Screen::Open({.size = {480, 270}, .hidden = true}));
        room.AddChild("Window").AddComponent<Camera>();  // draws into the window, as in the game
        game.game.StopAllRoutines();
        if (!game.object.GetComponent<EventMessagingManager>())
            game.object.AddComponent<EventMessagingManager>();
        me.avatar = std::make_shared<AvatarData>(AvatarData::CreateRandom(AvatarData::ESex::Female, false));
    }
    // The members are destroyed after this body, so the game still exists while the room goes and
    // the last LateUpdate runs.
    ~Studio() {
        room.Destroy();
        World::Get().LateUpdate();
    }
    // Drives the world by hand for at most 60 steps of 1/60 s, about one second of game time. The
    // condition is tested before each step, so one that already holds costs no frame; one that is
    // always false runs all 60, which the live test uses just to let time pass.
    template <class Test>
    bool Wait(Test isDone) {
        for (int frame = 0; frame < 60 && !isDone(); ++frame) {
            Time::Advance(1 / 60.f);
            World::Get().Update();
            World::Get().LateUpdate();
            Drawing::DrawCameras();
        }
        return isDone();
    }
};

}  // namespace

TEST_SUITE("studio") {
    TEST_CASE("a portrait is taken once, kept, and taken anew after a change of looks") {
        Studio studio("studio/photo_studio");
        auto& portraits = *studio.room.FindComponent<GenerateVidstars>();
        std::vector<Photo> photos;
        const auto keep = [&](Photo photo) { photos.push_back(std::move(photo)); };

        portraits.GetPhoto(&studio.me, keep);
        // The first portrait can't be answered within the call; it arrives during the frames that
        // Wait runs.
        CHECK(photos.empty());
        REQUIRE(studio.Wait([&] { return photos.size() == 1; }));
        REQUIRE(photos[0]);
        const ivec2 size = photos[0]->GetSize();
        CHECK(photos[0]->Get({2, 2}).a == 0);  // the background is transparent
        CHECK(photos[0]->Get(size / 2).a == 1);

        portraits.GetPhoto(&studio.me, keep);  // comes from the cache at once
        REQUIRE(photos.size() == 2);
        // Compares pointers: the very same Picture is handed out, not an equal copy.
        CHECK(photos[1] == photos[0]);

        const std::string file = FileCacheManager::GetFilenameCache(
            "faces", GenerateVidstars::getVidstarUniqueId(*studio.me.data));
        const std::string before = Files::Read(file).value();
        // Counts only the updates about this vidstar, as the comparison adds 1 or 0.
        int news = 0;
        const auto hears = EventMessagingManager::AddListener<EventVidstarPhotoUpdate>(
            [&](const EventVidstarPhotoUpdate& event) { news += event.vidstar == &studio.me; });
        studio.me.avatar->ChangePiece(ClothType::hair, 1);
        studio.me.avatar->ChangePiece(ClothType::torso, 1);
        portraits.UpdatePhoto(&studio.me, [&](Photo photo) {
            // Checked inside the callback because the order matters: the event must have gone out,
            // once, before the new photo is delivered.
            CHECK(news == 1);
            keep(std::move(photo));
        });
        REQUIRE(studio.Wait([&] { return photos.size() == 3; }));
        // Compares pixels, since a new Picture object with the old look would also have a
        // different pointer.
        CHECK(photos[2]->Pixels() != photos[0]->Pixels());
        CHECK(Files::Read(file).value() != before);  // the stored portrait is new, too
    }

    TEST_CASE("who is dressed for an evening has another portrait there, and the usual one at home") {
        Studio studio("studio/photo_studio");
        auto& portraits = *studio.room.FindComponent<GenerateVidstars>();
        std::vector<Photo> photos;
        const auto take = [&] {
            // Noted before the request, because a cached portrait may be answered inside GetPhoto.
            // With one photo held, the size is then already 2 > 1 and Wait runs no frame.
            const std::size_t before = photos.size();
            portraits.GetPhoto(&studio.me, [&](Photo photo) { photos.push_back(std::move(photo)); });
            REQUIRE(studio.Wait([&] { return photos.size() > before; }));
        };
        take();
        SceneObject& body = World::Get().Instantiate(studio.game.game.playerTemplate);
        studio.me.myplayerStateManager = &body.NeedComponent<PlayerStateManager>();
        // A copy, so that the change of torso leaves the vidstar's usual avatar as it was.
        const auto evening = std::make_shared<AvatarData>(studio.me.avatar->GetCopy());
        evening->ChangePiece(ClothType::torso, 1);
        studio.me.myplayerStateManager->customizer->Customize(evening);
        take();
        body.Destroy();
        // The manager belonged to the destroyed body, so the pointer is cleared before the next
        // portrait is asked for.
        studio.me.myplayerStateManager = nullptr;
        take();
        REQUIRE(photos.size() == 3);
        CHECK(photos[1]->Pixels() != photos[0]->Pixels());
        // The same object as at first: the evening portrait has not displaced the usual one.
        CHECK(photos[2] == photos[0]);
    }

    TEST_CASE("those who are filmed have numbers and places of their own") {
        Studio studio("studio/live_studio");
        auto& films = *studio.room.FindComponent<RealtimeCharacterGenerator>();
        studio.Wait([] { return false; });
        std::map<int, std::shared_ptr<RenderTexture>> pictures;
        // Keyed by number, so a later call for the same number replaces its texture, and the size
        // counts the numbers answered so far.
        const auto show = [&](std::shared_ptr<RenderTexture> picture, int id) { pictures[id] = picture; };

        CHECK(films.GetRT(&studio.me, show) == 1);
        // The same vidstar asked for twice is filmed twice, under two numbers.
        CHECK(films.GetRT(&studio.me, show) == 2);
        REQUIRE(studio.Wait([&] { return pictures.size() == 2; }));
        studio.Wait([] { return false; });
        CHECK(pictures[1] != pictures[2]);
        CHECK(pictures[2]->Read().Get({512, 512}).a == 1);

        films.Release(1);
        // 77 was never given out; releasing it must leave the others and the numbering alone, so
        // the next number is still 3.
        films.Release(77);
        CHECK(films.GetRT(&studio.me, show) == 3);
        // The map keeps its entry for the released 1, hence three pictures but only two people
        // below.
        REQUIRE(studio.Wait([&] { return pictures.size() == 3; }));
        const auto people = studio.room.FindComponents<RealtimeCharacterInstance>();
        REQUIRE(people.size() == 2);
        CHECK(people[0]->GetObject().GetPosition().x == 10);  // the place of the first one isn't used again
        CHECK(people[1]->GetObject().GetPosition().x == 20);

        // Holding the old texture keeps it alive, so a new one can't get the same address and the
        // comparison below is reliable.
        const auto first = pictures[2];
        World::Get().TellPause(true);
        World::Get().TellPause(false);
        studio.Wait([] { return false; });
        // After the pause ends, show is called again for number 2 with a new texture, which keeps
        // the path of the old one.
        CHECK(pictures[2] != first);
        CHECK(pictures[2]->path == first->path);
    }
}
