namespace Tarvenor.Engine;

/// The first and last tiles in both directions.
readonly record struct TileRect(ushort Left, ushort Bottom, ushort Right, ushort Top);
