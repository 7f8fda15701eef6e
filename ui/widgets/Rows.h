// A list whose rows are copies of a template.
#pragma once
#include <string_view>

#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"

template <class Row>
Row& AddRow(std::string_view path, platform::SceneObject& list) {
    return platform::World::Get().Instantiate(path, &list).template NeedComponent<Row>();
}

inline void ClearRows(platform::SceneObject& list) {
    for (const auto& row : list.GetChildren()) {
        row->SetActive(false);
        row->Destroy();
    }
}
