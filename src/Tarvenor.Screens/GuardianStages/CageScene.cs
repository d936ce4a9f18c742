/*
 * Assembles the cage screen in one pass and hands its parts to a GuardianSelector, which comes
 * last because it refers to much of what was created before. One RawImage shows the stages and
 * also carries the swipe control, the sounds and the music. The notice for an empty cage and the
 * details of a captive sit in separate boxes, which the selector receives as two objects. About
 * fills the left panel, and Arrow makes the buttons on both sides of the figure.
 */
using Tarvenor.CityScene.Pictures;
using Tarvenor.CityScene.Stages;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Swipes;
using Tarvenor.Ui.Screens.Guardians;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Guardians;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>Builds the cage: the stage with the captives, and the details of the selected one beside it.</summary>
[SceneBuilder("Building.Cage")]
sealed class CageScene : FullScreenScene
{
    const float PICTURE = 96, SKILLS_HEIGHT = 300, ARROW_HEIGHT = 120;

    /// <summary>Positions far below the rest of the world, so that no other camera shows the stages.</summary>
    static readonly Vector3 s_cage = new(0, -1200, 0), s_palace = new(0, -1400, 0);

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        // The building's name is already a finished text, so the title bar must not look it up as
        // a key.
        dialog.SetTopBarTitle(UiTextTools.GetBuildingName(UiBuildingType.Cage), localize: false);
        dialog.m_defaultTopBarResources = [UiResourceType.Daggers];
        dialog.m_hideBottomBar = true;
        var picture = screen.Box("Stage picture").Add<RawImage>();
        // At heights of -1200 and -1400 the stages lie 200 apart, so they do not overlap as long
        // as neither is that tall.
        GuardianStage cage = StageBuilder.Cage(screen, s_cage), palace = StageBuilder.Temple(screen, s_palace);
        var empty = screen.Box("Empty");
        empty.Add<VerticalLayout>(l => (l.ChildAlign, l.FillsBreadth) = (Align.MiddleCenter, false));
        var notice = empty.Line(padding: new(Theme.Pad), name: "Notice").Sized(width: Theme.SideWidth);
        notice.Plate(Looks.Panel);
        notice.Icon("building/Cage", PICTURE);
        notice.Lines(UiTextTools.Localize("base.guardians.no_captives"), Theme.Quiet, most: 4).SceneObject.Flexible();
        var captive = screen.Box("Captive");
        About(captive.StagePanel("About", Vector2.UnitY));
        // Created before the panel that takes it as an argument, and on the screen itself rather
        // than in the captive's box.
        var question = screen.CaptiveQuestion();
        captive.StagePanel("What happens", Vector2.One).CaptivePanel(question);
        UiButton back = Arrow(screen, Sign.Back, -1), next = Arrow(screen, Sign.Next, 1);
        var info = screen.Tool(Sign.Info, ButtonKind.LightBlue).Add<UiButton>();
        info.SceneObject.Rect!.Hang(new(0.5f, 0), new(0.5f, 0), new(0.5f, 0), new(0, Theme.Pad), new(Theme.Tool));
        // The arrows and the info button were added after the question, so it is moved to the end
        // of the children to lie above them when it opens.
        question.Transform.SetLast();

        var swipes = picture.Add<SwipeController>();
        var texture = picture.Add<SceneRenderTextureControllerDynamic>(t => (t.m_uiTargetTexture, t.m_uiTargetImage) = (picture, picture.SceneObject.Rect));
        // Only the cage's camera is wired to the sounds, not that of the palace.
        picture.Add<Guardian3dSceneAudioHandler>(a => (a.m_camera, a.m_dialog) = (cage.Camera, dialog));
        picture.SceneObject.StageMusic(GameTrack.Guardians);
        picture.Add<GuardianSelector>(s =>
        {
            (s.m_cage, s.m_palace) = (cage, palace);
            (s.m_textureController, s.m_softSwipeArea, s.m_dialog) = (texture, swipes, dialog);
            (s.m_goLeftButton, s.m_goRightButton, s.m_infoButton) = (back, next, info);
            (s.m_emptyInfo, s.m_captiveInfo) = (empty, captive);
        });
    }

    /// <summary>
    /// Fills the panel from top to bottom: portrait with name and type, level, power, and skills.
    /// Name and type start empty and are handed to the info view.
    /// </summary>
    static void About(SceneObject panel)
    {
        var head = panel.Line(name: "Head").Sized(height: PICTURE);
        var portrait = head.Box("Portrait").Sized(PICTURE, PICTURE).GuardianPortrait(new(PICTURE));
        var texts = head.Column(0, name: "Texts").Flexible();
        var name = texts.Text("", Theme.Subtitle, name: "Name");
        var type = texts.Text("", Theme.Strong.In(Theme.Mist400), name: "Type");
        panel.Add<UiSelectedGuardianBaseInfo>(info => (info.m_portrait, info.m_guardianName, info.m_guardianType) = (portrait, name, type));
        panel.LevelPanel(hasBoost: false);
        panel.PowerPanel();
        panel.Section(UiTextTools.Localize("base.guardians.skills_of_captive"));
        // The fixed height keeps the panel the same size however many skills the captive has
        // unlocked.
        panel.Column(0, name: "Skills").Sized(height: SKILLS_HEIGHT).ModifierRows().m_showOnlyUnlocked = true;
    }

    /// <param name="side">-1 is left of the figure, 1 right.</param>
    static UiButton Arrow(SceneObject screen, Sign sign, int side)
    {
        const float fromMiddle = 340;
        var arrow = screen.Tool(sign);
        // The side turns the fixed distance into an offset from the middle: -1 gives x = -340 and
        // 1 gives x = 340, so the arrows mirror each other.
        arrow.SceneObject.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), new(side * fromMiddle, 0), new(Theme.Tool, ARROW_HEIGHT));
        return arrow.Add<UiButton>();
    }
}
