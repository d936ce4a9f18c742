/*
 * Assembles the guardian dialog in one pass and wires its parts together. Fill makes the picture,
 * the stage, the card strip and both panels first, because the celebration and the selector take
 * references to them. AddSelector then puts the swipe, texture and tween components on the picture
 * and connects them to the stage. GuardianView comes last and receives the finished parts; from
 * then on it coordinates them at run time. A derived class registers the same build under a second
 * dialog name.
 */
using Tarvenor.CityScene.Pictures;
using Tarvenor.CityScene.Stages;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Hud.Swipes;
using Tarvenor.Ui.Screens.Guardians;
using Tarvenor.Ui.Widgets.Tweens;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>Builds the guardian dialog: the stage fills the screen, with a panel on either side and the cards of all guardians below.</summary>
[SceneBuilder("Dialog.Guardian")]
class GuardianScene : FullScreenScene
{
    /// <summary>
    /// Shared by the slide-in and slide-out tweens, so the leaving and the arriving figure take
    /// equally long.
    /// </summary>
    const float SLIDE_SECONDS = 0.55f;

    /// <summary>A position far below the rest of the world, so that no other camera shows the stage.</summary>
    static readonly Vector3 s_stage = new(0, -1000, 0);

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.m_topBarTitle = "base.title.Guardian3DView";
        dialog.m_hideBottomBar = true;
        var picture = screen.Box("Stage picture").Add<RawImage>();
        var stage = StageBuilder.Temple(screen, s_stage);
        var strip = screen.GuardianStrip();
        // Corner (0, 1) is the upper left and (1, 1), used for the tabs panel below, the upper
        // right.
        var left = screen.StagePanel("Guardian", Vector2.UnitY);
        var basicInfo = left.BasicInfo();
        left.LevelPanel();
        left.StatsPanel();
        var right = screen.StagePanel("Tabs panel", Vector2.One);
        var tabs = right.GuardianTabs(screen, out var equipment);

        // The celebration needs the director, the right panel and the power display, so it can
        // only be made once all of them exist.
        var director = stage.Cutscene();
        var celebration = screen.Celebration(director, right, basicInfo.m_power);
        celebration.m_guardianTabsList = tabs.m_tabsList;
        celebration.m_panels = [.. new[] { left, right, strip.SceneObject }.Select(panel => panel.Add<CanvasGroup>())];
        // The search includes inactive objects because GuardianTabs has already switched off the
        // contents of the tabs. It must find a match, since the assignment would throw on null.
        right.GetInChildren<UiSelectedGuardianBaseInfoWithMaterial>(inactive: true)!.m_celebration = celebration;

        // Celebration and selector refer to each other. The celebration is passed in here and gets
        // its selector on the next line.
        var selector = AddSelector(picture, stage, director, celebration);
        celebration.m_guardian3DSceneSelector = selector;
        picture.Add<Guardian3dSceneAudioHandler>(a => (a.m_camera, a.m_dialog) = (stage.Camera, dialog));
        picture.SceneObject.StageMusic(GameTrack.Guardians);
        screen.Add<GuardianView>(view =>
        {
            view.m_beastSelector = strip;
            view.m_3dSceneSelector = selector;
            view.m_guardianTabs = tabs;
            view.m_basicInfoView = basicInfo;
            view.m_equipmentView = equipment;
            view.m_celebration = celebration;
            view.m_uiDialog = dialog;
        });
    }

    static Guardian3dSceneSelector AddSelector(RawImage picture, GuardianStage stage, GuardianEvolutionCutsceneDirector director,
        UiGuardianEvolutionAnimationController celebration)
    {
        var swipes = picture.Add<SwipeController>();
        var texture = picture.Add<SceneRenderTextureControllerDynamic>(t => (t.m_uiTargetTexture, t.m_uiTargetImage) = (picture, picture.SceneObject.Rect));
        // Both tweens have the same type and sit on the same object, so they are kept in variables
        // rather than looked up by type later.
        var slideIn = picture.Add<UiFloatTween>(t => t.m_durationSec = SLIDE_SECONDS);
        var slideOut = picture.Add<UiFloatTween>(t => t.m_durationSec = SLIDE_SECONDS);
        // Sits on the camera itself because it works through the camera's render hooks.
        stage.Camera.Add<GuardianShadowDistance>();
        return picture.Add<Guardian3dSceneSelector>(s =>
        {
            s.m_cameraLookAt = stage.LookAt;
            s.m_camera = stage.Camera;
            s.m_guardianModelSlot = stage.Slot;
            s.m_glow = stage.Glow;
            s.m_softSwipeArea = swipes;
            s.m_renderTextureController = texture;
            (s.m_slideInTween, s.m_slideOutTween) = (slideIn, slideOut);
            s.m_cutsceneDirector = director;
            s.m_evolutionAnimationController = celebration;
        });
    }
}

/// <summary>The same dialog under the name that is used while crafting is switched off.</summary>
[SceneBuilder("Dialog.Guardian3DView")]
sealed class Guardian3DViewScene : GuardianScene;
