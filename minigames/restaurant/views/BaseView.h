// What one sees of a piece: a model in the scene, and perhaps a part that lies flat over it.
#pragma once
#include <string>

#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class BaseUIView;

class BaseView : public platform::Component {
public:
    virtual void Init(const std::string& model3D, Node position);
    virtual void Init3D();
    virtual void InitUI();

    // ---- Set by its template.
    std::string m_UIViewPrefab;  // empty: it has none
    Node m_UIAnchor;             // that part stands above it
    Node modelPlace;             // none: the piece itself

    std::string m_model3D;  // below "Cocina/3DModels/"
    platform::Ref<BaseUIView> m_UIView;
    Node m_3DInstance;

protected:
    platform::SceneObject& PlaceOfModel() const;
    std::string PathOfModel() const;
};
