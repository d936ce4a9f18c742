/*
 * Answers a request for any dungeon with apostates made up on the spot, one for each entry of
 * s_names. RequestDungeonInfo builds the response, sends it out through the signal and then
 * returns the same object as the answer.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Model.Dungeons;
using Tarvenor.Rules.Tables;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Gallery.Maps;

/// <summary>Fills every dungeon with the same four apostates, of whom the first is defeated.</summary>
sealed class FakeDungeonService : FakeService, IDungeonService
{
    static readonly string[] s_names = ["SCRIBE", "ARCHER", "SMITH", "VIZIER"];

    [Inject] public ResponseDungeonInfoSignal ResponseDungeonInfoSignal { get; set; }

    public override string ServiceName => "dungeon";
    public override IReadOnlyList<Type>? AssociatedResponses => null;

    public Promise<Resp.DungeonInfo> RequestDungeonInfo(long id)
    {
        var info = new Resp.DungeonInfo { id = id, apostates = [.. s_names.Select((name, i) => Apostate(id, name, i + 1))] };
        ResponseDungeonInfoSignal.Dispatch(info);
        return Answer(info);
    }

    /// <summary>
    /// The level runs from 1 to 4 and is part of the id, so ids of different dungeons don't meet:
    /// dungeon 7 has 29 to 32, dungeon 8 starts at 33. Only level 1 has a time of death. Troops
    /// shrink from kind to kind by whole division; level 1 has 1200, 600 and 400.
    /// </summary>
    static Shr.DungeonApostateInfo Apostate(long dungeon, string name, int level) => new()
    {
        id = dungeon * s_names.Length + level,
        level = level,
        killedAt = level == 1 ? 1 : 0,
        armyName = $"APOSTATE_{name}",
        armyIcon = $"apostate_{level}",
        army = new() { troops = [.. TroopTable.All.Take(3).Select((kind, i) => new Resp.Troop { troopId = kind.IdOf(2), amount = 1200 * level / (i + 1) })] },
        costs = [new() { resourceName = ResourceName_STAMINA, amount = 10 + level }],
        rewards = [Gift.Of(ResourceName_GOLD, 2000 * level).ToReward(), Gift.Of("ITEM_KEY_SILVER").ToReward()],
    };
}
