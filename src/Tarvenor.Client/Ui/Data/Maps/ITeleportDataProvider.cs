using Tarvenor.Core;

namespace Tarvenor.Ui.Data.Maps;

/// Where the player may move his city.
public interface ITeleportDataProvider
{
    /// In tiles, around the leader's city or the citadel.
    int GetAllianceTeleportRange();
    bool IsValidAllianceTeleportDistance(IntVector2 leaderLocation, IntVector2 targetLocation);
    IntVector2 GetNewRandomTeleportLocation();
    bool HasNewRandomTeleportLocation();
}
