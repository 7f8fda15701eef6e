// A character to try clothes on. One turns it with the mouse.
#pragma once
#include <cstdint>
#include <memory>
#include <string>
#include <vector>

#include "characters/avatar/AvatarData.h"
#include "platform/core/Math.h"
#include "platform/core/Ref.h"
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

namespace DAO {
struct Cloth_color;
struct Cloth_item;
}  // namespace DAO
class PlayerCustomizer;
class UIClothPropertiesEditor;
enum class ClothType : int;

class CharacterCustomizerTest : public platform::Component {
public:
    void notifyEditor();
    void notifyEditor(ClothType type);
    void notifyEditor(int type);
    void SaveExcel();
    void ReLoadDataExcel();
    void LoadDataExcel();
    DAO::Cloth_item* GetClothByPiece(const AvatarData::Piece& piece, int sex) const;
    DAO::Cloth_item* GetCloth(std::int64_t idcloth) const;
    static std::string ColorToHex(platform::Colour color);  // "FF0010"
    platform::Routine cLoad();

    std::shared_ptr<AvatarData> avatar;
    static std::vector<DAO::Cloth_item*> allCloths;
    static std::vector<DAO::Cloth_color*> allColors;
    static std::vector<std::string> fieldNames, fieldNamesColor, fieldNamesBrand;

    // ---- Set by its template.
    platform::Ref<PlayerCustomizer> customizer;
    platform::Ref<UIClothPropertiesEditor> editor;

    void Start() override;
    void Update() override;
};
