using Tarvenor.CityScene.Pictures;
using Tarvenor.CityScene.Stages;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Hud.Swipes;
using Tarvenor.Ui.Screens.Guardians;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Tweens;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// Builds the guardian dialog: the stage fills the screen, with a panel on either side and the cards of all guardians below.
[SceneBuilder("Dialog.Guardian")]
class GuardianScene : DialogScene
{
    const float PANEL = 448, SLIDE_SECONDS = 0.55f;

    /// Far below everything else in the world.
    static readonly Vector3 s_stage = new(0, -1000, 0);

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.m_topBarTitle = "base.title.Guardian3DView";
        dialog.m_disableSceneRendering = dialog.m_hideBottomBar = true;
        var picture = screen.Box("Stage picture").Add<RawImage>();
        var stage = StageBuilder.Temple(screen, s_stage);
        var strip = screen.GuardianStrip();
        var left = Panel(screen, "Guardian", Vector2.UnitY);
        var basicInfo = left.BasicInfo();
        left.LevelPanel();
        var right = Panel(screen, "Tabs panel", Vector2.One);
        var tabs = right.GuardianTabs(screen);

        var director = stage.Cutscene();
        var celebration = screen.Celebration(director);
        celebration.m_guardianTabsList = tabs.m_tabsList;
        celebration.m_panels = [.. new[] { left, right, strip.SceneObject }.Select(panel => panel.Add<CanvasGroup>())];
        right.GetInChildren<UiSelectedGuardianBaseInfoWithMaterial>(inactive: true)!.m_celebration = celebration;

        var selector = AddSelector(picture, stage, director, celebration);
        celebration.m_guardian3DSceneSelector = selector;
        picture.Add<Guardian3dSceneAudioHandler>(a => (a.m_camera, a.m_dialog) = (stage.Camera, dialog));
        screen.Add<GuardianView>(view =>
        {
            view.m_beastSelector = strip;
            view.m_3dSceneSelector = selector;
            view.m_guardianTabs = tabs;
            view.m_basicInfoView = basicInfo;
            view.m_uiDialog = dialog;
        });
    }

    static Guardian3dSceneSelector AddSelector(RawImage picture, GuardianStage stage, GuardianEvolutionCutsceneDirector director,
        UiGuardianEvolutionAnimationController celebration)
    {
        var swipes = picture.Add<SwipeController>();
        var texture = picture.Add<SceneRenderTextureControllerDynamic>(t => (t.m_uiTargetTexture, t.m_uiTargetImage) = (picture, picture.SceneObject.Rect));
        var slideIn = picture.Add<UiFloatTween>(t => t.m_durationSec = SLIDE_SECONDS);
        var slideOut = picture.Add<UiFloatTween>(t => t.m_durationSec = SLIDE_SECONDS);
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

    /// As high as its content, in an upper corner of the screen.
    static SceneObject Panel(SceneObject screen, string name, Vector2 corner)
    {
        var panel = screen.Column(padding: new(Theme.Gap), name: name);
        panel.Plate(Looks.Panel, stopsPointer: true);
        panel.Rect!.Hang(corner, corner, corner, new(corner.X > 0 ? -Theme.Pad : Theme.Pad, -Theme.FrameTopY - Theme.Gap), new(PANEL, 0));
        panel.Add<SizeFitter>(f => f.Horizontal = SizeFit.Free);
        return panel;
    }
}

/// The same dialog under the name that is used while crafting is switched off.
[SceneBuilder("Dialog.Guardian3DView")]
sealed class Guardian3DViewScene : GuardianScene;
