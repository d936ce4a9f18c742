/*
 * Puts the sample city into the states in which the gallery shows the building panels. Each class
 * takes its panel from a scene base class and overrides only Choose, which picks the building in
 * SampleCity. Where no level is passed, the default of SampleCity.Choose applies.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Ui.Screens.Buildings;
using static Tarvenor.Vocabulary.UiBuildingType;

namespace Tarvenor.Gallery;

// The panels of buildings in the states that players meet.

[SceneBuilder("Dialog.Upgrade.Poor")]
sealed class UpgradeWhilePoor : BuildingUpgradeScene
{
    protected override void Choose() => SampleCity.Choose(Barracks, level: 12);
}

[SceneBuilder("Dialog.Upgrade.Blocked")]
sealed class UpgradeWhileBlocked : BuildingUpgradeScene
{
    protected override void Choose() => SampleCity.Choose(Palace);
}

[SceneBuilder("Dialog.Upgrade.Busy")]
sealed class UpgradeWhileBuildersAreBusy : BuildingUpgradeScene
{
    protected override void Choose()
    {
        // The work is set on the storehouse and the panel is for the farm, so the building under
        // work is not the one shown.
        SampleCity.Work(Storehouse, queue: 2);
        SampleCity.Choose(Farm);
    }
}

[SceneBuilder("Dialog.Upgrade.Highest")]
sealed class UpgradeOfHighestLevel : BuildingUpgradeScene
{
    /// <summary>
    /// The level is a fixed number: if the definitions gain levels above 20, this scene no longer
    /// shows the highest.
    /// </summary>
    protected override void Choose() => SampleCity.Choose(Library, level: 20);
}

[SceneBuilder("Dialog.Info.Palace")]
sealed class PalaceInfo : BuildingInfoScene
{
    protected override void Choose() => SampleCity.Choose(Palace);
}

[SceneBuilder("Dialog.Info.Closed")]
sealed class ClosedBuildingInfo : BuildingInfoScene
{
    protected override void Choose()
    {
        // Both calls matter: the first sets the palace to level 3, the second picks the sanctuary
        // that the panel is about, so it comes last.
        SampleCity.Choose(Palace, level: 3);
        SampleCity.Choose(Sanctuary, level: 1);
    }
}

[SceneBuilder("Dialog.Info.Marketplace")]
sealed class MarketplaceInfo : BuildingInfoScene
{
    protected override void Choose() => SampleCity.Choose(Marketplace);
}

[SceneBuilder("Dialog.ProductionInfo.Storehouse")]
sealed class StorehouseInfo : ProductionInfoScene
{
    protected override void Choose() => SampleCity.Choose(Storehouse);
}

[SceneBuilder("Dialog.ProductionInfo.Full")]
sealed class FullProductionInfo : ProductionInfoScene
{
    /// <summary>
    /// Only the building differs from StorehouseInfo, so what fills this panel has to come from the
    /// sample city's residence.
    /// </summary>
    protected override void Choose() => SampleCity.Choose(Residence);
}

/// <summary>
/// This scene and the two after it share one panel and differ only in the building.
/// </summary>
[SceneBuilder("Dialog.BuildingModifierList.Palace")]
sealed class PalaceLevels : BuildingModifierListScene
{
    protected override void Choose() => SampleCity.Choose(Palace);
}

[SceneBuilder("Dialog.BuildingModifierList.Marketplace")]
sealed class MarketplaceLevels : BuildingModifierListScene
{
    protected override void Choose() => SampleCity.Choose(Marketplace);
}

[SceneBuilder("Dialog.BuildingModifierList.Watchtower")]
sealed class WatchtowerLevels : BuildingModifierListScene
{
    protected override void Choose() => SampleCity.Choose(Watchtower);
}
