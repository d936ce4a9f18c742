/*
 * Counts down to the return of the player's own sacrificed guardian. The time is written on each
 * content update and then once per second by the signal, which is listened to only between
 * AddListeners and RemoveListeners. The button does not resurrect anything itself but opens the
 * inventory in the matching context.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>The player's own guardian after a sacrifice: when it comes back, and the way to the items that bring it back at once.</summary>
public sealed class UiGuardianSacrificedInfo : UiSelectedGuardianInfo
{
    [Inject] public OneSecondPassedSignal OneSecondPassedSignal { get; set; }
    [Inject] public UiOpenInventorySignal OpenInventorySignal { get; set; }

    [Authored] public Text m_resurrectTimer;
    [Authored] public UiButton m_resurrectBtn;

    public override bool ShouldShow() => IsOwn && State == UiGuardianState.Sacrificed;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        UpdateTimer();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_resurrectBtn.SetClickCallback(OnResurrectClicked);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        OneSecondPassedSignal.AddListener(UpdateTimer);
    }

    protected override void RemoveListeners()
    {
        OneSecondPassedSignal.RemoveListener(UpdateTimer);
        base.RemoveListeners();
    }

    /// <summary>
    /// Always asks for the guardian selected at that moment, so a change of selection needs no
    /// reset of the timer.
    /// </summary>
    void UpdateTimer() =>
        m_resurrectTimer.Value = UiTextTools.FormatRemainingTime(Guardians.GetRemainingTime(UniqueId), twoParts: true);

    bool OnResurrectClicked(UiButton button)
    {
        // The context alone says what is wanted, so no resource and an amount of 0 are passed.
        OpenInventorySignal.Dispatch(UiInventoryContext.ResurrectGuardian, UiResourceType.Invalid, false, 0);
        return true;
    }
}
