// A finished outfit: how it turned out, its name, and whether one keeps it. Opened with a FinishedOutfit.
#pragma once
#include <string>

#include "data/Link.h"
#include "ui/fashion/workshops/LivePlayer.h"
#include "ui/framework/UIWindowScreen.h"

namespace platform {
class Field;
class Image;
class Label;
class Stars;
}  // namespace platform
namespace DAO {
struct Moda_set;
}  // namespace DAO
class UIModaSetCreationWearingInfo;

class UIModaSetCreationResult : public UIWindowScreen {
public:
    static constexpr int MAX_LENGTH_MODASET_NAME = 50;
    void Awake() override;
    void FillData() override;
    void Out(delegate_OutFinished callback) override;
    void OnCancel() override {}  // it is kept or thrown away
    void OnButtonClose() override;

    // ---- Set by its template.
    platform::Ref<platform::Image> wornImage;
    platform::Ref<UIModaSetCreationWearingInfo> info;
    platform::Ref<platform::Label> advice, existingName, inputLengthDisplay;
    platform::Ref<platform::SceneObject> inputNameGO;
    platform::Ref<platform::Stars> starsGo;
    platform::Ref<platform::Field> inputName;
    platform::Ref<platform::Button> randomNameButton, cancelButton, saveButton;

private:
    void ShowName();
    void OnRandomName();
    void OnInputChange();
    void FinishCreationProcess();

    DAO::Link<DAO::Moda_set> resultModaSet;
    bool ModaSetAlreadyExists = false, isDecided_ = false;
    LivePlayer model_;
};
