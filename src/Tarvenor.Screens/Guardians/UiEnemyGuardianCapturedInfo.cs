/*
 * Runs the panel for a selected guardian that another player owns. UpdateContent reads the
 * guardian's state and the rule for its owner, and from these two answers picks the texts, the
 * timer colour and the buttons. Between such updates, the one-second signal redraws the remaining
 * time and the signal of the 3D view redraws the buttons. Both handlers are attached in
 * AddListeners and taken off in RemoveListeners, which also closes the confirmation overlay.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.WorldMap.Tasks;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Another player's guardian in the player's cage: it can be set free, or sacrificed once its time has come.</summary>
public sealed partial class UiEnemyGuardianCapturedInfo : UiSelectedGuardianInfo
{
    [Inject] public GuardianOrders Orders { get; set; }
    [Inject] public StartupDataModel StartupDataModel { get; set; }
    [Inject] public OneSecondPassedSignal OneSecondPassedSignal { get; set; }
    [Inject] public GuardianRemovedSignal GuardianRemovedSignal { get; set; }
    [Inject] public GuardianSacrificedSignal GuardianSacrificedSignal { get; set; }
    [Inject] public SelectedGuardian3dViewChangedSignal SelectedGuardian3DViewChangedSignal { get; set; }
    [Inject] public WmAutomatedTaskManagerModel AutomatedTaskManagerModel { get; set; }
    [Inject] public MapJump MapJump { get; set; }

    [Authored] public UiOpenPlayerProfileButton m_profileButton;
    [Authored] public UiButton m_sacrificeButton, m_setFreeButton;
    [Authored] public UiGuardianActionConfirmationOverlay m_confirmationOverlay;
    [Authored] public Text m_owner, m_description, m_timerTitle, m_timer;
    /// <summary>The row with the remaining time.</summary>
    [Authored] public SceneObject m_hourGlass;
    /// <summary>Shown while the city guardian shortens the time.</summary>
    [Authored] public SceneObject m_boostedFlag;

    /// <summary>
    /// Any state but Captured counts as the wait being over.
    /// </summary>
    bool StillWaitingForSacrifice => State == UiGuardianState.Captured;
    /// <summary>
    /// The rule is asked about the guardian's owner, not about the player who holds it.
    /// </summary>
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
        // The boost shortens the sacrifice timer, so it is marked only while that timer runs. An
        // owner whose guardian may not be sacrificed gets the plain colour even with the boost
        // active.
        bool isBoosted = isWaiting && isAllowed && Data.ModifierDataProvider.IsBoostedByGuardiansCityBoost(UiModifierTarget.DecreaseSacrificeTimer);
        m_hourGlass.SetActive(isWaiting);
        m_timerTitle.Value = UiTextTools.Localize(isAllowed ? "base.guardians.sacrifice_in" : "base.guardians.Release_in");
        m_timer.Color = isBoosted ? Theme.Positive : Theme.Sand100;
        m_boostedFlag.SetActive(isBoosted);
        // A captive that may not be sacrificed starts at (true, false), the text about its coming
        // release, and moves to (false, false), release at any time, once the state leaves
        // Captured.
        m_description.Value = UiTextTools.Localize((isWaiting, isAllowed) switch
        {
            (true, false) => "base.guardians.release_in_info",
            (true, true) => "base.guardians.sacrifice_in_info",
            (false, true) => "base.guardians.Do_sacrifice_guardian",
            (false, false) => "base.guardians.release_anytime",
        });
        ShowButtons();
        // Both buttons share one order key, built from the captive's id. It is set on each update
        // because the panel may by then show another guardian.
        m_sacrificeButton.SetOrder(GuardianOrders.KeyOfCaptive(UniqueId));
        m_setFreeButton.SetOrder(GuardianOrders.KeyOfCaptive(UniqueId));
        UpdateTimer();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_setFreeButton.SetClickCallback(OpenSetFreeOverlay);
        m_sacrificeButton.SetClickCallback(OpenSacrificeOverlay);
        // Modifier changes matter here because they can switch the boost mark on or off.
        UpdateEventType(UiLogicEventType.CityResources | UiLogicEventType.ModifiersData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        OneSecondPassedSignal.AddListener(UpdateTimer);
        SelectedGuardian3DViewChangedSignal.AddListener(ShowButtons);
    }

    protected override void RemoveListeners()
    {
        OneSecondPassedSignal.RemoveListener(UpdateTimer);
        SelectedGuardian3DViewChangedSignal.RemoveListener(ShowButtons);
        // An open question about this guardian must not outlive the panel.
        m_confirmationOverlay.Close();
        base.RemoveListeners();
    }

    /// <summary>Hides all buttons while the figure on the stage appears or burns.</summary>
    void ShowButtons()
    {
        // With no figure on the stage the pattern gives false, so the buttons are shown.
        bool isBusy = SelectionModel.SelectedGuardianView is { InStateTransition: true };
        m_setFreeButton.SceneObject.SetActive(!isBusy);
        m_sacrificeButton.SceneObject.SetActive(!isBusy && CanSacrifice);
    }

    void UpdateTimer() => m_timer.Value = UiTextTools.FormatRemainingTime(Guardians.GetRemainingTime(UniqueId), twoParts: true);
}
