/*
 * Parses XML into a tree of objects that has no parent yet. A Reader walks the elements from the
 * top down and makes objects and components on the way, but queues each component together with
 * its element. Only when the whole tree stands are the queued components' fields set from the
 * attributes. A Use runs a second Reader on the other template, which finishes its own fields
 * before its tree is attached to the outer one. A bad element or attribute is logged and skipped,
 * while text that can't be parsed gives null.
 */
#include "platform/scene/Template.h"

#include <pugixml.hpp>

#include "platform/core/Log.h"
#include "platform/resources/Resources.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Layers.h"

namespace platform {
namespace {

constexpr int deepestUse = 20;  // how deeply templates may use others; one that uses itself would never end

// Reads one text. It keeps only views of the text and the file name, so the caller's strings must
// outlive it, and Read is meant to be called once, because the queue isn't emptied afterwards.
class Reader {
public:
    Reader(std::string_view xml, std::string_view file, std::atomic<float>* progress = nullptr, int depth = 0)
        : xml_(xml), file_(file), progress_(progress), depth_(depth) {}

    std::unique_ptr<SceneObject> Read() {
        pugi::xml_document document;
        const pugi::xml_parse_result result = document.load_buffer(xml_.data(), xml_.size());
        if (!result) {
            Complain(result.offset, result.description());
            return nullptr;
        }
        const pugi::xml_node top = document.document_element();
        auto root = std::make_unique<SceneObject>();
        // "scenes/house/lamp.xml" gives "lamp". Without a slash, npos + 1 wraps to 0 and the whole
        // name is used. A name attribute at the top replaces this.
        const std::string_view file = file_.substr(file_.find_last_of('/') + 1);
        root->name = file.substr(0, file.find('.'));
        // If the top element isn't a widget, its own name plays no part: it becomes a plain
        // object, whether it is called Scene or something else.
        if (const ComponentType* widget = FindWidget(top))
            ReadWidget(*root, *widget, top);
        else
            ReadObject(*root, top);
        // This has to happen before the return, because the queued elements point into the local
        // document.
        SetFields();
        return root;
    }

private:
    // A component whose fields are set after all objects are made, because the fields may refer
    // to any of them.
    struct Waiting {
        // The object owns the component. The element is a mere handle that is valid as long as the
        // document in Read.
        Component* component;
        const ComponentType* type;
        pugi::xml_node element;
    };

    static const ComponentType* FindWidget(pugi::xml_node element) {
        const ComponentType* type = ComponentType::Find(element.name());
        return type && type->IsA("Widget") ? type : nullptr;
    }

    void ReadObject(SceneObject& object, pugi::xml_node element) {
        for (const pugi::xml_attribute attribute : element.attributes())
            if (!SetOwn(object, element, attribute))
                Complain(element, Join("an object has no \"", attribute.name(), "\""));
        ReadChildren(object, element);
    }

    void ReadWidget(SceneObject& object, const ComponentType& type, pugi::xml_node element) {
        // The name is set early, while the other attributes wait, because fields that look for an
        // object by name may be set before this widget's turn comes.
        waiting_.push_back({&object.AddComponent(type.make()), &type, element});
        if (const pugi::xml_attribute name = element.attribute("name")) object.name = name.value();
        ReadChildren(object, element);
    }

    void ReadChildren(SceneObject& object, pugi::xml_node element) {
        for (const pugi::xml_node child : element.children())
            if (child.type() == pugi::node_element) ReadElement(object, child);
    }

    void ReadElement(SceneObject& parent, pugi::xml_node element) {
        const std::string_view kind = element.name();
        // An element at offset 300 of 1200 gives 0.25. Only the outermost Reader has a progress to
        // write to, so a nested template can't make the value jump back.
        if (progress_) *progress_ = float(element.offset_debug()) / float(xml_.size());
        if (kind == "Object") {
            ReadObject(parent.AddChild("Object"), element);
        } else if (kind == "Use") {
            // Widgets are tested before other components, because ComponentType::Find knows them
            // too and they would otherwise land on the parent instead of an object of their own.
            ReadUse(parent, element);
        } else if (const ComponentType* widget = FindWidget(element)) {
            ReadWidget(parent.AddChild(element.name()), *widget, element);
        } else if (const ComponentType* type = ComponentType::Find(kind); type && type->make) {
            waiting_.push_back({&parent.AddComponent(type->make()), type, element});
        } else {
            Complain(element, Join("nothing is called <", kind, ">"));
            ShowStandIn(parent, kind);
        }
    }

    // Shows the name of an unknown element in red if it stands in a widget, so that the fault can be
    // seen on the screen.
    static void ShowStandIn(SceneObject& parent, std::string_view kind) {
        const ComponentType* label = ComponentType::Find("Label");
        const auto isWidget = [](const auto& component) {
            const ComponentType* type = ComponentType::Find(ComponentType::NameOf(*component));
            return type && type->IsA("Widget");
        };
        if (!label || std::ranges::none_of(parent.GetComponents(), isWidget)) return;
        SceneObject& object = parent.AddChild(std::string(kind));
        Component& standIn = object.AddComponent(label->make());
        // These two are set at once, because the unknown element isn't queued. They use Label's
        // fields by name, so renaming "text" or "tone" there means changing them here.
        label->FindField("text")->set(standIn, {Join("<", kind, ">?"), object});
        label->FindField("tone")->set(standIn, {"red", object});
    }

