/*
 * Builds the plate with icon, text and cancel button that UiMoveGuide controls. The component sits
 * on the outer box and not on the plate, so hiding the plate leaves the component's own object
 * active.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Hud.Moves;

/// <summary>Builds the instruction below the top bar for moving a building.</summary>
sealed class MoveGuideBuilder : IHudPiece
{
    /// <summary>From the top of the screen.</summary>
    public const float BOTTOM = TOP + Theme.Row72;
    const float WIDTH = 800, TOP = 96, CANCEL = 160;

    public HudSlot Slot => HudSlot.OverScene;
    public int Order => 30;

    public void AddTo(SceneObject parent) => Build(parent);

    public static UiMoveGuide Build(SceneObject screen)
    {
        var guide = screen.Box("Move guide");
        var plate = guide.Line(padding: new(Theme.Gap, Theme.Tight, 0, 0), name: "Plate");
        // Hangs from the top centre of the screen. The offset is negative because y grows upwards,
        // which puts the upper edge 96 below the top.
        plate.Rect!.Hang(new(0.5f, 1), new(0.5f, 1), new(0.5f, 1), new(0, -TOP), new(WIDTH, Theme.Row72));
        plate.Plate(Looks.Tooltip, stopsPointer: true);
        plate.Icon("action/m_movemode", Theme.Row56);
        var text = plate.Text("", Theme.Strong);
        text.SceneObject.Flexible();
        // The blank caption is only a start: UiMoveGuide.Show writes the localized word into it.
        var cancel = plate.Button(ButtonKind.DarkBlue, " ");
        cancel.SceneObject.Sized(width: CANCEL);
        plate.SetActive(false);
        return guide.Add<UiMoveGuide>(g =>
        {
            g.m_plate = plate;
            g.m_text = text;
            g.m_btCancel = cancel.Add<UiButton>();
        });
    }
}
