/*
 * Hands the whole layout to `Temple`, which adds `UiAllianceTemple` and, with tabs, keeps the
 * bottom bar visible.
 */
using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.Temples;

/// <summary>Builds the alliance's temple.</summary>
[SceneBuilder("Dialog.AllianceTemple")]
sealed class AllianceTempleScene : FullScreenScene
{
    protected override void Fill(SceneObject screen, UiDialog dialog) => screen.Temple<UiAllianceTemple>(dialog, tabs: true);
}
