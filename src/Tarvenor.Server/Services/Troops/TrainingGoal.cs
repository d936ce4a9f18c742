using Tarvenor.Rules;
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Services.Missions;

namespace Tarvenor.Server.Services.Troops;

/// <summary>Missions that require a total number of trained troops. Gifts and healed troops do not count, and losses are not subtracted.</summary>
sealed class TrainingGoal(TroopBook troops, BuildingBook buildings) : IMissionGoal
{
    public Resp.MissionType Type => Resp.MissionType.TRAIN;

    public bool IsOpen(long player, MissionTable.Mission mission) =>
        !TroopWork.IsFortification(troops.Definition(Troop(mission))) || !buildings.IsLocked(player, Shr.BuildingType.BuildingType_STRONGHOLD);

    public bool IsMet(long player, MissionTable.Mission mission) => troops.Find(player, Troop(mission))?.Trained >= mission.Amount;

    static Shr.TroopId Troop(MissionTable.Mission mission) => Enum.Parse<Shr.TroopId>($"TroopId_{mission.Target}");
}
