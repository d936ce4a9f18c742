/*
 * Builds the permanent scene in a single pass: first the managers, the camera and the event
 * system, then a canvas whose children are created from back to front. Build connects the
 * components as it goes, so an object must exist before the step that receives it. FillIngame adds
 * the layers of the in-game screen and stores the pieces that other components need in UiIngame.
 * The remaining helpers build the camera, the scene's image and still, and the loading indicator.
 */
using Tarvenor.CityScene.Cameras;
using Tarvenor.CityScene.Guardians;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Options;
using Tarvenor.Services.Sounds;
using Tarvenor.Tutorial;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Profiling;
using Tarvenor.Ui.Framework.SceneImages;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Framework.Tooltips;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Hud.Supports;
using Tarvenor.Ui.Ingame;
using Tarvenor.Ui.Widgets.Flights;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Framework;

/// <summary>The first scene, which stays loaded until the logout. Its first object starts the game, so the order of creation matters.</summary>
[SceneBuilder("main_ui")]
sealed class MainUiScene : ISceneBuilder
{
    const float DRAG_CM = 0.2f;

    /// <summary>
    /// Set at the start of Build, because AddCamera reads it.
    /// </summary>
    SceneBuild _b = null!;

    public IEnumerable<float> Build(SceneBuild b)
    {
        _b = b;
        b.Permanent = true;
        var main = b.Object("Main").Add<MainView>();
        main.SceneObject.Add<EnergySaver>();
        var manager = b.Object("UI manager");
        manager.Add<SoundSource>(s => s.Group = GameSounds.Effects);
        b.Object("Ears", manager).Add<TvAudioListener>();
        b.Object("Tidings", manager).Add<AudioView>();
        b.Object("Guardian graphics", manager).Add<GfxManager>();
        var camera = AddCamera(manager);
        var events = b.Object("UIEventSystem").Add<EventSystem>();
        events.Add<UiDragThresholdConverter>(c => c.m_dragThresholdCm = DRAG_CM);
        // The fade takes the event system, which is why that is created before it. It starts
        // disabled.
        var fade = camera.Add<CameraFade>(f => f.m_uiEventSystem = events);
        fade.m_fadeSpeed = 6;       // out and in again within half a second
        fade.Enabled = false;
        var screens = b.Object("Screens").Add<UiScreenManager>();

        var canvas = b.Rect("Canvas");
        // The UI camera draws only this layer, so the canvas must be on it to be seen.
        canvas.Layer = Layers.Ui;
        var area = canvas.Add<Canvas>();
        canvas.Add<CanvasScaler>();
        canvas.Add<Raycaster>();
        EdgeShades.AddTo(canvas);
        var ingame = canvas.Box("Ingame");
        screens.m_screenIngame = ingame.OpensAndCloses<UiOpenCloseAnimator>();
        screens.m_ingame = ingame.Add<UiIngame>();
        ingame.Add<UiEscapeKey>();
        ingame.Add<PremiumGuardianMaterialListener>();
        // Must run before the flights are built below, since it sets the top bar that they are
        // given.
        FillIngame(ingame, screens.m_ingame);
        // Built after the layers of the in-game screen, so that it lies in front of them.
        var arrow = IndicatorArrowBuilder.Build(ingame);
        screens.m_screenLogin = canvas.SceneLoader("Screen.Login");
        screens.m_screenLogin.m_unloadOnDisable = true;      // The screen determines its purpose each time it is loaded.
        main.m_loadingIndicator = AddLoadingIndicator(canvas);          // below the message boxes, whose text it would cover
        screens.m_ingame.m_messageBoxManager = canvas.MessageBoxManager();
        screens.m_ingame.m_toolTip = canvas.ToolTip();
        screens.m_ingame.m_supportToolManager = canvas.Add<UiSupportToolManager>();
        screens.m_ingame.m_itemAnimator = FlightsBuilder.Build(ingame, screens.m_ingame.m_topBar!);
        canvas.Add<DeveloperKeys>();
        // The last child added to the canvas, so it covers the screens, message boxes and tooltips
        // while it is active. It starts inactive, and UiManager receives it.
        var catcher = canvas.Box("Click catcher");
        catcher.Add<EmptyGraphic>();
        catcher.SetActive(false);
        // Comes last because it collects the fade, canvas, camera, click catcher and arrow made
        // above.
        manager.Add<UiManager>(m =>
        {
            m.m_cameraFade = fade;
            m.m_canvas = area;
            m.m_uiCamera = camera;
            m.m_invisibleClickCatcher = catcher;
            m.m_indicatorArrow = arrow;
        });
        // Nothing is yielded earlier, so the whole scene is built in the iterator's first step.
        yield return 1;
    }

