/*
 * Checks how marches sent by the server are held, looked up, replaced and removed, and what the
 * interface and the player are told about them. Most tests push an ExtendedMarch through
 * IMarchService and then read ExtendedMarchModel, the data provider or the rig's journal, in which
 * listeners write down the signals in the order they fire. The clock stands at 1011, so the
 * arrival, start and update times in the cases are to be read against that number. One test goes
 * the other way and decodes the request that SendArmy put on the connection.
 */
using Tarvenor.Model.Marches;
using Tarvenor.Model.Notifications;
using Tarvenor.Model.Players;
using Tarvenor.Net;
using Tarvenor.Proto;
using Tarvenor.Ui.Data.Marches;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Vocabulary;
using static Tarvenor.Proto.Shared.MarchType;
using static Tarvenor.Proto.Shared.TargetType;

namespace Tarvenor.Client.Tests.Model;

public sealed class MarchesTests : IDisposable
{
    const int ME = 12;

    /// <summary>
    /// With the default arrival of 2000, a march is still 989 seconds from its goal.
    /// </summary>
    readonly FeatureRig _rig = new(serverTime: 1011);

    public MarchesTests()
    {
        _rig.Get<PlayerModel>().Initialize(new() { id = ME }, vipLevelUp: false);
        _rig.Get<ExtendedMarchRemovedSignal>().AddListener(march => _rig.Journal.Add($"removed {march.march!.id}"));
        // Entries of this listener contain a colon and those of the removal listener do not. The
        // test about news filters on that colon, so keep it if you change the wording.
        _rig.Get<ExtendedMarchChangedSignal>().AddListener((march, type, old) => _rig.Journal.Add($"{march.march!.id}: {old} to {(int)type}"));
    }

    ExtendedMarchModel Model => _rig.Get<ExtendedMarchModel>();
    IAffairMarchDataProvider Marches => _rig.Get<IAffairMarchDataProvider>();

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void A_march_is_found_by_player_tile_and_target_until_it_is_gone()
    {
        // The second record with id 5 lies on tile 4 with target 78. It must not enter any lookup,
        // which is why tile 4 later holds march 6 alone.
        Model.Initialize([March(5, MarchType_FARM), March(5, MarchType_FARM, x: 4, target: 78), March(6, MarchType_PLUNDER, x: 4, target: 79)]);
        Assert.Single(_rig.Errors);                                     // for a duplicate id, the first record is kept
        _rig.Errors.Clear();

        Push(March(5, MarchType_OCCUPIER, x: 3, target: 77));
        // The update moved march 5 behind march 6, so the order follows the latest change and not
        // the first arrival.
        Assert.Equal([6, 5], Model.GetByPlayer(ME)!.Select(march => march.march!.id));
        Assert.Equal([6], Model.GetByCoordinate(4, 9)!.Select(march => march.march!.id));
        Assert.Single(Model.GetByTarget(77)!);

        Push(March(5, MarchType_OCCUPIER), ServerActionType.DELETE);
        // Deleting a march that is already gone must stay silent: the journal below holds a single
        // removal.
        Push(March(5, MarchType_OCCUPIER), ServerActionType.DELETE);
        // The two lookups differ once nothing is left: the tile gives an empty collection, the
        // target gives null. Callers have to handle both.
        Assert.Empty(Model.GetByCoordinate(3, 9)!);
        Assert.Null(Model.GetByTarget(77));
        Assert.Equal(["5: 7 to 2", "removed 5"], _rig.Journal);
    }

    /// <summary>
    /// The held march started at 1009. An answer with start 1008 is older and is dropped, while an
    /// equal start of 1009 is accepted, so only a strictly earlier start counts as outdated.
    /// </summary>
    [Theory]
    [InlineData(1008, true)]
    [InlineData(1009, false)]
    public void An_answer_that_comes_after_the_march_has_gone_on_changes_nothing(long begun, bool isOld)
    {
        var gathering = March(1, MarchType_OCCUPIER);
        gathering.march!.startAt = 1009;
        Push(gathering);
        var onItsWay = March(1, MarchType_FARM);
        onItsWay.march!.startAt = begun;
        // This empties the lookup by target before the answer comes. The assertion expects exactly
        // one march there in both cases, so even a rejected answer must leave the held march
        // listed under its target.
        Model.RemoveTargetMarchesById(77);
        Push(onItsWay);
        Assert.Equal(isOld ? MarchType_OCCUPIER : MarchType_FARM, Model.GetByTarget(77)!.Single().march!.marchType);
    }

