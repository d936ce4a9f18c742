/*
 * Builds what clients see of a member from its row, its player or bot record, its last activity
 * and its city; without a city, coordinates are null and the city id is 0.
 */
using Tarvenor.Server.Services.Maps;

namespace Tarvenor.Server.Services.Alliances;

/// <summary>Converts members to messages.</summary>
sealed class MemberMessages(AllianceNews news, MemberActivity activity, MapBook map)
{
    public Resp.AllianceMember Message(MemberRow member)
    {
        var city = map.CityOf(member.Owner);
        return new()
        {
            member = news.Info(member.Owner),
            rank = member.Rank,
            lastActiveAt = activity.LastOf(member.Owner),
            coordinates = city?.Tile.ToMessage(),
            cityId = city?.Id ?? 0,
        };
    }
}