    Camera AddCamera(SceneObject manager)
    {
        // With the camera at z = -1000, a near plane of 1 and a far plane of 2000, it sees z from
        // -999 to 1000, which puts the canvas plane at 0 in the middle of the range.
        const float distance = 1000;
        var o = _b.Object("UI camera", manager);
        o.Tag = "MainCamera";
        o.Transform.LocalPosition = new(0, 0, -distance);
        return o.Add<Camera>(c =>
        {
            c.Depth = 1;                    // after the scene, over which it draws
            c.Orthographic = true;
            // The orthographic size is half the visible height, so the view spans exactly
            // Canvas.WorldHeight.
            c.OrthographicSize = Canvas.WorldHeight / 2;
            c.CullingMask = Layers.Bit(Layers.Ui);
            c.Near = 1;
            c.Far = 2 * distance;
            c.Background = Color.Black;
        });
    }

    /// <summary>Adds the layers of the in-game screen from back to front.</summary>
    static void FillIngame(SceneObject screen, UiIngame ingame)
    {
        // Kept in a variable because the fog target and the still below are both connected to this
        // image.
        var scene = AddSceneImage(screen);
        IHudPiece.AddAll(HudSlot.OverScene, screen);
        ingame.m_locator = screen.SceneLoader("Hud.Locator");
        // The fog's box comes after the scene image, the first HUD pieces and the locator, and so
        // covers them, but not the map, bars and windows added later.
        scene.m_fogTarget = WmFogEffect.AddTarget(screen.Box("Fog"));
        AddSceneStill(screen, scene);
        ingame.m_strategicMap = screen.SceneLoader("Hud.StrategicMap", loader => loader.m_unloadOnDisable = true);
        ingame.m_bottomBar = BottomBarBuilder.Build(screen);
        // Dialogs and overlays are added between the two bars, so they cover the bottom bar while
        // the top bar stays in front of them.
        ingame.m_dialogManager = screen.DialogManager();
        ingame.m_overlayStack = screen.OverlayStack();
        IHudPiece.AddAll(HudSlot.OverWindows, screen);
        ingame.m_topBar = TopBarBuilder.Build(screen);
        IHudPiece.AddAll(HudSlot.OverBars, screen);
    }

    static UiSceneImage AddSceneImage(SceneObject ingame)
    {
        var o = ingame.Box("Scene image");
        // The picture starts fully transparent, so it shows nothing until its colour is changed.
        var picture = o.Add<DeactivatableRawImage>(i => i.Color = Color.Clear);
        o.Add<CameraInputSourceVexelUI>();
        o.Add<UiScenePicker>();
        return o.Add<UiSceneImage>(i => i.m_renderTarget = picture);
    }

    static void AddSceneStill(SceneObject ingame, UiSceneImage scene)
    {
        var picture = ingame.Box("Scene still").Add<RawImage>();
        picture.Add<UiSceneStill>(s =>
        {
            s.m_scene = scene;
            s.m_image = picture;
        });
    }

    static SceneObject AddLoadingIndicator(SceneObject canvas)
    {
        const float size = 96, wheel = 56;
        var indicator = canvas.Box("Loading indicator");
        // Both anchors and the pivot are at the centre, which keeps the 96-unit square in the
        // middle of the canvas at any window size.
        indicator.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, new(size));
        indicator.Plate(new(Looks.Fill(Theme.PanelRadius, Theme.Night900.Faded(0.72f))));
        var sign = indicator.Sign(Sign.Refresh, Theme.Gold400, wheel);
        indicator.Add<LoadingIndicator>(i =>
        {
            // Lets clicks pass through the indicator to what lies behind it.
            i.m_group = indicator.Add<CanvasGroup>(g => g.BlocksPointer = false);
            i.m_wheel = sign.Transform;
        });
        indicator.SetActive(false);
        return indicator;
    }
}
