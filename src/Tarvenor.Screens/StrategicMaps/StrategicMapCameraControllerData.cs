using Tarvenor.Core;
using Tarvenor.Rules;

namespace Tarvenor.Ui.Screens.StrategicMaps;

/// <summary>What the strategic map's controller and layers share: the picture of the world, and where its tiles lie on it.</summary>
public sealed class StrategicMapCameraControllerData : Component
{
    [Authored] public RectTransform m_image;
    /// <summary>The part of the picture that shows the world, as fractions of its size; the rest is sea.</summary>
    [Authored] public Vector2 m_uvMapStart, m_uvMapEnd;
    [Authored] public StrategicMapPlayerMarker m_playerMarkerTemplate;

    public StrategicMapPlayerMarker? PlayerCityMarker { get; set; }
    /// <summary>The tile that the world map will show next.</summary>
    public IntVector2 PickedWorldMapPosition { get; set; }
    /// <summary>At this scale of the picture the clouds are closed.</summary>
    public float TotalFogAtScale => 4;

    public float Scale => m_image.LocalScale.X;

    /// <summary>From a position in the world to fractions of the picture's size.</summary>
    public Vector2 WorldToPicture(Vector2 world) => m_uvMapStart + world / WorldLayout.Side * (m_uvMapEnd - m_uvMapStart);
    public Vector2 PictureToWorld(Vector2 fraction) => (fraction - m_uvMapStart) / (m_uvMapEnd - m_uvMapStart) * WorldLayout.Side;

    /// <summary>Stretches a child of the picture over one sector.</summary>
    public void CoverSector(RectTransform rect, int column, int row)
    {
        var corner = new Vector2(column, row) * WorldLayout.SectorSide;
        rect.Hang(WorldToPicture(corner), WorldToPicture(corner + new Vector2(WorldLayout.SectorSide)), new(0.5f), Vector2.Zero, Vector2.Zero);
    }
}
