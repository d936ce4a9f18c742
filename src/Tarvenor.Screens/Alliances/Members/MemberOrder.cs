using Tarvenor.Ui.Data.Alliances;

namespace Tarvenor.Ui.Screens.Alliances.Members;

/// <summary>Sorts the member list. The sort is stable.</summary>
public static class MemberOrder
{
    /// <summary>Returns indices into the member list.</summary>
    public static IEnumerable<int> Sort(int count, UiAllianceMembersList.MemberSortMode mode, IAllianceDataProvider provider) => Enumerable.Range(0, count)
        .OrderByDescending(member => mode == UiAllianceMembersList.MemberSortMode.Rank ? provider.GetCurrentAllianceMemberRank(member) : default)
        .ThenByDescending(provider.GetCurrentAllianceMemberPower);
}
