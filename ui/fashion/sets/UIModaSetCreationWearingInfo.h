// How well the chosen clothes go together.
#pragma once
#include "platform/core/Enum.h"
#include "platform/scene/Component.h"

namespace DAO {
struct Moda_set;
}  // namespace DAO

class UIModaSetCreationWearingInfo : public platform::Component {
public:
    ENUM_IN_CLASS(ScoreType, int, Style, Color)
    struct SynergyGroup {  // three stars, each neutral, good or bad
        void SetStars(int current, int compared);
        void HideAll();
    };
    DAO::Moda_set* modaSet = nullptr;
    void Init();
    void SetNewModaSet(DAO::Moda_set* set);
    void PreviewModaSet(DAO::Moda_set* preview);
    void ClearPreview();
    void EmptySet();
    void PopuateModaSetInfo(DAO::Moda_set* set);
    void CalculateAndSetStarsScore(ScoreType type, DAO::Moda_set* current, DAO::Moda_set* preview);
};
