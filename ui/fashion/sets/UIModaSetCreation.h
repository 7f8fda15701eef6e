// Designs an outfit from the clothes that one owns.
#pragma once
#include <vector>

#include "ui/framework/UIWindowScreen.h"

namespace DAO {
struct Cloth_item;
struct Moda_makeup_data;
struct Moda_set;
}  // namespace DAO
enum class ClothType : int;

class UIModaSetCreation : public UIWindowScreen {
public:
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void InitCloth();
    DAO::Moda_set* GetModaSet();
    DAO::Moda_set* GetModaSet(const std::vector<DAO::Cloth_item*>& cloths,
                              const DAO::Moda_makeup_data* makeup);
    int SelectedClothsCount() const;
    bool CanAddClothOfType(ClothType type) const;
    bool DoesModaSetContainsCloth(const DAO::Cloth_item& cloth) const;
    DAO::Moda_set* SelectNewCloth(DAO::Cloth_item& cloth);
    DAO::Moda_set* RemoveCloth(ClothType type);
    DAO::Moda_set* PreviewCloth(DAO::Cloth_item& cloth);
    void ClearPreview();
    DAO::Cloth_item* GetBasicCloth(ClothType type) const;
    DAO::Moda_set* SelectMakeup(const DAO::Moda_makeup_data* makeup);
    DAO::Moda_set* PreviewMakeup(const DAO::Moda_makeup_data* makeup);
    bool OpenCreationResult();
    void StartThinking();
    void EndModaSetAlreadyExisting();
    void OnButtonClose() override;
    void DefaultScreen();
    void SetUpSections();
};
