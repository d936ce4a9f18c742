namespace Tarvenor.Ui.Screens.MarchSetups.Armies;

public abstract partial class UiMarchSetupViewModel
{
    /// <summary>Why an army cannot set out. Their names are part of text keys.</summary>
    public enum InvalidArmySetupReason
    {
        None = 0,
        NoTroopsSet = 1,
        ShrineInvalidGuardian = 2,
        NoMarchCapacityLeft = 3,
        NoAllianceHall = 4,
        PresetNotAtHome = 5,
    }
}
