namespace Tarvenor.Model.Gear;

/// The gear of the guardians changed.
public sealed class GuardianGearDataModelChangedSignal : Signal;
