namespace Tarvenor.Model.AllianceBuildings;

/// Tells whether marches of an alliance can do a certain thing at a building. The server decides what is possible at all.
public interface IAllianceBuildingActionCondition
{
    bool IsValid(AllianceBuildingInfo info, int allianceId);
}
