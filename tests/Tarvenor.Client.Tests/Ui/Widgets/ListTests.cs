/*
 * Drives a UiList through a small subclass that notes its selection changes and can refuse them.
 * The constructor builds a canvas that receives clicks and a list of three rows, then clears the
 * journal, so a test sees the changes it causes itself. Make can build further lists with other
 * authored values, and Fill replaces the rows between BeginRefill and EndRefill.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Client.Tests.Ui.Widgets;

public sealed class ListTests : IDisposable
{
    readonly TestRig _rig = new();
    readonly SceneObject _canvas = new("Canvas", rect: true);
    readonly NotingList _list;

    public ListTests()
    {
        new SceneObject("Events").Add<EventSystem>();
        _canvas.Add<Canvas>();
        _canvas.Add<Raycaster>();
        _list = Make(_canvas.Column(0));
        Fill(3);
        _list.Journal.Clear();
    }

    public void Dispose() => _rig.Dispose();

    static NotingList Make(SceneObject column, Action<NotingList>? authored = null)
    {
        // Stays inactive until the entry and the authored values are set, so the list is not
        // active with half its fields.
        column.SetActive(false);
        var row = column.Row<Button>(50, "Entry").SceneObject;
        row.Add<UiButton>();
        var entry = row.Add<NotingEntry>(e => e.m_alternatingBackground = row.Box("Shade").Free());
        var list = column.Add<NotingList>(l =>
        {
            l.m_entry = entry;
            authored?.Invoke(l);
        });
        column.SetActive(true);
        return list;
    }

    void Fill(int count)
    {
        _list.BeginRefill();
        for (int i = 0; i < count; i++) _list.AddEntry();
        _list.EndRefill();
        _rig.Step();
    }

    [Fact]
    public void Selecting()
    {
        Assert.True(_list.SetSelectedEntry(1, notify: true));
        // Index 5 lies beyond the three rows and is still accepted: the journal notes it, row 1
        // loses its selection and GetSelectedIndex answers -1.
        Assert.True(_list.SetSelectedEntry(5, notify: true));
        Assert.Equal((-1, false), (_list.GetSelectedIndex(), _list.GetEntry(1)!.Selected));
        _list.Refuses = true;
        Assert.False(_list.SetSelectedEntry(0, notify: true));
        Assert.Equal(["-1 > 1", "1 > 5"], _list.Journal);
    }

    [Fact]
    public void Clicks_select_what_is_not_disabled()
    {
        _list.GetEntry(2)!.Disabled = true;
        // The second click on row 1 changes nothing, and row 2 is disabled, so one journal line
        // remains.
        foreach (int clicked in new[] { 1, 1, 2 }) _rig.Click(_list.GetEntry(clicked)!);
        Assert.Equal(["-1 > 1"], _list.Journal);
        Assert.True(_list.GetEntry(1)!.Get<RowPart>()!.Chosen);
        Assert.True(_list.GetEntry(2)!.Get<RowPart>()!.Closed);
    }

    [Fact]
    public void A_refill_shows_each_row_in_its_old_object()
    {
        var before = Enumerable.Range(0, 3).Select(_list.GetEntry).ToList();
        // Changes is static and counts across tests, so it is compared with its earlier value
        // instead of 0.
        int changes = NotingEntry.Changes;
        Fill(3);
        Assert.Equal(before, Enumerable.Range(0, 3).Select(_list.GetEntry));
        Assert.Equal(changes, NotingEntry.Changes);
        Fill(1);
        Assert.Equal([true, false, false], before.Select(e => e!.SceneObject.ActiveSelf));
    }

    [Fact]
    public void The_same_row_stays_selected_while_others_come_and_go()
    {
        _list.SetSelectedEntry(1, notify: false);
        var chosen = _list.GetSelectedEntry()!;
        // The selection follows the row object: removing row 0 moves it from index 1 to 0, and the
        // insertion moves it back.
        _list.RemoveEntry(_list.GetEntry(0)!, reversed: false, setInactive: true);
        Assert.Equal((chosen, 0), (_list.GetSelectedEntry(), chosen.Index));
        _list.InsertEntry(0);
        Assert.Equal((chosen, 1), (_list.GetSelectedEntry(), chosen.Index));
        _list.Refuses = true;
        // Refusing cannot keep the selection here; removing the selected row clears it regardless.
        _list.RemoveEntry(chosen, reversed: false, setInactive: true);
        Assert.Equal((-1, false), (_list.GetSelectedIndex(), chosen.Selected));
    }

    [Theory]
    [InlineData(AlternatingBackgroundStart.FromTop, 1, "-+-+")]
    [InlineData(AlternatingBackgroundStart.FromTop, 2, "-++-")]
    [InlineData(AlternatingBackgroundStart.FromBottom, 1, "+-+-")]
    public void Shaded_rows(AlternatingBackgroundStart start, int columns, string shown)
    {
        var list = Make(_canvas.Column(0), l =>
        {
            l.m_alternatingBackgroundStart = start;
            l.m_numColumns = columns;
            // The list then reports 3 rows although 4 are added. Shading counted from the bottom
            // starts at row 2, the last one reported, so rows 0 and 2 are shaded.
            l.Length = start == AlternatingBackgroundStart.FromBottom ? 3 : 0;
        });
        for (int i = 0; i < 4; i++) list.AddEntry(i);
        // A shade counts as shown when its X scale is positive; its active state says nothing
        // here. With two columns the pattern is a chessboard: -+ above +-.
        Assert.Equal(shown,
            string.Concat(Enumerable.Range(0, 4).Select(i => list.GetEntry(i)!.m_alternatingBackground!.Transform.LocalScale.X > 0 ? '+' : '-')));
    }

    [Fact]
    public void Separators_stand_between_rows_that_are_seen()
    {
        var column = _canvas.Column(0);
        var line = _canvas.Box("Line");
        var handler = _canvas.Box("Separators").Add<UiLayoutGroupSeparators>(s =>
        {
            s.m_separatorTemplate = line.Transform;
            s.m_layoutGroup = column.Get<VerticalLayout>()!;
        });
        var list = Make(column, l => l.m_separatorHandler = handler);
        // The second, shorter refill leaves one separator too many, which must not stay visible.
        foreach (int count in new[] { 3, 2 })
        {
            list.BeginRefill();
            for (int i = 0; i < count; i++) list.AddEntry();
            list.EndRefill();
        }
        var seen = Enumerable.Range(0, column.Transform.ChildCount).Select(i => column.Transform.Child(i).SceneObject).Where(o => o.ActiveSelf);
        Assert.Equal("E-E", string.Concat(seen.Select(o => o.Get<NotingEntry>() != null ? 'E' : '-')));
    }

    [Fact]
    public void Scrolls_no_further_than_it_takes()
    {
        var room = _canvas.Column(0, name: "Room");
        room.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, new(300, 200));
        var content = room.Scroll(gap: 0);
        var list = Make(content);
        for (int i = 0; i < 10; i++) list.AddEntry();
        var view = content.GetInParents<ScrollView>()!;
        _rig.Step(2);
        list.EnsureThatEntryIsFullyVisible(view, 3);
        // Rows are 50 high in a view of 200, so 300 units are hidden. Row 3 ends at 200 and needs
        // no scrolling; row 5 ends at 300, which takes 100 of the 300 and leaves 2/3.
        Assert.Equal(1, view.VerticalPosition, 3);
        list.EnsureThatEntryIsFullyVisible(view, 5);
        Assert.Equal(2 / 3f, view.VerticalPosition, 3);
        list.EnsureThatEntryIsFullyVisible(view, 0);
        Assert.Equal(1, view.VerticalPosition, 3);
    }

    sealed class NotingList : UiList
    {
        public readonly List<string> Journal = [];
        public bool Refuses;
        [Authored] public int Length;

        public override int GetEntryCount() => Length > 0 ? Length : base.GetEntryCount();
        /// <summary>
        /// False vetoes the change: SetSelectedEntry then returns false and the journal gets no
        /// line.
        /// </summary>
        protected override bool OnBeforeSelectionChange(int old, ref int index) => !Refuses;
        protected override void OnAfterSelectionChange(int old, int index) => Journal.Add($"{old} > {index}");
    }

    sealed class NotingEntry : UiListEntry
    {
        public static int Changes;

        protected override void OnDataChanged() => Changes++;
    }
}
