using Tarvenor.Core;
using Tarvenor.Rules;

namespace Tarvenor.Ui.Screens.StrategicMaps;

/// What the strategic map's controller and layers share: the picture of the world, and where its tiles lie on it.
public sealed class StrategicMapCameraControllerData : Component
{
    [Authored] public RectTransform m_image;
    /// The part of the picture that shows the world, as fractions of its size; the rest is sea.
    [Authored] public Vector2 m_uvMapStart, m_uvMapEnd;
    [Authored] public StrategicMapPlayerMarker m_playerMarkerTemplate;

    public StrategicMapPlayerMarker? PlayerCityMarker { get; set; }
    /// The tile that the world map will show next.
    public IntVector2 PickedWorldMapPosition { get; set; }
    /// At this scale of the picture the clouds are closed.
    public float TotalFogAtScale => 4;

    public float Scale => m_image.LocalScale.X;

    /// From a position in the world to fractions of the picture's size.
    public Vector2 WorldToPicture(Vector2 world) => m_uvMapStart + world / WorldLayout.Side * (m_uvMapEnd - m_uvMapStart);
    public Vector2 PictureToWorld(Vector2 fraction) => (fraction - m_uvMapStart) / (m_uvMapEnd - m_uvMapStart) * WorldLayout.Side;

    /// Stretches a child of the picture over one sector.
    public void CoverSector(RectTransform rect, int column, int row)
    {
        var corner = new Vector2(column, row) * WorldLayout.SectorSide;
        rect.Hang(WorldToPicture(corner), WorldToPicture(corner + new Vector2(WorldLayout.SectorSide)), new(0.5f), Vector2.Zero, Vector2.Zero);
    }
}
