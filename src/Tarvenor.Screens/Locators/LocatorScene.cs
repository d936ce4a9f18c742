/*
 * Builds the locator window: a bar with a search button, two coordinates, the distance and the
 * compass, then the out-of-reach line and the floater for the hunt. Fill creates the
 * LocatorDialogView first and assigns each widget to its fields as the parts are made. The view
 * uses these fields in every frame without testing them for null, so a part that is removed here
 * must also go from the view.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Screens.StrategicMaps;
using Tarvenor.Ui.Screens.Watchtowers;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Floaters;
using static Tarvenor.Ui.Framework.Wording.UiTextTools;

namespace Tarvenor.Ui.Screens.Locators;

/// <summary>The coordinates and the compass at the upper right of the world map, left of the floaters.</summary>
[SceneBuilder("Hud.Locator")]
sealed class LocatorScene : WindowScene
{
    const float WIDTH = 392, RIGHT = 128, TOP = 128, NUMBER_WIDTH = 48, NEEDLE = 40;

    protected override void Fill(SceneObject window)
    {
        window.OpensAndCloses<UiOpenCloseAnimator>();
        var view = window.Add<LocatorDialogView>();
        var column = window.Column(Theme.Tight, name: "Locator");
        // The column hangs from the upper right corner, so the offset is negative in both
        // directions: 128 to the left and 128 down.
        column.Rect!.Hang(Vector2.One, Vector2.One, Vector2.One, new(-RIGHT, -TOP), new(WIDTH, 0));
        // The fitter leaves the width alone, which keeps the 392 set above.
        column.Add<SizeFitter>(f => f.Horizontal = SizeFit.Free);

        var bar = column.Line(Theme.Tight, new(Theme.Tight), name: "Bar");
        bar.Plate(Looks.Menu, stopsPointer: true);
        view.m_jumpToButton = bar.Tool(Sign.Search).Add<UiButton>();
        view.m_locatorXComponent = AddCoordinate(bar, "X");
        view.m_locatorYComponent = AddCoordinate(bar, "Y");
        bar.Space();
        view.m_distanceText = AddNumber(bar, "Distance", Theme.Value.In(Theme.Gold400), Align.MiddleRight);
        AddCompass(bar, view);

        view.m_outOfReach = column.Line(padding: new(Theme.Tight), align: Align.MiddleCenter, name: "Out of reach");
        view.m_outOfReach.Plate(Looks.Banner(Theme.Warning));
        view.m_outOfReach.Text(Localize("base.map.out_of_reach"), Theme.Strong);
        // Hidden at first; ShowPosition in the view switches it with the tile that is shown.
        view.m_outOfReach.SetActive(false);

        var hunt = column.Line(align: Align.MiddleRight).Floater<UiHuntFloater>("action/m_watchtowerModeMonsters", "Hunt", Localize("base.label.hunt"));
        hunt.m_showWhenDialogOpen = false;
        hunt.m_showDuringTutorial = true;           // which points at it
    }

    /// <summary>
    /// The axis letter is only a label of fixed width. The locator of the number beside it is what
    /// the view needs, so that is returned.
    /// </summary>
    static UiWorldMapLocator AddCoordinate(SceneObject bar, string axis)
    {
        bar.Text(axis, Theme.Label).SceneObject.Sized(width: Theme.Gap);
        return AddNumber(bar, axis + " value", Theme.Value, Align.MiddleLeft);
    }

    static UiWorldMapLocator AddNumber(SceneObject bar, string name, TextKind kind, Align align)
    {
        var text = bar.Text("0", kind, align, name);
        // The locator sits on the object of the text it writes to. The fixed width keeps the
        // neighbours in place when 9 becomes 10.
        return text.SceneObject.Sized(width: NUMBER_WIDTH).Add<UiWorldMapLocator>(l => l.m_text = text);
    }

    static void AddCompass(SceneObject bar, LocatorDialogView view)
    {
        var tool = bar.Tool<UiButtonWithStateTransition>(Sign.House);
        var compass = tool.SceneObject;
        compass.Name = "Compass";
        compass.Add<Canvas>();       // the needle turns in every frame of a drag
        compass.Add<UiButton>();
        // Two nested boxes carry the needle. The view turns Heading towards the city, while Spin
        // is the rotation target of the animator, so neither overwrites the angle of the other and
        // both turns add up.
        var heading = compass.Box("Heading").Free();
        var spin = heading.Box("Spin");
        var needle = spin.Glyph("symbol/arrow_up", NEEDLE);
        // The needle starts faded out. The view asks the animator to fade in or out in its frames,
        // depending on the distance.
        needle.Color = Color.White.Faded(0);
        view.m_compassNeedleRotationTarget = heading.Transform;
        view.m_locatorAnimator = compass.Add<UiLocatorAnimator>(a =>
        {
            a.m_rotationTarget = spin.Transform;
            a.m_needle = needle;
            a.m_ring = tool.Sign!;
            a.m_fadeDuration = 0.4f;
        });
        view.m_centerOnCityButton = compass.Add<UiButtonWithTwoImages>(b =>
        {
            // The tool made above already put this button on the object, so the lookup finds it.
            b.m_button = compass.Get<UiButtonWithStateTransition>()!;
            b.m_image = compass.Outline(Theme.Gold700);
            b.m_imagePressed = compass.Outline(Theme.Turquoise400);
        });
    }
}
