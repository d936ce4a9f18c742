namespace Tarvenor.Model.Gear.ScreenSignals;

/// What a slot held before and after a change; null for an empty slot.
public readonly record struct UiGuardianGearChangeInfo(GuardianGear? OldGear, GuardianGear? NewGear);
