/*
 * Tests a pooled list and its scroller in a loaded gallery scene, where a few row objects serve
 * many records. The constructor steps three frames before it looks up the list and scroller. The
 * tests then scroll, click or refill, step so that the rows catch up, and read the active rows in
 * order of height.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Gallery.Widgets;
using Tarvenor.Ui.Widgets.Filters;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Client.Tests.Ui.Widgets;

public sealed class PooledListTests : IDisposable
{
    readonly TestRig _rig = new TestRig().With(GameAssemblies.All);
    readonly UiPooledList _list;
    readonly UiListScroller _scroller;

    public PooledListTests()
    {
        _rig.Load("Gallery.PooledList");
        _rig.Step(3);
        _list = _rig.FindAll<UiPooledList>().Single();
        _scroller = _list.Get<UiListScroller>()!;
    }

    public void Dispose() => _rig.Dispose();

    /// <summary>Sorted from top to bottom.</summary>
    List<NumberedRow> Rows => [.. _rig.FindAll<NumberedRow>().Where(row => row.SceneObject.ActiveSelf).OrderByDescending(row => row.Transform.Position.Y)];

    [Theory]
    [InlineData(0, 0)]
    [InlineData(5000, 4999)]        // the gap below row 4999 is still visible
    [InlineData(10_000, 9987)]
    public void Only_the_rows_in_view_have_objects_and_they_stand_in_order(int target, int first)
    {
        _scroller.ScrollTo(target);
        _rig.Step(2);
        Assert.Equal(Enumerable.Range(first, 13).Select(i => $"Row {i}"), Rows.Select(row => row.m_caption.Value));
        // Thirteen objects suffice at these positions; at the end the offset stops at 10,000 - 13
        // = 9987.
        Assert.Equal(13, _rig.FindAll<NumberedRow>().Count());
    }

    [Fact]
    public void The_selection_belongs_to_the_record_and_not_to_the_reused_object()
    {
        _rig.Click(Rows[2]);
        _scroller.ScrollTo(40);
        _rig.Step(2);
        // The object clicked before may now show another record, which must not look selected.
        Assert.DoesNotContain(Rows, row => row.Selected);
        _scroller.ScrollTo(1);
        _rig.Step(2);
        Assert.Equal("Row 2", Rows.Single(row => row.Selected).m_caption.Value);
    }

    [Fact]
    public void A_refill_shows_the_new_records_however_many_there_are()
    {
        _scroller.ScrollTo(5000);
        _rig.Step(2);
        // Few and Other have the same count, so a refill must renew the captions even when the
        // number of rows stays the same. The list starts far down and has to come back to records
        // that exist.
        foreach (var (name, count) in new[] { ("Few", 3), ("Other", 3), ("None", 0), ("More", 20) })
        {
            _list.BeginRefill();
            for (int i = 0; i < count; i++) _list.AddEntry(new NumberedRow.Record($"{name} {i}"));
            _list.EndRefill();
            _rig.Step();
            Assert.Equal(Enumerable.Range(_list.EntryOffset, Math.Min(count, 13)).Select(i => $"{name} {i}"), Rows.Select(row => row.m_caption.Value));
            Assert.Equal(count > 0, _list.SceneObject.Rect!.Size.Y > 0);         // an empty list leaves nothing to scroll
        }
    }

    [Fact]
    public void Paging_stops_at_the_row_that_must_stay_in_view()
    {
        _scroller.ScrollEntriesAnimated(5, UiListScroller.Direction.Down, keepEntryVisible: true, keepEntryIndex: 2);
        _rig.Step(30);
        // Five rows were asked for, but row 2 would leave the view at an offset of 3.
        Assert.Equal(2, _list.EntryOffset);
    }

    [Fact]
    public void The_filter_marks_the_option_in_force_reports_a_pick_and_closes_on_a_click_outside()
    {
        // Single also fails when no indicator or more than one is enabled.
        string Marked() => _rig.FindAll<UiFilterEntry>().Single(entry => entry.m_selectIndicator.Enabled).m_text.Value;
        void Click(string words)
        {
            _rig.Click(TestRig.PointOf(_rig.Label(words)));
            // Gives the filter time to open or close before the next click.
            _rig.Step(40);
        }

        Click("Slot filter");
        Assert.Equal("Ring", Marked());
        Click("Helmet");
        Click("Slot filter");
        Assert.Equal("Helmet", Marked());
        Click("Row 1");
        Assert.DoesNotContain("Helmet", _rig.VisibleTexts());
        // The click outside closes the filter without selecting the row it hit.
        Assert.Equal(-1, _list.GetSelectedIndex());
    }
}
