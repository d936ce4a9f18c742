/*
 * Shows the member selected in m_list and offers the orders about him. The list raises
 * MemberSelected, SetMemberIndex stores the index and marks the panel dirty, and UpdateContent
 * reads the member again and decides which buttons appear. Clicks mostly go through OnMember,
 * which resolves the index to a player id at that moment, while changes of rank go through
 * ChangeRank and kicks through the list's own KickMember. The panel and the list must therefore
 * stay on the same selection.
 */
using Tarvenor.Model.Alliances;
using Tarvenor.Model.PlayerProfiles;
using Tarvenor.Model.Reinforcements;
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Alliances.Overviews;
using Tarvenor.Ui.Screens.Trades;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Alliances.Members;

/// <summary>The selected member, with the orders that the player may give about him.</summary>
public sealed class UiAllianceMemberCommands : UiServerDrivenView
{
    /// <summary>In seconds. The list of members is some seconds old.</summary>
    const int RECENTLY = 60;

    [Authored] public UiAllianceMembersList m_list;
    [Authored] public SceneObject m_content, m_ranks;
    [Authored] public FacePart m_face;
    [Authored] public Text m_name, m_rankName, m_lastActive;
    [Authored] public StatPart m_power, m_palace, m_vip;
    [Authored] public UiButton m_btPromote, m_btDemote, m_btInfo, m_btGoto, m_btMail, m_btSendResources, m_btSendReinforcements, m_btKick;
    [Authored] public UiButton m_btTransferLeadership;
    /// <summary>Leaves or disbands the alliance. Shown for the player's own row.</summary>
    [Authored] public UiAllianceInfoLeave m_infoLeave;

    /// <summary>
    /// An index in the provider's member list, not the row number, which depends on the sort mode.
    /// It is -1 while nothing is selected.
    /// </summary>
    int m_memberIdx = -1;

    [Inject] public AllianceOrders Orders { get; set; }
    [Inject] public UiOpenPlayerProfileByIdSignal OpenPlayerProfileSignal { get; set; }
    [Inject] public RequestReinforcementInfoSignal RequestReinforcementInfoSignal { get; set; }
    [Inject] public UiGotoPlayerSignal GotoPlayerSignal { get; set; }
    [Inject] public UiSetupArmySignal SetupArmySignal { get; set; }

    static IAllianceDataProvider Provider => Data.AllianceDataProvider;
    /// <summary>
    /// Looked up at each use, so it follows both a new selection and reloaded member data.
    /// </summary>
    int MemberId => Provider.GetCurrentAllianceMemberId(m_memberIdx);

    public void SetMemberIndex(int index)
    {
        m_memberIdx = index;
        NotifyDirty();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var member = Provider.GetMember(m_memberIdx);
        m_content.SetActive(member.m_id != -1);
        // Nothing below runs for a member who isn't loaded; the texts and buttons keep their old
        // state inside the hidden content.
        if (member.m_id == -1) return;
        bool isOther = member.m_id != Data.PlayerDataProvider.GetId();
        ShowMember(member, isOther);
        // The answer refreshes the panel, which must not send the request again.
        if (isOther && !updateType.HasFlag(UiLogicEventType.ReinforcementsData)) RequestReinforcementInfoSignal.Dispatch(member.m_id);

        m_ranks.SetActive(isOther);
        m_btPromote.SetEnabled(HasPermission(UiAlliancePermission.Promote));
        m_btDemote.SetEnabled(HasPermission(UiAlliancePermission.Demote));
        // Set at each update, because the same four buttons serve whichever member is selected and
        // the key depends on his id.
        foreach (var button in new[] { m_btPromote, m_btDemote, m_btKick, m_btTransferLeadership }) button.SetOrder(AllianceOrders.KeyOfMember(member.m_id));
        m_btMail.SceneObject.SetActive(isOther);
        m_btSendResources.SceneObject.SetActive(HasPermission(UiAlliancePermission.SendResources));
        // Depends on the reinforcement rules and the march distance rather than on an alliance
        // permission, so the player himself is excluded here explicitly.
        m_btSendReinforcements.SceneObject.SetActive(isOther && CanMemberBeReinforced());
        m_btKick.SceneObject.SetActive(HasPermission(UiAlliancePermission.Kick));
        m_btTransferLeadership.SceneObject.SetActive(HasPermission(UiAlliancePermission.TransferLeadership));
        // The player's own row offers leaving the alliance in place of the rank controls.
        m_infoLeave.SceneObject.SetActive(!isOther);
        m_infoLeave.AllianceId = Provider.GetAllianceId();
    }

