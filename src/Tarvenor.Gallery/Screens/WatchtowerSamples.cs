/*
 * Opens the watchtower window in the mode that the constructor receives, which Choose writes to
 * the shared selection model.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Watchtowers;

namespace Tarvenor.Gallery.Screens;

[Preview("Dialog.Watchtower")]
class WatchtowerSample(WmEntityType mode) : WindowSample<WatchtowerScene>
{
    /// <summary>
    /// Gives the sample a constructor without arguments; the nested samples pass their own mode
    /// instead.
    /// </summary>
    public WatchtowerSample() : this(WmEntityType.FarmingGround) { }

    protected override void Choose() => UiView.SelectionModel.SelectedWatchtowerMode = mode;

    [SceneBuilder("Dialog.Watchtower.Beasts")]
    sealed class Beasts() : WatchtowerSample(WmEntityType.Monster);

    [SceneBuilder("Dialog.Watchtower.Nothing")]
    sealed class Nothing() : WatchtowerSample(WmEntityType.Dungeon);
}
