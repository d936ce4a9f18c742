namespace Tarvenor.Engine;

/// <summary>The first and last tiles in both directions.</summary>
readonly record struct TileRect(ushort Left, ushort Bottom, ushort Right, ushort Top);
