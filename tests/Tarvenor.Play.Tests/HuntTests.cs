/*
 * Plays one hunt from order to return and holds the game's forecasts against what happens. The
 * client's MarchStatCalculator foretells speed, army size and load for a level 20 crocodile as
 * leader; the march in the client's model and the server's ArmyRules supply the real values.
 * PlaceBeast puts the target on the server's map and returns the distance needed to foretell the
 * duration. Size and load must be read while the march is under way, before the test runs on until
 * the army is home.
 */
using Tarvenor.Model.Marches;
using Tarvenor.Model.Notifications;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Ui.Data.Marches;
using Tarvenor.Vocabulary;
using static Tarvenor.Model.Notifications.NotificationModel.UiNotificationType;
using MarchOrders = Tarvenor.Model.Marches.MarchOrders;

namespace Tarvenor.Play.Tests;

/// <summary>Sends an army against a beast, with a guardian that increases its speed.</summary>
public sealed class HuntTests : IDisposable
{
    const string CROCODILE = "MONSTER_ASSASSIN_CROCODILE";
    const int SPEARS = 20;

    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    [Fact]
    public void The_army_does_what_the_game_has_foretold_and_comes_home()
    {
        _play.PlayUntilCity();
        long player = _play.PlayerId;
        _play.Command("guardians/give", ("guardianId", CROCODILE), ("level", 20), ("evolution", 2));
        var data = _play.Get<IUiLogicData>();
        long guardian = data.GuardianDataProvider.GetUniqueIdOwn(CROCODILE);
        // Level and evolution must equal those given by the command above, or the forecast is for
        // another guardian than the one that leads.
        var leader = new GuardianDataValues(CROCODILE, m_level: 20, m_evolution: 2);
        var calculator = new MarchStatCalculator();
        calculator.Initialize(data.TroopDataProvider, data.GuardianDataProvider, data.MarchDataProvider);

        var told = new List<NotificationModel.UiNotificationType>();
        // Listens before the army is sent, so that the list holds the notifications of the whole
        // march in their order.
        _play.Get<NotificationAdded>().AddListener(notification => told.Add(notification.Type));
        var (beast, distance) = PlaceBeast(player);
        var troops = new Dictionary<Shr.TroopId, int> { [Shr.TroopId.TroopId_TROOP_T1_DAMAGER] = SPEARS };
        bool isSent = false;
        _play.Get<MarchOrders>().Send(
            march => march.SendArmy(beast, troops, guardian, WmEntityType.Monster, shield: false, 5, UiResourceType.Stamina, UiMarchType.Invalid),
            done: () => isSent = true);
        _play.Until(() => isSent, "told that the army has left");

        // Fails unless the player has exactly one march, so the times below belong to this army.
        var march = Assert.Single(_play.Get<ExtendedMarchModel>().GetByPlayer(player)!).march!;
        float speed = calculator.GetSingleTroopStatValue(UiTroopStat.MarchSpeed, UiTroopId.TROOP_T1_DAMAGER, leader);
        Assert.Equal(data.MarchDataProvider.GetMarchDurationSecs(speed, distance), march.arrivalAt - march.startAt);
        var (size, load) = _play.Ask(world => (
            _play.Server.Get<ArmyRules>().LargestSize(player, _play.Server.Get<GuardianBook>().Find(player, guardian)),
            _play.Server.Get<ArmyRules>().Capacity(world.Table<MarchRow>().Of(player).Single())));
        Assert.Equal(calculator.GetMaxMarchSize(leader), size);
        // The cast drops the fraction: a forecast of 105.6 for all 20 together has to match a load
        // of 105.
        Assert.Equal((long)(SPEARS * calculator.GetSingleTroopLoot(UiTroopId.TROOP_T1_DAMAGER, leader, WmEntityType.None)), load);

        _play.RunUntil(() => data.AffairMarchDataProvider.GetMarchAmountOfPlayer(player) == 0, 120, "home");
        // Other notifications are filtered out, but these three must each come once and in this
        // order.
        Assert.Equal([MarchAttackedMonster, LootFound, MarchReturned], told.Where(type => type is MarchAttackedMonster or LootFound or MarchReturned));
        Assert.Equal(30, data.TroopDataProvider.GetAmountInCity(UiTroopId.TROOP_T1_DAMAGER));
    }

    /// <summary>Places the beast on a free tile near the city.</summary>
    (long Id, float Distance) PlaceBeast(long player) => _play.Ask(_ =>
    {
        var map = _play.Server.Get<MapBook>();
        var home = map.CityOf(player)!.Value.Tile;
        // The tile is random, so the distance is returned with the beast instead of being a
        // constant in the test.
        var tile = map.RandomFreeTile(home.Around(10))!.Value;
        return (map.Add(_play.Server.Get<Wildlife>().Monster(CROCODILE, level: 1), tile).Id, (float)tile.DistanceTo(home));
    });
}