    void ReadUse(SceneObject& parent, pugi::xml_node element) {
        const std::string path = element.attribute("template").value(), file = path + ".xml";
        // The outermost Reader has depth 0 and each Use adds one, so a Reader at depth 20 still
        // reads its text but refuses to open another template.
        if (depth_ >= deepestUse) return Complain(element, Join(file, " seems to use itself"));
        if (!Resources::Exists(path, {".xml"})) return Complain(element, Join("there is no template ", file));
        const std::string xml = Resources::Text(path, {".xml"});
        // The nested Reader has set all fields inside the copy when it returns. The attributes
        // below therefore override what the template itself says.
        std::unique_ptr<SceneObject> made = Reader(xml, file, nullptr, depth_ + 1).Read();
        if (!made) return;
        SceneObject& object = parent.AddChild(std::move(made));
        for (const pugi::xml_attribute attribute : element.attributes()) {
            // An attribute goes to the object itself first, then to the first component at the
            // copy's top that has such a field. It is complained about only if neither knows it.
            const std::string_view name = attribute.name();
            if (name != "template" && !SetOwn(object, element, attribute) &&
                !SetAnyField(object, element, attribute))
                Complain(element, Join(file, " has no \"", name, "\" at its top"));
        }
        ReadChildren(object, element);
    }

    // Sets an attribute that every object has, such as its place. Gives false for all other attributes.
    bool SetOwn(SceneObject& object, pugi::xml_node element, pugi::xml_attribute attribute) {
        const std::string_view name = attribute.name();
        const FieldText from{attribute.value(), object};
        // The argument's type decides how the text is parsed; its value is only a starting point.
        const auto read = [&](auto value) {
            ReadField(value, from);
            return value;
        };
        // A scale of one word, such as "2", is read as a single number, while "1 2 1" is read as a
        // vector. A negative result from Layers::Named becomes layer 0.
        return SetOrComplain(element, name, [&] {
            if (name == "name")
                object.name = from.text;
            else if (name == "tag")
                object.tag = from.text;
            else if (name == "layer")
                object.layer = std::max(Layers::Named(from.text), 0);
            else if (name == "active")
                object.SetActive(read(true));
            else if (name == "position")
                object.SetLocalPosition(read(vec3()));
            else if (name == "degrees")
                object.SetLocalDegrees(read(vec3()));
            else if (name == "scale" && Words(from.text).size() == 1)
                object.SetLocalScale(read(1.f));
            else if (name == "scale")
                object.SetLocalScale(read(vec3()));
            else
                return false;
            return true;
        });
    }

    bool SetAnyField(SceneObject& object, pugi::xml_node element, pugi::xml_attribute attribute) {
        // The first component that has the field takes it; later ones with a field of the same
        // name are left alone.
        for (const auto& component : object.GetComponents()) {
            const ComponentType* type = ComponentType::Find(ComponentType::NameOf(*component));
            if (SetField(*component, type, element, attribute)) return true;
        }
        return false;
    }

    bool SetField(Component& component, const ComponentType* type, pugi::xml_node element,
                  pugi::xml_attribute attribute) {
        // False means that there is no such field. A field with a bad value gives true, because it
        // has been found and complained about.
        const ComponentField* field = type ? type->FindField(attribute.name()) : nullptr;
        if (!field) return false;
        return SetOrComplain(element, attribute.name(), [&] {
            field->set(component, {attribute.value(), component.GetObject()});
            return true;
        });
    }

    void SetFields() {
        for (const auto& [component, type, element] : waiting_)
            for (const pugi::xml_attribute attribute : element.attributes()) {
                const std::string_view name = attribute.name();
                // The order matters: a component's own field wins over an object's attribute or
                // "enabled" of the same name. Only widgets may set their object's attributes,
                // since other components share an object that has an element of its own.
                if (SetField(*component, type, element, attribute)) continue;
                if (type->IsA("Widget") && SetOwn(component->GetObject(), element, attribute)) continue;
                // Only the exact text "false" disables; anything else, even "0", enables.
                if (name == "enabled")
                    component->SetEnabled(std::string_view(attribute.value()) != "false");
                else
                    Complain(element, Join("a ", type->name, " has no \"", name, "\""));
            }
    }

    // Runs the setter and turns an exception into a logged complaint. It then gives true, so that
    // the caller neither tries the attribute elsewhere nor reports it as unknown too.
    template <class Set>
    bool SetOrComplain(pugi::xml_node element, std::string_view name, Set&& set) {
        try {
            return set();
        } catch (const std::exception& error) {
            Complain(element, Join(name, ": ", error.what()));
            return true;
        }
    }

    void Complain(std::size_t offset, std::string_view what) const {
        const std::string_view before = xml_.substr(0, offset);
        LogError(file_, ":", 1 + std::count(before.begin(), before.end(), '\n'), ": ", what);
    }
    void Complain(pugi::xml_node element, std::string_view what) const {
        // pugixml gives -1 if it doesn't know the offset. It is raised to 0 before the cast, which
        // would otherwise make it a huge number and blame the last line.
        Complain(std::size_t(std::max<std::ptrdiff_t>(element.offset_debug(), 0)), what);
    }

    std::string_view xml_, file_;
    std::atomic<float>* progress_;
    int depth_;
    std::vector<Waiting> waiting_;
};

}  // namespace

std::unique_ptr<SceneObject> ReadTemplate(std::string_view xml, std::string_view file,
                                          std::atomic<float>* progress) {
    return Reader(xml, file, progress).Read();
}

std::unique_ptr<SceneObject> LoadTemplate(std::string_view path, std::atomic<float>* progress) {
    if (!Resources::Exists(path, {".xml"})) {
        LogError("there is no template ", path, ".xml");
        return nullptr;
    }
    const std::string xml = Resources::Text(path, {".xml"});
    // The joined file name is a temporary, but it lives until ReadTemplate returns, which is as
    // long as the Reader looks at it.
    return ReadTemplate(xml, Join(path, ".xml"), progress);
}

}  // namespace platform
