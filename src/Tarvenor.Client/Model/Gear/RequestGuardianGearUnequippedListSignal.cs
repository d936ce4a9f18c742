namespace Tarvenor.Model.Gear;

/// <summary>A screen needs the inventory of gear.</summary>
public sealed class RequestGuardianGearUnequippedListSignal : Signal;
