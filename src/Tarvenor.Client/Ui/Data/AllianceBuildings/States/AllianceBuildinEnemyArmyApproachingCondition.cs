namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// Never holds: buildings show approaching enemies in other ways.
public sealed class AllianceBuildinEnemyArmyApproachingCondition() : AllianceBuildingInfoCondition(_ => false);
