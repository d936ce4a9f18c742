namespace Tarvenor.Model.Guardians;

/// <summary>A captive that is gone, and its owner.</summary>
/// <param name="AllianceTag">Empty for an owner without an alliance.</param>
public readonly record struct GuardianRemovedSignalData(long Id, string GuardianId, string PlayerName, string AllianceTag);
