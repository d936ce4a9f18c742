/*
 * Builds a side panel with a scrolling list and one entry row, which the list component receives
 * as its m_entry. The list component sits on the scroll content itself, beside that row. Entry
 * creates the row's controls first and then hands them to UiTimeBoostListEntry, which decides what
 * is shown.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Boosts;

/// <summary>Builds the list of boosts: one of each kind can be active.</summary>
[SceneBuilder("Dialog.TimeBoosts")]
sealed class TimeBoostsScene : DialogScene
{
    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.m_topBarTitle = "base.title.TimeBoosts";
        var panel = screen.SidePanel(UiTextTools.Localize("base.title.TimeBoosts"));
        // The panel and its content both take the free height, so that the list inside can use it.
        panel.Panel.Flexible(height: 1);
        panel.Content.Flexible(height: 1);
        var scroll = panel.Content.List(Theme.Tight);
        var rows = scroll.Content!.SceneObject;
        var entry = Entry(rows);
        rows.Add<UiTimeBoostsList>(l =>
        {
            l.m_entry = entry;
            l.m_parentScrollRect = scroll;
        });
    }

    static UiTimeBoostListEntry Entry(SceneObject rows)
    {
        const float picture = 72, button = 160;
        const int lines = 3;
        var row = rows.Row(name: "Boost");
        var o = row.SceneObject;
        var icon = o.GameIcon(picture);
        var texts = o.Column(0, name: "Texts").Flexible();
        var head = texts.Line(Theme.Tight, name: "Head");
        var name = head.Text(" ", Theme.Heading, name: "Name");
        // The name takes the spare width and pushes the texts after it to the right edge. The
        // entry shows the time only for an active boost and the owned amount only for an inactive
        // one, so they never appear together.
        name.SceneObject.Flexible();
        var time = head.Text("", Theme.Value.In(Theme.Positive), Align.MiddleRight, "Time left");
        var owned = head.Text("", Theme.Value, Align.MiddleRight, "Owned");
        time.Get<LayoutElement>()!.MinWidth = owned.Get<LayoutElement>()!.MinWidth = -1;
        var about = texts.Lines(" ", Theme.Small, lines, name: "About");
        var rest = texts.Bar(0, Theme.Positive, thin: true);
        var look = o.Button(ButtonKind.DarkBlue, UiTextTools.Localize("base.time_boosts.boost_button_label"));
        look.SceneObject.Sized(width: button);
        // The click handling and the look are separate components on one object; the entry needs
        // the first for its callback and the second for its caption.
        var choose = look.Add<UiButton>();
        var slot = o.Add<UiItemSlot>(s => s.m_icon = icon);
        return o.Add<UiTimeBoostListEntry>(e =>
        {
            e.m_row = row;
            e.m_itemSlot = slot;
            e.m_headlineType = name;
            e.m_description = about;
            e.m_remainingTime = time;
            e.m_progress = rest;
            e.m_amountText = owned;
            e.m_boostButton = choose;
            e.m_buttonLook = look;
        });
    }
}
