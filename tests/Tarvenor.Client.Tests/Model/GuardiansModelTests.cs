/*
 * Checks how the guardians model sorts guardians into own and enemy ones, and which changes it
 * announces. Most tests push guardian messages through the service; the last gives orders to an
 * offline service that answers them itself. Listeners attached in the constructor write the
 * summoned, evolved and removed signals to the rig's Journal, so one comparison covers their
 * content, order and number.
 */
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Guardians;
using Tarvenor.Model.Players;
using Tarvenor.Net;
using Tarvenor.Server.StaticData;
using Tarvenor.Ui.Framework.Selections;
using static Tarvenor.Proto.Response.GuardianState;

namespace Tarvenor.Client.Tests.Model;

public sealed class GuardiansModelTests : IDisposable
{
    const string TREE = "MONSTER_HEALER_TREE", MONKEY = "MONSTER_SIEGE_MONKEY";
    const int ME = 7, ENEMY = 8;

    readonly FeatureRig _rig = new();

    /// <summary>
    /// The player's id is set before any guardian arrives, because ownership is judged against it:
    /// owner 7 is the player, 8 an enemy.
    /// </summary>
    public GuardiansModelTests()
    {
        _rig.Get<StartupDataModel>().Initialize(StaticDataBuilder.Build(new(1)), "");
        _rig.Get<PlayerModel>().Initialize(new() { id = ME }, vipLevelUp: false);
        _rig.Get<GuardianSummonedSignal>().AddListener(kind => _rig.Journal.Add($"summoned {kind}"));
        _rig.Get<GuardianEvolvedSignal>().AddListener((kind, evolution) => _rig.Journal.Add($"evolved {kind} {evolution}"));
        _rig.Get<GuardianRemovedSignal>().AddListener(gone => _rig.Journal.Add($"removed {gone.Id} of {gone.PlayerName} [{gone.AllianceTag}]"));
    }

    GuardiansModel Model => _rig.Get<GuardiansModel>();

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void Only_own_guardians_are_announced_and_evolutions_only_at_home()
    {
        // The pushes in turn: a new own guardian is announced, an enemy's is not, an evolution at
        // home is, a mere capture is not, and neither is an evolution in captivity. The model
        // still takes over that last level, 2.
        Push(Guardian(1, TREE, ME, GuardianState_SUMMONED));
        Push(Guardian(2, TREE, ENEMY, GuardianState_CAPTURED));
        Push(Guardian(1, TREE, ME, GuardianState_SUMMONED, evolution: 1));
        Push(Guardian(1, TREE, ME, GuardianState_CAPTURED, evolution: 1));
        Push(Guardian(1, TREE, ME, GuardianState_CAPTURED, evolution: 2));

        Assert.Equal([$"summoned {TREE}", $"evolved {TREE} 1"], _rig.Journal);
        // Guardians are identified by kind and owner together, so the same kind can exist once for
        // the player and once for the enemy.
        Assert.Equal([new(TREE, ME), new(TREE, ENEMY)], Model.GetOwnGuardians().Concat(Model.GetEnemyGuardians()));
        Assert.Equal(2, Model.GetByUniqueId(1)!.evolutionLevel);
    }

    [Fact]
    public void A_removed_captive_is_deselected_and_only_a_sacrifice_is_announced()
    {
        Model.Initialize([], [Guardian(1, TREE, ENEMY, GuardianState_TOBESACRIFICED), Guardian(2, MONKEY, ENEMY, GuardianState_TOBESACRIFICED)]);
        var selection = _rig.Get<IUiSelectionModel>();
        selection.SelectedGuardian = new(MONKEY, ENEMY);

        // The deleted guardian was released, so nothing is announced, and the selection stays
        // because it points to the other captive.
        Push(Guardian(1, TREE, ENEMY, GuardianState_RELEASED), ServerActionType.DELETE);
        Assert.False(selection.SelectedGuardian.IsNull);
        // The first deletion announces the sacrifice and clears the selection. The repeated one
        // finds no guardian and must not announce it again.
        Push(Guardian(2, MONKEY, ENEMY, GuardianState_TOBESACRIFICED), ServerActionType.DELETE);
        Push(Guardian(2, MONKEY, ENEMY, GuardianState_TOBESACRIFICED), ServerActionType.DELETE);

        Assert.Equal(["removed 2 of Player8 []"], _rig.Journal);
        Assert.Equal(UniqueGuardianStruct.Null, selection.SelectedGuardian);
        Assert.Empty(Model.GetEnemyGuardians());
    }

    /// <summary>
    /// The faulty message must be reported as an error without an exception reaching the caller,
    /// and must leave no entry behind.
    /// </summary>
    [Fact]
    public void A_pushed_guardian_without_an_owner_is_reported_and_skipped()
    {
        Push(new() { id = 1, guardianId = TREE });
        Assert.Empty(Model.GetAllGuardians());
        Assert.Single(_rig.Errors);
        _rig.Errors.Clear();
    }

    [Fact]
    public void The_offline_double_carries_out_every_order()
    {
        Model.Initialize([], [Guardian(1, TREE, ENEMY, GuardianState_CAPTURED), Guardian(2, MONKEY, ENEMY, GuardianState_TOBESACRIFICED)]);
        var offline = new FakeGuardiansService();
        // The double is created by hand, so its dependencies must be injected before it takes
        // orders.
        Injection.Context.Root!.Binder.Inject(offline);
        var orders = _rig.Get<GuardianOrders>();
        orders.Service = offline;
        int done = 0, failed = 0;

        // The callbacks run within the calls: the next orders look up the ids of guardians
        // summoned just before, and the counters are read without a frame passing.
        orders.Summon(TREE, () => done++);
        orders.Summon(MONKEY, () => done++);
        orders.Evolve(TREE, () => done++);
        orders.SetAsCityGuardian(Model.Get(TREE, ME)!.id, () => done++);
        orders.SetAsCityGuardian(Model.Get(MONKEY, ME)!.id, () => done++);
        // Guardian 1 is captured but not yet due for sacrifice, so this order fails, the only one
        // of the eight. It is set free below, which writes nothing to the Journal.
        orders.Sacrifice(1, () => done++, _ => failed++);
        orders.Sacrifice(2, () => done++);
        orders.SetFree(1, () => done++);

        Assert.Equal((7, 1), (done, failed));
        Assert.Equal([$"summoned {TREE}", $"summoned {MONKEY}", $"evolved {TREE} 1", "removed 2 of Player8 []"], _rig.Journal);
        // Single also proves that naming the monkey took the role away from the tree.
        Assert.Equal(MONKEY, Model.GetAllGuardians().Values.Single(guardian => guardian.isCityGuardian).guardianId);
        Assert.Empty(Model.GetEnemyGuardians());
    }

    void Push(Resp.Guardian guardian, ServerActionType action = ServerActionType.SAVE) => _rig.Push<IGuardiansService>(guardian, action);

    static Resp.Guardian Guardian(long id, string kind, int owner, Resp.GuardianState state, int evolution = 0) =>
        new() { id = id, guardianId = kind, owner = new() { id = owner, name = $"Player{owner}" }, state = state, level = 1, evolutionLevel = evolution };
}
