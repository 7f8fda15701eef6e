// Checks that the models of clothes fit together.
#include <doctest/doctest.h>

#include <algorithm>
#include <map>

#include "characters/avatar/AvatarData.h"
#include "data/DAOExcel.h"
#include "data/tables/Cloth_item.h"
#include "platform/core/Random.h"
#include "platform/render/Mesh.h"
#include "platform/render/Model.h"
#include "simulation/channel/AvataDataDAO.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"

using DAO::Cloth_item;
using DAO::DAOExcel;
using platform::Mesh;
using platform::Model;
using enum ClothType;

// The name must match a morph of the mesh exactly, and a mesh without morphs gives false. The
// shape itself is not looked at, only that it is there.
static bool HasShape(const std::string& model, std::string_view name) {
    const auto piece = Model::Load(model);
    return std::ranges::any_of(piece->mesh->morphs,
                               [&](const Mesh::Morph& morph) { return morph.name == name; });
}

TEST_SUITE("wardrobe") {
    TEST_CASE("jackets and coats fit over everything, and trousers into boots") {
        DAOExcel::loadGame({});
        // Keyed by path, so clothes that share a model are checked once, with the type of the
        // first one met, because emplace leaves an existing entry alone.
        std::map<std::string, ClothType> models;
        for (const Cloth_item* cloth : ClothDAO::GetAll())
            if (!cloth->Path_prefab.empty()) models.emplace(cloth->Path_prefab, ClothType(cloth->Type));
        for (const auto& [model, type] : models) {
            CAPTURE(model);
            // A model counts as a skirt when it has no shape for boots, so for a dress the check
            // below demands "botas".
            const bool isSkirt = !HasShape(model, "botas");
            if (type == torso || type == dress || type == neck) CHECK(HasShape(model, "chaqueta"));
            if (type == dress) CHECK_FALSE(isSkirt);
            // Passes with both shapes or with neither. A model with "sentada" but no "abrigo"
            // fails, and so does the reverse.
            if (type == legs || type == dress) CHECK(HasShape(model, "sentada") == HasShape(model, "abrigo"));
        }
        CHECK(HasShape("people/man/legs/jeans", "botas"));
    }

    TEST_CASE("nobody costs more to draw than 6,500 triangles") {
        DAOExcel::loadGame({});
        // A fixed seed lets a look that fails come up again in the next run, as far as it is drawn
        // from this shared generator.
        platform::Random::Shared().Seed(7);
        // Remembers the count for each path, so a model worn in many of the 400 looks is loaded
        // for counting only once.
        std::map<std::string, std::size_t> triangles;
        for (int i = 0; i < 400; ++i) {
            // i % 2 takes turns between the sexes numbered 0 and 1, which makes 200 looks of each.
            const AvatarData look = AvatarData::CreateRandom(AvatarData::ESex(i % 2), false);
            std::size_t all = 0;
            std::string worn;
            for (const AvatarData::Piece& piece : look.pieces) {
                const ClothDAO::Cloth cloth = ClothDAO::GetCloth(piece.Id_cloth);
                if (!cloth || cloth->Path_prefab.empty()) continue;
                auto [found, isNew] = triangles.emplace(cloth->Path_prefab, 0);
                // Three indices make a triangle, so the limit of 6,500 is reached at 19,500
                // indices over all pieces of a look.
                if (isNew) found->second = Model::Load(cloth->Path_prefab)->mesh->indices.size() / 3;
                all += found->second;
                worn += cloth->Path_prefab + " ";
            }
            CHECK_MESSAGE(all <= 6500, worn, all);
        }
    }

    TEST_CASE("cooks have a hat, a coat and trousers of their own") {
        DAOExcel::loadGame({});
        for (const auto sex : {AvatarData::ESex::Male, AvatarData::ESex::Female})
            for (const std::int64_t vidstar : {2, 3}) {
                AvatarData look = AvatarData::CreateRandom(sex, false);
                // Set before SetRopaDeCocina, because the variation checked below must follow from
                // this id: 2 % 2 gives 0 and 3 % 2 gives 1.
                look.pieces[0].Id_vidstar = vidstar;
                look.SetRopaDeCocina();
                for (const ClothType type : {hat, torso, legs}) {
                    const ClothDAO::Cloth worn = ClothDAO::GetCloth(look.GetPiece(type)->Id_cloth);
                    REQUIRE(worn);
                    CHECK(worn->Dresscode == int(ClothDAO::Dresscode::Chef));
                    CHECK(worn->Variation == vidstar % 2);
                }
                // Saves the cook, reads the pieces back and dresses them again. Equal texts show
                // that a second dressing after loading changes nothing.
                AvataDataDAO::SaveAvatar(&look, vidstar);
                AvatarData loaded(AvataDataDAO::GetAvatarPieces(vidstar), sex);
                loaded.SetRopaDeCocina();
                CHECK(loaded.ToText() == look.ToText());
                // Loads the game data afresh, so that the next turn doesn't start from the avatar
                // just saved.
                DAOExcel::loadGame({});
            }
    }
}
