// What kind of video to make of an outfit, and in front of what.
#pragma once
#include <vector>

#include "simulation/channel/ChannelDAO.h"
#include "ui/framework/UIGenericScreen.h"

namespace platform {
class Label;
}  // namespace platform
namespace DAO {
struct Moda_shop_data;
}  // namespace DAO
class UIBoxAtrezzoSelect;
class UICollectionModaSet;
class UICollectionModaSetInfo;
enum class VideoType : int;

class UICollectionModaSetOptions : public UIGenericScreen {
public:
    void Init(UICollectionModaSet& parent, UICollectionModaSetInfo& info,
              const ChannelDAO::VideosDone& numVideosRelation, std::vector<DAO::Moda_shop_data*> allAtrezzos);
    void initialize();
    void ButtonSelectModaSet();
    void CheckUnlockeds();
    void ForceMultiplayer();
    void checkenableCreateButton();

    void OpenVideoBox();
    void CloseVideoBox();
    void SelectVideoType(int index);
    void videoTypeEnabling(int index, bool enabled, VideoType type);
    void setBoxColor(int index, VideoType type);

    void InitializeAtrezzos();
    void ClearAllAtrezzos();
    void OpenAtrezzoBox();
    void CloseAtrezzoBox();
    void SelectAtrezzo(int index);
    void SetAttrezzoName(int index);
    void ChangeTitleAtrezzo(platform::Ref<platform::Label> label);
    const DAO::Moda_shop_data* GetAtrezzoKey(int index) const;
    UIBoxAtrezzoSelect* GetAtrezzoValue(int index) const;
};
