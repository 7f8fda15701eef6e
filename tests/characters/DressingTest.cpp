// Checks which garments are shown on the body, and which ones hide others.
#include <doctest/doctest.h>

#include "characters/avatar/AvatarData.h"
#include "characters/avatar/BipedBones.h"
#include "characters/avatar/PlayerCustomizer.h"
#include "data/DAOExcel.h"
#include "data/tables/Cloth_item.h"
#include "platform/core/Random.h"
#include "platform/render/SkinnedModel.h"
#include "platform/scene/World.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"

using namespace platform;
using enum ClothType;

static const DAO::Cloth_item& FirstWithModel(ClothType type, AvatarData::ESex sex) {
    for (const DAO::Cloth_item* cloth : ClothDAO::GetCloth(type))
        if (cloth->Sex == int(sex) && !cloth->Path_prefab.empty()) return *cloth;
    FAIL("the wardrobe has none of these");
    return *ClothDAO::GetAll().front();
}

TEST_SUITE_BEGIN("looks");

TEST_CASE("a dress takes the place of top and trousers, a hat that of the hair") {
    DAO::DAOExcel::loadGame({});
    World::Get().Clear();
    Random::Shared().Seed(3);
    SceneObject& person = World::Get().GetScene().AddChild("Person");
    World::Get().Instantiate("people/body", &person);
    PlayerCustomizer& body = person.AddComponent<PlayerCustomizer>();
    const auto sex = AvatarData::ESex::Female;
    const auto look = std::make_shared<AvatarData>(AvatarData::CreateRandom(sex, true));
    for (const ClothType type : {dress, jacket, hat}) look->GetPiece(type)->Id_cloth = 0;
    for (const ClothType type : {torso, legs, shoes, hair})
        look->SetClothToPiece(type, &FirstWithModel(type, sex));
    body.Customize(look);
    for (const ClothType type : {head, eyes, mouth, hair, torso, legs, shoes}) CHECK(body.GetPiece(type));
    SkinnedModel* const shirt = body.GetPiece(torso);

    look->SetClothToPiece(hat, &FirstWithModel(hat, sex));
    body.Customize(look);
    for (const ClothType type : {hair, hat}) CHECK(body.GetPiece(type));  // the hair stays under the hat
    CHECK(body.GetPiece(torso) == shirt);                                 // the shirt isn't made again

    look->SetClothToPiece(dress, &FirstWithModel(dress, sex));
    body.Customize(look);
    CHECK(body.GetPiece(dress));
    CHECK_FALSE(body.GetPiece(torso));
    CHECK_FALSE(body.GetPiece(legs));

    look->GetPiece(dress)->Id_cloth = look->GetPiece(hat)->Id_cloth = 0;
    body.Customize(look);
    for (const ClothType type : {hair, torso, legs}) CHECK(body.GetPiece(type));
    World::Get().Clear();
}

// A few changes may take longer, because a garment is read from its file when somebody first wears it.
TEST_CASE("somebody changes clothes within a frame") {
    DAO::DAOExcel::loadGame({});
    World::Get().Clear();
    Random::Shared().Seed(5);
    SceneObject& person = World::Get().GetScene().AddChild("Person");
    World::Get().Instantiate("people/body", &person);
    PlayerCustomizer& body = person.AddComponent<PlayerCustomizer>();
    const auto milliseconds = [] {  // of this thread, without the time that other programs take
        timespec time;
        clock_gettime(CLOCK_THREAD_CPUTIME_ID, &time);
        return double(time.tv_sec) * 1e3 + double(time.tv_nsec) / 1e6;
    };
    std::vector<double> times;
    for (int i = 0; i < 60; ++i) {
        const auto sex = i % 2 ? AvatarData::ESex::Female : AvatarData::ESex::Male;
        const auto look = std::make_shared<AvatarData>(AvatarData::CreateRandom(sex, false));
        const double begins = milliseconds();
        body.Customize(look);
        World::Get().Update();
        World::Get().LateUpdate();
        times.push_back(milliseconds() - begins);
    }
    std::ranges::sort(times);
    MESSAGE("half take less than ", times[30], " ms, the slowest ", times.back(), " ms");
    CHECK(times[54] < 33);
    World::Get().Clear();
}

TEST_SUITE_END();
