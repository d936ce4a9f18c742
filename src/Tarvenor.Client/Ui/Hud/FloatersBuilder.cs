/*
 * Makes the column at the right edge into which the pieces of the Floaters slot are put, in their
 * order.
 */
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Hud;

/// <summary>Builds the small buttons on the right of the city.</summary>
sealed class FloatersBuilder : IHudPiece
{
    const float WIDTH = 112, TOP = 128, BESIDE = 8;

    public HudSlot Slot => HudSlot.OverScene;
    public int Order => 40;

    public void AddTo(SceneObject parent) => Build(parent);

    public static void Build(SceneObject screen)
    {
        var column = screen.Column(name: "Floaters");
        // Measured from the top right corner, so the negative offsets move it 8 left and 128 down.
        column.Rect!.Hang(Vector2.One, Vector2.One, Vector2.One, new(-BESIDE, -TOP), new(WIDTH, 0));
        column.Add<SizeFitter>(f => f.Horizontal = SizeFit.Free);
        IHudPiece.AddAll(HudSlot.Floaters, column);
    }
}
