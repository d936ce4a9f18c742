using Tarvenor.Net.Serialization;

namespace Tarvenor.WorldMap.Data;

/// <summary>The haze over a sector. The colour's alpha is the most that it covers; distances are in tiles from the camera.</summary>
public readonly record struct WmFogSettings(Color Color, float NearDistance, float FarDistance)
{
    public WmFogSettings Serialize(SerializerBase serializer) =>
        new(serializer.SerializeColor(Color), serializer.SerializeFloat(NearDistance), serializer.SerializeFloat(FarDistance));
}
