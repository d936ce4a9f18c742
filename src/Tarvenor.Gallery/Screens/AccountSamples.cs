/*
 * Shows the windows for changing a player's name and avatar, each alone over the gallery backdrop.
 * WindowSample opens them with the sample player's state, and the question scene adds one step
 * once its window is open.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Screens.Profiles;

namespace Tarvenor.Gallery.Screens;

[Preview("Overlay.ChangeName")]
sealed class ChangeNameSample : WindowSample<ChangeNameScene>;

[Preview("Dialog.ChangeAvatar")]
sealed class ChangeAvatarSample : WindowSample<ChangeAvatarScene>;

/// <summary>With another portrait picked.</summary>
[SceneBuilder("Dialog.ChangeAvatar.Question")]
sealed class NewAvatarSample : WindowSample<ChangeAvatarScene>
{
    protected override void Act(SceneObject window) => window.GetInChildren<UiChangePlayerAvatarDialog>()!.PickAvatar(4);
}