    /// <summary>
    /// At time 1011, an arrival at 1000 is 11 seconds past and is cleared, while 1001 is exactly 10
    /// seconds past and stays. A negative arrival is not treated as long ago.
    /// </summary>
    [Theory]
    [InlineData(1000, false)]
    [InlineData(1001, true)]
    [InlineData(-1, true)]
    public void A_new_march_clears_out_those_that_arrived_long_ago(long arrival, bool stays)
    {
        Push(March(1, MarchType_RETURNING_ARMY, arrival));
        // The push of a second march triggers the clearing. March 1 was accepted before it,
        // although its arrival time had already passed.
        Push(March(2, MarchType_PLUNDER));
        Assert.Equal(stays, Model.Get(1) != null);
    }

    [Fact]
    public void A_march_without_a_route_is_reported_and_skipped()
    {
        // The inner march is null here. It must lead to one logged error and not to an exception.
        Push(new Resp.ExtendedMarch());
        Assert.Single(_rig.Errors);
        _rig.Errors.Clear();
    }

    /// <summary>
    /// Group 7 with code 801 is translated into a signal that carries the error type and the group.
    /// The two codes of group 3 raise no MarchErrorSignal, so the journal stays empty.
    /// </summary>
    [Theory]
    [InlineData(7, 801, "RallyNotFound 7")]
    [InlineData(3, 3000, null)]
    [InlineData(3, 3001, null)]
    public void Refusals_of_a_march_have_a_signal_of_their_own(int group, int code, string? told)
    {
        _rig.Get<MarchErrorSignal>().AddListener((type, group) => _rig.Journal.Add($"{type} {group}"));
        ((IService)_rig.Get<IMarchService>()).HandleException(new Resp.GameError { errorGroup = group, errorCode = code });
        Assert.Equal(told, _rig.Journal.SingleOrDefault());
    }

    [Fact]
    public void An_army_travels_with_its_troops_its_guardian_and_its_cost()
    {
        var troops = new Dictionary<Shr.TroopId, int> { [Shr.TroopId.TroopId_TROOP_T1_RANGED] = 9 };
        _rig.Get<IMarchService>().SendArmy(
            40, troops, guardian: 3, WmEntityType.Monster, shield: true, cost: 5, UiResourceType.Stamina, UiMarchType.Invalid);
        // The bytes last sent are decoded again, so this checks what really goes over the wire:
        // the entity type becomes a target type, the shield flag becomes confirmedShieldLoss, and
        // the guardian travels inside the army.
        var sent = WireMessage.Read<Req.March>(_rig.Connection.LastData);
        Assert.Equal((TargetType_MONSTER, 40, true), (sent.targetType, sent.targetObjectId, sent.confirmedShieldLoss));
        Assert.Equal((9, 3), (sent.army!.troops.Single().amount, sent.army.guardians.Single().id));
        Assert.Equal((Shr.ResourceName.ResourceName_STAMINA, 5), (sent.cost!.resourceName, sent.cost.amount));
    }

    /// <summary>The march has gathered 2 units per second for 100 seconds, in addition to an initial load of 50.</summary>
    [Theory]
    [InlineData(150, 200, 200, 0)]
    [InlineData(1000, 250, 550, 800)]
    public void The_load_grows_since_the_last_word_of_the_server(long available, long current, long maximum, long rest)
    {
        var march = March(1, MarchType_OCCUPIER);
        (march.gatheringSpeed, march.lootCapacity, march.march!.lastUpdated) = (2, 500, 911);
        march.loot.Add(new() { amount = 50 });
        Push(march);
        Assert.True(Marches.GetMarchLoadInformation(1, available, out long loot, out long most, out long left));
        Assert.Equal((current, maximum, rest), (loot, most, left));
    }

