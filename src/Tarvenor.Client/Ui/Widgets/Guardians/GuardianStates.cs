namespace Tarvenor.Ui.Widgets.Guardians;

public static class GuardianStates
{
    /// <summary>The guardian is in captivity, or sacrificed.</summary>
    public static bool IsHeld(this UiGuardianState state) =>
        state is UiGuardianState.Captured or UiGuardianState.ToBeSacrificed or UiGuardianState.Sacrificed;
}
