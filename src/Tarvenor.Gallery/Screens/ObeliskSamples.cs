/*
 * Shows the obelisk twice: as a building with a running shield, and as the map window on untouched
 * sample data.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Gallery.Samples;
using Tarvenor.Gallery.Samples.Data;
using Tarvenor.Model.Cities;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Screens.Obelisks;

namespace Tarvenor.Gallery.Screens;

[Preview("Building.Obelisk")]
sealed class ObeliskSample : WindowSample<ObeliskScene>
{
    protected override void Choose()
    {
        SampleCity.Choose(UiBuildingType.Obelisk);
        // Counts the shield from the server time, so it still has 20,000 to run when the window
        // opens.
        SamplePowers.SetCity(Get<PlayerCityModel>(), Get<ServerTimeModel>().CurrentTime, shield: 20_000);
    }
}

/// <summary>Without a shield, and with too little energy for one.</summary>
[Preview("Dialog.Obelisk")]
sealed class UnshieldedObeliskSample : WindowSample<MapObeliskScene>;
