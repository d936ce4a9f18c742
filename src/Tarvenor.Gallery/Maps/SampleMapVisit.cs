using System.Collections;
using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Options;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.Cities;
using Tarvenor.WorldMap.Cameras;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Gallery.Maps;

/// <summary>Replaces the scene switch for a map that is opened separately: creates the player's city and signals the arrival.</summary>
sealed class SampleMapVisit : View
{
    [Authored] public IntVector2 m_city;
    [Authored] public float m_distance;

    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public PlayerCityModel PlayerCityModel { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }
    [Inject] public OptionsModel Options { get; set; }
    [Inject] public WmViewModel ViewModel { get; set; }
    [Inject] public SceneSwitchedSignal SceneSwitchedSignal { get; set; }
    [Inject] public WmSetSceneActive SetSceneActive { get; set; }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        Options.LoadOptions();      // without loaded options, shadows are disabled
        StartCoroutine(Arrive());
    }

    /// <summary>The map's own components start first.</summary>
    IEnumerator Arrive()
    {
        yield return null;
        PlayerCityModel.Initialize(
            new()
            {
                city = new() { id = 7, name = "Neferu", power = 182_400 },
                coordinates = new() { x = m_city.x, y = m_city.y },
                playerId = 7,
                palaceLevel = 14,
            },
            ServerTimeModel.CurrentTime);
        ApplicationModel.CurrentSceneName = GameConfig.SCENE_WORLDMAP;
        SceneSwitchedSignal.Dispatch();
        SetSceneActive.Dispatch();
        while (!ViewModel.ViewIsFullyLoaded) yield return null;
        yield return new WaitSeconds(0.1f);     // the first jump sets its own camera distance
        Camera.Main?.Get<WmCameraController>()?.SetCameraToGroundDistance(m_distance);
    }
}
