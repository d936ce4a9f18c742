/*
 * Shows the affairs dialog on its missions page or its events page, which OpenWith selects through
 * the context. The event scenes also schedule sample events in Choose, before the window opens,
 * and differ only in the start they pass.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Gallery.Samples.Data;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Screens.Affairs;

namespace Tarvenor.Gallery.Screens;

[Preview("Dialog.Affairs")]
sealed class AffairsSample : WindowSample<AffairsScene>
{
    protected override IDialogContext OpenWith() => new AffairsContext(AffairsSubscreen.Missions);
}

[SceneBuilder("Dialog.Affairs.Events")]
class EventsSample : WindowSample<AffairsScene>
{
    /// <summary>
    /// A virtual property, so the ended scene changes only the number, from -29 to -100, and
    /// inherits the scheduling and the page.
    /// </summary>
    protected virtual int Start => -29;

    protected override void Choose() => SampleEvents.Schedule(Start);
    protected override IDialogContext OpenWith() => new AffairsContext(AffairsSubscreen.Events);
}

[SceneBuilder("Dialog.Affairs.Ended")]
sealed class EndedEventSample : EventsSample
{
    protected override int Start => -100;
}
