/*
 * Holds a cell for each sector, stretched over its part of the picture, and pairs the marker
 * inside with the beasts that live there. Init must run once before SetBeast, which otherwise
 * finds no sectors to go through.
 */
using Tarvenor.Ui.Data.Definitions;

namespace Tarvenor.Ui.Screens.StrategicMaps;

/// <summary>One marker for each sector; those of the sectors where the chosen beast lives are shown.</summary>
public sealed class StrategicMapBeastsMarkers : Component
{
    readonly List<(StrategicMapBeastMarker Marker, List<string> Beasts)> m_sectors = [];

    [Authored] public SceneObject m_beastMarkerTemplate;

    public void Init(StrategicMapCameraControllerData map, IStartupDataProvider startupData)
    {
        foreach (var sector in StrategicMapSectors.All(startupData))
        {
            var cell = Life.Clone(m_beastMarkerTemplate, Transform);
            map.CoverSector(cell.Rect!, sector.x, sector.y);
            cell.SetActive(true);
            m_sectors.Add((cell.GetInChildren<StrategicMapBeastMarker>(inactive: true)!, sector.monsterTypes));
        }
        SetBeast("", 0);
    }

    /// <summary>
    /// Switches the whole group, so each sector's own state from SetBeast outlasts hiding and
    /// showing.
    /// </summary>
    public void ShowMarkers(bool show) => SceneObject.SetActive(show);

    public void SetBeast(string beastId, int rarity)
    {
        foreach (var (marker, beasts) in m_sectors)
        {
            var livesHere = beasts.Contains(beastId);
            // Only the marker is switched, not its cell.
            marker.SceneObject.SetActive(livesHere);
            if (livesHere) marker.Show(beastId, rarity);
        }
    }
}
