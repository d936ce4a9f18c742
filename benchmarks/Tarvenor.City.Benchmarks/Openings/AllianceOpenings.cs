/*
 * Lists named openings for the benchmarks, each pairing a name with a delegate that opens one
 * screen. Building the list opens nothing, because the delegates act only when invoked. For the
 * alliance info overlay, a second delegate first chooses the variant through the shared selection
 * model.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using static Tarvenor.Benchmarks.Opening;

namespace Tarvenor.Benchmarks.Openings;

/// <summary>The dialog of a player without an alliance, the page about another alliance, and the overlays.</summary>
sealed class AllianceOpenings : IOpenings
{
    public IEnumerable<Opening> All =>
    [
        new("Dialog.Alliances", () => Show(DialogType.Alliances)),
        new("Dialog.AllianceInfo", () => Show(DialogType.AllianceInfo, new AllianceInfoContext(1))),
        new("Overlay.AllianceInfo", () => Push(OverlayType.AllianceInfo),
            () => UiView.SelectionModel.AllianceOverlayData.m_overlayToOpen = AllianceOverlayType.CreateAlliance),
        new("Overlay.AllianceJoinBenefits", () => Push(OverlayType.AllianceJoinBenefits)),
        new("Overlay.AllianceJoinRewards", () => Push(OverlayType.AllianceJoinRewards)),
    ];
}
