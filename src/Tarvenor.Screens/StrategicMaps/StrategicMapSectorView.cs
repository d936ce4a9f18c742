/*
 * Copies one outlined header per sector from the template and lets the layer's switch show or hide
 * their common parent. Zooming in as far as the fog threshold sets the waiting flag and, on the
 * world map, starts HandOver, which runs a coordinate task for the picked tile and then dispatches
 * the signal that disables the strategic map. A scene switch disables it at once, without that
 * wait.
 */
using System.Collections;
using Tarvenor.Frame.Application;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Tasks;

namespace Tarvenor.Ui.Screens.StrategicMaps;

/// <summary>Shows the sectors, and hands over to the world map when the zoom has reached the clouds.</summary>
public sealed class StrategicMapSectorView : BaseStrategicMapView
{
    [Authored] public StrategicMapUiToogle m_continentsToggle;
    [Authored] public StrategicMapSectorMarker m_firstSectorMarker;
    [Authored] public SceneObject m_sectorHeaderParent;

    bool m_waitingForSectorsLoadedSignal;

    [Inject] public WmEnableStrategicMapSignal EnableStrategicMapSignal { get; set; }
    [Inject] public SceneSwitchedSignal SceneSwitchedSignal { get; set; }
    [Inject] public WmAutomatedTaskManagerModel AutomatedTaskManagerModel { get; set; }
    [Inject] public WmRunAutomatedTasksSignal RunAutomatedTasksSignal { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }

    public override bool OnUpdate() => m_waitingForSectorsLoadedSignal;

    public override bool OnZoomIn(float zoomFactor)
    {
        // With a TotalFogAtScale of 4, a factor of 3.9 returns false, while 4 begins the
        // hand-over.
        if (zoomFactor < ControllerData.TotalFogAtScale) return false;
        m_waitingForSectorsLoadedSignal = true;
        if (ApplicationModel.OnMap) StartCoroutine(HandOver());
        return true;
    }

    public override void InitMarkers()
    {
        foreach (var sector in StrategicMapSectors.All(Data.StartupDataProvider))
        {
            var header = Copy(m_firstSectorMarker, m_sectorHeaderParent.Transform);
            ControllerData.CoverSector(header.SceneObject.Rect!, sector.x, sector.y);
            header.Init(sector);
        }
        // Comes after the copies: Initialize calls SetActive at once with the switch's current
        // state.
        m_continentsToggle.Initialize(m_sectorHeaderParent.SetActive);
    }

    public override void PostConstruct()
    {
        base.PostConstruct();
        SceneSwitchedSignal.AddListener(OnSceneSwitch);
    }

    protected override void PreDestruct() => SceneSwitchedSignal.RemoveListener(OnSceneSwitch);

    void OnSceneSwitch() => EnableStrategicMapSignal.Dispatch(new(m_enable: false, m_instant: true));

    /// <summary>The clouds stay closed until the land around the picked tile is there.</summary>
    IEnumerator HandOver()
    {
        var tile = ControllerData.PickedWorldMapPosition;
        UiManager.EnableSceneRendering(enabled: true, visible: true);
        AutomatedTaskManagerModel.Task = AutomatedTaskManagerModel.CreateCoordTask(
            tile.x, tile.y, WmGridPointType.LowerLeft, useCameraOffset: false, keepCameraDistance: true);
        // The task must be in the model before this signal. The loop below then waits until the
        // task is gone and the view is fully loaded.
        RunAutomatedTasksSignal.Dispatch();
        while (AutomatedTaskManagerModel.HasTask || !ViewModel.ViewIsFullyLoaded) yield return null;
        yield return null;
        EnableStrategicMapSignal.Dispatch(new(m_enable: false, m_instant: false));
    }
}
