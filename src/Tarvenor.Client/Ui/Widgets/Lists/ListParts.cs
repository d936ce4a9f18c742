using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Widgets.Lists;

/// <summary>Creates list rows and tab lines. The template is a child of the list:
/// `rows.Add&lt;UiList&gt;(l => l.m_entry = rows.EntryRow&lt;MyRow&gt;())`.</summary>
public static class ListParts
{
    static readonly UiStyleSelector.Styles s_tabCaption =
        new(new UiGraphicStyle { Color = Theme.Sand300 }, Selected: new UiGraphicStyle { Color = Theme.Gold400 });

    /// <summary>A row template that selects itself when it is clicked.</summary>
    public static T EntryRow<T>(this SceneObject list, float height = Theme.Row88) where T : UiListEntry, new()
    {
        var row = list.Row<Button>(height, "Entry").SceneObject;
        row.Add<UiButton>();
        return row.Add<T>();
    }

    /// <summary>A scrolling pooled list that takes the free height of a column.</summary>
    /// <param name="makeTemplate">Adds the row template, with a fixed height, to the object that it is given.</param>
    public static T PooledList<T>(this SceneObject parent, Func<SceneObject, UiListEntry> makeTemplate, float gap = Theme.Tight) where T : UiPooledList, new()
    {
        var content = parent.Scroll(0);
        var rows = content.Box("Rows");
        rows.Add<UiVerticalLayoutGroup>(layout =>
        {
            layout.Spacing = gap;
            layout.Padding = new(0, 0, -gap, -gap);         // Cancels the gaps beside the two spacers.
        });
        return rows.Add<T>(list =>
        {
            list.m_upperSpacer = rows.Box("Above").Add<LayoutElement>();
            list.m_entry = makeTemplate(rows);
            list.m_lowerSpacer = rows.Box("Below").Add<LayoutElement>();
            list.m_optionalScrollableRect = content.Rect;
            list.m_optionalParentRect = (RectTransform)content.Transform.Parent!;
        });
    }

    /// <summary>The background for a line of tabs.</summary>
    public static SceneObject TabLine(this SceneObject parent)
    {
        const float edge = 4;
        var line = parent.Shares(Theme.Button, 0, "Tabs");
        line.Plate(Looks.Segments);
        line.Get<HorizontalLayout>()!.Padding = new(edge);
        return line;
    }

    public static T EntryTab<T>(this SceneObject line) where T : UiTabListButton, new()
    {
        var tab = line.Box("Tab").Share();
        tab.Add<EmptyGraphic>();
        var pick = tab.Box("Pick").Plate(Looks.Picked);
        var caption = tab.Text("", Theme.Value.In(Theme.Sand300), Align.MiddleCenter, "Caption");
        caption.SceneObject.Rect!.Stretch(Theme.Tight, 0, Theme.Tight, 0);
        var text = caption.Add<UiTextFormatter>(f => f.m_smallCapsScale = 1);
        var colour = caption.Add<UiStyleSelector>(s =>
        {
            s.m_target = caption.Skin();
            s.m_styles = s_tabCaption;
        });
        var switcher = tab.Add<UiStyleSwitcher>(s =>
        {
            s.m_enabledGameObjects = [pick.SceneObject];
            s.m_disabled = true;
        });
        tab.Add<Button>();
        var button = tab.Add<UiButton>();
        return tab.Add<T>(t =>
        {
            t.m_button = button;
            t.m_text = text;
            t.m_fontStyleSelector = colour;
            t.m_selectedStyleSwitcher = switcher;
        });
    }
}
