/*
 * Shows one IAlliancePlayerData in a list row, for members and applicants alike, with m_flavor
 * deciding whether a selection also opens the profile. The list calls Initialize after adding the
 * row, and the row reports its selection back to the list, which raises the matching event.
 * Profiles are opened by name, through a signal.
 */
using Tarvenor.Model.PlayerProfiles;
using Tarvenor.Rules;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Alliances.Members;

/// <summary>A row with a member of an alliance, or with a player who has applied to join the player's own.</summary>
public sealed class UiAllianceInfoMemberEntry : UiListEntry
{
    public enum Flavor
    {
        /// <summary>A click selects the row and opens the player's profile.</summary>
        MemberEntry = 0,
        /// <summary>
        /// A click only selects the row. The profile has its own button, m_candidateInfoButton.
        /// </summary>
        JoinRequest = 1,
    }

    [Authored] public Text m_name, m_power;
    [Authored] public FacePart m_profileImage;
    /// <summary>
    /// Optional like m_rank: Initialize skips whichever is null.
    /// </summary>
    [Authored] public UiAllianceRankImage? m_rankImage;
    [Authored] public Text? m_rank;
    /// <summary>Opens the player's profile without selecting the row.</summary>
    [Authored] public UiButton? m_candidateInfoButton;
    [Authored] public Flavor m_flavor;

    IAlliancePlayerData? m_data;

    [Inject] public UiOpenPlayerProfileByNameSignal OpenPlayerProfileSignal { get; set; }

    /// <summary>
    /// -1 until Initialize has run. UiAllianceInfoJoinRequests finds a player again by this id
    /// after a refill.
    /// </summary>
    public long PlayerOrJoinRequestId => m_data?.Id ?? -1;

    public void Initialize(IAlliancePlayerData player)
    {
        m_data = player;
        m_name.Value = ForeignText.Clean(player.Name);
        m_power.Value = UiTextTools.FormatValueWithDigitGrouping(player.Power, asIncrement: false);
        m_profileImage.Show($"avatar_{player.Avatar}", Theme.Of(Relation.Neutral));
        m_rankImage?.SetRank(player.Rank);
        m_rank?.Value = UiTextTools.GetAllianceRank(player.Rank);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_candidateInfoButton?.SetClickCallback(_ => OpenProfile());
    }

    protected override void OnSelectedStateChanged(bool selected)
    {
        base.OnSelectedStateChanged(selected);
        // The row must belong to a UiAllianceInfoMemberListBase, or this cast fails.
        var list = (UiAllianceInfoMemberListBase)List;
        if (selected && m_flavor == Flavor.MemberEntry) OpenProfile();
        if (selected) list.OnEntrySelected(m_data!);
        else list.OnSelectionCleared();
    }

    /// <summary>
    /// Returns false and dispatches nothing before Initialize or if the name is empty, since the
    /// signal has only the name to go by.
    /// </summary>
    bool OpenProfile()
    {
        if (m_data is not { Name: { Length: > 0 } name }) return false;
        OpenPlayerProfileSignal.Dispatch(name);
        return true;
    }
}
