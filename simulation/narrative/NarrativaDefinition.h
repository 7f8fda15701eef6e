// The story line of one kind of channel: numbered steps through the six houses. What stands here answers for
// a channel without a story, for which everything is open.
#pragma once
#include <cstdint>

class Narrativa;
enum class EObjetivo : int;
enum class PostTutorial : int;

class NarrativaDefinition {
public:
    explicit NarrativaDefinition(Narrativa& parent) : parent(parent) {}
    virtual ~NarrativaDefinition() = default;

    Narrativa& parent;

    // Begins the step if its time has come. What the two extras say depends on the step.
    virtual void CheckEmpezarPaso(int paso, bool extraSuccess, std::int64_t extraNum) {}
    virtual void InitPaso(int paso, bool extraSuccess, std::int64_t extraNum) {}  // sets up what it asks for
    virtual bool IsVisualObjectiveActive(EObjetivo objective) const { return false; }
    bool IsPasoStarted(int paso) const;
    bool IsPasoCompleted(int paso) const;

    // ---- What happened.
    virtual void OnLoadSceneEvent() {}
    virtual void OnNewDayEvent() {}
    virtual void OnNewHourEvent() {}
    virtual void OnChannelStatsUpdateEvent() {}
    virtual void OnMoreThanOneCollaboratorEvent() {}
    virtual void OnAddMoneyEvent(float totalMoney) {}
    virtual void OnEventNotGoingEvent(bool payed) {}
    virtual void OnVideoPublishEvent() {}
    virtual void OnVideoEndEvent() {}
    virtual void OnJoinedNetworkEvent() {}
    virtual void OnFinEncargoEvent(bool success, std::int64_t idFriend) {}  // a commission ended
    virtual void OnChangeExperienceEvent() {}
    virtual void OnCanGoWorkEvent() {}
    virtual void OnNewPCPurchasedEvent() {}
    virtual void OnExamDoneEvent(bool pass, int mark) {}
    virtual void OnConfigureMobileEvent(int device) {}  // a TechnologyDAO::EMobiles
    virtual void OnChangeHouseEvent(int house) {}       // 0 to 5
    virtual void OnNewInstrumentPurchasedEvent(int instrumentType) {}
    virtual void OnNewUtensilioPurchasedEvent(int utensilioType) {}
    virtual void OnNewTallerPurchasedEvent(int tallerType) {}  // a ModaShopDAO::WorkshopName
    virtual void OnSocialMediaMyMessage() {}
    virtual void OnSelfieMade() {}
    virtual void OnFintutorialInicial() {}
    virtual void OnTutorialCasa2InicioEnded() {}
    virtual void OnPasarelaPayedEvent() {}
    virtual void OnModaSetCreated(bool fromCollaborator) {}
    virtual void OnPostTutorialfinished(PostTutorial lesson) {}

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
    virtual bool CanOrganizeModaCatwalk2() const { return true; }
    virtual bool CanOrganizeModaCatwalk3() const { return true; }
    virtual bool IsInCasa5PasarelaCreationStep() const { return false; }
    virtual bool IsInCasa6PasarelaCreationStep() const { return false; }

    // ---- What it asks for.
    virtual int RequisiteSubs_EndCasa2() const { return 0; }
    virtual int RequisiteVideos_ColabCasa3() const { return 0; }
    virtual int RequisiteVideos_EndCasa3() const { return 0; }
    virtual int RequisiteMessagePublish_Casa2() const { return 0; }
    virtual int RequisiteSelfies_Casa4() const { return 0; }
    virtual std::int64_t ModaBrandId() const { return 0; }  // the company that the story is about
};
