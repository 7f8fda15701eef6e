#include "world/furnishing/ItemsAssigner.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(ItemsAssigner)

platform::Routine ItemsAssigner::Inizialize(bool) {
    return UNBUILT;
}
Node ItemsAssigner::GetFactoryItem(std::string_view) {
    return UNBUILT;
}
void ItemsAssigner::DisposeFactoyItem(Node) {
    UNBUILT;
}
Node ItemsAssigner::InstantiateNewItem(std::string_view) {
    return UNBUILT;
}
Node ItemsAssigner::InstantiateOneItem(const FactoryItem&, std::vector<Node>&, Node) {
    return UNBUILT;
}
Node ItemsAssigner::GetCopyOfGame(std::int64_t) {
    return UNBUILT;
}
Node ItemsAssigner::GetCopyOfSong(std::int64_t) {
    return UNBUILT;
}
Node ItemsAssigner::GetCopyOfReceta(std::int64_t) {
    return UNBUILT;
}
Node ItemsAssigner::GetCopyOfConjunto(std::int64_t) {
    return UNBUILT;
}
