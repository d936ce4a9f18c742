/*
 * Lists the guardian screens for the benchmarks, some opened by dialog type and others by building
 * type. The news of added material needs a selected guardian, so its preparation selects one under
 * the player's own id, which is read only when the delegate runs.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Vocabulary;
using static Tarvenor.Benchmarks.Opening;

namespace Tarvenor.Benchmarks.Openings;

/// <summary>The pit, the cage, the guardian dialog, and news of guardian material.</summary>
sealed class GuardianOpenings : IOpenings
{
    public IEnumerable<Opening> All =>
    [
        new("Dialog.Guardian", () => Show(DialogType.Guardian)),
        new("Dialog.PitInfo", () => Show(DialogType.PitInfo)),
        new("Building.Pit", () => Enter(UiBuildingType.Pit)),
        new("Building.Cage", () => Enter(UiBuildingType.Cage)),
        new("Dialog.PremiumGuardianMaterialAdded", () => Show(DialogType.PremiumGuardianMaterialAdded),
            () => UiView.SelectionModel.SelectedGuardian = new("MONSTER_HEALER_PHOENIX", UiView.Data.PlayerDataProvider.GetId())),
    ];
}
