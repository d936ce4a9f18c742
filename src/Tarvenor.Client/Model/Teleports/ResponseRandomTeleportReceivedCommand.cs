/*
 * Hands the new tile to TeleportModel, which keeps it until it is reset and dispatches
 * TeleportModelChangedSignal on both occasions.
 */
using Tarvenor.Core;

namespace Tarvenor.Model.Teleports;

/// <summary>Stores the tile of a random teleport.</summary>
public sealed class ResponseRandomTeleportReceivedCommand : Command
{
    [Inject] public IntVector2 NewLocation { get; set; }
    [Inject] public TeleportModel TeleportModel { get; set; }

    public override void Execute() => TeleportModel.UpdateNewRandomTeleportLocation(NewLocation);
}
