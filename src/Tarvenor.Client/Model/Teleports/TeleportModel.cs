using Tarvenor.Core;
using Tarvenor.Frame;

namespace Tarvenor.Model.Teleports;

/// <summary>The tile that the server chose for a random teleport, until the camera has gone there.</summary>
public sealed class TeleportModel : TvModel
{
    [Inject] public TeleportModelChangedSignal TeleportModelChangedSignal { get; set; }

    /// <summary>The invalid vector while there is none.</summary>
    public IntVector2 NewRandomTeleportLocation { get; private set; } = IntVector2.s_invalid;

    public void UpdateNewRandomTeleportLocation(IntVector2 location)
    {
        NewRandomTeleportLocation = location;
        TeleportModelChangedSignal.Dispatch();
    }

    public void ResetNewRandomTeleportLocation()
    {
        if (!IntVector2.IsInvalid(NewRandomTeleportLocation)) UpdateNewRandomTeleportLocation(IntVector2.s_invalid);
    }
}
