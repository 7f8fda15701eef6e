// Furnishes a house with what the player owns: `objectsLoader` of Engine.
//     co_await loader.InitScene();
// Decoration is here, computers are in TechPlacement.cpp. The room of the channel brings a loader of its own
// (ObjectsLoaderConsoles, -Music, -Cocina, -Moda) that enters itself here; what it answers goes through here
// too (RoomLoaders.cpp). Without such a room these operations give none.
#pragma once
#include <cstdint>
#include <map>
#include <string>
#include <string_view>
#include <vector>

#include "data/Link.h"
#include "platform/core/Routine.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "world/SceneRefs.h"

class ObjectsLoaderChannel;
class ObjectsLoaderCocina;
class ObjectsLoaderCocina_CollaboratorAction;
class ObjectsLoaderCocina_StartAction;
class ObjectsLoaderComputer;
class ObjectsLoaderConsoles;
class ObjectsLoaderModa;
class ObjectsLoaderModa_CollaboratorAction;
class ObjectsLoaderModa_StartAction;
class ObjectsLoaderModa_VideoRoom;
class ObjectsLoaderMusic;
class ObjectsLoaderMusic_SeatDefinition;
class TBasicPCBuyer;
class TGenericIngrediente;
class TGenericInstrument;
class TGenericTaller;
class TGenericUtensilio;
enum class Instrument : int;
namespace DAO {
struct Cocina_utensilio_data;
struct Decoration_item;
struct Gaming_platforms_owned;
struct Instrument_data;
struct Moda_shop_data;
struct Technology_item;
}  // namespace DAO

class ObjectsLoader {
public:
    using GamingPlatform = GamingPlatformDAO::GamingPlatform;
    using MusicSeat = platform::Ref<ObjectsLoaderMusic_SeatDefinition>;
    using Utensilio = platform::Ref<TGenericUtensilio>;
    using Taller = platform::Ref<TGenericTaller>;

    // ---- A house is set up.
    platform::Routine InitScene();
    static bool FillShelf();  // finds the scene's collection of games, songs … and shows what is owned
    void GetSceneReferences();
    platform::Routine LoadSceneObjects();
    platform::Routine GenerateChannelObjects();
    platform::Routine LoadSceneTech();

    // ---- Decoration: it stands where an anchor bears the name of its template.
    Node CreateDecoration(const DAO::Decoration_item& item);
    Node GetDecorationDestiny(const DAO::Decoration_item& item) const;
    void FinishDecorationColocation(std::string_view name, Node object);
    void FinishDecorationColocation(std::int64_t id, Node object);
    void ReUpdateDecoration();

    // ---- Computers. A group is a place for one.
    static std::string GetDecorationPath(const DAO::Decoration_item& item);
    static std::string GetTechPath(const DAO::Technology_item& item);
    Node CreateTech(int group, const DAO::Technology_item& item);
    void FinishTechColocation(int group, const DAO::Technology_item& item, Node object);
    Node GetTechDestiny(int group, const DAO::Technology_item& item) const;
    Node GetChromaParent() const;
    void ReUpdateTech();
    platform::Ref<TBasicPCBuyer> EnableGhostAt(int group);
    void DisableGhostAt(int group);

    // ---- The gaming room.
    void SetConsolesGroup(platform::Ref<ObjectsLoaderConsoles> loader) { consolesGroup = loader; }
    const std::map<GamingPlatform, Node>* GetConsoles() const;
    void ReUpdateConsoles();
    Node CreateConsole(GamingPlatform platform);
    Node GetConsoleDestiny(const DAO::Gaming_platforms_owned& owned) const;

    // ---- The music room.
    void SetInstrumentsGroup(platform::Ref<ObjectsLoaderMusic> loader) { instrumentsGroup = loader; }
    void ReUpdateInstrument(platform::Ref<TGenericInstrument> instrument);
    void DeleteOldInstruments();
    Node GetInstrument(Instrument instrument);
    Node CreateInstrument(Instrument instrument);
    Node GetInstrumentDestiny(const DAO::Instrument_data& row) const;
    bool CheckFreeMusicSeat() const;
    MusicSeat GetFreeMusicSeat(Character character, platform::Ref<TGenericInstrument> instrument);
    void ReturnAndSetFreeMusicSeat(Character character, MusicSeat forcedSeat);
    Node InitializePassiveSeat(const DAO::Instrument_data& row);
    void SetPassiveInstrumentCameraPosition(platform::Ref<TGenericInstrument> instrument);
    void HidePassiveSeat();

    // ---- The kitchen. "Static" is the copy that stays at its place.
    void SetCocinaGroup(platform::Ref<ObjectsLoaderCocina> loader) { cocinaGroup = loader; }
    Utensilio GetUtensilio(std::int64_t id);
    Utensilio GetUtensilio(const DAO::Cocina_utensilio_data& row, bool isStatic);
    Node GetUtensilioDestiny(const DAO::Cocina_utensilio_data& row) const;
    void ReUpdateCocinaUtensilio(Utensilio utensilio, bool isStatic);
    void DeleteOldCocinaTools();
    platform::Ref<ObjectsLoaderCocina_StartAction> GetCocinaSeat() const;
    bool CheckFreeCocinaSeat_Collaborator() const;
    platform::Ref<ObjectsLoaderCocina_CollaboratorAction> GetFreeCocinaSeat_Collaborator(Character character);
    void ReturnAndSetFreeCocinaSeat_Collaborator(Character character);
    platform::Ref<TGenericIngrediente> GetIngrediente(int ingredientFamily);
    void DisposeIngredient(platform::Ref<TGenericIngrediente> ingredient);

    // ---- The fashion studio.
    void SetModaGroup(platform::Ref<ObjectsLoaderModa> loader) { modaGroup = loader; }
    Taller GetTaller(const DAO::Moda_shop_data& row);
    Taller GetTallerTemporal(const DAO::Moda_shop_data& row);
    Node GetTallerDestiny(const DAO::Moda_shop_data& row) const;
    void FinishModaUtilColocation(const DAO::Moda_shop_data& row, Taller taller);
    void ReUpdateModaTaller(Taller taller);
    void DeleteOldModaTools();
    Node ShowWorkshopExtraProp1(Character character, const DAO::Moda_shop_data& row);
    Node ShowWorkshopExtraProp2(Character character, const DAO::Moda_shop_data& row);
    platform::Ref<ObjectsLoaderModa_StartAction> GetModaSeat() const;
    bool CheckFreeModaSeat_Collaborator() const;
    platform::Ref<ObjectsLoaderModa_CollaboratorAction> GetFreeModaSeat_Collaborator(Character character);
    void ReturnAndSetFreeModaSeat_Collaborator(Character character);
    platform::Ref<ObjectsLoaderModa_VideoRoom> GetModaVideoRoom() const;

    std::map<std::string, Node, std::less<>> anchorsDecorations, objectsLoaded;
    std::map<int, platform::Ref<ObjectsLoaderComputer>> computerGroups;
    std::map<std::string, Node, std::less<>> techLoaded;  // by group and id: "1_37"; "1_GHOST" to buy one
    platform::Ref<ObjectsLoaderChannel> channelController;
    platform::Ref<ObjectsLoaderConsoles> consolesGroup;
    platform::Ref<ObjectsLoaderMusic> instrumentsGroup;
    platform::Ref<ObjectsLoaderCocina> cocinaGroup;
    platform::Ref<ObjectsLoaderModa> modaGroup;
};
