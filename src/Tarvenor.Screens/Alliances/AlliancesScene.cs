/*
 * Builds the pages of the dialog and describes each to UiAlliancesDialog as a sub screen, with its
 * root, bar items, selected item and back target. Fill makes the list page by hand and one more
 * page for each IAlliancePage that KnownTypes creates. A further page of that kind needs no change
 * here, but its button gets into the bar only if s_inside lists it.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Screens.Alliances.Lists;

namespace Tarvenor.Ui.Screens.Alliances;

/// <summary>Builds the alliance dialog: the list of alliances, and all pages for members.</summary>
[SceneBuilder("Dialog.Alliances")]
sealed class AlliancesScene : FullScreenScene
{
    /// <summary>
    /// The dialog gets this very list and not a copy, so a change made through a sub screen would
    /// last into later openings.
    /// </summary>
    static readonly List<UiActionButtonType> s_outside =
        [UiActionButtonType.AllianceList, UiActionButtonType.AllianceSearch, UiActionButtonType.AllianceCreate];
    /// <summary>
    /// Candidates in the order of the bar. Fill keeps those that have a target.
    /// </summary>
    static readonly UiActionButtonType[] s_inside =
    [
        UiActionButtonType.AllianceOverview, UiActionButtonType.AllianceHelp, UiActionButtonType.AllianceGifts,
        UiActionButtonType.AllianceRally, UiActionButtonType.AllianceSkills, UiActionButtonType.AllianceSearch,
    ];

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        screen.Veil(bottom: Theme.BottomBar);
        var view = screen.Add<UiAlliancesDialog>(v => v.m_uiDialog = dialog);
        // Needed before the bar items, because HasTarget looks through these pages for a matching
        // button.
        var pages = KnownTypes.CreateAll<IAlliancePage>();
        // One list shared by all screens for members. If no page has the button AllianceGifts, for
        // example, that item is left out and the others keep their order.
        List<UiActionButtonType> inside = [.. s_inside.Where(HasTarget)];
        // List and search share this root, so showing either one activates the same object.
        var list = Page("List");
        list.FullPanel(landmark: Landmark.Citadel).AllianceList(view, dialog);
        view.m_subScreens =
        [
            new()
            {
                m_screenType = AllianceSubScreenType.AllianceList,
                m_screenRoot = list,
                m_actionBarItems = s_outside,
                m_selectedActionBarItem = UiActionButtonType.AllianceList,
            },
            new()
            {
                m_screenType = AllianceSubScreenType.AllianceSearch,
                m_screenRoot = list,
                m_actionBarItems = inside,
                m_selectedActionBarItem = UiActionButtonType.AllianceSearch,
                m_backButtonTarget = AllianceSubScreenType.AllianceOverview,
            },
            .. pages.Select(ToSubScreen),
        ];

        // Research and search have no page in this dialog.
        bool HasTarget(UiActionButtonType button) =>
            button is UiActionButtonType.AllianceSkills or UiActionButtonType.AllianceSearch || pages.Exists(page => page.Button == button);

        // Runs while the array of sub screens is being built, so each page is filled as soon as
        // its root exists.
        AllianceSubScreen ToSubScreen(IAlliancePage page)
        {
            var root = Page(page.Type.ToString());
            return new()
            {
                m_screenType = page.Type,
                m_screenRoot = root,
                m_screenView = page.Fill(root.FullPanel(landmark: Landmark.Citadel), view),
                m_actionBarItems = inside,
                m_selectedActionBarItem = page.Button,
                m_backButtonTarget = page.BackButtonTarget,
            };
        }

        // Page roots lie in the same screen and start inactive, so none shows until it is
        // activated.
        SceneObject Page(string name)
        {
            var page = screen.Box(name);
            page.SetActive(false);
            return page;
        }
    }
}
