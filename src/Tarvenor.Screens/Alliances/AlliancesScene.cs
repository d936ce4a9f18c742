using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Screens.Alliances.Lists;
using Tarvenor.Ui.Screens.Alliances.Members;
using Tarvenor.Ui.Screens.Alliances.Overviews;

namespace Tarvenor.Ui.Screens.Alliances;

/// Builds the alliance dialog with its pages.
[SceneBuilder("Dialog.Alliances")]
sealed class AlliancesScene : DialogScene
{
    static readonly List<UiActionButtonType> s_outside =
        [UiActionButtonType.AllianceList, UiActionButtonType.AllianceSearch, UiActionButtonType.AllianceCreate];
    // STAND-IN(alliances): the buttons for help, gifts and rallies belong between these.
    static readonly List<UiActionButtonType> s_inside =
        [UiActionButtonType.AllianceOverview, UiActionButtonType.AllianceSkills, UiActionButtonType.AllianceSearch];

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        screen.Veil(bottom: Theme.BottomBar);
        var view = screen.Add<UiAlliancesDialog>(v => v.m_uiDialog = dialog);
        SceneObject list = Page("List"), overview = Page("Overview"), members = Page("Members");
        list.FullPanel().AllianceList(view, dialog);
        overview.FullPanel().AllianceOverview(view);
        members.FullPanel().AllianceMembers();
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
                m_actionBarItems = s_inside,
                m_selectedActionBarItem = UiActionButtonType.AllianceSearch,
                m_backButtonTarget = AllianceSubScreenType.AllianceOverview,
            },
            new()
            {
                m_screenType = AllianceSubScreenType.AllianceOverview,
                m_screenRoot = overview,
                m_actionBarItems = s_inside,
                m_selectedActionBarItem = UiActionButtonType.AllianceOverview,
            },
            new()
            {
                m_screenType = AllianceSubScreenType.AllianceMembers,
                m_screenRoot = members,
                m_actionBarItems = s_inside,
                m_selectedActionBarItem = UiActionButtonType.AllianceOverview,
                m_backButtonTarget = AllianceSubScreenType.AllianceOverview,
            },
        ];

        SceneObject Page(string name)
        {
            var page = screen.Box(name);
            page.SetActive(false);
            return page;
        }
    }
}
