/*
 * Passes both questions on to WatchtowerModel unchanged, so the model decides about the valid
 * indexes and what a failed GetEntry leaves in entry.
 */
using Tarvenor.Model.Watchtowers;

namespace Tarvenor.Ui.Data.Marches;

/// <summary>Reads the targets that the watchtower proposes.</summary>
public sealed class WatchtowerDataProvider : IWatchtowerDataProvider
{
    [Inject] public WatchtowerModel WatchtowerModel { get; set; }

    public int GetCount(WmEntityType type) => WatchtowerModel.GetCount(type);
    public bool GetEntry(WmEntityType type, int index, out WatchtowerModel.WatchtowerEntry entry) => WatchtowerModel.GetEntry(type, index, out entry);
}
