/*
 * Lays out the page about an alliance in two columns, with the head, description and join button
 * on the left and the member list on the right. The parts are built first, then UiAllianceInfo is
 * added to the screen and receives them.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Alliances.Lists;
using Tarvenor.Ui.Screens.Alliances.Members;

namespace Tarvenor.Ui.Screens.Alliances.Overviews;

/// <summary>Builds the page about any alliance.</summary>
[SceneBuilder("Dialog.AllianceInfo")]
sealed class AllianceInfoScene : FullScreenScene
{
    /// <summary>
    /// Also limits the text areas on the page of the player's own alliance, so both pages allow the
    /// same height.
    /// </summary>
    public const int DESCRIPTION_LINES = 10;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.m_topBarTitle = "base.alliances.alliance";
        dialog.m_hideBottomBar = true;
        screen.Veil();
        var panel = screen.FullPanel(tabs: false, Landmark.Citadel);
        var about = panel.Column(name: "About").Flexible();
        // Without edit icons, because this page only shows the alliance.
        var top = about.AllianceHead(editable: false);
        about.Section(UiTextTools.Localize("base.alliances.who_we_are"));
        var text = about.Lines("", Theme.Body, DESCRIPTION_LINES, name: "Description");
        var description = text.Add<UiAllianceInfoDescriptionNonEdit>(view => view.m_text = text);
        about.Space();
        var join = about.JoinButton(about.Shares(Theme.FootButton, name: "Foot"));

        // Has a fixed width; the flexible column beside it takes the rest.
        var column = panel.Column(name: "Members").Sized(width: Theme.Column);
        column.Section(UiTextTools.Localize("base.label.members"));
        var members = column.MemberRows();
        screen.Add<UiAllianceInfo>(view =>
        {
            view.m_overview = top;
            view.m_description = description;
            view.m_members = members;
            view.m_joinRequestButton = join;
        });
    }
}
