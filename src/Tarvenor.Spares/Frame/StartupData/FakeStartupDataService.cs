/*
 * Builds its answers from three fixed tables of buildings, resources and troops. `Static` gives
 * the definitions and `Current` the state of the city; each dispatches its signal first and then
 * returns the very same object in a finished promise. Nothing is stored between calls, so every
 * call starts from the same city again.
 */
using Tarvenor.Frame.Services;
using static Tarvenor.Proto.Shared.BuildingCategory;
using static Tarvenor.Proto.Shared.BuildingType;
using static Tarvenor.Proto.Shared.ResourceName;
using static Tarvenor.Proto.Shared.TroopId;

namespace Tarvenor.Frame.StartupData;

/// <summary>Offline double of the start-up data service: answers with a minimal city and the definitions of its buildings.</summary>
public sealed class FakeStartupDataService : FakeService, IStartupDataService
{
    static readonly Type[] s_associatedResponses = [typeof(Resp.StaticStartupData), typeof(Resp.DynamicStartupData)];

    /// <summary>In the order of their slots, which begin at 1.</summary>
    static readonly Shr.BuildingType[] s_mandatory =
    [
        BuildingType_PALACE, BuildingType_OBELISK, BuildingType_SANCTUARY, BuildingType_STRONGHOLD,
        BuildingType_TEMPLE_OF_WAR, BuildingType_TEMPLE_OF_PROTECTION, BuildingType_TEMPLE_OF_WEALTH,
    ];

    static readonly Shr.ResourceName[] s_resources = [ResourceName_GOLD, ResourceName_FOOD, ResourceName_BRICK, ResourceName_ANKHS];

    /// <summary>
    /// `Ready` becomes `amount` and `Wounded` becomes `inHospitalAmount`. The two are separate
    /// counts, and neither is subtracted from the other.
    /// </summary>
    static readonly (Shr.TroopId Id, int Ready, int Wounded)[] s_troops =
    [
        (TroopId_TROOP_T1_DAMAGER, 20, 10), (TroopId_TROOP_T1_DEFENDER, 5000, 5000), (TroopId_UNDEAD_T1, 4, 0), (TroopId_UNDEAD_T2, 123, 1),
        (TroopId_UNDEAD_T3, 10_000, 5000), (TroopId_TROOP_T1_SIEGE, 5000, 4999), (TroopId_TROOP_T2_DAMAGER, 20, 2),
    ];

    [Inject] public ResponseStaticStartupDataReceivedSignal StaticReceived { get; set; }
    [Inject] public ResponseDynamicStartupDataReceivedSignal DynamicReceived { get; set; }

    public override string ServiceName => "load";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    /// <summary>
    /// Makes a hash of its own, which therefore differs from the one that `Static` sends.
    /// </summary>
    public Promise<Resp.CurrentStartupHash> Hash() => Answer(new Resp.CurrentStartupHash { hash = NewHash() });

    public Promise<Resp.StaticStartupDataWithHash> Static()
    {
        // Every type in `s_mandatory` gets a definition for level 1, the level at which `Current`
        // places it, so a type added to that table is covered in both answers. The farm is only
        // defined, not placed: up to 4 are allowed, and level 1 can be upgraded to level 2, where
        // it ends.
        var definitions = new Resp.StaticStartupDataWithHash
        {
            hash = NewHash(),
            data = new()
            {
                buildRules = [new() { buildingType = BuildingType_FARM, buildRule = [new() { maxAmount = 4 }] }],
                buildingData =
                [
                    .. s_mandatory.Select(type => Definition(type, BuildingCategory_MANDATORY, level: 1, isUpgradeable: false)),
                    Definition(BuildingType_FARM, BuildingCategory_STANDARD, level: 1, isUpgradeable: true),
                    Definition(BuildingType_FARM, BuildingCategory_STANDARD, level: 2, isUpgradeable: false),
                ],
            },
        };
        StaticReceived.Dispatch(definitions);
        return Answer(definitions);
    }

    public Promise<Resp.DynamicStartupData> Current()
    {
        // The index counts from 0 and slots from 1, so the palace stands in slot 1 and the last
        // temple in slot 7. Resources are named by text here, but by enum value in the costs of
        // `Definition`.
        var state = new Resp.DynamicStartupData
        {
            building = [.. s_mandatory.Select((type, index) => Building(type, slot: index + 1))],
            resource = [.. s_resources.Select(name => new Resp.Resource { resourceName = name.ToString(), amount = 10_000, maxAmount = 100_000 })],
            cityTroops = [.. s_troops.Select(troop => new Resp.Troop { troopId = troop.Id, amount = troop.Ready, inHospitalAmount = troop.Wounded })],
        };
        DynamicReceived.Dispatch(state);
        return Answer(state);
    }

    /// <summary>
    /// The promise is dropped; the fresh state reaches the game through `DynamicReceived`.
    /// </summary>
    public void Renew() => Current();

    /// <summary>Never the same twice, so that cached definitions of a real server are not used.</summary>
    static string NewHash() => Guid.NewGuid().ToString("N");

    /// <summary>
    /// The slot also serves as the building's id, so ids are unique as long as no slot is used
    /// twice.
    /// </summary>
    static Resp.Building Building(Shr.BuildingType type, int slot) =>
        new() { buildingId = slot, slotId = slot, buildingType = type, level = 1, cityBuildingState = Shr.CityBuildingState.CityBuildingState_IDLE };

    /// <summary>
    /// Type and level together tell definitions apart, as the two farm entries show. The price is
    /// the same for all, and brick is listed even though its amount is 0.
    /// </summary>
    static Resp.BuildingData Definition(Shr.BuildingType type, Shr.BuildingCategory category, int level, bool isUpgradeable) => new()
    {
        buildingType = type,
        buildingCategory = category,
        level = level,
        upgradeable = isUpgradeable,
        buildTime = 3,
        cost = [new() { resourceName = ResourceName_GOLD, amount = 10 }, new() { resourceName = ResourceName_BRICK, amount = 0 }],
    };
}
