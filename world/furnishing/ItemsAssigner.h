// Props that people take in hand and put down again: `itemsAssigner` of Game.
//     Node glass = items.GetFactoryItem("vasotubo");   ...   items.DisposeFactoyItem(glass);
#pragma once
#include <cstdint>
#include <map>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Routine.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

namespace platform {
struct FieldText;
}

class ItemsAssigner : public platform::Component {
public:
    struct FactoryItem {
        std::string name;
        std::string go;  // its template
        int quantity = 0;

        friend void ReadField(FactoryItem& item,
                              const platform::FieldText& from);  // "micro props/microphone 2"
    };

    platform::Routine Inizialize(bool comesFromInit);
    Node GetFactoryItem(std::string_view name);  // none if there is no such prop
    void DisposeFactoyItem(Node item);
    Node InstantiateNewItem(std::string_view name);
    Node InstantiateOneItem(const FactoryItem& item, std::vector<Node>& list, Node parent);

    // Boxes with the cover of what is in them.
    Node GetCopyOfGame(std::int64_t id);
    Node GetCopyOfSong(std::int64_t id);
    Node GetCopyOfReceta(std::int64_t id);
    Node GetCopyOfConjunto(std::int64_t id);

    std::vector<FactoryItem> factoryItems;
    std::map<std::string, std::vector<Node>, std::less<>>
        dFactoryItems;  // the copies; free ones are inactive
    Node trFactoryParent;
};
