/*
 * Fills the offline map with two foreign cities, a monster and a farming ground, then keeps five
 * marches moving between them and the player's city. OnFirstFrame installs its own content in the
 * fake map service, places the things and adds the marches. OnFrame turns a march round once its
 * arrival time has come and passes it to WmMarchDataModel. The trips and the map content are given
 * the same march objects, and the ids come from one shared counter.
 */
using Tarvenor.Core;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.Players;
using Tarvenor.Rules.Tables;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Geometry;
using static Tarvenor.Proto.Shared.MarchType;

namespace Tarvenor.Gallery.Maps;

/// <summary>Keeps marches of every kind under way between the things around the sample player's city.</summary>
sealed class SampleMapMarches : View
{
    public static readonly IntVector2 Home = new(272, 193);

    static readonly Shr.AllianceInfo s_own = new() { id = 1, name = "Nile Lords", tag = "NIL" },
        s_hostile = new() { id = 2, name = "Sons of Set", tag = "SET" };

    readonly FakeMapContent m_content = new(thingsPerKind: 0);
    readonly List<Trip> m_trips = [];
    /// <summary>
    /// Counts up for cities, things and marches alike, so that no two of them share an id; the
    /// first one handed out is 101.
    /// </summary>
    long m_lastId = 100;

    [Inject] public IDynamicMapDataService MapService { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }
    [Inject] public WmMarchDataModel MarchModel { get; set; }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        PlayerModel.PlayerInfo!.alliance = s_own;
        ((FakeDynamicMapDataService)MapService).Content = m_content;

        Shr.PlayerInfo self = PlayerModel.PlayerInfo, ally = City(new(-6, 4), "Amunet", s_own), enemy = City(new(6, 5), "Khalid", s_hostile);
        var army = Army(guardians: ["MONSTER_UNDERWORLD_LIGHT_LION"], TroopTable.All.Take(3));
        Monster(new(3, -1), "MONSTER_ELEMENTAL_ICE_GENIE");
        Ground(new(-5, -2));
        // Here default is the offset 0, 0, the player's own city. The other end must repeat the
        // offset at which the thing was placed, 3, -1 for the monster, or the march heads for
        // empty ground.
        Add(MarchType_MONSTERATTACK, MarchType_RETURNING_MONSTERATTACK, self, default, new(3, -1), army);
        Add(MarchType_FARM, MarchType_RETURNING_FARM, self, default, new(-5, -2), Army([], TroopTable.All.Skip(3)));
        Add(MarchType_ESPIONAGE, MarchType_RETURNING_ESPIONAGE, self, default, new(6, 5), Army([], []));
        Add(MarchType_TRADE, MarchType_RETURNING_TRADE, ally, new(-6, 4), default, Army([], []));
        Add(MarchType_PLUNDER, MarchType_RETURNING_ARMY, enemy, new(6, 5), new(-6, 4), army);
    }

    protected override void OnFrame()
    {
        long now = ServerTimeModel.CurrentTime;
        foreach (var trip in m_trips)
        {
            if (trip.March.arrivalAt > now) continue;
            trip.TurnBack(now);
            MarchModel.AddElementIfNotExistsUpdateOtherwise(trip.March);
        }
    }

    /// <summary>Positions are relative to the player's city.</summary>
    void Add(Shr.MarchType way, Shr.MarchType wayBack, Shr.PlayerInfo owner, IntVector2 from, IntVector2 to, Shr.Army army)
    {
        long now = ServerTimeModel.CurrentTime;
        // The result is even, so half of it fits on each side of now and the march starts out
        // halfway. For the monster at 3, -1 the distance 3.16 is cut to 3, which gives 8 seconds:
        // started 4 ago, arriving in 4. The added 2 keeps the time above zero even for a distance
        // below 1.
        int seconds = 2 * (int)Vector2.Distance(new(from.x, from.y), new(to.x, to.y)) + 2;
        var march = new Resp.March
        {
            id = ++m_lastId,
            player = owner,
            marchType = way,
            startAt = now - seconds / 2,
            arrivalAt = now + seconds / 2,
            origin = At(from),
            target = At(to),
            army = army,
        };
        m_trips.Add(new(march, wayBack));
        m_content.Marches.Add(march);
    }

    Shr.PlayerInfo City(IntVector2 tile, string name, Shr.AllianceInfo alliance)
    {
        var owner = new Shr.PlayerInfo { id = (int)++m_lastId, name = name, palaceLevel = 11, alliance = alliance };
        Put(tile, new Resp.MapCity { city = new() { id = m_lastId, name = name }, coordinates = At(tile), playerInfo = owner });
        return owner;
    }

    void Monster(IntVector2 tile, string type) =>
        Put(tile, new Resp.MapMonster { id = ++m_lastId, coordinates = At(tile), monsterIdentifier = type, level = 12, healthPercentage = 100 });

    void Ground(IntVector2 tile) => Put(tile, new Resp.MapFarmingGround
    {
        id = ++m_lastId,
        coordinates = At(tile),
        resource = Shr.ResourceName.ResourceName_GOLD,
        currentAmount = 500,
        level = 5,
        requiredGuardianId = "",
    });

    /// <summary>
    /// Takes the latest id as the key, so the caller must raise m_lastId while it builds the
    /// message.
    /// </summary>
    void Put(IntVector2 tile, Proto.WireMessage message) => m_content.Add(m_lastId, new WmRect(Home.x + tile.x, Home.y + tile.y, 1, 1), message);

    static Shr.Coordinates At(IntVector2 tile) => new() { x = Home.x + tile.x, y = Home.y + tile.y };

    static Shr.Army Army(string[] guardians, IEnumerable<TroopKind> troops) => new()
    {
        guardians = [.. guardians.Select(id => new Resp.Guardian { guardianId = id, evolutionLevel = 5 })],
        troops = [.. troops.Select(kind => new Resp.Troop { troopId = kind.IdOf(2), amount = 40 })],
    };

    sealed class Trip(Resp.March march, Shr.MarchType wayBack)
    {
        public Resp.March March => march;

        /// <summary>
        /// Each tuple reads its right-hand values before it assigns, so the swaps need no temporary
        /// and the new arrival keeps the old duration. A march of 8 seconds that turns at 100
        /// arrives at 108, and the next turn restores the first type and direction.
        /// </summary>
        public void TurnBack(long now)
        {
            (march.marchType, wayBack) = (wayBack, march.marchType);
            (march.origin, march.target) = (march.target, march.origin);
            (march.startAt, march.arrivalAt) = (now, now + march.arrivalAt - march.startAt);
        }
    }
}
