/*
 * Answers with the token balance that ShopBook reports for the player's alliance, or with an empty
 * list for a player without one.
 */
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Alliances;

namespace Tarvenor.Server.Services.AllianceShops;

/// <summary>Returns the alliance's own resources.</summary>
[GameService("alliance/resource")]
sealed class AllianceResourceService(ShopBook shops, AllianceBook alliances)
{
    [Method("list")]
    Answer List(long player) => alliances.Of(player) is { } alliance ? shops.Resources(alliance) : new Resp.AllianceResourceList();
}
