using Tarvenor.Rules;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.AlliancePowers;

namespace Tarvenor.Server.Services.Alliances;

/// <summary>Searches for alliances and shows their details.</summary>
[GameService("alliance")]
sealed class AllianceCatalogue(
    AllianceBook alliances, AllianceDetails details, MemberMessages messages, AlliancePowerBook powers)
{
    const int MOST_ALLIANCES = 100;

    [Method("list")]
    Answer List(Req.AllianceRange request) => Page(Ranked(), request.offset, request.limit);

    /// <summary>Alliances with the requested language come first.</summary>
    [Method("suggested")]
    Answer Suggest(Req.SuggestedAlliancesRequest request) =>
        Page(Ranked().OrderByDescending(info => info.languageFlag == request.languageFlag), 0, request.limit);

    [Method("search")]
    Answer Search(Req.SearchQuery request)
    {
        // Clients do not allow spaces in the query, but names may contain some.
        string query = ForeignText.Clean(request.query).Replace(" ", "", StringComparison.Ordinal);
        var found = Ranked().Where(info => Has(info.name) || Has(info.tag))
            .Where(info => request.languageFlag is "" || info.languageFlag == request.languageFlag);
        return Page(found, request.offset, request.limit);

        bool Has(string text) => text.Replace(" ", "", StringComparison.Ordinal).Contains(query, StringComparison.OrdinalIgnoreCase);
    }

    [Method("detail")]
    Answer Detail(long player, Req.Alliance request) => details.Message(alliances.Find(request.id) ?? throw AllianceRefusal.Gone(), player);

    /// <summary>Uses the player's own alliance if the request names none. Empty for a player who has just left it.
    /// The order does not depend on ranks, so that clients can reload a single member by index.</summary>
    [Method("list_members")]
    Answer ListMembers(long player, Req.AllianceRange request)
    {
        int alliance = request.allianceId != 0 ? request.allianceId : alliances.MemberOf(player)?.AllianceId ?? 0;
        var members = alliances.MembersOf(alliance).OrderBy(member => member.Owner).Skip(request.offset).Take(request.limit);
        return new Resp.AllianceMemberList { offset = Math.Max(0, request.offset), members = [.. members.Select(messages.Message)] };
    }

    /// <summary>Open alliances come first, then the most powerful ones.</summary>
    IEnumerable<Shr.AllianceInfo> Ranked() =>
        alliances.All.Select(alliance => (Info: alliances.Info(alliance), MostMembers: powers.MostMembers(alliance), alliance.IsLocked))
        .OrderByDescending(entry => entry.Info.memberCount < entry.MostMembers && !entry.IsLocked).ThenByDescending(entry => entry.Info.power)
        .Select(entry => entry.Info);

    static Shr.AllianceList Page(IEnumerable<Shr.AllianceInfo> all, int offset, int limit) =>
        new() { offset = Math.Max(0, offset), alliances = [.. all.Skip(offset).Take(Math.Min(limit, MOST_ALLIANCES))] };
}
