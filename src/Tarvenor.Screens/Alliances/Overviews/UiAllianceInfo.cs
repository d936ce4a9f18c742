/*
 * Shows one alliance, whose id comes from the dialog's context and is passed on to the head,
 * description, member list and join button. Opening the page requests the detail and the members;
 * later updates compare the player's membership with the remembered one. A difference leads to the
 * alliance dialog, and a disbanded alliance leads back.
 */
using Tarvenor.Model.Alliances;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Alliances.Lists;
using Tarvenor.Ui.Screens.Alliances.Members;

namespace Tarvenor.Ui.Screens.Alliances.Overviews;

/// <summary>The page about any alliance. Switches to the alliance dialog when the player joins or leaves the alliance that it shows,
/// and leads back if that is disbanded.</summary>
public sealed class UiAllianceInfo : UiAllianceView
{
    [Authored] public UiAllianceTopArea m_overview;
    [Authored] public UiAllianceInfoDescriptionNonEdit m_description;
    [Authored] public UiAllianceInfoMemberList m_members;
    [Authored] public UiAllianceJoinRequestButton m_joinRequestButton;

    /// <summary>
    /// Whether the shown alliance was the player's own when last checked; UpdateContent detects
    /// joining and leaving by it.
    /// </summary>
    bool m_ownAlliance;

    [Inject] public IAlliancesService AllianceService { get; set; }
    [Inject] public AllianceOrders Orders { get; set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // A WasDirty update only adopts the current state. With other updates, a change counts as
        // joining or leaving: false before and true now means that the player has joined.
        if (updateType != UiLogicEventType.WasDirty && m_ownAlliance != IsOwnAlliance)
        {
            OpenAlliancesDialog();
            return;
        }
        m_ownAlliance = IsOwnAlliance;
        // Only alliance data leads to a new request. Detail data does not, so an answer cannot
        // trigger the next request.
        if (updateType == UiLogicEventType.AllianceData && Provider.GetAllianceInfoById(AllianceId) != null) RequestDetail();
    }

    protected override void OnWake()
    {
        base.OnWake();
        UpdateEventType(UiLogicEventType.PlayerData | UiLogicEventType.AllianceData | UiLogicEventType.AllianceDetailData);
        m_joinRequestButton.AllianceGone += Leave;
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        // Must come first, because the lines below use the id. Without a matching context it is 0.
        AllianceId = (LocalContext as AllianceInfoContext)?.AllianceId ?? 0;
        m_ownAlliance = IsOwnAlliance;
        RequestDetail();
        AllianceService.ListMembers(AllianceId);
    }

    protected override void OnAllianceIdChanged()
    {
        m_overview.AllianceId = m_description.AllianceId = m_members.AllianceId = m_joinRequestButton.AllianceId = AllianceId;
        base.OnAllianceIdChanged();
    }

    /// <summary>
    /// WhileOpen drops the callback once the page is closed; otherwise a late answer would lead
    /// back from a different page.
    /// </summary>
    void RequestDetail() => Orders.LoadDetail(AllianceId, gone: WhileOpen(Leave));

    /// <summary>The alliance has been disbanded. The service has told the player.</summary>
    static void Leave() => DialogManager?.GoBack();

    void OpenAlliancesDialog()
    {
        // Both entries are removed before opening, so that going back does not return to this page
        // or to an older alliance dialog.
        DialogManager?.RemoveDialogFromHistory(DialogType.AllianceInfo);
        DialogManager?.RemoveDialogFromHistory(DialogType.Alliances);
        // After joining, the dialog opens on the overview; after leaving, it gets no context.
        DialogType.Alliances.OpenDialog(IsOwnAlliance ? new AllianceContext(AllianceSubScreenType.AllianceOverview) : null, closeOthers: true);
    }
}
