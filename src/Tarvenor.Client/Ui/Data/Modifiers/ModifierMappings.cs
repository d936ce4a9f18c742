namespace Tarvenor.Ui.Data.Modifiers;

/// What belongs to the targets of modifiers.
public static partial class ModifierMappings
{
    /// The absolute part of these is a number of seconds.
    public static bool IsAbsoluteModifierBonusInterpretedAsTime(UiModifierTarget target) =>
        target is UiModifierTarget.ShieldDuration or UiModifierTarget.DecreaseSacrificeTimer
            or UiModifierTarget.CeremonyFreeSpeedUpTime or UiModifierTarget.FreeSpeedUpTime;
}
