using Tarvenor.Frame.Application;
using Tarvenor.Model.Gear;
using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Ui.Data.Guardians;

/// <summary>What the guardian screen shows when it opens next, or when the player comes back to it.
/// Each `Set` leaves the values that it does not name as they are.</summary>
public sealed class GuardianViewModel : IPostConstruct
{
    [Inject] public UiAllDialogsClosedSignal AllDialogsClosedSignal { get; set; }
    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }

    public GuardianViewState State { get; private set; }
    public UiGuardianTabType Tab { get; private set; }
    public string? GuardianId { get; private set; }
    public GuardianGear? InspectedGear { get; private set; }
    public GuardianGear? ComparedGear { get; private set; }

    /// <summary>From there, nobody comes back.</summary>
    public void PostConstruct()
    {
        AllDialogsClosedSignal.AddListener(Reset);
        SwitchSceneSignal.AddListener(_ => Reset());
    }

    public void Set(GuardianViewState state, UiGuardianTabType tab)
    {
        State = state;
        Tab = tab;
    }

    public void Set(GuardianViewState state, UiGuardianTabType tab, string? guardianId)
    {
        Set(state, tab);
        GuardianId = guardianId;
    }

    public void Set(GuardianViewState state, UiGuardianTabType tab, string? guardianId, GuardianGear? inspectedGear, GuardianGear? comparedGear)
    {
        Set(state, tab, guardianId);
        InspectedGear = inspectedGear;
        ComparedGear = comparedGear;
    }

    public void Reset() => Set(GuardianViewState.Invalid, UiGuardianTabType.Invalid, null, null, null);
}
