/*
 * Shows the alliance windows as seen by a leader, an ordinary member and a player without an
 * alliance. Where a scene needs membership, Choose calls SampleMembership.Join before the window
 * opens; scenes that skip it keep the sample player outside any alliance. OpenWith then picks the
 * page through the dialog's context, and Act fills a list and selects an entry once the window
 * exists. The question overlay works differently: it takes its question and member from the shared
 * selection model. Subclasses vary the page, the rank or the question through constructor
 * arguments.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Gallery.Samples.Alliances;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Alliances;
using Tarvenor.Ui.Screens.Alliances.Donations;
using Tarvenor.Ui.Screens.Alliances.Lists;
using Tarvenor.Ui.Screens.Alliances.Members;
using Tarvenor.Ui.Screens.Alliances.Overlays;
using Tarvenor.Ui.Screens.Alliances.Overviews;
using Tarvenor.Ui.Screens.Alliances.Shops;
using AllianceSubPage = Tarvenor.Ui.Screens.Alliances.Shops.UiAllianceShop.AllianceSubScreenType;
using DonorPage = Tarvenor.Ui.Screens.Alliances.Donations.UiAllianceLeaderboard.AllianceLeaderboardTabType;

namespace Tarvenor.Gallery.Screens;

/// <summary>The dialog of a player who leads an alliance.</summary>
[Preview("Dialog.Alliances")]
class AllianceSample(AllianceSubScreenType page, bool leads) : WindowSample<AlliancesScene>
{
    public AllianceSample() : this(AllianceSubScreenType.AllianceOverview, leads: true) { }

    /// <summary>
    /// Joining comes before the window opens, because the views read their state when they are
    /// enabled. The flag decides whether the player joins as leader or as a member.
    /// </summary>
    protected override void Choose() => SampleMembership.Join(Context.Root!.Binder, leads);
    protected override IDialogContext OpenWith() => new AllianceContext(page);
}

[SceneBuilder("Dialog.Alliances.Member")]
sealed class AllianceOfMemberSample() : AllianceSample(AllianceSubScreenType.AllianceOverview, leads: false);

/// <summary>
/// Fixes the page but leaves the rank open, so that the scenes derived from it can show the same
/// list to a leader and to a member.
/// </summary>
[SceneBuilder("Dialog.Alliances.Members")]
class AllianceMembersSample(bool leads) : AllianceSample(AllianceSubScreenType.AllianceMembers, leads)
{
    public AllianceMembersSample() : this(leads: true) { }
}

/// <summary>With another member selected, by the leader and by a member of the lowest rank.</summary>
[SceneBuilder("Dialog.Alliances.Ally")]
class AllySample(bool leads) : AllianceMembersSample(leads)
{
    public AllySample() : this(leads: true) { }

    protected override void Act(SceneObject window)
    {
        var list = window.GetInChildren<UiAllianceMembersList>()!;
        // Fills the list at once, because the next line can select an entry only after the entries
        // exist.
        list.UpdateContent(UiLogicEventType.AllianceMemberData);
        // Entry 4 has to exist in the sample alliance, so shortening its member list affects this
        // scene and the one that inherits it. With notify set, the list reports the selection
        // instead of only marking the row.
        list.SetSelectedEntry(4, notify: true);
    }
}

/// <summary>
/// Only the rank differs: the inherited Act selects the same entry 4, so the two scenes can be
/// compared directly.
/// </summary>
[SceneBuilder("Dialog.Alliances.AllyOfMember")]
sealed class AllyOfMemberSample() : AllySample(leads: false);

/// <summary>
/// Uses the inherited parameterless constructor and therefore joins as leader on the members page.
/// </summary>
[SceneBuilder("Dialog.Alliances.Requests")]
sealed class JoinRequestsSample : AllianceMembersSample
{
    protected override void Act(SceneObject window)
    {
        // The tab is switched on before the list is looked up, since the lookup on the next line
        // does not ask for inactive objects.
        window.GetInChildren<UiListMembers>()!.m_candidatesTab.IsOn = true;
        var list = window.GetInChildren<UiAllianceInfoJoinRequests>()!;
        // As with the members, the entries must be filled in before the first one, entry 0, can be
        // selected.
        list.UpdateContent(UiLogicEventType.AllianceData);
        list.SetSelectedEntry(0, notify: true);
    }
}

[SceneBuilder("Dialog.Alliances.Help")]
sealed class AllianceHelpSample() : AllianceSample(AllianceSubScreenType.AllianceHelp, leads: false);

[SceneBuilder("Dialog.Alliances.Gifts")]
sealed class AllianceGiftsSample() : AllianceSample(AllianceSubScreenType.AllianceGifts, leads: false);

/// <summary>The dialog of a player without an alliance.</summary>
[SceneBuilder("Dialog.Alliances.None")]
class NoAllianceSample : WindowSample<AlliancesScene>;

/// <summary>
/// Overrides only Act, so the player has still joined no alliance and the dialog lists alliances to
/// choose from.
/// </summary>
[SceneBuilder("Dialog.Alliances.Selected")]
sealed class SelectedAllianceSample : NoAllianceSample
{
    protected override void Act(SceneObject window)
    {
        var list = window.GetInChildren<UiAlliancesList>()!;
        list.UpdateContent(UiLogicEventType.AllianceData);
        list.SetSelectedEntry(1, notify: true);
    }
}

/// <summary>
/// Joins as an ordinary member unless a scene asks for a leader, as the supply page does.
/// </summary>
[Preview("Dialog.AllianceShop")]
class AllianceShopSample(AllianceSubPage page, bool leads = false) : WindowSample<AllianceShopScene>
{
    public AllianceShopSample() : this(AllianceSubPage.AlliancePlayerShop) { }

    protected override void Choose() => SampleMembership.Join(Context.Root!.Binder, leads);
    /// <summary>
    /// This dialog takes its page from its own parameter type, not from the AllianceContext that
    /// the main alliance dialog uses.
    /// </summary>
    protected override IDialogContext OpenWith() => new UiAllianceShop.UiAllianceDialogParams { m_selectedScreenType = page };
}

[SceneBuilder("Dialog.AllianceShop.Supply")]
sealed class AllianceSupplierShopSample() : AllianceShopSample(AllianceSubPage.AllianceSupplierShop, leads: true);

[SceneBuilder("Dialog.AllianceShop.History")]
sealed class AllianceShopHistorySample() : AllianceShopSample(AllianceSubPage.AllianceShopHistory);

/// <summary>
/// Both tabs are shown to an ordinary member; a scene picks only the tab.
/// </summary>
[Preview("Dialog.AllianceLeaderboard")]
class AllianceLeaderboardSample(DonorPage page) : WindowSample<AllianceLeaderboardScene>
{
    public AllianceLeaderboardSample() : this(DonorPage.Rankings) { }

    protected override void Choose() => SampleMembership.Join(Context.Root!.Binder, leads: false);
    protected override IDialogContext OpenWith() => new AllianceLeaderboardContext(page);
}

[SceneBuilder("Dialog.AllianceLeaderboard.Rewards")]
sealed class AllianceLeaderboardRewardsSample() : AllianceLeaderboardSample(DonorPage.Rewards);

/// <summary>
/// Calls no Join, so the information is shown to a player who belongs to no alliance.
/// </summary>
[Preview("Dialog.AllianceInfo")]
sealed class OtherAllianceSample : WindowSample<AllianceInfoScene>
{
    protected override IDialogContext OpenWith() => new AllianceInfoContext(4);
}

[Preview("Overlay.AllianceJoinBenefits")]
sealed class AllianceJoinBenefitsSample : WindowSample<AllianceJoinBenefitsScene>;

[Preview("Overlay.AllianceJoinRewards")]
sealed class AllianceJoinRewardsSample : WindowSample<AllianceJoinRewardsScene>;

/// <summary>
/// One overlay serves several questions. Creating and searching are asked without an alliance;
/// kicking, transferring, disbanding and editing need isMember, and such a member always joins as
/// leader.
/// </summary>
[Preview("Overlay.AllianceInfo")]
class AllianceOverlaySample(AllianceOverlayType question, bool isMember) : WindowSample<AllianceOverlayScene>
{
    /// <summary>
    /// The member that the kick and transfer questions are about. It must match a member of the
    /// sample alliance.
    /// </summary>
    const int MEMBER = 103;

    public AllianceOverlaySample() : this(AllianceOverlayType.CreateAlliance, isMember: false) { }

    protected override void Choose()
    {
        if (isMember) SampleMembership.Join(Context.Root!.Binder, leads: true);
        // The overlay finds its question here and not in a context, so both fields must be set
        // before it opens. The member is written for the other questions too, which keeps the
        // setup the same for all of them.
        UiView.SelectionModel.AllianceOverlayData.m_overlayToOpen = question;
        UiView.SelectionModel.AllianceOverlayData.m_selectedMemberId = MEMBER;
    }
}

[SceneBuilder("Overlay.AllianceInfo.Search")]
sealed class SearchAllianceSample() : AllianceOverlaySample(AllianceOverlayType.SearchAlliance, isMember: false);

[SceneBuilder("Overlay.AllianceInfo.Kick")]
sealed class KickMemberSample() : AllianceOverlaySample(AllianceOverlayType.KickMember, isMember: true);

[SceneBuilder("Overlay.AllianceInfo.Transfer")]
sealed class TransferLeadershipSample() : AllianceOverlaySample(AllianceOverlayType.TransferLeadership, isMember: true);

[SceneBuilder("Overlay.AllianceInfo.Disband")]
sealed class DisbandAllianceSample() : AllianceOverlaySample(AllianceOverlayType.DisbandAlliance, isMember: true);

[SceneBuilder("Overlay.AllianceInfo.Edit")]
sealed class EditAllianceSample() : AllianceOverlaySample(AllianceOverlayType.EditAlliance, isMember: true);
