using Tarvenor.Net.Serialization;

namespace Tarvenor.WorldMap.Data;

/// <summary>The ambient light from above, from the side and from below.</summary>
public readonly record struct WmLightSettings(Color SkyColor, Color EquatorColor, Color GroundColor, float Intensity)
{
    public WmLightSettings Serialize(SerializerBase serializer) => new(
        serializer.SerializeColor(SkyColor), serializer.SerializeColor(EquatorColor),
        serializer.SerializeColor(GroundColor), serializer.SerializeFloat(Intensity));
}
