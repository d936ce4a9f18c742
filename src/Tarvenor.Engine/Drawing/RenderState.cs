namespace Tarvenor.Engine;

/// <summary>Global fog and ambient light. A camera uses the latest values, so code that needs other values sets them just before its camera renders.</summary>
public static class RenderState
{
    static RenderState()
    {
        Reset();
        Statics.OnReset(Reset);
    }

    public static bool Fog { get; set; }
    /// <summary>The alpha value limits the density of the fog.</summary>
    public static Color FogColor { get; set; }
    public static float FogStart { get; set; }
    public static float FogEnd { get; set; }
    public static float FogDensity { get; set; }
    public static Color AmbientSky { get; set; }
    public static Color AmbientEquator { get; set; }
    public static Color AmbientGround { get; set; }
    public static float AmbientIntensity { get; set; }
    /// <summary>True if the ambient light has the same colour from all directions.</summary>
    public static bool AmbientFlat { get; set; }
    public static float ShadowDistance { get; set; }

    static void Reset()
    {
        Fog = false;
        FogColor = Color.Grey;
        FogStart = 0;
        FogEnd = 300;
        FogDensity = 0.01f;
        AmbientSky = AmbientEquator = AmbientGround = new(0.2f, 0.2f, 0.2f);
        AmbientIntensity = 1;
        AmbientFlat = false;
        ShadowDistance = 150;
    }
}
