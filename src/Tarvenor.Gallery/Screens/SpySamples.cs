/*
 * Opens the spy setup window with a nearby enemy city selected as its target.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Screens.Spies;
using static Tarvenor.Gallery.Maps.SampleMapSelection;

namespace Tarvenor.Gallery.Screens;

[Preview("Dialog.SetupSpy")]
sealed class SpySample : WindowSample<SetupSpyScene>
{
    protected override void Choose() => SelectCity(Enemy, Near);
}
