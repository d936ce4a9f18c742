/*
 * Builds two columns side by side, the allies' requests and the player's own, and wires their
 * views together. Each column gets a scroll area with one template row, and the list view on that
 * area receives the template as its m_entry. The texts are therefore empty here and are filled by
 * the entry's Initialize for each request. Both lists are finally handed to the
 * UiHelpRequestScreen that Fill returns.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.SmallWidgets;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.ProgressBars;

namespace Tarvenor.Ui.Screens.Alliances.Helps;

/// <summary>Builds the page on which members help each other.</summary>
sealed class AllianceHelpPage : IAlliancePage
{
    /// <summary>
    /// Widths of the button in a row and of the one in the footer.
    /// </summary>
    const float HELP = 176, HELP_ALL = 264;

    public AllianceSubScreenType Type => AllianceSubScreenType.AllianceHelp;
    public UiActionButtonType Button => UiActionButtonType.AllianceHelp;

    public UiServerDrivenView Fill(SceneObject panel, UiAlliancesDialog dialog)
    {
        // The order of creation is the order on screen: the allies' column comes first and takes
        // the width that the fixed column leaves.
        var allies = panel.Column(name: "Allies").Flexible();
        var own = panel.Column(name: "Own").Sized(width: Theme.Column);
        return panel.Add<UiHelpRequestScreen>(screen =>
        {
            screen.m_helpRequestList = AllyRequests(allies);
            screen.m_sentHelpRequestList = OwnRequests(own);
        });
    }

    static UiAllianceHelpRequestList AllyRequests(SceneObject column)
    {
        column.Section(UiTextTools.Localize("base.alliances.help_headline_allies"));
        // The list shows this note while it has no rows.
        var none = column.Empty("action/m_allianceHelp", UiTextTools.Localize("base.alliances.help_nobody_asks")).Free();
        none.Rect!.Stretch();
        var rows = column.Scroll(Theme.Tight);
        var foot = column.Line(align: Align.MiddleRight, name: "Foot").Sized(height: Theme.FootButton);
        var look = foot.Button(ButtonKind.Green, " ", height: Theme.FootButton);
        look.SceneObject.Sized(width: HELP_ALL);
        // UiClearAllButton is a shared widget, and the mode ties this one to alliance help. It
        // sits on the same object as its look and its button, so when the list hides it, the whole
        // button disappears.
        var helpAll = look.Add<UiClearAllButton>(button =>
        {
            button.m_mode = UiClearAllButton.ButtonMode.AllianceHelp;
            button.m_look = look;
            button.m_button = look.Add<UiButton>();
        });
        // The template row. Its picture is the same avatar_1 that Initialize uses for a requester
        // without an avatar.
        var row = rows.Row(name: "Request").SceneObject;
        var face = row.Face(Theme.Row72, "avatar_1", Theme.Of(Relation.Ally));
        var (name, task) = row.Pair("", "");
        // Pair returns only its two texts, so their container is reached through the parent. It
        // takes the spare width, which keeps the help button at the right edge.
        name.Transform.Parent!.SceneObject.Flexible();
        var help = row.Button(ButtonKind.Green, UiTextTools.Localize("base.alliances.help_button"));
        help.SceneObject.Sized(width: HELP);
        var entry = row.Add<UiAllianceHelpRequestEntry>(e =>
        {
            e.m_profileImage = face;
            e.m_memberName = name;
            e.m_taskInfo = task;
            e.m_helpButton = help.Add<UiButton>();
        });
        return rows.Add<UiAllianceHelpRequestList>(list =>
        {
            list.m_entry = entry;
            list.m_helpAllButton = helpAll;
            list.m_emptyInfo = none;
        });
    }

    static UiAllianceSentHelpRequestList OwnRequests(SceneObject column)
    {
        column.Section(UiTextTools.Localize("base.alliances.help_headline_own"));
        // Placed outside the scroll area, as a sibling of the rows, and switched by the list,
        // which shows it while no request is listed.
        var hint = column.Lines(UiTextTools.Localize("base.alliances.help_how_to_ask"), Theme.Quiet, most: 3, name: "Hint").SceneObject;
        var rows = column.Scroll(Theme.Tight);
        var card = rows.Card();
        var task = card.Text("", Theme.Heading, name: "Task");
        card.Text(UiTextTools.Localize("base.alliances.help_still_possible"), Theme.Small);
        var bar = card.ProgressBar(UiGenericProgressBar.ProgressAppearanceType.AllianceHelp);
        bar.m_showUpperLimit = false;
        var entry = card.Add<UiAllianceSentHelpRequestEntry>(e =>
        {
            e.m_taskInfo = task;
            e.m_progress = bar;
            // The styler works on a text inside the bar, so the bar has to be built before it.
            e.m_boostStyler = card.Add<UiBoostStyleBehaviour>(styler => styler.m_valueSkin = bar.m_progressValues.m_valueA.Skin());
        });
        return rows.Add<UiAllianceSentHelpRequestList>(list => (list.m_entry, list.m_hint) = (entry, hint));
    }
}
