// Dresses the model as remembered, piece by piece.
#pragma once
#include "minigames/catwalk/ModaMinigameData.h"
#include "platform/scene/Component.h"

class UIModaMiniGameWearingItem;
enum class ClothType : int;

class UIModaMiniGameWearing : public platform::Component {
public:
    void Init(const ModaMinigameData::RoundData& round);
    void FillingInfoClothes();
    void processStatus();
    void setResult(bool res);
    void darPuntosSegundosRestantes();
    void inactivarCajas();
    UIModaMiniGameWearingItem* InstantiateNewItem(ClothType type);
};
