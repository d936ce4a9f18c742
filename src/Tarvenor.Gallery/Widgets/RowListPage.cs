/*
 * Builds a gallery page with two lists of SampleRows: a scrolling one driven by three buttons, and
 * one with lines between its rows. Fill lays out both columns and gets each list from MakeList,
 * which also makes the row template. The lists fill themselves later, in OnFirstFrame, so Fill can
 * still set their properties after they are added. TabsPage uses MakeList and Tool as well.
 */
using Tarvenor.Gallery.Controls;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Gallery.Widgets;

/// <summary>Lists as screens fill them: rows that are used again, one that is selected, lines between rows.</summary>
[SceneBuilder("Gallery.Lists")]
sealed class RowListPage() : ControlPage("Lists that are filled again")
{
    protected override void Fill(SceneObject left, SceneObject right, Journal journal)
    {
        left.Section("One is selected, one cannot be");
        var tools = left.Shares(Theme.Button);
        var list = MakeList<SampleRows>(left.Scroll());
        list.Journal = journal;
        Tool(tools, "Fill", list.Refill);
        Tool(tools, "Add", list.AddOne);
        Tool(tools, "Remove", list.RemoveSecond);

        right.Section("With lines between rows");
        var rows = right.Column(Theme.Tight, name: "Separated");
        var line = rows.Box("Line").Sized(height: 2);
        line.Plate(Looks.SectionLine);
        var separators = right.Box("Separators").Free().Add<UiLayoutGroupSeparators>(s =>
        {
            s.m_separatorTemplate = line.Transform;
            s.m_layoutGroup = rows.Get<VerticalLayout>()!;
        });
        var few = MakeList<SampleRows>(rows);
        (few.m_separatorHandler, few.Length) = (separators, 4);
    }

    public static T MakeList<T>(SceneObject rows) where T : UiList, new()
    {
        // The template has to exist before the list, whose m_entry points to it. Its caption
        // starts empty, because SampleRow.Show writes the text of each row.
        var entry = rows.EntryRow<SampleRow>(Theme.Row72);
        entry.Caption = entry.SceneObject.Text("", Theme.Heading);
        entry.Caption.SceneObject.Flexible();
        return rows.Add<T>(l => l.m_entry = entry);
    }

    public static void Tool(SceneObject tools, string caption, Action act)
    {
        var button = tools.Button(ButtonKind.LightBlue, caption);
        button.SceneObject.Share();
        button.Get<Button>()!.Clicked += act;
    }
}
