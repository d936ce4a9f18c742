/*
 * Builds a page with tabs, a folding list and a short list on the left, and sliders and a long
 * scrolling list on the right. Fill creates the objects and connects them, and the lists come from
 * RowListPage.MakeList. The rows do not exist yet while the page is built, so code that needs one
 * looks it up when a button is clicked.
 */
using Tarvenor.Gallery.Controls;
using Tarvenor.Gallery.Motion;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Scrolling;
using Tarvenor.Ui.Widgets.Sliders;

namespace Tarvenor.Gallery.Widgets;

/// <summary>Tabs, lists that fold, sliders of all kinds, and lists that lead to a row.</summary>
[SceneBuilder("Gallery.TabsAndSliders")]
sealed class TabsPage() : ControlPage("Tabs, folds, sliders")
{
    protected override void Fill(SceneObject left, SceneObject right, Journal journal)
    {
        left.Section("Tabs");
        var tabs = left.TabLine();
        var tab = tabs.EntryTab<UiTabListButton>();
        // Both fields are set while the component is added, because SampleTabs needs its template
        // to fill and its journal to report.
        tabs.Add<SampleTabs>(l => (l.m_entry, l.Journal) = (tab, journal));

        left.Section("A list that folds");
        var handle = left.Button(ButtonKind.DarkBlue, "Show or hide", Sign.Down);
        var rows = left.Column(Theme.Tight, name: "Folding");
        var toggle = handle.Add<UiVisibilityToggle>(t =>
        {
            t.m_button = handle.Add<UiButton>();
            t.m_target = rows;
        });
        var list = RowListPage.MakeList<FoldingRows>(rows);
        list.m_toggle = toggle;

        left.Section("Choose one");
        var options = left.Column(Theme.Tight, name: "Options");
        // The smallest length that SampleRows allows. Its third row is disabled, so two can be
        // chosen.
        RowListPage.MakeList<SampleRows>(options).Length = 3;

        Sliders(right, journal);
        right.Section("The way to a row");
        var tools = right.Shares(Theme.Button);
        var many = right.Scroll();
        var far = RowListPage.MakeList<SampleRows>(many);
        // Has to cover the highest row number in the buttons below, and is set before the list
        // fills itself.
        far.Length = 30;
        var view = many.GetInParents<ScrollView>(inactive: true)!;
        var scroller = view.Add<UiScrollToListObject>(s => s.m_scrollRect = view);
        // Captions count from 1 and entries from 0, so "Row 15" looks up entry 14. The lookup is
        // inside the action because it has to wait for the rows.
        foreach (int row in new[] { 1, 15, 30 }) RowListPage.Tool(tools, $"Row {row}", () => scroller.ScrollTo(far.GetEntry(row - 1)!.SceneObject.Rect!));
    }

    static void Sliders(SceneObject right, Journal journal)
    {
        right.Section("Sliders");
        // The infinite interval keeps Again from repeating the act, which disables this slider.
        right.Add<UiSlider>(s => s.m_slider = right.Slider(0.4f).Control)
            .Add<Again>(a => (a.Seconds, a.Act) = (float.PositiveInfinity, () => a.Get<UiSlider>()!.SetInteractable(false)));
        var steps = right.Line().Sized(height: Theme.Button);
        // The parts are created in the order in which they stand in the line: minus, slider, plus.
        var less = steps.Tool(Sign.Minus).Add<UiButton>();
        var slider = steps.Slider();
        slider.SceneObject.Flexible();
        var more = steps.Tool(Sign.Plus).Add<UiButton>();
        // The slider moves over four places, not over a continuous range. The listener gets both
        // the step and the value that is mapped to it.
        steps.Add<UiMappedValuesSlider>(s =>
        {
            s.m_slider = slider.Control;
            s.m_mappedValues = [0.5f, 1, 2, 5];
            s.m_prevButton = less;
            s.m_nextButton = more;
        })
            .OnValueChanged += (step, value) => journal.Tell($"Step {step}: {value}");
    }
}
