using Tarvenor.Core;

namespace Tarvenor.Ui.Data.Maps;

/// <summary>Where the player may move his city.</summary>
public interface ITeleportDataProvider
{
    /// <summary>In tiles, around the leader's city or the citadel.</summary>
    int GetAllianceTeleportRange();
    bool IsValidAllianceTeleportDistance(IntVector2 leaderLocation, IntVector2 targetLocation);
    IntVector2 GetNewRandomTeleportLocation();
    bool HasNewRandomTeleportLocation();
}
