namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// <summary>Never holds: buildings show approaching enemies in other ways.</summary>
public sealed class AllianceBuildinEnemyArmyApproachingCondition() : AllianceBuildingInfoCondition(_ => false);
