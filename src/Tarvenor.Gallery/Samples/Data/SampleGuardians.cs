using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.Guardians;
using Tarvenor.Model.Items;
using Tarvenor.Model.Players;
using Tarvenor.Ui.Framework.Views;
using static Tarvenor.Proto.Response.GuardianState;

namespace Tarvenor.Gallery.Samples.Data;

/// <summary>The sample player's guardians: a new one, two grown ones and one at the highest level. All are at home, and the cage is empty.</summary>
sealed class SampleGuardians : ISampleData
{
    public const string CITY_GUARDIAN = "MONSTER_UNDERWORLD_DARK_GENIE";

    public const string EXPERIENCE_ITEM = "ITEM_GUARDIAN_XP_1000";

    public void BindDoubles(Binder binder) => binder.Substitute<IGuardiansService, FakeGuardiansService>();

    public void Fill(Binder binder, long now) => binder.Get<GuardiansModel>().Initialize(AtHome(binder), []);

    /// <summary>Adds a guardian in each state away from home, and two captives, one of them ready to be sacrificed.
    /// Previews ask for these, because they change the task list and block the shield.</summary>
    public static void AddCaptivity()
    {
        var binder = Context.Root!.Binder;
        long now = binder.Get<ServerTimeModel>().CurrentTime;
        binder.Get<GuardiansModel>().Initialize(
        [
            .. AtHome(binder),
            Away(5, "MONSTER_SIEGE_MONKEY", GuardianState_CAPTURED, Me(binder), Enemy()),
            Away(6, "MONSTER_SIEGE_RHINO", GuardianState_TOBESACRIFICED, Me(binder), Enemy()),
            Away(7, "MONSTER_ELEMENTAL_ICE_GENIE", GuardianState_RESURRECTING, Me(binder), null),
            Away(8, "MONSTER_ELEMENTAL_FIRE_GIRL", GuardianState_RELEASED, Me(binder), null),
        ],
        [
            Away(9, "MONSTER_SIEGE_ELEPHANT", GuardianState_CAPTURED, Enemy(), Me(binder)),
            Away(10, "MONSTER_UNDERWORLD_DARK_DEMON", GuardianState_TOBESACRIFICED, Enemy(), Me(binder)),
        ]);

        Resp.Guardian Away(long id, string kind, Resp.GuardianState state, Shr.PlayerInfo owner, Shr.PlayerInfo? captor)
        {
            var guardian = Guardian(id, kind, owner, level: 9, evolution: 1, xp: 310);
            guardian.state = state;
            guardian.capturedBy = captor;
            guardian.timerStartTime = now - 2_600;
            guardian.timerEndTime = now + 4_600;
            return guardian;
        }
    }

    /// <summary>Selects the city guardian, as its screen does before it opens the inventory, and adds items for it.</summary>
    public static void ChooseForItems(UiInventoryContext context)
    {
        Context.Root!.Binder.Get<ItemsModel>().Initialize([new() { id = 1, itemId = EXPERIENCE_ITEM, amount = 6 }]);
        UiView.SelectionModel.SelectedGuardian = new(CITY_GUARDIAN, UiView.Data.PlayerDataProvider.GetId());
        UiView.Data.StateModel.InventoryContext = context;
    }

    static List<Resp.Guardian> AtHome(Binder binder) =>
    [
        Guardian(1, CITY_GUARDIAN, Me(binder), level: 14, evolution: 2, xp: 900),
        Guardian(2, "MONSTER_ASSASSIN_CROCODILE", Me(binder), level: 30, evolution: 5, xp: 0),
        Guardian(3, "MONSTER_HEALER_TREE", Me(binder), level: 8, evolution: 1, xp: 420),
        Guardian(4, "MONSTER_ELEMENTAL_FIRE_DRAGON", Me(binder), level: 1, evolution: 0, xp: 0),
    ];

    static Resp.Guardian Guardian(long id, string kind, Shr.PlayerInfo owner, int level, int evolution, int xp) => new()
    {
        id = id,
        guardianId = kind,
        owner = owner,
        level = level,
        evolutionLevel = evolution,
        xp = xp,
        state = GuardianState_SUMMONED,
        isCityGuardian = kind == CITY_GUARDIAN,
    };

    /// <summary>A new record each time, because the model recycles it with its guardian.</summary>
    static Shr.PlayerInfo Me(Binder binder)
    {
        var me = binder.Get<PlayerModel>().PlayerInfo!;
        return new() { id = me.id, name = me.name, palaceLevel = me.palaceLevel };
    }

    static Shr.PlayerInfo Enemy() => new() { id = 1042, name = "Sobekhet", palaceLevel = 12, alliance = new() { id = 5, name = "Jackal Pack", tag = "JAK" } };
}
