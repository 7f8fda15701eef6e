// The fashion studio: the best workshop of each kind, and the corner for videos.
#pragma once
#include <vector>

#include "platform/core/Routine.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class CameraWebCamRealtimeRT;
class ObjectsLoaderModa_CollaboratorAction;
class ObjectsLoaderModa_StartAction;
class ObjectsLoaderModa_VideoRoom;
class TGenericTaller;
namespace DAO {
struct Moda_shop_data;
}

class ObjectsLoaderModa : public platform::Component {
public:
    using Taller = platform::Ref<TGenericTaller>;
    using Spot = platform::Ref<ObjectsLoaderModa_CollaboratorAction>;

    struct AnchorsPack {
        struct TallerPack {
            Node anchor, startAction;
            platform::Ref<CameraWebCamRealtimeRT> webCameraPlace;
        };
        TallerPack& GetPack(int position) {
            TallerPack* const packs[] = {&spot_desk, &spot1, &spot2, &spot3, &spot4};
            return *packs[position >= 1 && position <= 4 ? position : 0];
        }
        Node GetAnchor(int position) { return GetPack(position).anchor; }

        TallerPack spot_desk, spot1, spot2, spot3, spot4;
    };

    void Awake() override;
    platform::Routine Init();
    platform::Routine GetVideoRoom();
    platform::Routine LoadModa();

    Taller GetTaller(const DAO::Moda_shop_data& row);  // the one that is there, or a new one
    Taller CreateModaUtil(const DAO::Moda_shop_data& row);
    Taller GetTallerTemporal(const DAO::Moda_shop_data& row);  // one that nobody finds in the house
    AnchorsPack::TallerPack* GetModaTallerPack(const DAO::Moda_shop_data& row);
    Node GetModaTallerAnchor(const DAO::Moda_shop_data& row);
    void FinishModaUtilColocation(const DAO::Moda_shop_data& row, Taller taller);
    void ReUpdateModaTaller(Taller taller);
    void DisposeTaller(Taller taller);
    void DeleteOldModaTools();
    Node ShowWorkshopExtraProp1(Character character, const DAO::Moda_shop_data& row);
    Node ShowWorkshopExtraProp2(Character character, const DAO::Moda_shop_data& row);

    platform::Ref<ObjectsLoaderModa_StartAction> GetModaSeat() const { return startActionObject; }
    bool CheckFreeModaSeat_Collaborator() const;
    Spot GetFreeModaSeat_Collaborator(Character character);
    void ReturnAndSetFreeModaSeat_Collaborator(Character character);

    Node videoRoomAnchor, talleresParent;
    platform::Ref<ObjectsLoaderModa_VideoRoom> videoRoom;
    AnchorsPack talleresAnchors;  // from the objects below talleresParent, see FindSpots
    platform::Ref<ObjectsLoaderModa_StartAction> startActionObject;
    Node collaboratorActionsParent;
    std::vector<Spot> collaboratorActions;

private:
    void FindSpots();
};
