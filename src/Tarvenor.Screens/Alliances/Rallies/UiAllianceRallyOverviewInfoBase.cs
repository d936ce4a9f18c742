using Tarvenor.Ui.Data.Rallies;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Alliances.Rallies;

/// <summary>Base class for cards that show one rally.</summary>
public abstract class UiAllianceRallyOverviewInfoBase : UiServerDrivenView
{
    protected const string LOCA_KEY_TROOPS = "base.dungeons.troops";

    /// <summary>-1 if no rally is shown.</summary>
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
