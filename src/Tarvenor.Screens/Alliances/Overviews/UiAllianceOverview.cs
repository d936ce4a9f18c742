/*
 * Passes the id of the player's alliance to the views of the page at each update, and wires the
 * buttons that lead elsewhere. The first frame sets the update events and the click callbacks,
 * while AddListeners requests the alliance's details; AllianceDetailData is among the events that
 * update the page. Members and search open as sub-screens of the same dialog, whereas shop,
 * buildings and mail are dialogs of their own, opened with closeOthers.
 */
using Tarvenor.Model.Alliances;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Alliances.Shops;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Alliances.Overviews;

/// <summary>The page about the player's own alliance, and the ways to its other pages.</summary>
public sealed class UiAllianceOverview : UiServerDrivenView
{
    [Authored] public UiAlliancesDialog m_dialog;
    [Authored] public UiButton m_showMembersBtn, m_mailMembersBtn, m_shopBtn, m_buildingsBtn, m_searchBtn;
    [Authored] public BadgePart m_memberCandidatesCount;
    [Authored] public UiAllianceView[] m_allianceViews = [];

    readonly UiAllianceShop.UiAllianceDialogParams m_shopDialogParams = new();

    [Inject] public IAlliancesService AlliancesService { get; set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        int alliance = Data.PlayerDataProvider.GetAllianceId();
        // Set at each update and not just once, so that a change of alliance reaches the views
        // while the page exists.
        foreach (var view in m_allianceViews) view.AllianceId = alliance;
        m_memberCandidatesCount.Count = Data.AllianceDataProvider.GetJoinRequestCount();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.AllianceData | UiLogicEventType.AllianceDetailData | UiLogicEventType.DivinePowersData);
        m_showMembersBtn.SetClickCallback(_ => Open(AllianceSubScreenType.AllianceMembers));
        m_searchBtn.SetClickCallback(_ => Open(AllianceSubScreenType.AllianceSearch));
        m_mailMembersBtn.SetClickCallback(OnMailMembersClicked);
        m_shopBtn.SetClickCallback(OnShopClicked);
        m_buildingsBtn.SetClickCallback(_ => DialogType.AllianceBuildingsOverview.OpenDialog(closeOthers: true));
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        AlliancesService.Detail(Data.AllianceDataProvider.GetAllianceId());
    }

    bool Open(AllianceSubScreenType type)
    {
        m_dialog.OpenSubScreen(type);
        return true;
    }

    bool OnShopClicked(UiButton button)
    {
        // One params object serves all openings, so the screen is set again before each.
        m_shopDialogParams.m_selectedScreenType = UiAllianceShop.AllianceSubScreenType.AlliancePlayerShop;
        return DialogType.AllianceShop.OpenDialog(m_shopDialogParams, closeOthers: true);
    }

    static bool OnMailMembersClicked(UiButton button)
    {
        // Both selections must be set before the dialog opens, as they are not passed to it as
        // parameters.
        SelectionModel.SelectedAllianceSubScreen = AllianceSubScreenType.AllianceOverview;
        SelectionModel.SelectedMailRecipient = "";
        return DialogType.CreateMail.OpenDialog(closeOthers: true);
    }
}
