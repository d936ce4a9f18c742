/*
 * Surrounds the map with sea by cloning a template plane into the eight outer cells of a three by
 * three grid, and recolours it through one material.
 */
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Views;

/// <summary>The sea around the world: eight planes, each as large as the map.</summary>
public sealed class WmWaterBoundaries : Component
{
    /// <summary>
    /// The sea takes its dark colour as _Color, where WmWater uses _Color2.
    /// </summary>
    static readonly int s_darkColorPropertyId = Shader.Id("_Color"), s_cloudColorPropertyId = Shader.Id("_ColorClouds");

    /// <summary>Inactive; its height is the height of the sea.</summary>
    [Authored] public SceneObject m_waterPlane;
    [Authored] public Material m_material;

    public bool Initialized { get; private set; }

    /// <summary>
    /// Call it once, because each call adds eight planes and removes none; Initialized tells
    /// whether that has happened.
    /// </summary>
    public void SetWorldmapDimension(WmRect map)
    {
        for (int row = -1; row <= 1; row++)
            for (int column = -1; column <= 1; column++)
            {
                if (row == 0 && column == 0) continue;
                var plane = Life.Clone(m_waterPlane, Transform);
                // Planes are placed by their centres, hence the half: with X = 0 and Width = 1000,
                // the columns lie at -500, 500 and 1500.
                plane.Transform.LocalPosition = new(map.X + map.Width * (column + 0.5f),
                    m_waterPlane.Transform.LocalPosition.Y, map.Y + map.Height * (row + 0.5f));
                plane.Transform.LocalScale = new Vector3(map.Width, map.Height, map.Height) * WmWater.WATER_PRECISIONFIX_SCALE;
                plane.SetActive(true);
            }
        Initialized = true;
    }

    public void UpdateColors(Color dark, Color cloud)
    {
        m_material.Set(s_darkColorPropertyId, dark);
        m_material.Set(s_cloudColorPropertyId, cloud);
        WmDetail.ApplyTo(m_material);
    }
}
