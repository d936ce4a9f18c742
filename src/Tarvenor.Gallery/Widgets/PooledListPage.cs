/*
 * Shows a pooled list of 10,000 records with scroll buttons, and a filter popup beside it. The row
 * builder makes the rows, and the records hold only captions. Clicks and selections are reported
 * to the journal.
 */
using Tarvenor.Gallery.Controls;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Filters;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Gallery.Widgets;

[SceneBuilder("Gallery.PooledList")]
sealed class PooledListPage() : ControlPage("A list of 10,000 rows, and filters")
{
    const int ROWS = 10_000, PAGE = 5;

    protected override void Fill(SceneObject left, SceneObject right, Journal journal)
    {
        var list = left.PooledList<UiPooledList>(rows =>
        {
            var row = rows.EntryRow<NumberedRow>(Theme.Row72);
            row.m_caption = row.SceneObject.Text("", Theme.Heading);
            return row;
        });
        for (int i = 0; i < ROWS; i++) list.AddEntry(new NumberedRow.Record($"Row {i}"));
        // If the record is null or of another type, the caption is left out and the message still
        // goes through.
        list.OnSelectionChanged += record => journal.Tell($"{(record as NumberedRow.Record)?.Caption} is selected");
        var scroller = list.Add<UiListScroller>(s =>
        {
            s.m_list = list;
            s.m_scrollRect = list.GetInParents<ScrollView>(inactive: true)!;
            s.m_optionalLayout = s.m_scrollRect.Content!.Get<VerticalLayout>();
        });

        right.Section("Scrolling");
        // Captions count from 0 like the index, so index 5000 is the row named "Row 5000".
        AddButton(right, "To row 5000", () => scroller.ScrollToAnimated(ROWS / 2));
        AddButton(right, "Page down", () => Page(UiListScroller.Direction.Down));
        AddButton(right, "Page up", () => Page(UiListScroller.Direction.Up));
        AddFilters(right, journal);

        // Reads the selection at each click; an index below 0 means that nothing is selected, and
        // the flag says so.
        void Page(UiListScroller.Direction direction) => scroller.ScrollEntriesAnimated(PAGE, direction, list.GetSelectedIndex() >= 0, list.GetSelectedIndex());
    }

    static void AddFilters(SceneObject column, Journal journal)
    {
        SceneTexts.Need();
        var popup = column.Transform.Root.SceneObject.FilterPopup();
        var slot = UiGuardianGearSlot.Ring;
        column.Section("Filters");
        // The view model is made anew on each click, so it starts from the slot that PickSlot
        // stored last.
        AddButton(column, "Slot filter", () => popup.Open(FilterViewModelUtils.CreateSlotFilterViewModel(PickSlot, slot)));

        void PickSlot(int index)
        {
            slot = FilterViewModelUtils.GetSlotFromIndex(index);
            journal.Tell($"Filter: {slot}");
            popup.Close();
        }
    }

    static void AddButton(SceneObject column, string caption, Action click) => column.Button(ButtonKind.LightBlue, caption).Get<Button>()!.Clicked += click;
}
