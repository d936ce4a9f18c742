using Tarvenor.Gallery.Samples;
using Tarvenor.Gallery.Samples.Data;
using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Screens.Guardians;

namespace Tarvenor.Gallery.Screens;

[Preview("Building.Pit")]
class GuardianOverviewSample : WindowSample<PitScene>;

[SceneBuilder("Building.Pit.Away")]
sealed class GuardianOverviewWithoutSome : GuardianOverviewSample
{
    protected override void Choose() => SampleGuardians.AddCaptivity();
}

[Preview("Dialog.PitInfo")]
class CityGuardianChoice : WindowSample<PitInfoScene>;

[SceneBuilder("Dialog.PitInfo.Empty")]
sealed class CityGuardianChoiceWithoutGuardians : CityGuardianChoice
{
    protected override void Choose() => Get<GuardiansModel>().Initialize([], []);
}

[Preview("Building.Cage")]
sealed class CageSample : WindowSample<CageScene>
{
    protected override void Choose() => SampleGuardians.AddCaptivity();
}

[SceneBuilder("Building.Cage.Empty")]
sealed class EmptyCage : WindowSample<CageScene>;
