namespace Tarvenor.Model.AllianceBuildings;

/// <summary>Tells whether marches of an alliance can do a certain thing at a building. The server decides what is possible at all.</summary>
public interface IAllianceBuildingActionCondition
{
    bool IsValid(AllianceBuildingInfo info, int allianceId);
}
