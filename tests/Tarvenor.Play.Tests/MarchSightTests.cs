/*
 * Plays the game through a PlayRig with its own server and checks how the player's march shows on
 * the world map: its walk, its fight, and its selection by a click or a link. SendArmy or Send
 * starts a march and leaves its id in _march, by which the view, the marker and the selection are
 * then queried, so one of the two must run before DistanceFromCity or a check of _march. Positions
 * and states are sampled while the rig lets time pass.
 */
using Tarvenor.Core;
using Tarvenor.Model.Marches;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Vocabulary;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;
using Tarvenor.WorldMap.Marches;
using Tarvenor.WorldMap.Tasks;
using MarchOrders = Tarvenor.Model.Marches.MarchOrders;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the display of the player's army on the map.</summary>
public sealed class MarchSightTests : IDisposable
{
    const string CROCODILE = "MONSTER_ASSASSIN_CROCODILE";

    readonly PlayRig _play = new();
    readonly MapPlayer _map;
    /// <summary>
    /// SendArmy sets this on the server's side of Ask, and the fight is checked against it. The
    /// test at the sector border keeps its target in a local instead.
    /// </summary>
    IntVector2 _target;
    long _march;

    public MarchSightTests() => _map = new(_play);

    WmMarchView View => _play.Seen<WmMarchView>();
    IUiSelectionModel Selection => _play.Get<IUiSelectionModel>();

    /// <summary>The distance of the player's army from the city, in tiles.</summary>
    float DistanceFromCity
    {
        get
        {
            // Sets the marker's X and Z against the home tile's x and y, so height plays no part.
            // It needs a march that still has a marker.
            var at = View.GetMarchMarker(_march)!.CurrentPosition;
            return Vector2.Distance(new(at.X, at.Z), new(_map.Home.x, _map.Home.y));
        }
    }

    public void Dispose() => _play.Dispose();

    [Fact]
    public void An_army_walks_to_its_target_fights_and_comes_home()
    {
        SendArmy(distance: 6);
        float start = DistanceFromCity;
        _play.Run(2);
        Assert.True(DistanceFromCity > start + 0.5f);

        // The first figure in its attack state ends this wait. The next line then asks the same of
        // the beast itself, and Single fails unless exactly one monster stands on the target tile.
        _play.RunUntil(() => Figures().Exists(IsFighting), 30, "fighting");
        Assert.True(IsFighting(_play.Rig.FindAll<WmMonster>().Single(monster => monster.GridPos == _target)));

        // The active check comes first, so the march's data is read only while the view still
        // shows the march.
        _play.RunUntil(() => View.IsMarchActive(_march) && _play.Get<WmMarchDataModel>().GetMarch(_march)!.Type == WmMarchType.ReturningMonsterAttack,
            30, "on the way back");
        start = DistanceFromCity;
        _play.Run(2);
        Assert.True(DistanceFromCity < start - 0.5f);
        _play.RunUntil(() => !View.IsMarchActive(_march), 30, "home");
        Assert.Empty(Figures());
    }

    [Fact]
    public void A_click_selects_a_march_and_the_camera_follows_it_until_it_leaves_the_map()
    {
        SendArmy(distance: 16);
        _play.Run(3);           // outside the area that the city and its label cover
        _play.Rig.Click(PointOf(Figures()[0]));
        _play.WaitFor(DialogType.MarchInfo);
        Assert.Equal(_march, Selection.SelectedMarch);
        var before = _map.LookAt;
        _play.Run(6);
        Assert.NotEqual(before, _map.LookAt);

        // Moving 150 tiles away takes the march out of view and drops the selection. The link
        // below then has to find the march again and not merely keep it selected.
        _map.FlyTo(new(_map.Home.x + 150, _map.Home.y));
        Assert.False(Selection.EntitySelected);
        Assert.False(View.IsMarchActive(_march));
        Assert.Empty(Figures());

        var tasks = _play.Get<WmAutomatedTaskManagerModel>();
        _play.Get<WmQueueAndRunTaskSignal>().Dispatch(tasks.CreateJumpToMarchAndSelectAnimatedSequence(_march, _map.Home.x, _map.Home.y));
        _play.RunUntil(() => Selection.EntitySelected, 15, "found and selected by a link");
        Assert.Equal(_march, Selection.SelectedMarch);
        Assert.True(View.IsMarchActive(_march));
    }

