using Tarvenor.Ui.Screens.Profiles;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.Alliances.Members;

/// <summary>A row with a member of the player's alliance, or with a placeholder until the member is loaded.</summary>
public sealed class UiAllianceMemberEntry : UiPooledListEntry<UiAllianceMemberEntry.EntryData>
{
    /// <param name="idx">The index in the member list.</param>
    public sealed class EntryData(int index, int idx) : UiIndexedListEntryData(index)
    {
        public readonly int m_idx = idx;
    }

    [Authored] public UiAllianceMemberValue[] m_allianceMemberValues = [];
    [Authored] public SceneObject m_loadingIndicator, m_loadedState;
    [Authored] public Text m_role;
    [Authored] public UiDecoratableProfilePicture m_profileImage;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (GetEntryData(Index) is not { m_idx: var index }) return;
        var member = Data.AllianceDataProvider.GetMember(index);
        bool isLoaded = member.m_id != -1;
        Disabled = !isLoaded;
        m_loadingIndicator.SetActive(!isLoaded);
        m_loadedState.SetActive(isLoaded);
        if (!isLoaded) return;
        m_role.SceneObject.SetActive(member.m_rank != UiAllianceRank.Leader);           // the line below names the rank
        // The player's own record may contain an outdated rank, so the one from the member list is used.
        m_profileImage.Initialize(Data.AllianceDataProvider.GetMemberInfoByIdx(index) with { allianceRank = member.m_rank }, isEnemy: false);
        foreach (var value in m_allianceMemberValues) (value.m_playerIndex, value.AllianceId) = (index, Data.AllianceDataProvider.GetAllianceId());
    }

    protected override void OnDataChanged()
    {
        base.OnDataChanged();
        NotifyDirty();
    }
}
