namespace Tarvenor.Model.Teleports;

/// The tile of a random teleport was set or forgotten.
public sealed class TeleportModelChangedSignal : Signal;