    /// <summary>The server reports the march, but the sector in which it walks is not loaded.</summary>
    [Fact]
    public void A_march_beyond_the_border_of_a_sector_is_found_by_a_link()
    {
        const int border = 384;
        _play.PlayUntilCity();
        var (home, target, beast) = _play.Ask(_ =>
        {
            var map = _play.Server.Get<MapBook>();
            // The city lands between x 388 and 393, just past the border at 384, and the beast 22
            // to 30 tiles further along y in the same strip.
            var home = map.RandomFreeTile(new TileArea(border + 4, 30, border + 9, 60))!.Value;
            var tile = map.RandomFreeTile(new TileArea(border + 4, home.Y + 22, border + 9, home.Y + 30))!.Value;
            return (home, tile, map.Add(_play.Server.Get<Wildlife>().Monster(CROCODILE, level: 1), tile).Id);
        });
        _play.Command("city/teleport", new Shr.Coordinates { x = home.X, y = home.Y });
        _map.FlyTo(new(200, 20));
        Send(beast);
        _map.FlyTo(new(border - 16, home.Y - 30));
        // Stops at x 368, across the border, 14 tiles along the way to a target at least 22 tiles
        // off. The march passes close by, yet in the neighbouring sector.
        _map.FlyTo(new(border - 16, home.Y + 14));
        Assert.True(View.IsMarchWaiting(_march));

        _play.Get<UiGoToMarchSignal>().Dispatch(_march, new(target.X, target.Y));
        _play.RunUntil(() => _map.Camera.ProcessInput && Selection.SelectedMarch == _march, seconds: 8, "at the selected march");
    }

    static bool IsFighting(Component figure) => figure.Get<Animator>()!.CurrentState == Animator.Hash(nameof(WmAnimationState.Attack));

    static Vector2 PointOf(Component figure)
    {
        var seen = UiManager.Instance!.GetSceneCamera()!.WorldToScreenResolutionInvariant(figure.Transform.Position + new Vector3(0, 0.3f, 0));
        return new(seen.X, seen.Y);
    }

    /// <summary>Returns the figures of visible marches, those of guardians first.</summary>
    List<Component> Figures() =>
    [
        .. _play.Rig.FindAll<WmMonster>().Where(figure => figure.MarchData != null && figure.SceneObject.ActiveInHierarchy),
        .. _play.Rig.FindAll<WmTroop>().Where(figure => figure.SceneObject.ActiveInHierarchy),
    ];

    /// <summary>Sends an army against a beast on a free tile east of the city.</summary>
    void SendArmy(int distance)
    {
        _play.PlayUntilCity();
        _play.Command("guardians/give", ("guardianId", CROCODILE), ("level", 20), ("evolution", 2));
        _map.Enter();
        var near = new Tile(_map.Home.x + distance, _map.Home.y);
        long beast = _play.Ask(_ =>
        {
            var map = _play.Server.Get<MapBook>();
            var tile = map.RandomFreeTile(near.Around(4))!.Value;
            _target = new(tile.X, tile.Y);
            return map.Add(_play.Server.Get<Wildlife>().Monster(CROCODILE, level: 1), tile).Id;
        });
        Send(beast, _play.Get<IUiLogicData>().GuardianDataProvider.GetUniqueIdOwn(CROCODILE));
        // The 20 soldiers sent appear as six figures, which with the guardian make seven.
        _play.RunUntil(() => Figures().Count == 7, 10, "seen with the guardian and six soldiers");
    }

    void Send(long beast, long guardian = -1)
    {
        var troops = new Dictionary<Shr.TroopId, int> { [Shr.TroopId.TroopId_TROOP_T1_DAMAGER] = 20 };
        // The id is known only once the order is answered, and Assert.Single demands that the
        // player has no other march. Run(1) leaves time for that answer before the caller uses
        // _march.
        _play.Get<MarchOrders>().Send(
            march => march.SendArmy(beast, troops, guardian, WmEntityType.Monster, shield: false, 5, UiResourceType.Stamina, UiMarchType.Invalid),
            done: () => _march = Assert.Single(_play.Get<ExtendedMarchModel>().GetByPlayer(_play.PlayerId)!).march!.id);
        _play.Run(1);
    }
}
