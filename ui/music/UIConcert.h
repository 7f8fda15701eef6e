// Plans a concert: hall and songs, band, name.
#pragma once
#include "ui/framework/UIGenericScreen.h"

namespace DAO {
struct Concert_data;
}  // namespace DAO

class UIConcert : public UIGenericScreen {
public:
    static constexpr int MAX_SONGS = 12;             // offered of each style
    DAO::Concert_data* predefinedConcert = nullptr;  // one that is given; none: a new one
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void InitializeData();
    void setPredefinedConcert(DAO::Concert_data* concert) { predefinedConcert = concert; }
    void loadLeftside(int concert);
    void RBClick();
    void LBClick();
    void CheckStepOne();
    void FiltroCancionPorGenero();
    bool IsSelectableSongGenre(int i) const;
    void OnChangeValues();
    void OnClickGenerateRandomName();
    void checkShowRecHover();
    void hideRecHover();
    void RefreshRecordPrice();
    void CheckMaxCollabsSelected();
    void checkSelectedsAnimation();
    void Next();
    void Next2();
    void ConcertCreate();
    void ButtonClose();
};
