namespace Tarvenor.WorldMap.Data;

/// <summary>What a march on the map is out for. The numbers differ from those of the wire: convert by name.</summary>
public enum WmMarchType
{
    Invalid = 0,
    Occupier = 1,
    ReturningArmy = 2,
    Espionage = 3,
    MonsterAttack = 4,
    ReturningGuardian = 5,
    Farm = 6,
    Plunder = 7,
    RallyAttack = 8,
    RallySupport = 9,
    ReturningEspionage = 10,
    ReturningMonsterAttack = 11,
    ReturningFarm = 12,
    ReturningTrade = 13,
    ReturningReinforcement = 14,
    ReturningRally = 15,
    Trade = 16,
    Reinforcement = 17,
    Construct = 18,
    ReturningConstruct = 19,
    Garrison = 20,
    ReturningGarrison = 21,
    Destruct = 22,
    ReturningDestruct = 23,
    Repair = 24,
    ReturningRepair = 25,
}
