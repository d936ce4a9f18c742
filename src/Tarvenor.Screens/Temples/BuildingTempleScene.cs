using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.Temples;

/// <summary>Builds the screen that the three temples of the city share.</summary>
[SceneBuilder("Dialog.BuildingTemple")]
sealed class BuildingTempleScene : FullScreenScene
{
    protected override void Fill(SceneObject screen, UiDialog dialog) => screen.Temple<UiBuildingTemple>(dialog, tabs: false);
}