    protected override void OnWake()
    {
        base.OnWake();
        // ReinforcementsData is included so that the answer to the request sent by UpdateContent
        // can show or hide the reinforcement button.
        UpdateEventType(UiLogicEventType.AllianceMemberData | UiLogicEventType.AllianceData | UiLogicEventType.ReinforcementsData);
        m_list.MemberSelected += SetMemberIndex;
        m_btPromote.SetClickCallback(_ => ChangeRank((service, member) => service.PromoteMember(member)));
        m_btDemote.SetClickCallback(_ => ChangeRank((service, member) => service.DemoteMember(member)));
        m_btInfo.SetClickCallback(_ => OnMember(OpenPlayerProfileSignal.Dispatch));
        m_btGoto.SetClickCallback(_ => OnMember(GotoPlayerSignal.Dispatch));
        // Mail and kicks are left to the list, which uses its own selected row instead of
        // m_memberIdx.
        m_btMail.SetClickCallback(_ => m_list.MailToMember());
        m_btSendResources.SetClickCallback(_ => OnMember(SendResources));
        m_btSendReinforcements.SetClickCallback(_ => OnMember(SendReinforcements));
        m_btKick.SetClickCallback(OnBtKick);
        m_btTransferLeadership.SetClickCallback(_ => OnMember(member => AllianceOverlayType.TransferLeadership.OpenOverlay(member)));
    }

    void ShowMember(AllianceMemberData member, bool isOther)
    {
        m_face.Show($"avatar_{member.m_avatar}", Theme.Of(isOther ? Relation.Ally : Relation.Own), member.m_palaceLevel);
        m_name.Value = ForeignText.Clean(member.m_name);
        m_rankName.Value = UiTextTools.GetAllianceRank(member.m_rank);
        m_power.Show(UiTextTools.FormatValueWithDigitGrouping(member.m_power, asIncrement: false));
        m_palace.Show(UiTextTools.FormatNumberValue(member.m_palaceLevel));
        m_vip.Show(UiTextTools.FormatVipLevel(member.m_vipLevel));
        // Hidden for the player himself and where no activity is known. The text below is set even
        // then.
        m_lastActive.SceneObject.SetActive(isOther && Provider.MemberHasActivityData(m_memberIdx));
        int seconds = Provider.GetMemberSecondsSinceLastActivity(m_memberIdx);
        // With 59 seconds the member counts as online; from 60 on the elapsed time is shown.
        m_lastActive.Value = seconds < RECENTLY
            ? UiTextTools.Localize("base.label.online")
            : UiTextTools.Fill("base.alliances.last_active", UiTextTools.FormatRemainingTime(seconds, twoParts: true));
    }

    bool HasPermission(UiAlliancePermission permission) => Provider.HasPermission(permission, m_memberIdx, Provider.GetAllianceId());

    /// <summary>
    /// Needs both a player who can take reinforcements and a city within valid marching distance.
    /// </summary>
    bool CanMemberBeReinforced() => Data.ReinforcementsDataProvider.CanReinforcePlayer(MemberId)
        && Data.WmMarchDataProvider.IsValidMarchDistance(Provider.GetMemberCityPosition(m_memberIdx));

    /// <summary>Ignores the click while the member is not loaded.</summary>
    bool OnMember(Action<int> action)
    {
        int member = MemberId;
        // Refuses 0 as well as -1, so an action receives positive ids only. The result tells the
        // button whether the click was used.
        if (member > 0) action(member);
        return member > 0;
    }

    /// <summary>Reloads the member's row, because the answer contains only the new rank.</summary>
    bool ChangeRank(Action<IAlliancesService, int> send)
    {
        // Both are copied before sending, because the selection may change before the answer
        // arrives. The callback must still reload the row of the member whose rank was changed.
        var (member, index) = (MemberId, m_memberIdx);
        // The callback asks for a single row, starting at the copied index, with forceNewData so
        // that it is fetched anew.
        return Orders.ChangeMember(member, service => send(service, member),
            () => Orders.Load(service => service.ListMembers(index, 1, forceNewData: true)));
    }

    static void SendResources(int member) => OverlayStack?.Push(OverlayType.Trade, new TradeContext(member));

    void SendReinforcements(int playerId)
    {
        // OnMember has just derived playerId from m_memberIdx, so the name, city and id below
        // belong to the same member.
        var member = Provider.GetMember(m_memberIdx);
        SelectionModel.SelectPlainMarch();
        SelectionModel.ReinforcementsSelectionData.Set(playerId, Provider.GetMemberCityId(m_memberIdx), Provider.GetMemberCityPosition(m_memberIdx),
            member.m_name, Provider.GetAllianceTag(), member.m_avatar, member.m_palaceLevel);
        // Dispatched last, when the kind of march and its target are already in the
        // SelectionModel.
        SetupArmySignal.Dispatch();
    }

    bool OnBtKick(UiButton button)
    {
        // A member who takes part in a rally can't be kicked from here: the player gets a message,
        // and the kick overlay stays closed. Both ways return true.
        if (!Data.RallyInfoDataProvider.IsPlayerPartOfAnyRally(MemberId)) return m_list.KickMember();
        MessageBox?.ShowInfo("base.alliances.title_kick_while_active_in_rally", "base.alliances.body_kick_while_active_in_rally", negative: true);
        return true;
    }
}
