namespace Tarvenor.WorldMap.Views;

/// <summary>At the lowest quality the map's shaders leave out shadows, clouds and fine patterns, which a computer without
/// a graphics card cannot afford.</summary>
public static class WmDetail
{
    const int FULL_FROM = 1;

    public static bool IsPlain => Quality.Level < FULL_FROM;

    public static void ApplyTo(Material material) => material.Keyword("PLAIN", IsPlain);
}
