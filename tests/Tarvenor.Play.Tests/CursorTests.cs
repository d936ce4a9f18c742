/*
 * Moves the pointer over the palace, the sky and a menu button and reads the cursor eight frames
 * after each move. The sky follows each hand, so a hand that is left over from the previous target
 * fails the test.
 */
using Tarvenor.Engine.Testing;

namespace Tarvenor.Play.Tests;

public sealed class CursorTests
{
    const int Palace = 1;

    [Fact]
    public void The_cursor_is_a_hand_over_buttons_and_buildings_only()
    {
        using var play = new PlayRig();
        play.PlayUntilCity();
        var sky = new Vector2(600, 960);

        Assert.Equal(PointerShape.Hand, CursorAt(play.TurnTo(Palace)));
        Assert.Equal(PointerShape.Arrow, CursorAt(sky));
        Assert.Equal(PointerShape.Hand, CursorAt(TestRig.PointOf(play.Rig.Label("Inventory"))));
        Assert.Equal(PointerShape.Arrow, CursorAt(sky));

        PointerShape CursorAt(Vector2 point)
        {
            play.Rig.MoveTo(point);
            play.Rig.Step(8);
            return TestRig.Cursor;
        }
    }
}
