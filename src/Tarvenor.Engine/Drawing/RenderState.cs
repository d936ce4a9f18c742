namespace Tarvenor.Engine;

/// Air and light of the whole program. A camera finds what was written last, so whoever needs something else writes it just before its camera draws.
public static class RenderState
{
    static RenderState()
    {
        Reset();
        Statics.OnReset(Reset);
    }

    public static bool Fog { get; set; }
    /// Its alpha is the most that the fog covers.
    public static Color FogColor { get; set; }
    public static float FogStart { get; set; }
    public static float FogEnd { get; set; }
    public static float FogDensity { get; set; }
    public static Color AmbientSky { get; set; }
    public static Color AmbientEquator { get; set; }
    public static Color AmbientGround { get; set; }
    public static float AmbientIntensity { get; set; }
    /// The sky's colour from all sides.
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
