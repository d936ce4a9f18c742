/*
 * Copies the marker template for each throne location that has coordinates, names the copy and
 * places it on its tile; the layer's switch then shows or hides their common parent.
 */
using Tarvenor.Model.ThroneWars;

namespace Tarvenor.Ui.Screens.StrategicMaps;

/// <summary>Marks the places that alliances fight for.</summary>
public sealed class StrategicMapThroneWarsLocationView : BaseStrategicMapView
{
    [Authored] public StrategicMapUiToogle m_twLocationToggle;
    [Authored] public SceneObject m_twLocationMarkerParent;
    [Authored] public StrategicMapThroneWarsLocationMarker m_locationMarkerTemplate;

    [Inject] public ThroneWarsModel ThroneWarsModel { get; set; }

    public override void InitMarkers()
    {
        foreach (var location in ThroneWarsModel.GetThroneWarsLocationData())
        {
            // A location without coordinates has no tile to stand on and gets no marker.
            if (location.coordinates is not { } tile) continue;
            var marker = Copy(m_locationMarkerTemplate, m_twLocationMarkerParent.Transform);
            marker.Show(location);
            Place(marker, new(tile.x, tile.y));
        }
        m_twLocationToggle.Initialize(m_twLocationMarkerParent.SetActive);
    }
}
