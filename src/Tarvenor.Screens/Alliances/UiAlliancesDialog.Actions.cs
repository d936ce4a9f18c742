/*
 * Turns bottom bar actions and the rally signal into pages, overlays, dialogs and orders.
 * AddListeners registers the two handlers and RemoveListeners takes them off again. Pages go
 * through OpenSubScreen, which records the open page in m_currentOpenedSubscreen; the search and
 * rally handlers read that field so as not to reopen a page that already shows.
 */
using Tarvenor.Ui.Data.Powers;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Alliances;

/// <summary>The actions of the bottom bar's buttons while the dialog is open.</summary>
public sealed partial class UiAlliancesDialog
{
    void OnExecuteBottomBarAction(UiActionButtonType action)
    {
        switch (action)
        {
            case UiActionButtonType.AlliancesLeave: ExecuteActionAllianceLeave(); break;
            case UiActionButtonType.AllianceSkills: OpenResearch(); break;
            case UiActionButtonType.AllianceCreate: AllianceOverlayType.CreateAlliance.OpenOverlay(); break;
            case UiActionButtonType.AllianceList: OpenMainScreen(m_partOfAlliance); break;
            case UiActionButtonType.AllianceSearch: OpenAllianceSearch(); break;
            case UiActionButtonType.AllianceOverview: OpenSubScreen(AllianceSubScreenType.AllianceOverview); break;
            case UiActionButtonType.AllianceHelp: OpenSubScreen(AllianceSubScreenType.AllianceHelp); break;
            case UiActionButtonType.AllianceGifts: OpenSubScreen(AllianceSubScreenType.AllianceGifts); break;
            case UiActionButtonType.AllianceRally: OpenSubScreen(AllianceSubScreenType.AllianceRally); break;
        }
    }

    /// <summary>For members, the list has a back button to their own alliance.</summary>
    void OpenAllianceSearch()
    {
        var target = m_partOfAlliance ? AllianceSubScreenType.AllianceSearch : AllianceSubScreenType.AllianceList;
        // If the target page is already open, it is not switched off and on again, and just the
        // overlay comes up.
        if (m_currentOpenedSubscreen != target) OpenSubScreen(target);
        AllianceOverlayType.SearchAlliance.OpenOverlay();
    }

    /// <summary>
    /// The page does not change here. UpdateContent switches to the list once the data provider no
    /// longer reports an alliance.
    /// </summary>
    void ExecuteActionAllianceLeave() => MessageBox?.ShowDialog(
        "base.alliances.title_leaveAllianceConfirmation", "base.alliances.body_leaveAllianceConfirmation", _ => Orders.Leave(), _ => true, negative: false);

    /// <summary>If the dialog is closed, a command opens it.</summary>
    void OnRallyShowDetailScreenSignal(long rallyId)
    {
        if (!RallyModel.HasRallyDetail(rallyId)) RallyOrders.RequestDetail(rallyId);
        // Selected before the page is opened or marked dirty, so that its view finds the new rally
        // in the SelectionModel.
        SelectionModel.RallySelectionData.Select(rallyId, Data.RallyInfoDataProvider.GetRallyTargetType(rallyId));
        if (m_currentOpenedSubscreen != AllianceSubScreenType.AllianceRallyDetail) OpenSubScreen(AllianceSubScreenType.AllianceRallyDetail);
        else m_subScreenDict[m_currentOpenedSubscreen].m_screenView?.NotifyDirty();
    }

    static void OpenResearch()
    {
        var provider = Data.AllianceDataProvider;
        // Buildings come up only if nothing else is ready: counts of 0 and 2 give
        // AllianceBuilding, while 1 and 2 or 0 and 0 give Alliance.
        bool showsBuildings = provider.GetADPReadyToResearchCount() == 0 && provider.GetABDPReadyToResearchCount() > 0;
        var group = showsBuildings ? UiDivinePowerGroup.AllianceBuilding : UiDivinePowerGroup.Alliance;
        DialogType.AllianceTemple.OpenDialog(new UiTempleContext(group), closeOthers: true);
    }
}
