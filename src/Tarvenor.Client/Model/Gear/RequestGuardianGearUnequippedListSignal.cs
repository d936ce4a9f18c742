namespace Tarvenor.Model.Gear;

/// A screen needs the inventory of gear.
public sealed class RequestGuardianGearUnequippedListSignal : Signal;
