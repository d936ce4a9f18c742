namespace Tarvenor.Engine;

/// Tiles of a canvas, first and last in both directions.
readonly record struct TileRect(ushort Left, ushort Bottom, ushort Right, ushort Top);
