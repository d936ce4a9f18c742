using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Alliances.Overviews;

/// <summary>The overview of the player's own alliance, with buttons to its other pages.</summary>
sealed class AllianceOverviewPage : IAlliancePage
{
    public AllianceSubScreenType Type => AllianceSubScreenType.AllianceOverview;
    public UiActionButtonType Button => UiActionButtonType.AllianceOverview;

    public UiServerDrivenView Fill(SceneObject panel, UiAlliancesDialog dialog) => panel.AllianceOverview(dialog);
}
