/*
 * Checks text and motion widgets on one gallery page: cut texts, a ticker, a name drawn in
 * batches, a swiped row and a part that folds. Each test gets its own rig from the constructor,
 * takes the first widget of a type through First and compares what it shows after some steps.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Widgets.Effects;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Transitions;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Client.Tests.Ui.Widgets;

public sealed class TextWidgetTests : IDisposable
{
    readonly TestRig _rig = new TestRig().With(GameAssemblies.All);

    public TextWidgetTests()
    {
        _rig.Load("Gallery.TextWidgets");
        _rig.Step(3);
    }

    public void Dispose() => _rig.Dispose();

    T First<T>() where T : class => _rig.FindAll<T>().First();

    [Fact]
    public void A_long_text_is_cut_to_its_rectangle_and_a_short_one_is_left_alone()
    {
        var text = First<UiTextWithEllipsis>().m_text!;
        float room = text.SceneObject.Rect!.Rect.Width;
        Assert.EndsWith("...", text.Value, StringComparison.Ordinal);
        // The cut text must fit, yet end at most two font sizes short of the edge, so cutting away
        // far too much also fails.
        Assert.InRange(text.PreferredWidth, room - 2 * text.FontSize, room);
        text.Value = "Nile";
        _rig.Step();
        Assert.Equal("Nile", text.Value);
    }

    [Fact]
    public void The_ticker_wraps_by_its_own_width()
    {
        var text = First<UiTextTicker>().m_text;
        float before = text.AnchoredPosition.X;
        // At 50 units a second a hundred of these steps cover one text width, and the 101st goes
        // past the wrap. With a width of 200, each step moves 2 units and the text ends 2 units
        // left of its start.
        _rig.Step(101, text.Size.X / 50 / 100);
        Assert.Equal(before - text.Size.X / 100, text.AnchoredPosition.X, 0.5);
    }

    [Fact]
    public void A_name_drawn_as_a_mesh_is_split_into_batches_that_a_shorter_name_hides_again()
    {
        var name = First<UiPlayerName>();
        IEnumerable<string> Shown() =>
            _rig.FindAll<Text>().Where(text => text.IsActiveAndEnabled && text.Transform.Parent == name.Transform).Select(text => text.Value);
        Assert.Equal(["NILO", " | ", "Neferu"], Shown());
        name.m_name.Add<UiToMeshConverter>();
        name.Set("", "Amenhotep the 3");
        // Batches hold up to seven characters, spaces included: 15 characters make 7, 7 and 1.
        Assert.Equal(["Amenhot", "ep the ", "3"], Shown());
        name.Set("", "Bek");
        Assert.Equal(["Bek"], Shown());
    }

    [Theory]
    [InlineData(-150, true)]
    [InlineData(-60, false)]
    public void A_swiped_row_settles_at_the_nearer_end(float pixels, bool opens)
    {
        var swipe = First<UiMailEntrySwipe>();
        _rig.Drag(swipe, new(pixels, 0));
        _rig.Step(70);
        Assert.Equal(opens, swipe.Swiped);
        Assert.Equal(opens ? swipe.m_pivotMax : swipe.m_pivotMin, swipe.SceneObject.Rect!.Pivot.X, 0.01);
    }

    [Fact]
    public void A_fold_out_follows_its_content_at_once_and_folds_in_gradually()
    {
        var fold = First<UiFoldOut>();
        UiFoldOut.SetHeight(fold.m_source!, 140);
        _rig.Step();
        Assert.Equal(140, UiFoldOut.GetHeight(fold.m_target!));
        fold.SetState(false);
        _rig.Step(2);
        // Two steps into folding the height has left 140 but is still far from closed, which rules
        // out a jump.
        Assert.InRange(UiFoldOut.GetHeight(fold.m_target!), 100, 130);
    }
}
