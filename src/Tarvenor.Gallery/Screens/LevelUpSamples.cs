/*
 * Opens the overlays that celebrate a new level of the palace and of the forge, one fed by the
 * selected building, the other by its context.
 */
using Tarvenor.Frame.StartupData;
using Tarvenor.Gallery.Samples;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Screens.LevelUps;

namespace Tarvenor.Gallery.Screens;

[Preview("Overlay.PalaceUpgrade")]
sealed class PalaceUpgradeSample : WindowSample<PalaceUpgradeScene>
{
    protected override void Choose() => SampleCity.Choose(UiBuildingType.Palace, level: 5);
}

[Preview("Dialog.ForgeLevelUpgradeOverlay")]
sealed class ForgeUpgradeSample : WindowSample<ForgeUpgradeScene>
{
    /// <summary>
    /// If there are no rewards for level 4, the overlay gets an empty list instead of null.
    /// </summary>
    protected override IDialogContext OpenWith() => new ForgeLevelUpgradeOverlayContext(Get<StartupDataModel>().GetForgeRewards(4) ?? []);
}
