/*
 * The two methods give each type a rank, and Sort puts higher ranks first. Equal ranks go by
 * ascending id, which keeps the order stable between calls, as List.Sort itself does not promise
 * that.
 */
using Tarvenor.WorldMap.Data;
using static Tarvenor.WorldMap.Data.WmMarchType;

namespace Tarvenor.Ui.Screens.Marches;

/// <summary>The order of marches in the list: by type, then by id. Types that are not named come last.</summary>
public static class MarchOrder
{
    /// <summary>
    /// For example, Plunder with rank 6 comes before Trade with 2, whatever their ids.
    /// </summary>
    public static int GetSortPrioForIncomingMarches(WmMarchType type) => type switch
    {
        ReturningArmy or Plunder => 6,
        Occupier or Farm or ReturningFarm => 5,
        Espionage or ReturningEspionage => 4,
        ReturningGuardian or ReturningConstruct => 3,
        Trade or ReturningTrade or Construct => 2,
        Reinforcement or ReturningReinforcement => 1,
        MonsterAttack or ReturningMonsterAttack or RallyAttack or RallySupport or ReturningRally => 0,
        _ => -1,
    };

    /// <summary>
    /// Ranks differ from those above: Garrison has 7 here but falls to -1 there. The 99 keeps
    /// returning guardians ahead of all others.
    /// </summary>
    public static int GetSortPrioForMyMarches(WmMarchType type) => type switch
    {
        ReturningGuardian => 99,
        Garrison or ReturningGarrison or Destruct or ReturningDestruct or Repair or ReturningRepair => 7,
        Trade or ReturningTrade => 6,
        Reinforcement or ReturningReinforcement => 5,
        RallyAttack or RallySupport or ReturningRally => 4,
        ReturningArmy or Plunder or Construct or ReturningConstruct => 3,
        Espionage or ReturningEspionage => 2,
        MonsterAttack or ReturningMonsterAttack => 1,
        Occupier or Farm or ReturningFarm => 0,
        _ => -1,
    };

    /// <param name="prioOf">Of a march's id; a higher one comes first.</param>
    public static void Sort(List<long> marchIds, Func<long, int> prioOf) => marchIds.Sort((a, b) =>
        prioOf(b).CompareTo(prioOf(a)) is var byPrio and not 0 ? byPrio : a.CompareTo(b));
}
