using Tarvenor.Core;

namespace Tarvenor.Model.Teleports;

/// <summary>The server has moved the city to this tile.</summary>
public sealed class ResponseRandomTeleportSignal : Signal<IntVector2>;
