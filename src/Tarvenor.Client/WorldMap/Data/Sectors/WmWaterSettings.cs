using Tarvenor.Net.Serialization;

namespace Tarvenor.WorldMap.Data;

/// <summary>The colours of shallow water, deep water and the clouds mirrored in it.</summary>
public readonly record struct WmWaterSettings(Color BrightColor, Color DarkColor, Color CloudColor)
{
    public WmWaterSettings Serialize(SerializerBase serializer) =>
        new(serializer.SerializeColor(BrightColor), serializer.SerializeColor(DarkColor), serializer.SerializeColor(CloudColor));
}
