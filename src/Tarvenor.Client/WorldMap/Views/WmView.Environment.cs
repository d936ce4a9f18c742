/*
 * Gives fog, lights, camera background and water the settings mixed from four sectors around the
 * camera's look-at point. It needs the sector mapping, so OnFrame calls it only once m_started is
 * set.
 */
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Views;

public sealed partial class WmView
{
    [Authored] public Light m_light;
    [Authored] public WmWaterBoundaries m_waterBoundaries;
    [Authored] public WmEnvironmentSetting m_wmEnvironmentSetting;

    /// <summary>Blends fog, water and light of the sectors around the point that the camera looks at.</summary>
    void UpdateEnvironmentSettings()
    {
        var lookAt = m_cameraController.CurrentLookAt;
        ViewModel.SetCurrentLookAt(lookAt);
        // The map's second axis is the world's Z, hence X and Z here.
        var blend = WmEnvironmentBlend.At(SectorManagerModel.SectorMapping!, new(lookAt.X, lookAt.Z));
        var settings = blend.Mix(SettingsOf(blend.SouthWest), SettingsOf(blend.SouthEast), SettingsOf(blend.NorthWest), SettingsOf(blend.NorthEast));

        m_wmEnvironmentSetting.FogSettings = settings.FogSettings;
        m_wmEnvironmentSetting.LightSettings = settings.AmbientLightSettings;
        m_light.Color = settings.DirectionalLightColor;

        var water = settings.WaterSettings;
        m_camera.Background = water.DarkColor;
        m_waterBoundaries.UpdateColors(water.DarkColor, water.CloudColor);
        // All four sectors get the same mixed colors, so that their water planes match where they
        // meet. A sector without a renderer is skipped.
        foreach (ushort sector in (ReadOnlySpan<ushort>)[blend.SouthWest, blend.SouthEast, blend.NorthWest, blend.NorthEast])
            SectorManagerModel.GetRenderer(sector)?.Water.UpdateColors(water.BrightColor, water.DarkColor, water.CloudColor);
    }

    WmEnvironmentSettings SettingsOf(ushort sector) => SectorManagerModel.GetSectorDataHeader(sector).EnvironmentSettings;
}
