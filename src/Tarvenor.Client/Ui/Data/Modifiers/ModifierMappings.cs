namespace Tarvenor.Ui.Data.Modifiers;

/// <summary>What belongs to the targets of modifiers.</summary>
public static partial class ModifierMappings
{
    /// <summary>The absolute part of these is a number of seconds.</summary>
    public static bool IsAbsoluteModifierBonusInterpretedAsTime(UiModifierTarget target) =>
        target is UiModifierTarget.ShieldDuration or UiModifierTarget.DecreaseSacrificeTimer
            or UiModifierTarget.CeremonyFreeSpeedUpTime or UiModifierTarget.FreeSpeedUpTime;
}
