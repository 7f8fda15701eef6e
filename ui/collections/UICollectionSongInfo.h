// A song on the shelf, and for how many more videos its licence lasts. When that is used up, its button
// renews it.
#pragma once
#include "ui/collections/UICollectionItemBox.h"

namespace platform {
class ProgressBar;
}
class UISongLicence;

class UICollectionSongInfo : public UICollectionItemBox {
public:
    void Awake() override;
    void OnOK() override;

    void onClickOpenLicence();
    void onClickCloseLicence();
    bool IsLicenceOpen() const;

    // ---- Set by its template.
    platform::Ref<platform::Image> genero;
    platform::Ref<platform::Label> textGenero, discografica, remainingViews;
    platform::Ref<platform::ProgressBar> remainingViewsBar;
    platform::Ref<UISongLicence> licenciaWindow;
    platform::Ref<platform::Button> openLicenceButton, closeLicenceButton;

protected:
    void ShowItem() override;
    void InitializePhoto(CoverReceiver show) override;
    void Refresh() override;
    SellType GetSellType() const override { return SellType::Song; }

private:
    void RefreshLicenceView();

    bool isUsedUp_ = false, isRunningLow_ = false;
};
