// A piece of the restaurant: what it is (its model) and what one sees of it (its view).
#pragma once
#include <memory>

#include "minigames/restaurant/model/BaseModel.h"
#include "platform/core/Math.h"
#include "platform/scene/SceneObject.h"

template <class M, class V>
class BaseController {
public:
    BaseController(std::unique_ptr<M> model, V& view, Node spawnPoint)
        : m_view(view), m_model(std::move(model)) {
        m_model->SpawnPoint = spawnPoint;
    }
    virtual ~BaseController() = default;
    virtual platform::vec3 GetWorldPosition() const { return m_model->SpawnPoint->GetPosition(); }
    virtual void Update(float dt) = 0;
    int GetId() const { return m_model->Id; }

    platform::Ref<V> m_view;
    std::unique_ptr<M> m_model;
};
