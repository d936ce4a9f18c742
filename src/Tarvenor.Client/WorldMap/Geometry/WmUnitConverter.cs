namespace Tarvenor.WorldMap.Geometry;

/// <summary>Converts between a tile's height level and the height at which it is drawn. The step from water to land is 1, every further step 0.5.</summary>
public static class WmUnitConverter
{
    /// <summary>Keeps a height that lost precision from falling to the level below.</summary>
    public const float FLOAT_THRESHOLD = 0.005f;

    public static float ConvertLogicalToRenderHeight(int level) => level == 0 ? 0 : (level - 1) * 0.5f + 1;

    public static int ConvertRenderToLogicalHeight(float height) => Math.Max(0, (int)((height + FLOAT_THRESHOLD) * 2) - 1);
}
