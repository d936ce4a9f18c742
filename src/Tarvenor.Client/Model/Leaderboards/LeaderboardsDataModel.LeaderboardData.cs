/*
 * Keeps two lists for one measure, one for players and one for alliances, along with the player's
 * own entry in each. LeaderboardsDataModel first calls Begin with a list of empty places, then
 * Merge for each page that arrives. An empty page leads to RemoveEmptyEnd, which shortens the
 * list. Readers therefore have to expect null both for a whole list and for single places.
 */
using Tarvenor.Core;

namespace Tarvenor.Model.Leaderboards;

public sealed partial class LeaderboardsDataModel
{
    /// <summary>The players and the alliances by one measure. All but players count as alliances.</summary>
    public sealed class LeaderboardData
    {
        ProtobufList<Resp.LeaderBoardEntry>? m_allianceInfos, m_playerInfos;
        Resp.LeaderBoardEntry? m_ownAllianceInfo, m_ownPlayerInfo;

        /// <summary>Null until the length is known. Entries that are not loaded are null.</summary>
        public ProtobufList<Resp.LeaderBoardEntry>? GetListByContext(Shr.LeaderBoardContext context) => IsPlayers(context) ? m_playerInfos : m_allianceInfos;
        public Resp.LeaderBoardEntry? GetOwnEntryByContext(Shr.LeaderBoardContext context) => IsPlayers(context) ? m_ownPlayerInfo : m_ownAllianceInfo;
        public int GetTotalSize(Shr.LeaderBoardContext context) => GetListByContext(context)?.Count ?? 0;

        /// <summary>
        /// Null means either that the index is outside the list or that the place is not loaded.
        /// With no list the size is 0, so the list is not touched.
        /// </summary>
        public Resp.LeaderBoardEntry? GetEntry(Shr.LeaderBoardContext context, int index) =>
            index >= 0 && index < GetTotalSize(context) ? GetListByContext(context)![index] : null;

        /// <summary>The entry must be loaded.</summary>
        public string GetEntryName(Shr.LeaderBoardContext context, int index)
        {
            var entry = GetEntry(context, index)!;
            return (context == Shr.LeaderBoardContext.LeaderBoardContext_ALLIANCE ? entry.allianceInfo?.name : entry.playerInfo?.name) ?? "";
        }

        internal void Begin(Shr.LeaderBoardContext context, ProtobufList<Resp.LeaderBoardEntry> entries)
        {
            // Empties the old list before replacing it, so anyone still holding it sees no
            // entries. The own entry stays until the next Merge.
            GetListByContext(context)?.Clear();
            if (IsPlayers(context)) m_playerInfos = entries;
            else m_allianceInfos = entries;
        }

        /// <summary>
        /// The offset must lie between 0 and the list's size, which the model checks before
        /// calling. The own entry is replaced by each page, even with null.
        /// </summary>
        internal void Merge(Shr.LeaderBoardContext context, Resp.LeaderBoard page, int offset)
        {
            if (IsPlayers(context)) m_ownPlayerInfo = page.myEntry;
            else m_ownAllianceInfo = page.myEntry;
            var list = GetListByContext(context);
            // Cuts off what would run past the end: with 12 places, offset 10 and 5 entries, only
            // 2 are stored.
            int count = Math.Min(page.entries.Count, GetTotalSize(context) - offset);
            for (int i = 0; i < count; i++) list![offset + i] = page.entries[i];
        }

        /// <summary>
        /// Removes empty places from the end only, up to the last loaded entry: A, null, B, null,
        /// null becomes A, null, B. A list with nothing loaded becomes empty.
        /// </summary>
        internal void RemoveEmptyEnd(Shr.LeaderBoardContext context)
        {
            var list = GetListByContext(context);
            while (list is { Count: > 0 } && list[^1] == null) list.RemoveAt(list.Count - 1);
        }

        static bool IsPlayers(Shr.LeaderBoardContext context) => context == Shr.LeaderBoardContext.LeaderBoardContext_PLAYERS;
    }
}
