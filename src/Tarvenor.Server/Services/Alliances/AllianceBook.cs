/*
 * Answers who belongs to which alliance and with what rank, by combining two sources. Bots have a
 * computed membership from the roster, built by Founder, until a MemberRow is stored for them;
 * players have stored rows only. MemberOf resolves a single person and Members a whole alliance,
 * and both let the stored row win. Most other lookups build on these two, so a change to that rule
 * must be made in both.
 */
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Bots;
using static Tarvenor.Proto.Shared.AllianceRank;

namespace Tarvenor.Server.Services.Alliances;

/// <summary>The alliances with their members, both players and bots. `Membership` changes them and notifies everybody concerned.</summary>
sealed class AllianceBook(World world, BotPopulation bots, BotProgress progress)
{
    /// <summary>The ranks in a bot alliance, by the order of its members' ids. All further members have the lowest rank.</summary>
    static readonly Shr.AllianceRank[] s_botRanks =
        [AllianceRank_LEADER, AllianceRank_COUNCIL, AllianceRank_COUNCIL, AllianceRank_RANK_3, AllianceRank_RANK_3, AllianceRank_RANK_2, AllianceRank_RANK_2];

    public IReadOnlyCollection<AllianceRow> All => world.Table<AllianceRow>().Of(0);
    /// <summary>Those that were added or edited in the current step.</summary>
    public IEnumerable<AllianceRow> Changed => world.Table<AllianceRow>().ChangedOf(0);
    public AllianceRow? Find(long id) => world.Table<AllianceRow>().Get(0, id);
    public AllianceRow Edit(AllianceRow alliance) => world.Table<AllianceRow>().Edit(alliance);

    public AllianceRow Add(string name, string tag)
    {
        int id = world.NextAlliance();
        // The id is both the row's key and its property, so that Find and the member rows refer to
        // the same number.
        return world.Table<AllianceRow>().Add(0, id, new() { Id = id, Name = name, Tag = tag });
    }

    public void Remove(AllianceRow alliance) => world.Table<AllianceRow>().Remove(alliance);

    /// <summary>Returns null for a player or bot without an alliance.</summary>
    public MemberRow? MemberOf(long person)
    {
        var member = world.Table<MemberRow>().Get(person) ?? (bots.Find(person) is { } bot ? Founder(bot) : null);
        // A stored row with alliance 0 marks somebody who has left, and is treated like having no
        // row.
        return member?.AllianceId > 0 ? member : null;
    }

    public Shr.AllianceRank RankOf(long person) => MemberOf(person)?.Rank ?? AllianceRank_INVALID;
    public AllianceRow? Of(long person) => MemberOf(person) is { } member ? Find(member.AllianceId) : null;
    public Shr.AllianceInfo? InfoOf(long person) => Of(person) is { } alliance ? Info(alliance) : null;

    /// <summary>
    /// Two people without an alliance are not allies, but a member counts as an ally of themselves.
    /// </summary>
    public bool AreAllies(long person, long other) => MemberOf(person) is { } member && MemberOf(other)?.AllianceId == member.AllianceId;

    /// <summary>Sorted by rank, the highest first.</summary>
    public List<MemberRow> MembersOf(int alliance) => [.. Members(alliance).OrderBy(member => member.Rank).ThenBy(member => member.Owner)];

    /// <summary>Returns the members that are bots, sorted by rank.</summary>
    public IEnumerable<Bot> BotsOf(int alliance) => MembersOf(alliance).Select(member => bots.Find(member.Owner)).OfType<Bot>();

    /// <summary>
    /// Throws if nobody holds the leader's rank, so changes of rank or membership must not leave an
    /// alliance without a leader.
    /// </summary>
    public MemberRow LeaderOf(int alliance) => Members(alliance).First(member => member.Rank == AllianceRank_LEADER);

    public void SetMember(long person, int alliance, Shr.AllianceRank rank)
    {
        // A change of rank within the same alliance keeps the join time. Joining another one, or
        // leaving as a bot, sets it to now.
        long joinedAt = MemberOf(person) is { } member && member.AllianceId == alliance ? member.JoinedAt : world.Now;
        world.Table<MemberRow>().Add(person, "", new() { AllianceId = alliance, Rank = rank, JoinedAt = joinedAt });
    }

    public void RemoveMember(long person)
    {
        // A bot needs a stored row with alliance 0. Without any row, MemberOf would fall back to
        // Founder and put the bot back into its first alliance. A player has no such fallback, so
        // the row can simply go.
        if (IsBot(person)) SetMember(person, 0, AllianceRank_INVALID);
        else if (world.Table<MemberRow>().Get(person) is { } member) world.Table<MemberRow>().Remove(member);
    }

    public bool IsBot(long person) => bots.Find(person) != null;

    public Shr.AllianceInfo Info(AllianceRow alliance)
    {
        var members = Members(alliance.Id).ToList();
        return new()
        {
            id = alliance.Id,
            name = alliance.Name,
            tag = alliance.Tag,
            memberCount = members.Count,
            power = members.Sum(member => PowerOf(member.Owner)) + alliance.BuildingPower,
            joinMode = alliance.IsLocked ? Shr.AllianceJoinMode.AllianceJoinMode_LOCKED : Shr.AllianceJoinMode.AllianceJoinMode_OPEN,
            languageFlag = alliance.Language,
        };
    }

    /// <summary>Empty for alliance 0, although members who have left an alliance are stored with that number.</summary>
    IEnumerable<MemberRow> Members(int alliance)
    {
        if (alliance == 0) return [];
        var changed = world.Table<MemberRow>();
        // Founders with a stored row are skipped here, because the second part finds them if they
        // still belong to this alliance. This way nobody is counted twice, and bots that moved
        // away are not counted at all.
        return bots.FoundersOf(alliance).Where(bot => changed.Get(bot.Id) == null).Select(Founder)
            .Concat(changed.All.Where(member => member.AllianceId == alliance));
    }

    long PowerOf(long person) => bots.Find(person) is { } bot ? progress.PowerOf(bot) : world.Table<PlayerRow>().Get(person)?.Power ?? 0;

    /// <summary>
    /// The rank follows from the bot's place within its alliance's block of ids: place 0 leads,
    /// place 2 is in the council, and place 7 is beyond the table and gets rank 1. The row is built
    /// anew on each call and is not in the table, so editing it has no lasting effect.
    /// </summary>
    static MemberRow Founder(Bot bot) => new()
    {
        Owner = bot.Id,
        AllianceId = bot.AllianceId,
        Rank = s_botRanks.ElementAtOrDefault((bot.Id - BotRoster.FIRST_ID) % BotRoster.PER_ALLIANCE) is var rank and not AllianceRank_INVALID
            ? rank
            : AllianceRank_RANK_1,
    };
}
