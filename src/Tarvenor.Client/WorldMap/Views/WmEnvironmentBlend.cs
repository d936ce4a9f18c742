/*
 * Works out which sectors' environments act on a point of the map and blends their settings. At
 * picks two columns and two rows around the point and gives each axis a share; the Mix overloads
 * then break the settings down to single colours and numbers, which are all interpolated with the
 * same East and North. The caller has to look up the settings by the four indices and pass them in
 * the same order.
 */
using Tarvenor.Core;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Views;

/// <summary>The four sectors nearest to a point, and how far the point lies from the western and southern ones towards the others.
/// Near a sector's centre it alone counts; on a border both sides count equally.</summary>
public readonly record struct WmEnvironmentBlend(ushort SouthWest, ushort SouthEast, ushort NorthWest, ushort NorthEast, float East, float North)
{
    public static WmEnvironmentBlend At(WmSectorMapping mapping, Vector2 point)
    {
        // Keeps points beyond the map's edge usable, and makes the casts below round down, as no
        // coordinate is negative any more.
        point = Vector2.Clamp(point, Vector2.Zero, new(mapping.GlobalWidth, mapping.GlobalHeight));
        mapping.GetSectorCoordsByGlobalCoords((int)point.X, (int)point.Y, out ushort column, out ushort row);
        var fromCentre = point - new Vector2(column + 0.5f, row + 0.5f) * mapping.SectorWidth;
        var (west, east, eastShare) = Along(column, fromCentre.X);
        var (south, north, northShare) = Along(row, fromCentre.Y);
        return new(
            mapping.GetSectorIndexBySectorCoords(west, south), mapping.GetSectorIndexBySectorCoords(east, south),
            mapping.GetSectorIndexBySectorCoords(west, north), mapping.GetSectorIndexBySectorCoords(east, north), eastShare, northShare);

        (ushort Lower, ushort Upper, float UpperShare) Along(ushort own, float offset)
        {
            // The distance is measured over both axes, so the area where a sector counts alone is
            // a circle.
            float radius = mapping.EnvironmentRadius, distance = fromCentre.Length(), partnerShare = 0;
            if (distance > radius)
            {
                // Scales the share so that it is 0 on the circle and one half on the border. With
                // a sector width of 100, a radius of 20 and a point straight east of the centre,
                // an offset of 35 gives 15 / 60 = 0.25 and an offset of 50 gives 30 / 60 = 0.5.
                float direction = MathF.Abs(offset) / distance;
                partnerShare = direction * (distance - radius) / (mapping.SectorWidth - 2 * direction * radius);
            }
            // The share returned belongs to the upper sector, so it is turned round when the
            // partner is the lower one: 0.25 becomes 0.75. At the map's edge both sides become the
            // same sector.
            return offset < 0
                ? ((ushort)Math.Max(own - 1, 0), own, 1 - partnerShare)
                : (own, (ushort)Math.Min(own + 1, mapping.Width - 1), partnerShare);
        }
    }

    /// <summary>
    /// The order south-west, south-east, north-west, north-east runs through all overloads down to
    /// the interpolator.
    /// </summary>
    public WmEnvironmentSettings Mix(in WmEnvironmentSettings sw, in WmEnvironmentSettings se, in WmEnvironmentSettings nw, in WmEnvironmentSettings ne) => new(
        Mix(sw.FogSettings, se.FogSettings, nw.FogSettings, ne.FogSettings),
        Mix(sw.WaterSettings, se.WaterSettings, nw.WaterSettings, ne.WaterSettings),
        Mix(sw.AmbientLightSettings, se.AmbientLightSettings, nw.AmbientLightSettings, ne.AmbientLightSettings),
        Mix(sw.DirectionalLightColor, se.DirectionalLightColor, nw.DirectionalLightColor, ne.DirectionalLightColor));

    WmFogSettings Mix(WmFogSettings a, WmFogSettings b, WmFogSettings c, WmFogSettings d) => new(
        Mix(a.Color, b.Color, c.Color, d.Color),
        Mix(a.NearDistance, b.NearDistance, c.NearDistance, d.NearDistance),
        Mix(a.FarDistance, b.FarDistance, c.FarDistance, d.FarDistance));

    WmWaterSettings Mix(WmWaterSettings a, WmWaterSettings b, WmWaterSettings c, WmWaterSettings d) => new(
        Mix(a.BrightColor, b.BrightColor, c.BrightColor, d.BrightColor),
        Mix(a.DarkColor, b.DarkColor, c.DarkColor, d.DarkColor),
        Mix(a.CloudColor, b.CloudColor, c.CloudColor, d.CloudColor));

    WmLightSettings Mix(WmLightSettings a, WmLightSettings b, WmLightSettings c, WmLightSettings d) => new(
        Mix(a.SkyColor, b.SkyColor, c.SkyColor, d.SkyColor),
        Mix(a.EquatorColor, b.EquatorColor, c.EquatorColor, d.EquatorColor),
        Mix(a.GroundColor, b.GroundColor, c.GroundColor, d.GroundColor),
        Mix(a.Intensity, b.Intensity, c.Intensity, d.Intensity));

    Color Mix(Color a, Color b, Color c, Color d) => QuadInterpolator.Interpolate(a, b, c, d, East, North);
    float Mix(float a, float b, float c, float d) => QuadInterpolator.Interpolate(a, b, c, d, East, North);
}
