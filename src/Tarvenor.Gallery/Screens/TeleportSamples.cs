/*
 * Shows teleporting to a chosen tile, and the random teleport with and without energy. The first
 * two samples select a tile, and the battleground one also loads the state that throne wars need.
 */
using Tarvenor.Frame.FeatureFlags;
using Tarvenor.Gallery.Maps;
using Tarvenor.Gallery.Samples;
using Tarvenor.Model.CityResources;
using Tarvenor.Model.ThroneWars;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Screens.Teleports;

namespace Tarvenor.Gallery.Screens;

[Preview("Dialog.Teleport")]
sealed class TeleportSample : WindowSample<TeleportScene>
{
    protected override void Choose() => SampleMapSelection.SelectTile(SampleMapSelection.Near);
}

[SceneBuilder("Dialog.Teleport.Battleground")]
sealed class TeleportIntoBattlegroundSample : WindowSample<TeleportScene>
{
    protected override void Choose()
    {
        Get<ThroneWarsModel>().Initialize([], SampleWorld.Definitions().throneWarsLocations);
        // Switches throne wars on; the locations loaded above supply the data, and the flag
        // enables the feature.
        Get<FeatureFlagModel>().Initialize([new() { flag = "THRONE_WARS", isActive = true }]);
        SampleMapSelection.JoinAlliance();
        SampleMapSelection.SelectTile(new(310, 310));
    }
}

[Preview("Overlay.RandomTeleport")]
sealed class RandomTeleportSample : WindowSample<RandomTeleportScene>
{
    /// <summary>
    /// The resource is keyed by the enum member's name as text, here with 80 of 100 energy.
    /// </summary>
    protected override void Choose() =>
        Get<CityResourcesModel>().Initialize([new() { resourceName = nameof(Shr.ResourceName.ResourceName_ENERGY), amount = 80, maxAmount = 100 }]);
}

[SceneBuilder("Overlay.RandomTeleport.Poor")]
sealed class RandomTeleportWithoutEnergySample : WindowSample<RandomTeleportScene>
{
    /// <summary>
    /// Leaves the player without an energy entry at all, not with an entry of zero.
    /// </summary>
    protected override void Choose() => Get<CityResourcesModel>().Initialize([]);
}
