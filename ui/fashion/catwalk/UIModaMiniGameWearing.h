// Dresses the model as remembered, piece by piece. For each one there are four to choose from.
#pragma once
#include <cstdint>
#include <map>
#include <string>
#include <vector>

#include "minigames/catwalk/ModaMinigameData.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class UIModaMiniGameWearingItem;
enum class ClothType : int;

class UIModaMiniGameWearing : public platform::Component {
public:
    void Init(ModaMinigameData::RoundData& round);
    void processStatus();      // the next piece; after the last one the model leaves
    void setResult(bool res);  // of the current piece
    void OnEnable() override;
    void OnDisable() override;

    std::vector<Node> parentAnchors;  // hair, hat, jacket, dress, shirt, trousers, shoes
    std::string boxTemplate;

private:
    using Box = platform::Ref<UIModaMiniGameWearingItem>;
    void FillingInfoClothes(ModaMinigameData::RoundData& round);
    void darPuntosSegundosRestantes();
    void inactivarCajas();
    UIModaMiniGameWearingItem& BoxOf(ClothType type);
    UIModaMiniGameWearingItem& InstantiateNewItem(ClothType type);

    std::map<ClothType, Box> boxes_;
    Box current_;
    std::int64_t ts = 0;   // the kind of the piece that is chosen
    int intemActual = -1;  // which of them
};
