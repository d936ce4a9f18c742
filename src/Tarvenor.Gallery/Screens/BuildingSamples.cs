/*
 * Shows the windows for creating, inspecting, upgrading and producing in city buildings. Each
 * scene selects a building through SampleCity in Choose, and the window then reads that selection
 * when it is enabled, so no scene passes a context. Giving a level changes the building first;
 * without one, it keeps the level of the sample city. Several scenes thus depend on sample levels,
 * resources and definitions matching their names.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Screens.Buildings;
using static Tarvenor.Vocabulary.UiBuildingType;

namespace Tarvenor.Gallery.Screens;

[Preview("Dialog.CreateBuilding")]
sealed class BuildingCreateSample : WindowSample<BuildingCreateScene>
{
    /// <summary>
    /// This window needs a free building place as the selection, not a building.
    /// </summary>
    protected override void Choose() => SampleCity.ChooseEmptyPlace();
}

[Preview("Dialog.Info")]
sealed class BuildingInfoSample : WindowSample<BuildingInfoScene>
{
    protected override void Choose() => SampleCity.Choose(Barracks);
}

[Preview("Dialog.BuildingModifierList")]
sealed class BuildingModifierListSample : WindowSample<BuildingModifierListScene>
{
    protected override void Choose() => SampleCity.Choose(Barracks);
}

[Preview("Dialog.Upgrading")]
sealed class BuildingProgressSample : WindowSample<BuildingProgressScene>
{
    /// <summary>
    /// No work is started here, so the progress shown is the one that the sample city already gives
    /// the treasury.
    /// </summary>
    protected override void Choose() => SampleCity.Choose(Treasury);
}

[Preview("Dialog.Upgrade")]
sealed class BuildingUpgradeSample : WindowSample<BuildingUpgradeScene>
{
    protected override void Choose() => SampleCity.Choose(Barracks);
}

[Preview("Dialog.ProductionInfo")]
sealed class ProductionInfoSample : WindowSample<ProductionInfoScene>
{
    protected override void Choose() => SampleCity.Choose(Farm);
}

[SceneBuilder("Dialog.Upgrade.Poor")]
sealed class UpgradeWhilePoor : WindowSample<BuildingUpgradeScene>
{
    /// <summary>
    /// At level 12 the next upgrade should cost more than the sample player has; the player's
    /// resources are not lowered.
    /// </summary>
    protected override void Choose() => SampleCity.Choose(Barracks, level: 12);
}

/// <summary>Six-digit prices, with as much missing, and war scrolls.</summary>
[SceneBuilder("Dialog.Upgrade.Expensive")]
sealed class UpgradeWithLongPrices : WindowSample<BuildingUpgradeScene>
{
    protected override void Choose() => SampleCity.Choose(Stronghold, level: 18);
}

[SceneBuilder("Dialog.Upgrade.Blocked")]
sealed class UpgradeWhileBlocked : WindowSample<BuildingUpgradeScene>
{
    /// <summary>
    /// The palace keeps its sample level. The scene relies on a requirement for its next level that
    /// the sample city does not meet.
    /// </summary>
    protected override void Choose() => SampleCity.Choose(Palace);
}

[SceneBuilder("Dialog.Upgrade.Busy")]
sealed class UpgradeWhileBuildersAreBusy : WindowSample<BuildingUpgradeScene>
{
    protected override void Choose()
    {
        // Work on the storehouse occupies the builders, and the farm is chosen last so that the
        // dialog shows a building that is itself idle.
        SampleCity.Work(Storehouse, queue: 2);
        SampleCity.Choose(Farm);
    }
}

[SceneBuilder("Dialog.Upgrade.Highest")]
sealed class UpgradeOfHighestLevel : WindowSample<BuildingUpgradeScene>
{
    /// <summary>
    /// Level 20 has to be the library's last level in the definitions; with a higher limit, the
    /// dialog would offer an ordinary upgrade.
    /// </summary>
    protected override void Choose() => SampleCity.Choose(Library, level: 20);
}

[SceneBuilder("Dialog.Info.Palace")]
sealed class PalaceInfo : WindowSample<BuildingInfoScene>
{
    protected override void Choose() => SampleCity.Choose(Palace);
}

[SceneBuilder("Dialog.Info.Closed")]
sealed class ClosedBuildingInfo : WindowSample<BuildingInfoScene>
{
    protected override void Choose()
    {
        // This call matters for the palace's level, not for the selection, which the next line
        // replaces. In the reverse order the dialog would show the palace.
        SampleCity.Choose(Palace, level: 3);
        SampleCity.Choose(Sanctuary, level: 1);
    }
}

[SceneBuilder("Dialog.Info.Marketplace")]
sealed class MarketplaceInfo : WindowSample<BuildingInfoScene>
{
    protected override void Choose() => SampleCity.Choose(Marketplace);
}

/// <summary>
/// The storehouse uses the same window as the buildings that produce, so a change to that window
/// affects both.
/// </summary>
[SceneBuilder("Dialog.ProductionInfo.Storehouse")]
sealed class StorehouseInfo : WindowSample<ProductionInfoScene>
{
    protected override void Choose() => SampleCity.Choose(Storehouse);
}

[SceneBuilder("Dialog.ProductionInfo.Full")]
sealed class FullProductionInfo : WindowSample<ProductionInfoScene>
{
    protected override void Choose() => SampleCity.Choose(Residence);
}

/// <summary>
/// This and the next two scenes show the level table for buildings whose columns can differ from
/// those of the barracks.
/// </summary>
[SceneBuilder("Dialog.BuildingModifierList.Palace")]
sealed class PalaceLevels : WindowSample<BuildingModifierListScene>
{
    protected override void Choose() => SampleCity.Choose(Palace);
}

[SceneBuilder("Dialog.BuildingModifierList.Marketplace")]
sealed class MarketplaceLevels : WindowSample<BuildingModifierListScene>
{
    protected override void Choose() => SampleCity.Choose(Marketplace);
}

[SceneBuilder("Dialog.BuildingModifierList.Watchtower")]
sealed class WatchtowerLevels : WindowSample<BuildingModifierListScene>
{
    protected override void Choose() => SampleCity.Choose(Watchtower);
}
