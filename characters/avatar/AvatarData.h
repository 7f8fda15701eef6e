// What somebody looks like: a sex and one piece for each ClothType. PlayerCustomizer makes a body of it.
//     AvatarData look = AvatarData::CreateRandom();
//     look.SetClothToPiece(ClothType::hat, ClothDAO::GetCloth(id), nullptr);
// It stores all pieces, also those that can't be seen together, as a dress and trousers.
#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "platform/core/Enum.h"
#include "platform/core/Math.h"

namespace DAO {
struct Avatar_piece;
struct Cloth_item;
struct Cloth_owned;
struct Moda_set;
}  // namespace DAO
enum class ClothType : int;

class AvatarData {
public:
    ENUM_IN_CLASS(ESex, int, Male, Female)
    ENUM_IN_CLASS(Race, int, White, Black, Yellow)  // only for chance

    struct Piece {
        std::int64_t Id = 0;  // of its row; 0: never stored
        std::int64_t Enum_type = 0, Id_vidstar = 0;
        std::int64_t Type = 0, Variation = 0;  // the garment's Model and Variation
        std::int64_t Id_savegame = 0;
        std::int64_t Id_cloth = 0;     // 0: nothing is worn
        std::string Color_1, Color_2;  // names of colours; empty: the garment's own

        std::int64_t Save() const;  // gives its row's id; set Id_vidstar and Id_savegame before
    };
    using Rows = std::vector<DAO::Avatar_piece*>;

    AvatarData();  // a man who wears nothing
    AvatarData(const Rows& rows, ESex sex);
    AvatarData GetCopy() const;  // its pieces are new ones if they are stored
    void SetPieces(const Rows& rows);
    void BackToOriginalPieces(std::int64_t idVidstar);  // as stored

    ESex sex = ESex::Male;
    std::vector<Piece> pieces;
    std::int64_t makeup = 0;  // that of the outfit which is worn; never stored

    // ---- Asking.
    Piece* GetPiece(ClothType type);
    const Piece* GetPiece(ClothType type) const;
    // Where the model of a piece is. Puts the first garment of the type on if the catalogue lacks the worn
    // one.
    std::string GetGenericPartAndTexture(std::string& texture, ClothType type);
    platform::Colour GetCurrentColor1(ClothType type) const;
    platform::Colour GetCurrentColor2(ClothType type) const;
    std::string ToText() const;                      // all that one sees: two who look the same have the same
    bool IsDoubleOf(const AvatarData& other) const;  // at first sight: skin and hair, or the very same top

    // ---- One piece at a time.
    void SetClothToPiece(ClothType type, const DAO::Cloth_item* cloth,
                         const DAO::Cloth_owned* owned = nullptr);
    void TakeOff(ClothType type);  // leaves a plain top, plain trousers or plain shoes
    void SetClothOwned(ClothType type, const DAO::Cloth_owned* owned);  // only the colours
    void SetCustomOwnedVariations();  // all in the colours that they were dyed
    void SetPiece(const DAO::Avatar_piece& row);
    void SetPiece(ClothType type, std::int64_t model);
    void SetVariation(ClothType type, std::int64_t variation);
    void SetColor(ClothType type, const std::string& color);
    void ChangePiece(ClothType type, int direction);  // 1: the next one, -1: the one before, round and round
    void ChangeVariation(ClothType type, int direction);
    void ChangeColor(ClothType type, int direction);
    void ChangeSex();
    void ChangeSex(ESex newSex);
    static void SetRandomPiece(AvatarData& avatar, ClothType type,
                               const std::vector<const DAO::Cloth_item*>& possible);

    // ---- Whole outfits.
    void Undress();  // down to underwear; hair and face stay
    void ApplyModaSet(const DAO::Moda_set& set);
    void SetRopaDeCocina();
    void SetRopaNarrativaModa();

    static AvatarData CreateRandom();
    static AvatarData CreateRandom(ESex sex, bool useOnlyEditorCloth);

    // ---- Dress codes: so many garments of a colour and, with a style above 0, of a style.
    bool DoesPlayerSatisfiesDresscode(int clothNumber, std::int64_t id_color, int id_style) const;
    int GetPlayerDresscodeScore(int clothNumber, std::int64_t id_color, int id_style) const;
};
