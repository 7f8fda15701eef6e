// The story line of one kind of channel: numbered steps through the six houses. What stands here answers for
// a channel without a story, for which everything is open.
#pragma once
#include <cstdint>
#include <vector>

#include "platform/core/Ref.h"

class Narrativa;
enum class EObjetivo : int;
enum class Paso : int;

class NarrativaDefinition : public platform::Object {
public:
    explicit NarrativaDefinition(Narrativa& parent) : parent(parent) {}

    Narrativa& parent;

    virtual int NumberOf(Paso paso) const { return -1; }  // in a save; -1 if the line has no such step
    virtual std::vector<Paso> GetSteps() const { return {}; }
    virtual bool IsVisualObjectiveActive(EObjetivo objective) const { return false; }

    // ---- What happened.
    virtual void OnProgress() {}           // anything that a step may be waiting for: time, money, subs ...
    virtual void OnReported(Paso paso) {}  // the very thing that this step stands for
    virtual void OnEventNotGoingEvent(bool payed) {}
    virtual void OnFinEncargoEvent(bool success, std::int64_t idFriend) {}  // a commission ended
    virtual void OnNewInstrumentPurchasedEvent(int instrumentType) {}
    virtual void OnNewUtensilioPurchasedEvent(int utensilioType) {}
    virtual void OnNewTallerPurchasedEvent(int tallerType) {}  // a ModaShopDAO::WorkshopName
    virtual void OnModaSetCreated(bool fromCollaborator) {}

    // ---- What the story allows by now.
    virtual bool CanAccessEncargos() const { return true; }
    virtual bool CanAccessTrabajo() const { return true; }
    virtual bool CanAccessPresentations() const { return true; }
    virtual bool CanAccessFerias() const { return true; }
    virtual bool CanAccessBlackBerry() const { return true; }
    virtual bool CanDiscountBlackBerry() const { return true; }
    virtual bool CanAccessIPhone() const { return true; }
    virtual bool CanDiscountIPhone() const { return true; }
    virtual bool CanAccessSamsung() const { return true; }
    virtual bool CanAccessNewPC() const { return true; }
    virtual bool CanAccessChangeHouse(int house) const { return true; }
    virtual bool CanAccessWhenTutorial() const { return true; }
    virtual bool CanCollaboratorsMakeCourses() const { return true; }
    virtual bool CanOrganizeModaCatwalk1() const { return true; }
    virtual bool CanOrganizeModaCatwalk2() const { return true; }
    virtual bool CanOrganizeModaCatwalk3() const { return true; }
    virtual bool IsInCasa5PasarelaCreationStep() const { return false; }
    virtual bool IsInCasa6PasarelaCreationStep() const { return false; }
    virtual std::int64_t ModaBrandId() const { return 0; }  // the company that the story is about
};
