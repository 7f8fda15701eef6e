// What the chosen clothes make of an outfit: styles, colours, season, and how well they go together.
#pragma once
#include <cstdint>
#include <memory>

#include "platform/core/Enum.h"
#include "platform/scene/Component.h"

namespace platform {
class Image;
class Label;
class Panel;
class SceneObject;
}  // namespace platform
namespace DAO {
struct Moda_set;
}  // namespace DAO
class SynergyGroup;

class UIModaSetCreationWearingInfo : public platform::Component {
public:
    ENUM_IN_CLASS(ScoreType, int, Style, Color)
    using Design = std::shared_ptr<const DAO::Moda_set>;  // an outfit that isn't stored; or none

    void Init();
    void SetNewModaSet(Design set);
    void PreviewModaSet(const Design& preview);  // against the current one
    void ClearPreview();

    // ---- Set by its template.
    platform::Ref<platform::SceneObject> styleBox1, styleBox2, colorBox1, colorBox2, seasonBox;
    platform::Ref<platform::Image> styleImage1, styleImage2, seasonImage;
    platform::Ref<platform::Label> styleName1, styleName2, colorName1, colorName2, seasonName,
        totalWearingClothes;
    platform::Ref<platform::Panel> colorImage1, colorImage2;
    platform::Ref<SynergyGroup> styleSinergy, colorSinergy;
    platform::Ref<platform::SceneObject> unknownHint;  // what their question marks mean

private:
    void EmptySet();
    void PopuateModaSetInfo(const DAO::Moda_set& set);
    void ShowCount(int clothes);
    void CalculateAndSetStarsScore(ScoreType type, const DAO::Moda_set* current,
                                   const DAO::Moda_set* preview);

    Design modaSet;
};
