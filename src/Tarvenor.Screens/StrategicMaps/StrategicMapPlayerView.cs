/*
 * Creates the marker of the player's city and places it and the marker of the current position
 * when the map opens. Later changes of the player's data only refresh the look of the city marker;
 * neither marker is moved again here.
 */
using Tarvenor.Model.Players;
using Tarvenor.Rules;
using Tarvenor.WorldMap.Cameras;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.StrategicMaps;

/// <summary>Marks the player's city and the place where he left the world map.</summary>
public sealed class StrategicMapPlayerView : BaseStrategicMapView
{
    [Authored] public Transform m_playerCityMarkerParent;
    [Authored] public StrategicMapPositionMarker m_currentPositionMarker;

    [Inject] public PlayerModelChangedSignal PlayerModelChangedSignal { get; set; }
    [Inject] public IStrategicMapService StrategicMapService { get; set; }

    public override void InitMarkers()
    {
        // Shared through ControllerData, because StrategicMapAllianceView refreshes this marker
        // and keeps allies' names clear of it.
        var city = ControllerData.PlayerCityMarker = Copy(ControllerData.m_playerMarkerTemplate, m_playerCityMarkerParent);
        city.Show(Data.PlayerDataProvider.GetPlayerInfo(), StrategicMapPlayerMarker.MarkerType.Player);
        Place(city, Data.CityDataProvider.PlayerCityPosition);
        Place(m_currentPositionMarker, WmCameraUtils.GetTileAt(new(ViewModel.CurrentLookAtX, ViewModel.CurrentLookAtZ), WorldLayout.Side));
    }

    public override void PostConstruct()
    {
        base.PostConstruct();
        PlayerModelChangedSignal.AddListener(OnPlayerModelChanged);
    }

    protected override void PreDestruct() => PlayerModelChangedSignal.RemoveListener(OnPlayerModelChanged);

    /// <summary>He may have joined or left an alliance.</summary>
    void OnPlayerModelChanged()
    {
        // The listener is added in PostConstruct, so a change can arrive before InitMarkers has
        // created the marker.
        ControllerData.PlayerCityMarker?.Show(Data.PlayerDataProvider.GetPlayerInfo(), StrategicMapPlayerMarker.MarkerType.Player);
        StrategicMapService.RequestInfo();
    }
}
