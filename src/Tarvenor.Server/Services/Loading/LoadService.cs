using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Campaigns;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Loading;

/// <summary>Sends the data that a client loads at the start: the definitions, and the player's whole state after each login.</summary>
[GameService("load")]
sealed class LoadService(World world, StaticDataBook definitions, IReadOnlyList<IPlayerPart> parts)
{
    [Method("hash")]
    Answer Hash() => new Resp.CurrentStartupHash { hash = definitions.Hash };

    [Method("static")]
    Answer Static() => new Resp.StaticStartupDataWithHash { hash = definitions.Hash, data = definitions.Data };

    [Method("static/compressed")]
    Answer Compressed() => new Resp.CompressedStaticStartupDataWithHash { hash = definitions.Hash, data = definitions.Zipped };

    [Method("current")]
    Answer Current(long player)
    {
        var state = new Resp.DynamicStartupData
        {
            serverTime = world.Now,
            staticDataHash = definitions.Hash,
            serverInfo = ThisWorld(),
            featureFlags = FeatureFlags.All(hasCampaigns: world.Table<CampaignRow>().All.Any()),
        };
        foreach (var part in parts) part.Tell(player, state);
        return state;
    }

    public static Resp.ServerInfo ThisWorld() => new() { marketId = "eu", worldId = "1", worldDisplayName = "Tarvenor", worldNumericId = 1 };
}
