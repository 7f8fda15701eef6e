// The finished outfit gets its stars and its name. Call SetData before it opens.
#pragma once
#include <string>

#include "ui/framework/UIWindowScreen.h"

namespace DAO {
struct Moda_set;
}  // namespace DAO
class VidstarController;

class UIModaSetCreationResult : public UIWindowScreen {
public:
    static constexpr int MAX_LENGTH_MODASET_NAME = 50;
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void SetData(DAO::Moda_set& set, VidstarController& creator);
    void InitializeButtons();
    void Show();
    void Hide();
    void OnRandomName();
    void OnInputChange(const std::string& text);
    void OnButtonNext();
    void OnButtonClose() override;
    void FinishCreationProcess();
    platform::Routine AnimStars();
};
