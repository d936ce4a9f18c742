/*
 * Turns the server's message about one building into an immutable record, adding tiles, troops,
 * names and possible actions to the state that it inherits. The action conditions combine
 * IsActionPossible with the inherited checks for owner and invader.
 */
using Tarvenor.Core;

namespace Tarvenor.Model.AllianceBuildings;

/// <summary>An alliance building with all that the player may know of it.</summary>
public sealed record AllianceBuildingInfo : AllianceBuildingStateInfo
{
    /// <summary>
    /// Keeps the defaults: an active citadel of level 1 with id -1, no alliance and no possible
    /// actions.
    /// </summary>
    public AllianceBuildingInfo() { }

    /// <summary>
    /// IsBuildMode and IsForbidden are not in the message and stay false.
    /// </summary>
    public AllianceBuildingInfo(Resp.AllianceBuildingInfo message)
    {
        BuildingId = message.buildingId;
        Type = (AllianceBuildingType)message.type;
        Level = message.level;
        Coordinates = [.. message.coordinates.Select(tile => new IntVector2(tile.x, tile.y))];
        State = (AllianceBuildingState)message.state;
        ConstructionPoints = message.constructionPoints;
        ConstructionPointsPerSecond = message.constructionPointsPerSecond;
        IsConstructed = message.isConstructed;
        CurrentTroopCapacity = message.currentTroopCapacity;
        MarchingTroopCapacity = message.marchingTroopCapacity;
        GuardianCount = message.guardianCount;
        // The points and resources above and below are amounts at this time; add rate times
        // elapsed seconds for a later one.
        LastUpdated = message.lastUpdated;
        // Without an alliance the id becomes -1, which IsOwner rejects even for a player whose own
        // id is -1.
        AllianceId = message.alliance?.id ?? -1;
        AllianceName = message.alliance?.name ?? "";
        AllianceTag = message.alliance?.tag ?? "";
        // The same holds for the invader: -1 makes IsInvader false for everybody.
        InvaderAllianceId = message.invaderAlliance?.id ?? -1;
        InvaderAllianceName = message.invaderAlliance?.name ?? "";
        InvaderAllianceTag = message.invaderAlliance?.tag ?? "";
        PossibleActions = [.. message.possibleActions.Select(action => (AllianceBuildingAction)action)];
        // A building without resource info gets 0 for both amount and rate.
        ResourceAmountRemaining = message.resourceInfo?.amountRemaining ?? 0;
        ResourceAmountChangePerSecond = message.resourceInfo?.amountChangePerSecond ?? 0;
    }

    /// <summary>All of its tiles.</summary>
    public IntVector2[] Coordinates { get; init; } = [];
    public long CurrentTroopCapacity { get; init; }
    /// <summary>Of troops on their way to it.</summary>
    public long MarchingTroopCapacity { get; init; }
    public int GuardianCount { get; init; }
    public string AllianceName { get; init; } = "";
    public string AllianceTag { get; init; } = "";
    public string InvaderAllianceName { get; init; } = "";
    public string InvaderAllianceTag { get; init; } = "";
    /// <summary>What marches of any player can do there.</summary>
    public AllianceBuildingAction[] PossibleActions { get; init; } = [];

    /// <summary>
    /// False for each action while the array is empty.
    /// </summary>
    public bool IsActionPossible(AllianceBuildingAction action) => PossibleActions.Contains(action);
}
