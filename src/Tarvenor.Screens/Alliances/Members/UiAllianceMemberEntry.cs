using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.Alliances.Members;

/// A member of the player's alliance. A member who is not loaded yet shows a placeholder.
public sealed class UiAllianceMemberEntry : UiPooledListEntry<UiAllianceMemberEntry.EntryData>
{
    /// <param name="idx">The index in the member list.</param>
    public sealed class EntryData(int index, int idx) : UiIndexedListEntryData(index)
    {
        public readonly int m_idx = idx;
    }

    [Authored] public UiAllianceMemberValue[] m_allianceMemberValues = [];
    [Authored] public SceneObject m_loadingIndicator, m_loadedState;
    [Authored] public FacePart m_profileImage;
    [Authored] public UiAllianceRankImage m_rankImage;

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
        bool isPlayer = member.m_id == Data.PlayerDataProvider.GetId();
        m_profileImage.Show($"avatar_{member.m_avatar}", Theme.Of(isPlayer ? Relation.Own : Relation.Ally));
        m_rankImage.SetRank(member.m_rank);
        foreach (var value in m_allianceMemberValues) (value.m_playerIndex, value.AllianceId) = (index, Data.AllianceDataProvider.GetAllianceId());
    }

    protected override void OnDataChanged()
    {
        base.OnDataChanged();
        NotifyDirty();
    }
}
