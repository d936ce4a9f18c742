using Tarvenor.Core;
using Tarvenor.Frame.Application;
using Tarvenor.Rules;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.WorldMap.Cameras;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.StrategicMaps;

/// <summary>The strategic map's "camera" scales and shifts one picture of the world. It opens by zooming out of the clouds,
/// and closes by zooming into them at the place that the player has picked.</summary>
public sealed partial class StrategicMapCameraController : UiView
{
    public enum State { ZoomIn, ZoomOut, UserControlled }

    readonly List<BaseStrategicMapView> m_baseStrategicMapViews = [];

    [Authored] public StrategicMapCameraControllerData m_controllerData;
    [Authored] public RawImage m_fogEffectTarget;
    /// <summary>Seconds for each unit of scale in both zoom animations.</summary>
    [Authored] public float m_snapBackDuration = 0.5f;

    /// <summary>Both animations run between the clouds and a resting view; this is that view's scale, and where it shows the picked tile.</summary>
    float m_restingScale;
    Vector2 m_restingPickOffset;

    [Inject] public IStrategicMapService StrategicMapService { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public WmViewModel ViewModel { get; set; }
    [Inject] public UiAllDialogsClosedSignal AllDialogsClosedSignal { get; set; }
    [Inject] public StrategicMapPlaceMarkerSignal StrategicMapPlaceMarkerSignal { get; set; }
    [Inject] public StrategicMapZoomInSignal StrategicMapZoomInSignal { get; set; }

    public State CameraState { get; private set; }

    RectTransform Image => m_controllerData.m_image;
    float Scale => m_controllerData.Scale;
    IntVector2 LookAtTile => WmCameraUtils.GetTileAt(new(ViewModel.CurrentLookAtX, ViewModel.CurrentLookAtZ), WorldLayout.Side);

    /// <summary>From the middle of the unscaled picture to the picked tile.</summary>
    Vector2 PickOffset => (m_controllerData.WorldToPicture(m_controllerData.PickedWorldMapPosition.ToVector2()) - new Vector2(0.5f)) * Image.Size;

    public void ZoomToPosition(IntVector2 tile)
    {
        if (CameraState == State.ZoomIn) return;
        m_controllerData.PickedWorldMapPosition = tile;
        m_restingScale = MathF.Min(Scale, MAX_USER_SCALE);
        m_restingPickOffset = Image.AnchoredPosition + PickOffset * Scale;
        CameraState = State.ZoomIn;
    }

    public void PlaceMarker(Transform marker, IntVector2 tile)
    {
        var anchor = m_controllerData.WorldToPicture(tile.ToVector2());
        var rect = marker.SceneObject.Rect!;
        rect.Hang(anchor, anchor, rect.Pivot, Vector2.Zero, rect.SizeDelta);
    }

    public override void PostConstruct()
    {
        base.PostConstruct();
        GetAll(m_baseStrategicMapViews);
        AllDialogsClosedSignal.AddListener(OnAllDialogsClosed);
        StrategicMapPlaceMarkerSignal.AddListener(PlaceMarker);
        StrategicMapZoomInSignal.AddListener(ZoomToPosition);
    }

    protected override void PreDestruct()
    {
        AllDialogsClosedSignal.RemoveListener(OnAllDialogsClosed);
        StrategicMapPlaceMarkerSignal.RemoveListener(PlaceMarker);
        StrategicMapZoomInSignal.RemoveListener(ZoomToPosition);
    }

    /// <summary>The scene is built anew for every opening.</summary>
    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        if (ApplicationModel.IsHttpConnected) StrategicMapService.RequestInfo();
        TakeOverScreen();
        foreach (var layer in m_baseStrategicMapViews) layer.InitMarkers();
        m_controllerData.PickedWorldMapPosition = LookAtTile;
        m_restingScale = 1;
        m_restingPickOffset = PickOffset;
        CameraState = State.ZoomOut;
        ZoomThroughFog(m_controllerData.TotalFogAtScale);
    }

    protected override void OnDisabled()
    {
        if (UiManagerExists) GiveScreenBack();
        base.OnDisabled();
    }

    protected override void OnFrame()
    {
        foreach (var layer in m_baseStrategicMapViews)
            if (layer.OnUpdate()) return;
        if (CameraState == State.ZoomOut) StepOut();
        else if (CameraState == State.ZoomIn) StepIn();
        else ReadPinch();
    }

    void StepOut()
    {
        var scale = MathF.Max(1, Scale - Time.Delta / m_snapBackDuration);
        m_restingPickOffset = PickOffset;
        ZoomThroughFog(scale);
        if (scale > 1) return;
        CameraState = State.UserControlled;
        AcceptClicks();
    }

    void StepIn()
    {
        var handedOver = false;
        foreach (var layer in m_baseStrategicMapViews) handedOver |= layer.OnZoomIn(Scale);
        if (!handedOver) ZoomThroughFog(MathF.Min(m_controllerData.TotalFogAtScale, Scale + Time.Delta / m_snapBackDuration));
    }

    /// <summary>As the clouds close, the picked tile slides from where the resting view shows it to the middle of the screen.</summary>
    void ZoomThroughFog(float scale)
    {
        var fog = (scale - m_restingScale) / (m_controllerData.TotalFogAtScale - m_restingScale);
        Image.LocalScale = new(scale);
        Image.AnchoredPosition = m_restingPickOffset * (1 - fog) - PickOffset * scale;
        UiManager.FogEffect.SetFogIntensity(fog, m_fogEffectTarget);
    }

    void TakeOverScreen()
    {
        TopBar?.EnableButton(UiTopBar.ButtonMode.Close, OnCloseButtonClicked);
        TopBar?.SetTitle("base.map.strategic_map", localize: true);
        Ingame?.BottomBar?.SetActive(false);
        UiManager.EnableSceneRendering(enabled: false, visible: false);
    }

    void GiveScreenBack()
    {
        TopBar?.DisableButton(OnCloseButtonClicked);
        if (DialogManager is not { HasOpenDialogs: true })          // otherwise the bars are the dialog's
        {
            TopBar?.HideTitle();
            Ingame?.BottomBar?.SetActive(true);
        }
        UiManager.EnableSceneRendering(enabled: true, visible: true);
        AcceptClicks();
    }

    /// <summary>The world map's camera has blocked them since it began to zoom out.</summary>
    static void AcceptClicks() => UiManager.m_invisibleClickCatcher.OrNone()?.SetActive(false);

    /// <summary>Closing a dialog restores the bars and the scene.</summary>
    void OnAllDialogsClosed()
    {
        if (IsActiveAndEnabled && CameraState != State.ZoomIn) TakeOverScreen();
    }

    bool OnCloseButtonClicked(UiButton button)
    {
        ZoomToPosition(LookAtTile);
        return true;
    }
}
