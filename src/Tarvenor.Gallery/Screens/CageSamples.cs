/*
 * Shows the cage with a captive and without one. Captivity is added to the sample guardians before
 * the cage is selected and opened; the empty scene leaves that step out.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Gallery.Samples.Data;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Screens.GuardianStages;

namespace Tarvenor.Gallery.Screens;

[Preview("Building.Cage")]
sealed class CageSample : WindowSample<CageScene>
{
    protected override void Choose()
    {
        SampleGuardians.AddCaptivity();
        SampleCity.Choose(UiBuildingType.Cage);
    }
}

[SceneBuilder("Building.Cage.Empty")]
sealed class EmptyCage : WindowSample<CageScene>
{
    protected override void Choose() => SampleCity.Choose(UiBuildingType.Cage);
}
