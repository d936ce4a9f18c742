using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// Something that has a tile on the world map.
public abstract class AbstractWmPositionable
{
    public IntVector2 Position { get; set; }

    public uint GetIndex() => WmUtils.GetLookupKey(Position);
}
