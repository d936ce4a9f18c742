using Tarvenor.Core;

namespace Tarvenor.Model.Teleports;

/// The server has moved the city to this tile.
public sealed class ResponseRandomTeleportSignal : Signal<IntVector2>;
