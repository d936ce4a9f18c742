using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Guardians;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Tasks;

namespace Tarvenor.Ui.Screens.Guardians;

/// Another player's guardian in the player's cage: it can be set free, or sacrificed once its time has come.
public sealed class UiEnemyGuardianCapturedInfo : UiSelectedGuardianInfo
{
    [Inject] public GuardianOrders Orders { get; set; }
    [Inject] public StartupDataModel StartupDataModel { get; set; }
    [Inject] public OneSecondPassedSignal OneSecondPassedSignal { get; set; }
    [Inject] public GuardianRemovedSignal GuardianRemovedSignal { get; set; }
    [Inject] public GuardianSacrificedSignal GuardianSacrificedSignal { get; set; }
    [Inject] public WmAutomatedTaskManagerModel AutomatedTaskManagerModel { get; set; }
    [Inject] public MapJump MapJump { get; set; }

    [Authored] public UiOpenPlayerProfileButton m_profileButton;
    [Authored] public UiButton m_sacrificeButton, m_setFreeButton;
    [Authored] public UiGuardianActionConfirmationOverlay m_confirmationOverlay;
    [Authored] public Text m_owner, m_description, m_timerTitle, m_timer;
    /// The line with the time that is left.
    [Authored] public SceneObject m_hourGlass;
    /// The city guardian shortens the time.
    [Authored] public SceneObject m_boostedFlag;

    bool StillWaitingForSacrifice => State == UiGuardianState.Captured;
    bool LvlRequirementMet => StartupDataModel.AllowsSacrifice(Guardians.GetOwner(UniqueId));
    bool CanSacrifice => LvlRequirementMet && !StillWaitingForSacrifice;

    public override bool ShouldShow() => !IsOwn;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var owner = Guardians.GetOwner(UniqueId);
        m_owner.Value = UiTextTools.FormatPlayerName(owner, withAllianceTag: true);
        m_profileButton.PlayerId = owner.id;
        bool isWaiting = StillWaitingForSacrifice, isAllowed = LvlRequirementMet;
        bool isBoosted = isWaiting && isAllowed && Data.ModifierDataProvider.IsBoostedByGuardiansCityBoost(UiModifierTarget.DecreaseSacrificeTimer);
        m_hourGlass.SetActive(isWaiting);
        m_timerTitle.Value = UiTextTools.Localize(isAllowed ? "base.guardians.sacrifice_in" : "base.guardians.Release_in");
        m_timer.Color = isBoosted ? Theme.Positive : Theme.Sand100;
        m_boostedFlag.SetActive(isBoosted);
        m_description.Value = UiTextTools.Localize((isWaiting, isAllowed) switch
        {
            (true, false) => "base.guardians.release_in_info",
            (true, true) => "base.guardians.sacrifice_in_info",
            (false, true) => "base.guardians.Do_sacrifice_guardian",
            (false, false) => "base.guardians.release_anytime",
        });
        m_sacrificeButton.SceneObject.SetActive(CanSacrifice);
        m_sacrificeButton.SetOrder(GuardianOrders.KeyOfCaptive(UniqueId));
        m_setFreeButton.SetOrder(GuardianOrders.KeyOfCaptive(UniqueId));
        UpdateTimer();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_setFreeButton.SetClickCallback(OpenSetFreeOverlay);
        m_sacrificeButton.SetClickCallback(OpenSacrificeOverlay);
        UpdateEventType(UiLogicEventType.CityResources | UiLogicEventType.ModifiersData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        OneSecondPassedSignal.AddListener(UpdateTimer);
    }

    protected override void RemoveListeners()
    {
        OneSecondPassedSignal.RemoveListener(UpdateTimer);
        m_confirmationOverlay.Close();
        base.RemoveListeners();
    }

    void UpdateTimer() => m_timer.Value = UiTextTools.FormatRemainingTime((uint)Math.Max(0, Guardians.GetRemainingTime(UniqueId)), twoParts: true);

    bool OpenSetFreeOverlay(UiButton button)
    {
        long captive = UniqueId;
        m_confirmationOverlay.Open(UiGuardianActionConfirmationOverlay.State.SetFree, captive, _ => SetFree(captive));
        return true;
    }

    /// The camera shows the player's city on the map while the captive leaves.
    bool SetFree(long captive)
    {
        SelectionModel.SelectedGuardian = UniqueGuardianStruct.Null;
        var city = Data.CityDataProvider.PlayerCityPosition;
        MapJump.Run(AutomatedTaskManagerModel.CreateCoordTask(city.x, city.y, WmGridPointType.LowerLeft, useCameraOffset: false, keepCameraDistance: false)
            .Then(AutomatedTaskManagerModel.CreateProgrammableTask(() =>
            {
                Orders.SetFree(captive);
                return WmAutomatedTaskBase.TaskState.FinishedSuccessful;
            })));
        return true;
    }

    bool OpenSacrificeOverlay(UiButton button)
    {
        long captive = UniqueId;
        if (OverwritesAppliedModifiers())
        {
            MessageBox?.ShowInfo("base.guardians.overwriting_modifiers_warning_header", "base.guardians.overwriting_modifiers_warning", _ =>
            {
                AskForSacrifice(captive);
                return true;
            });
        }
        else
        {
            AskForSacrifice(captive);
        }
        return true;
    }

    void AskForSacrifice(long captive) =>
        m_confirmationOverlay.Open(UiGuardianActionConfirmationOverlay.State.Sacrifice, captive, _ => Sacrifice(captive));

    /// The boost of an earlier sacrifice has the target of one of the captive's skills.
    bool OverwritesAppliedModifiers()
    {
        var skills = Data.StartupDataProvider.GetStaticGuardianDataById(GuardianId)?.skills ?? [];
        return Data.ModifierDataProvider.GetModifierBySource(Shr.ModifierSource.ModifierSource_SACRIFICED_GUARDIAN)
            .Exists(boost => skills.Exists(skill => skill.target == boost.appliesTo));
    }

    bool Sacrifice(long captive)
    {
        if (Data.CityResourcesDataProvider.GetValue(UiResourceType.Daggers) < Guardians.GetSacrificeCost(captive))
        {
            MessageBox?.ShowInfo("base.guardians.no_daggers_header", "base.guardians.no_daggers_text", negative: true);
            return false;
        }
        // The removal is a push, which may arrive before the answer or after it.
        GuardianRemovedSignal.AddOnce(OnRemoved);
        bool isSent = Orders.Sacrifice(captive, done: static () => GameSounds.Play(GameSound.Chime), failed: _ => GuardianRemovedSignal.RemoveListener(OnRemoved));
        if (!isSent) GuardianRemovedSignal.RemoveListener(OnRemoved);
        return isSent;

        void OnRemoved(GuardianRemovedSignalData removed)
        {
            if (removed.Id == captive) GuardianSacrificedSignal.Dispatch(removed);
        }
    }
}
