using Tarvenor.Net.Serialization;

namespace Tarvenor.WorldMap.Data;

/// <summary>Fog, water and light of one sector.</summary>
public readonly record struct WmEnvironmentSettings(
    WmFogSettings FogSettings, WmWaterSettings WaterSettings, WmLightSettings AmbientLightSettings, Color DirectionalLightColor)
{
    const ushort FIRST_VERSION_WITH_SUN = 3;

    /// <summary>Neutral daylight, for a sector whose header cannot be read.</summary>
    public static readonly WmEnvironmentSettings Default = new(
        new(Color.White with { A = 0.75f }, 16, 34),
        new(new(0.31f, 0.83f, 0.85f), new(0.09f, 0.51f, 0.63f), Color.White with { A = 0.35f }),
        new(Color.White, Color.White, Color.Grey, 0.6f),
        Color.White);

    /// <summary>Returns what was read or written.</summary>
    public WmEnvironmentSettings Serialize(SerializerBase serializer, ushort version) => new(
        FogSettings.Serialize(serializer),
        WaterSettings.Serialize(serializer),
        AmbientLightSettings.Serialize(serializer),
        version >= FIRST_VERSION_WITH_SUN ? serializer.SerializeColor(DirectionalLightColor) : Color.White);
}
