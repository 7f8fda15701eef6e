// What the states for cooking, fashion and short messages need to know; orders bring it to them.
#pragma once
#include <cstdint>
#include <string>

#include "platform/core/Ref.h"

class ObjectsLoaderCocina_CollaboratorAction;
class ObjectsLoaderCocina_StartAction;
class ObjectsLoaderModa_CollaboratorAction;
class ObjectsLoaderModa_StartAction;
namespace DAO {
struct Cocina_ingrediente_data;
struct Cocina_utensilio_data;
struct Moda_set;
struct Moda_shop_data;
}  // namespace DAO

struct CocinaStateData {
    const DAO::Cocina_utensilio_data* util1 = nullptr;  // to prepare with
    const DAO::Cocina_utensilio_data* util2 = nullptr;  // to cook with
    const DAO::Cocina_ingrediente_data* ingrediente = nullptr;
    platform::Ref<ObjectsLoaderCocina_StartAction> myCocinaStartAction;
    platform::Ref<ObjectsLoaderCocina_CollaboratorAction> colaboratorStartAction;
};

struct ModaStateData {
    DAO::Moda_set* modaSet = nullptr;
    const DAO::Moda_shop_data* atrezzo = nullptr;  // behind the person
    platform::Ref<ObjectsLoaderModa_StartAction> myModaStartAction;
    platform::Ref<ObjectsLoaderModa_CollaboratorAction> colaboratorStartAction;
};

struct TweetStateData {
    std::string literal;
    std::int64_t motivacion = 0;
};
