/*
 * Connects the toggle, the strip of beasts and the sector markers, so that a choice in the strip
 * changes the markers directly.
 */
namespace Tarvenor.Ui.Screens.StrategicMaps;

/// <summary>Shows in which sectors the chosen beast lives.</summary>
public sealed class StrategicMapBeastsView : BaseStrategicMapView
{
    [Authored] public StrategicMapUiToogle m_beastsToggle;
    [Authored] public StrategicMapBeastsMarkers m_beastMarkers;
    [Authored] public StrategicMapBeastsSelector m_beastSelector;

    public override void InitMarkers()
    {
        m_beastMarkers.Init(ControllerData, Data.StartupDataProvider);
        // The markers must be set up first, because the selector reports its first beast at once
        // to SetBeast.
        m_beastSelector.Init(Data.StartupDataProvider, m_beastMarkers.SetBeast, excludeNotHuntables: true, "", isSelectionSnapToView: false);
        m_beastsToggle.Initialize(OnToggleBeasts);
    }

    void OnToggleBeasts(bool show)
    {
        m_beastMarkers.ShowMarkers(show);
        m_beastSelector.Show(show);
    }
}
