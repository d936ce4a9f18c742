namespace Tarvenor.Model.Gear;

/// <summary>The gear of the guardians changed.</summary>
public sealed class GuardianGearDataModelChangedSignal : Signal;
