// Designs an outfit from the clothes that one owns, on a copy of the Vidstar. Nothing is stored here: the
// Vidstar goes off to make it, and UIModaSetCreationResult names and keeps it.
#pragma once
#include <memory>
#include <vector>

#include "ui/fashion/workshops/LivePlayer.h"
#include "ui/framework/UIWindowScreen.h"

namespace platform {
class Image;
}
namespace DAO {
struct Cloth_item;
struct Moda_makeup_data;
struct Moda_set;
}  // namespace DAO
class UIModaSetCreationClothes;
enum class ClothType : int;

class UIModaSetCreation : public UIWindowScreen {
public:
    using Clothes = std::vector<const DAO::Cloth_item*>;
    using Design = std::shared_ptr<const DAO::Moda_set>;

    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void OnButtonClose() override;

    // ---- The outfit as it is now, and as it would be.
    Design GetModaSet() const;
    Design PreviewCloth(const DAO::Cloth_item& cloth);  // until ClearPreview
    Design PreviewMakeup(const DAO::Moda_makeup_data& makeup);
    void ClearPreview();
    bool DoesModaSetContainsCloth(const DAO::Cloth_item& cloth) const;  // "nothing", where nothing is chosen
    int SelectedClothsCount() const;                                    // without hair and beard
    bool CanAddClothOfType(ClothType type) const;
    void LookAt(ClothType place);  // what is worn on the head, from near by

    void SelectNewCloth(const DAO::Cloth_item& cloth);  // "nothing" takes off what is worn there
    void SelectMakeup(const DAO::Moda_makeup_data& makeup);

    const DAO::Moda_makeup_data* GetMakeup() const { return selectedMakeup; }

    bool OpenCreationResult();  // true when the Vidstar goes off to make it

    platform::Ref<platform::Image> playerImageCopy;
    platform::Ref<UIModaSetCreationClothes> clothesPanel;

protected:
    std::string Work() const override;

private:
    void InitCloth();
    void TakeUpInterrupted();
    Design GetModaSet(const Clothes& cloths, const DAO::Moda_makeup_data* makeup) const;
    Clothes With(const DAO::Cloth_item& cloth) const;  // instead of what can't be worn together with it
    void Wear(const Clothes& outfit);
    void StartThinking();
    void EndModaSetAlreadyExisting();
    void TakeOver(DAO::Moda_set& known);

    LivePlayer model_;
    Clothes selectedCloths;  // in the order chosen
    const DAO::Moda_makeup_data* selectedMakeup = nullptr;
    int MaxCreationCloths = 0;
    bool cutsHair_ = false;
};