    /// <summary>
    /// The name depends on march type and target type together. A plundered city shows the alliance
    /// tag and a reinforced one does not, a farming ground is named after its resource or "Unknown
    /// place" if the key is empty, and a returning march shows "Home" whatever its target is.
    /// </summary>
    [Theory]
    [InlineData(MarchType_PLUNDER, TargetType_CITY, "", "ASH | Foe")]
    [InlineData(MarchType_REINFORCEMENT, TargetType_CITY, "", "Foe")]
    [InlineData(MarchType_FARM, TargetType_FARMINGGROUND, "FOOD", "Wheat field")]
    [InlineData(MarchType_ESPIONAGE, TargetType_FARMINGGROUND, "", "Unknown place")]
    [InlineData(MarchType_RALLY_ATTACK, TargetType_DUNGEON, "", "Dungeon")]
    [InlineData(MarchType_GARRISON, TargetType_ALLIANCE_BUILDING, "GOLD", "Alliance building")]
    [InlineData(MarchType_RALLY_ATTACK, TargetType_THRONE_WARS_LOCATION, "", "Throne of the delta")]
    [InlineData(MarchType_GARRISON, TargetType_THRONE_WARS_LOCATION, "", "Throne of the delta")]
    [InlineData(MarchType_RETURNING_GARRISON, TargetType_ALLIANCE_BUILDING, "GOLD", "Home")]
    public void Own_marches_tell_where_they_go(Shr.MarchType type, Shr.TargetType target, string kind, string name)
    {
        SceneTexts.Need();
        var march = March(1, type);
        (march.targetType, march.targetLocaKey, march.targetPlayer) = (target, kind, new() { name = "Foe", alliance = new() { tag = "ASH" } });
        Push(march);
        Assert.Equal(name, Marches.GetDestinationName(1, rallyId: 0));
    }

    /// <summary>
    /// For most types the march type alone decides. A garrison also needs the clock: with arrival
    /// 2000 it is on its way, with arrival 1010 it is stationed.
    /// </summary>
    [Theory]
    [InlineData(MarchType_FARM, 2000, UiMarchStatus.EnRoute)]
    [InlineData(MarchType_OCCUPIER, 2000, UiMarchStatus.AtLocation)]
    [InlineData(MarchType_RETURNING_REPAIR, 2000, UiMarchStatus.Returning)]
    [InlineData(MarchType_GARRISON, 2000, UiMarchStatus.EnRoute)]
    [InlineData(MarchType_GARRISON, 1010, UiMarchStatus.Stationed)]
    [InlineData(MarchType_INVALID, 2000, UiMarchStatus.None)]
    public void Own_marches_tell_where_they_are(Shr.MarchType type, long arrival, UiMarchStatus expected)
    {
        Push(March(1, type, arrival));
        Assert.Equal(expected, Marches.GetMarchStatus(1));
    }

    /// <summary>
    /// Loot is in each message, but is reported only for the returning monster attack, even if the
    /// arrival flag is false. The fight or the arrival is reported when the flag is set and the
    /// type moves on from an outward march.
    /// </summary>
    [Theory]
    [InlineData(MarchType_MONSTERATTACK, MarchType_RETURNING_MONSTERATTACK, true, "MarchAttackedMonster LootFound")]
    [InlineData(MarchType_MONSTERATTACK, MarchType_RETURNING_MONSTERATTACK, false, "LootFound")]
    [InlineData(MarchType_FARM, MarchType_OCCUPIER, true, "MarchReachedFarmingGround")]
    [InlineData(MarchType_FARM, MarchType_RETURNING_FARM, false, "")]
    [InlineData(MarchType_PLUNDER, MarchType_RETURNING_ARMY, true, "MarchAttackedEnemy")]
    [InlineData(MarchType_PLUNDER, MarchType_OCCUPIER, true, "MarchAttackedEnemy")]
    [InlineData(MarchType_PLUNDER, MarchType_OCCUPIER, false, "")]                          // nobody was on the farming ground any more
    [InlineData(MarchType_OCCUPIER, MarchType_RETURNING_ARMY, true, "")]
    public void The_player_hears_what_his_troops_have_done(Shr.MarchType before, Shr.MarchType after, bool hasArrived, string news)
    {
        Push(March(1, before));
        // Whatever the first push wrote is dropped, so that only the transition is judged.
        _rig.Journal.Clear();
        _rig.Get<NotificationAdded>().AddListener(notification => _rig.Journal.Add($"{notification.Type}"));
        var march = March(1, after);
        march.march!.reachedDestination = hasArrived;
        march.loot.Add(new() { category = "RESOURCE", type = "GOLD", amount = 5 });
        Push(march);
        // Change entries such as "1: …" are filtered out, which leaves the notification types in
        // the order they were raised.
        Assert.Equal(news, string.Join(' ', _rig.Journal.Where(entry => !entry.Contains(':'))));
    }

    void Push(Resp.ExtendedMarch march, ServerActionType action = ServerActionType.SAVE) => _rig.Push<IMarchService>(march, action);

    /// <summary>
    /// The tile's y is fixed at 9, so lookups by coordinate in these tests use 9 as well.
    /// </summary>
    static Resp.ExtendedMarch March(long id, Shr.MarchType type, long arrival = 2000, int x = 3, long target = 77) => new()
    {
        march = new() { id = id, player = new() { id = ME }, marchType = type, arrivalAt = arrival, target = new() { x = x, y = 9 } },
        targetId = target,
    };
}
