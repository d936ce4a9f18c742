using Tarvenor.Ui.Data.Rallies;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Alliances.Rallies;

/// A card that shows one rally.
public abstract class UiAllianceRallyOverviewInfoBase : UiServerDrivenView
{
    protected const string LOCA_KEY_TROOPS = "base.dungeons.troops";

    /// -1 for none.
    public long RallyId
    {
        get;
        set
        {
            if (value == field) return;
            field = value;
            NotifyDirty(delayedUpdate: false);
        }
    } = -1;

    protected static IRallyInfoDataProvider Rallies => Data.RallyInfoDataProvider;

    protected override void OnDisabled()
    {
        base.OnDisabled();
        RallyId = -1;
    }
}
