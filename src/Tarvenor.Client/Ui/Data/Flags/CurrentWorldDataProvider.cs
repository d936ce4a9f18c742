/*
 * Reads the world's display name, numeric id and text id from the model's ServerInfo at each call,
 * so a changed ServerInfo shows at once.
 */
using Tarvenor.Frame.WorldSelection;

namespace Tarvenor.Ui.Data.Flags;

/// <summary>Reads what the login told of the world.</summary>
public sealed class CurrentWorldDataProvider : ICurrentWorldDataProvider
{
    [Inject] public CurrentWorldModel CurrentWorldModel { get; set; }

    public string GetWorldDisplayName() => CurrentWorldModel.ServerInfo.worldDisplayName;
    public int GetWorldNumericId() => CurrentWorldModel.ServerInfo.worldNumericId;
    public string GetWorldId() => CurrentWorldModel.ServerInfo.worldId;
}
