// What one sees of a piece.
#pragma once
#include <string>

#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class BaseUIView;
class UIBoxCursorPad;

class BaseView : public platform::Component {
public:
    virtual void Init(const std::string& model3D, Node position);
    virtual void Init3D();
    virtual void InitUI();

    std::string m_UIViewPrefab;  // empty: it has none
    Node m_UIAnchor;
    std::string m_model3D;
    platform::Ref<BaseUIView> m_UIView;
    Node m_3DInstance;
    platform::Ref<UIBoxCursorPad> cursorPad;
};
