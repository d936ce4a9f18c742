/*
 * Answers each request for targets with a list made by `Propose`, which varies kind, level and
 * place by a running index. Each list goes out twice, through the signal and as the promise's
 * result.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Model.Watchtowers;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Proto.Shared.PlaceableType;

namespace Tarvenor.Gallery.Samples.Data;

/// <summary>Proposes made-up beasts and farming grounds, and no dungeons.</summary>
sealed class SampleWatchtowerService : FakeService, IWatchtowerService
{
    static readonly string[] s_beasts = ["MONSTER_SIEGE_MONKEY", "MONSTER_HEALER_TREE", "MONSTER_ASSASSIN_CROCODILE"];
    static readonly string[] s_grounds = ["GOLD", "FOOD", "BRICK", "WORSHIP"];

    [Inject] public WatchtowerListReceivedSignal ListReceivedSignal { get; set; }

    public override string ServiceName => WatchtowerService.SERVICE_NAME;
    public override IReadOnlyList<Type>? AssociatedResponses => [typeof(Resp.Propositions)];

    public Promise<Resp.Propositions> GetFarmingGrounds() => Propose(PlaceableType_FARMINGGROUND, s_grounds);
    public Promise<Resp.Propositions> GetDungeons() => Propose(PlaceableType_DUNGEON, []);
    public Promise<Resp.Propositions> GetCities() => Propose(PlaceableType_CITY, []);
    public Promise<Resp.Propositions> GetMonsters() => Propose(PlaceableType_MONSTER, s_beasts);

    /// <summary>
    /// Types without sample targets get an empty list instead of null.
    /// </summary>
    public Promise<Resp.Propositions>? GetList(WmEntityType listType) => UiEnumHelper.ConvertToPlaceableType(listType) switch
    {
        PlaceableType_FARMINGGROUND => GetFarmingGrounds(),
        PlaceableType_MONSTER => GetMonsters(),
        var type => Propose(type, []),
    };

    Promise<Resp.Propositions> Propose(Shr.PlaceableType type, string[] kinds)
    {
        // Makes four targets for each kind, so 3 beasts give 12, at levels 1 to 4. Index 5 is the
        // third beast at level 2, at x 287 and y 105. Without kinds the range is empty and
        // `Target` does not run, which avoids a division by zero.
        var targets = new Resp.Propositions { results = [.. Enumerable.Range(0, 4 * kinds.Length).Select(Target)] };
        // Listeners to the signal get the list even if the caller ignores the promise.
        ListReceivedSignal.Dispatch(targets);
        return Answer(targets);

        Resp.Proposition Target(int i) => new()
        {
            placeableType = type,
            typeId = kinds[i % kinds.Length],
            level = 1 + i / kinds.Length,
            coordinates = new() { x = 262 + 5 * i, y = 103 + i * i % 23 },
            playerId = i == 2 ? 7 : 0,
        };
    }
}
