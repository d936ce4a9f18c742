namespace Tarvenor.Model.Teleports;

/// <summary>The tile of a random teleport was set or forgotten.</summary>
public sealed class TeleportModelChangedSignal : Signal;
