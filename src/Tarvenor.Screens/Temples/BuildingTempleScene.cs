using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.Temples;

/// Builds the screen that the three temples of the city share.
[SceneBuilder("Dialog.BuildingTemple")]
sealed class BuildingTempleScene : FullScreenScene
{
    protected override void Fill(SceneObject screen, UiDialog dialog) => screen.Temple<UiBuildingTemple>(dialog, tabs: false);
}
