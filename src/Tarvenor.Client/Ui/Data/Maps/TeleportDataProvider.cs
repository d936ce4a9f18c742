/*
 * Forwards the alliance teleport range from the startup data and the random teleport location from
 * its model, and derives a range check and a presence check from them.
 */
using Tarvenor.Core;
using Tarvenor.Model.Teleports;
using Tarvenor.Ui.Data.Definitions;

namespace Tarvenor.Ui.Data.Maps;

/// <summary>Answers where the player may move his city, and where a random teleport has put it.</summary>
public sealed class TeleportDataProvider : ITeleportDataProvider
{
    [Inject] public IStartupDataProvider StartupDataProvider { get; set; }
    [Inject] public TeleportModel TeleportModel { get; set; }

    public int GetAllianceTeleportRange() => StartupDataProvider.GetAllianceTeleportRange();

    /// <summary>
    /// The limit is inclusive: with a range of 10, a distance of exactly 10 still passes.
    /// </summary>
    public bool IsValidAllianceTeleportDistance(IntVector2 leaderLocation, IntVector2 targetLocation) =>
        IntVector2.Distance(leaderLocation, targetLocation) <= GetAllianceTeleportRange();

    public IntVector2 GetNewRandomTeleportLocation() => TeleportModel.NewRandomTeleportLocation;
    /// <summary>
    /// An invalid vector in the model stands for no location.
    /// </summary>
    public bool HasNewRandomTeleportLocation() => !IntVector2.IsInvalid(TeleportModel.NewRandomTeleportLocation);
}
