/*
 * Ties the member page into the alliances dialog: it belongs to the overview's button, leads back
 * to the overview, and leaves its content to AllianceMembers, which needs no dialog.
 */
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Alliances.Members;

/// <summary>The members of the player's alliance.</summary>
sealed class AllianceMembersPage : IAlliancePage
{
    public AllianceSubScreenType Type => AllianceSubScreenType.AllianceMembers;
    public UiActionButtonType Button => UiActionButtonType.AllianceOverview;
    public AllianceSubScreenType BackButtonTarget => AllianceSubScreenType.AllianceOverview;

    public UiServerDrivenView Fill(SceneObject panel, UiAlliancesDialog dialog) => panel.AllianceMembers();
}
