using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// <summary>Something that has a tile on the world map.</summary>
public abstract class AbstractWmPositionable
{
    public IntVector2 Position { get; set; }

    public uint GetIndex() => WmUtils.GetLookupKey(Position);
}
