/*
 * Shows the sanctuary in three states and the overlay for using an item. The variants call the
 * base Choose for the city's powers and then change the ceremonies.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Gallery.Samples;
using Tarvenor.Gallery.Samples.Data;
using Tarvenor.Model.Ceremonies;
using Tarvenor.Model.Cities;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Ceremonies;
using Tarvenor.Ui.Screens.Inventories;

namespace Tarvenor.Gallery.Screens;

[Preview("Building.Sanctuary")]
class SanctuarySample : WindowSample<SanctuaryScene>
{
    /// <summary>
    /// A shield of 0 leaves the city unprotected while its other powers are set.
    /// </summary>
    protected override void Choose() => SamplePowers.SetCity(Get<PlayerCityModel>(), Get<ServerTimeModel>().CurrentTime, shield: 0);
}

[SceneBuilder("Building.Sanctuary.Open")]
sealed class SanctuaryWithOffers : SanctuarySample
{
    protected override void Choose()
    {
        base.Choose();
        // Takes out the ceremony with id 1 and leaves the rest of the sample's ceremonies in
        // place.
        Get<CeremoniesModel>().Remove(new() { id = 1 });
    }
}

[SceneBuilder("Building.Sanctuary.Empty")]
sealed class SanctuaryWithoutOffers : SanctuarySample
{
    protected override void Choose()
    {
        base.Choose();
        // Replaces the whole list with an empty one, in contrast to the sample above, which
        // removes a single ceremony.
        Get<CeremoniesModel>().Initialize([]);
    }
}

[Preview("Overlay.UseItem")]
sealed class UseItemSample : WindowSample<UseItemScene>
{
    /// <summary>
    /// The overlay gets its item, texts and required amount from this shared state and not from a
    /// dialog context, so it must be set before opening.
    /// </summary>
    protected override void Choose() => UiView.Data.StateModel.UseItemContext = new()
    {
        itemId = "ITEM_SPECIAL_RESHUFFLECEREMONIES",
        locaKeyHeadline = "base.ceremonies.usereshuffe_headline",
        locaKeyHint = "base.ceremonies.usereshuffle_hint",
        requiredAmount = 1,
    };
}
