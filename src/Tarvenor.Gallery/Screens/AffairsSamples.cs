using Tarvenor.Gallery.Samples;
using Tarvenor.Gallery.Samples.Data;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Affairs;

namespace Tarvenor.Gallery.Screens;

[Preview("Dialog.Affairs")]
class AffairsSample : WindowSample<AffairsScene>
{
    protected override void Choose() => UiView.SelectionModel.SelectedAffairsSubscreen = AffairsSubscreen.Missions;
}

[SceneBuilder("Dialog.Affairs.Events")]
class EventsSample : AffairsSample
{
    protected virtual int Start => -29;

    protected override void Choose()
    {
        UiView.SelectionModel.SelectedAffairsSubscreen = AffairsSubscreen.Events;
        SampleEvents.Schedule(Start);
    }
}

[SceneBuilder("Dialog.Affairs.Ended")]
sealed class EndedEventSample : EventsSample
{
    protected override int Start => -100;
}
