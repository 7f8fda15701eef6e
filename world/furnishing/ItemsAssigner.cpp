#include "world/furnishing/ItemsAssigner.h"

#include "data/tables/Cocina_receta.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Music_song.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/render/Material.h"
#include "platform/render/Renderer.h"
#include "platform/render/Texture.h"
#include "platform/scene/ComponentType.h"
#include "services/interface/Ui.h"
#include "services/utilities/TransformCopy.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/video/studio/CaratulaGenerator.h"
#include "world/furnishing/Placing.h"

COMPONENT(ItemsAssigner, factoryItems)

void ReadField(ItemsAssigner::FactoryItem& item, const platform::FieldText& from) {
    const auto parts = platform::Words(from.text);
    if (parts.size() != 3) from.Refuse("a name, a template and how many: \"micro props/microphone 2\"");
    item.name = parts[0];
    item.go = parts[1];
    platform::ReadField(item.quantity, {parts[2], from.object});
}

platform::Routine ItemsAssigner::Inizialize(bool comesFromInit) {
    dFactoryItems.clear();
    trFactoryParent = GetObject().AddChild("FactoryItems");
    for (std::size_t i = 0; i < factoryItems.size(); ++i) {
        const FactoryItem& item = factoryItems[i];
        std::vector<Node> copies;
        for (int n = 0; n < item.quantity; ++n) {
            InstantiateOneItem(item, copies, trFactoryParent);
            co_await platform::NextFrame();
        }
        dFactoryItems.try_emplace(item.name, std::move(copies));
        if (comesFromInit) Ui::SetLoadingPercent(0.2f + 0.2f * float(i) / float(factoryItems.size()));
    }
}

Node ItemsAssigner::InstantiateOneItem(const FactoryItem& item, std::vector<Node>& list, Node parent) {
    const Node copy = Placing::Create(item.go);
    if (!copy) {
        platform::LogWarning("The prop \"", item.name, "\" has no template: ", item.go, " isn't there");
        return {};
    }
    Placing::PutAt(*copy, *parent);
    copy->SetActive(false);
    list.push_back(copy);
    return copy;
}
Node ItemsAssigner::InstantiateNewItem(std::string_view name) {
    for (const FactoryItem& item : factoryItems)
        if (item.name == name)
            return InstantiateOneItem(item, dFactoryItems.find(name)->second, trFactoryParent);
    return {};
}

Node ItemsAssigner::GetFactoryItem(std::string_view name) {
    const auto pool = dFactoryItems.find(name);
    if (pool == dFactoryItems.end()) return {};
    Node free;
    for (const Node& copy : pool->second)
        if (copy && !copy->IsActiveSelf()) {
            free = copy;
            break;
        }
    if (!free) free = InstantiateNewItem(name);
    if (free) free->SetActive(true);
    return free;
}

void ItemsAssigner::DisposeFactoyItem(Node item) {
    if (!item) return;
    if (trFactoryParent) Placing::PutUnder(*item, *trFactoryParent);
    item->SetActive(false);
}

// ---- Boxes of games, songs, recipes and outfits, which have a cover
static Node TakeBox(ItemsAssigner& items, std::string_view pool) {
    const Node box = items.GetFactoryItem(pool);
    if (!box) return {};
    TransformCopy::GoToZero(*box);
    return box;
}
Node ItemsAssigner::GetCopyOfGame(std::int64_t id) {
    const Node box = TakeBox(*this, "gamemodel");
    const auto game = GamingGameLibraryDAO::GetGameForID(id);
    if (box && game) CaratulaGenerator::Instance().GetCaratulaForGame(*game, Placing::CoverFor(box));
    return box;
}
Node ItemsAssigner::GetCopyOfSong(std::int64_t id) {
    const Node box = TakeBox(*this, "gamemodel");
    const auto song = MusicLibraryDAO::GetSongForID(id);
    if (box && song) CaratulaGenerator::Instance().GetCaratulaForSong(song, Placing::CoverFor(box));
    return box;
}
Node ItemsAssigner::GetCopyOfReceta(std::int64_t id) {
    const Node box = TakeBox(*this, "gamemodel");
    const auto recipe = CocinaLibraryDAO::GetRecetaForID(id);
    if (box && recipe) CaratulaGenerator::Instance().GetCaratulaForReceta(*recipe, Placing::CoverFor(box));
    return box;
}
Node ItemsAssigner::GetCopyOfConjunto(std::int64_t id) {
    const Node box = TakeBox(*this, "modaset_portrait");
    const auto outfit = ModaLibraryDAO::GetModaSetForId(id);
    if (box && outfit) CaratulaGenerator::Instance().GetCaratulaForSet(outfit, Placing::CoverFor(box));
    return box;
}
