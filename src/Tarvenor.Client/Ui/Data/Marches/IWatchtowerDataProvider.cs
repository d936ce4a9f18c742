using Tarvenor.Model.Watchtowers;

namespace Tarvenor.Ui.Data.Marches;

/// <summary>Targets near the city that the watchtower proposes.</summary>
public interface IWatchtowerDataProvider
{
    int GetCount(WmEntityType type);
    bool GetEntry(WmEntityType type, int index, out WatchtowerModel.WatchtowerEntry entry);
}
