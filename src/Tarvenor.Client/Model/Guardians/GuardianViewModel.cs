using Tarvenor.Model.Gear;

namespace Tarvenor.Model.Guardians;

/// What the guardian screen shows when it opens next. Each `Set` leaves the values that it does not name as they are.
public sealed class GuardianViewModel
{
    public GuardianViewState State { get; private set; }
    public UiGuardianTabType Tab { get; private set; }
    public string? GuardianId { get; private set; }
    public GuardianGear? InspectedGear { get; private set; }
    public GuardianGear? ComparedGear { get; private set; }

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
