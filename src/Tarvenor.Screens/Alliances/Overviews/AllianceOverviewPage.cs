using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Alliances.Overviews;

/// The player's own alliance, and the ways to the rest of it.
sealed class AllianceOverviewPage : IAlliancePage
{
    public AllianceSubScreenType Type => AllianceSubScreenType.AllianceOverview;
    public UiActionButtonType Button => UiActionButtonType.AllianceOverview;

    public UiServerDrivenView Fill(SceneObject panel, UiAlliancesDialog dialog) => panel.AllianceOverview(dialog);
}
