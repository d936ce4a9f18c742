using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Items;
using Tarvenor.Server.Services.Rewards;
using Tarvenor.Server.Services.Stats;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Visitors;

/// <summary>A ship that brings a chest every few hours, in cycles of five ships with increasingly valuable chests.</summary>
[GameService("visitor")]
sealed class VisitorService(World world, RewardBook rewards, ChestOpener chests, StatBook stats, StaticDataBook definitions) : IPlayerPart
{
    const int SECONDS_BETWEEN = 4 * HOUR, FIRST_SECONDS = 600, CHESTS = 5;

    /// <summary>Sends the next ship before the reward, because clients derive the name of the opened chest from the previous ship.</summary>
    [Method("claim")]
    Answer Claim(long player, Req.ClaimReward request, PushQueue push)
    {
        var ship = world.Table<VisitorRow>().Get(player)!;
        if (ship.Id != request.id) throw Refusal.UnknownId();
        if (ship.ArrivesAt > world.Now) throw Refusal.TooEarly();
        var reward = chests.Contents(definitions.Item(Chest(ship))!).First();
        push.Save(player, Message(Send(player, ship.Chest % CHESTS + 1, SECONDS_BETWEEN)));
        push.Save(player, new Resp.VisitorReward { reward = reward });
        rewards.Give(player, [reward], push);
        stats.Add(player, "VISITOR_CHEST_CLAIMED");
        return Answer.Ack;
    }

    public void Begin(long player) => Send(player, 1, FIRST_SECONDS);

    public void Tell(long player, Resp.DynamicStartupData state) => state.visitor = Message(world.Table<VisitorRow>().Get(player)!);

    VisitorRow Send(long player, int chest, long seconds) =>
        world.Table<VisitorRow>().Add(player, "", new() { Id = world.NextId(), Chest = chest, ArrivesAt = world.Now + seconds });

    public static Resp.Visitor Message(VisitorRow row) => new() { id = row.Id, chestType = Chest(row), nextAvailableAt = row.ArrivesAt };

    static string Chest(VisitorRow row) => $"CONTINUOUS_REWARD_CHEST_{row.Chest}";
}
