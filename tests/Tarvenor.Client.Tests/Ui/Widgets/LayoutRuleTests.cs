/*
 * Checks four layout widgets by placing them on a canvas and reading the resulting rectangles.
 * Part builds centred boxes of a given size, and stepping the rig runs the frames in which the
 * frame-driven widgets do their work. The template applier and the size limit need no step, since
 * one is called directly and the other answers a layout query.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.LayoutRules;

namespace Tarvenor.Client.Tests.Ui.Widgets;

public sealed class LayoutRuleTests : IDisposable
{
    readonly TestRig _rig = new();
    readonly SceneObject _canvas = new("Canvas", rect: true);

    public LayoutRuleTests() => _canvas.Add<Canvas>();

    public void Dispose() => _rig.Dispose();

    /// <summary>
    /// Anchors and pivot are all at 0.5, so an edge lies half a size away from LocalPosition.
    /// </summary>
    SceneObject Part(string name, float width, float height)
    {
        var part = _canvas.Box(name);
        part.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, new(width, height));
        return part;
    }

    [Fact]
    public void Stands_beside_what_moves_and_grows()
    {
        var (first, second) = (Part("First", 100, 40), Part("Second", 20, 20));
        second.Add<AnchorToSibling>(a =>
        {
            a.m_sibling = first.Rect;
            a.m_targetEdge = AnchorToSibling.UiTargetEdge.Right;
            a.m_spacing = 10;
        });
        _rig.Step();
        // Half of the first width plus the spacing: 50 + 10. The second's own width does not
        // enter. After the move it is 30 + 100 + 10 = 140.
        Assert.Equal(60, second.Rect!.LocalPosition.X);
        first.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), new(30, 0), new(200, 40));
        _rig.Step();
        Assert.Equal(140, second.Rect.LocalPosition.X);
    }

    [Theory]
    [InlineData(0, true, 300, 80)]
    [InlineData(0, false, 100, 80)]
    [InlineData(1, true, 100, 40)]          // the template does not exist
    public void Takes_from_a_template_what_it_is_told(int template, bool width, float wide, float high)
    {
        var part = Part("Part", 100, 40);
        var applier = part.Add<UiRectTransformTemplateApplier>(a =>
        {
            a.m_adjustTarget = part.Rect!;
            a.m_transformTemplates = [Part("Template", 300, 80).Rect!];
            a.m_applyWidth = width;
        });
        applier.ApplyTemplate(template);
        Assert.Equal(new(wide, high), part.Rect!.Size);
    }

    [Fact]
    public void Frames_grow_but_never_shrink_below_their_start()
    {
        var (frame, content) = (Part("Frame", 100, 100), Part("Content", 150, 50));
        frame.Add<GrowWithChildWhenNecessary>(g =>
        {
            g.m_child = content.Rect;
            g.m_xSpacing = 10;
            g.m_ySpacing = 10;
        });
        _rig.Step();
        // 150 + 10 exceeds the 100 at the start, but 50 + 10 does not, so the height stays.
        Assert.Equal(new Vector2(160, 100), frame.Rect!.Size);
    }

    [Theory]
    [InlineData(200, 200)]
    [InlineData(0, 350)]
    public void Asks_for_no_more_than_the_limit(int most, float asked)
    {
        var part = Part("Part", 10, 10).Sized(350, 10);
        part.Add<UiLayoutSizeLimit>(l => l.m_maxWidth = most);
        // A limit of 0 means none, so the full 350 is asked for.
        Assert.Equal(asked, Layouts.Preferred(part.Rect!, Axis.Horizontal));
    }
}
